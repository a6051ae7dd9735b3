import type { Random } from '../random'
import { AWAY, HOME, type Score, type Side } from '../season/course'
import { NCAAB } from '../season/leagues'
import type { Player } from '../season/players'
import { teamsOf, type GameView } from './rows'
import { byTime, nameOf, type TimedPlay } from './timedPlay'

type Details = NonNullable<TimedPlay['more']>

const CLOSE_SHOTS = ['layup', 'dunk', 'tip-in']
const SHOTS = ['hook shot', 'jump shot', 'floating jump shot']
const INSIDE = ['inthepaint', 'insideleft', 'insideright', 'insidecenter', 'insideleftwing', 'insiderightwing']
const OUTSIDE = ['outsideleft', 'outsideright', 'outsidecenter', 'outsideleftwing', 'outsiderightwing']

function describeShot(random: Random, points: number): [shot: string, details: Details] {
  if (points === 3) return ['three point jump shot', [['location_action_area', random.pick(OUTSIDE)]]]
  if (random.chance(0.4)) return [random.pick(CLOSE_SHOTS), [['location_action_area', 'underbasket']]]
  return [random.pick(SHOTS), [['location_action_area', random.pick(INSIDE)]]]
}

const madeShot = (points: number): Details => [
  ['fieldgoal_made', 'true'],
  ['fieldgoal_points', points],
]

const MISSED_SHOT: Details = [
  ['fieldgoal_made', 'false'],
  ['fieldgoal_points', 0],
]

/** The ten who play, the first choices more often. */
const pickPlayer = (random: Random, players: readonly Player[]): Player =>
  players[Math.floor(random.next() ** 1.5 * players.length)]

/** All plays of the whole game. */
export function basketballPlaysOf(view: GameView): TimedPlay[] {
  const { game, course } = view
  const players = teamsOf(view).map((team) => [...view.rosterOf(team)].sort((a, b) => a.rank - b.rank).slice(0, 10))
  const plays: TimedPlay[] = []

  const shoot = (random: Random, score: Score): void => {
    const { period, at, side, points } = score
    const player = pickPlayer(random, players[side])
    const name = nameOf(player)
    if (points === 1) {
      const more: Details = [
        ['freethrow_made', 'true'],
        ['freethrow_points', 1],
        ['attempt', '1 of 1'],
      ]
      plays.push({ period, at, side, player, score, type: 'freethrowmade', text: `${name} makes a free throw`, more })
      return
    }
    const [shot, place] = describeShot(random, points)
    const type = points === 3 ? 'threepointmade' : 'twopointmade'
    const more = [...madeShot(points), ...place]
    plays.push({ period, at, side, player, score, type, text: `${name} makes a ${shot}`, more })
  }

  const miss = (random: Random, period: number, at: number, side: Side): void => {
    const shooter = pickPlayer(random, players[side])
    const points = random.chance(0.4) ? 3 : 2
    const [shot, place] = describeShot(random, points)
    const type = points === 3 ? 'threepointmiss' : 'twopointmiss'
    const text = `${nameOf(shooter)} misses a ${shot}`
    plays.push({ period, at, side, player: shooter, type, text, more: [...MISSED_SHOT, ...place] })
    const isOwn = random.chance(0.25)
    const other = isOwn ? side : side === HOME ? AWAY : HOME
    const player = pickPlayer(random, players[other])
    const catches = `${nameOf(player)} takes the ${isOwn ? 'offensive' : 'defensive'} rebound`
    plays.push({ period, at: at + 0.002, side: other, player, type: 'rebound', text: catches })
  }

  const interrupt = (random: Random, period: number, at: number, side: Side): void => {
    const player = pickPlayer(random, players[side])
    const add = (type: string, text: string): void => {
      plays.push({ period, at, side, player, type, text: `${nameOf(player)} ${text}` })
    }
    if (random.chance(0.45)) add('turnover', random.pick(['loses the ball', 'throws the ball away', 'travels']))
    else if (random.chance(0.8)) add('personalfoul', 'commits a personal foul')
    else plays.push({ period, at, side, type: 'teamtimeout', text: `Time out for ${teamsOf(view)[side].nam}` })
  }

  for (const period of course.periods) {
    const random = view.random('plays', game.eid, period)
    for (const score of course.scores) if (score.period === period) shoot(random, score)
    const isOvertime = period > (game.league.lid === NCAAB ? 2 : 4)
    const between = isOvertime ? 17 : game.league.lid === NCAAB ? 56 : 43
    for (let index = 0; index < between; index++) {
      const at = Math.min(0.99, 0.01 + (index + random.next()) / between)
      const side = random.chance(0.5) ? HOME : AWAY
      if (random.chance(0.56)) miss(random, period, at, side)
      else interrupt(random, period, at, side)
    }
    plays.push({ period, at: 0, type: period === 1 ? 'opentip' : 'openinbound', text: 'The ball is in play' })
    plays.push({ period, at: 1, type: 'endperiod', text: 'The period is over' })
  }
  return plays.sort(byTime)
}
