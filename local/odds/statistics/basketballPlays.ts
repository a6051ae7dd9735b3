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

const MISSED_FREE_THROW: Details = [
  ['freethrow_made', 'false'],
  ['freethrow_points', 0],
]
/** Next to nothing of a period, so that the clock stands still. */
const AT_ONCE = 1e-6

/** The ten who play, the first choices more often. */
const pickPlayer = (random: Random, players: readonly Player[]): Player =>
  players[Math.floor(random.next() ** 1.5 * players.length)]

const otherOf = (side: Side): Side => (side === HOME ? AWAY : HOME)

const MOST_FOULS = 5

/** From a missed shot to the rebound, as a share of the period. */
const REBOUND = 0.002

/** A score of the game's course, or any other play at that time. */
type Moment = Score | { at: number }

/** All plays of the whole game: the ball changes hands as the scores ask for it. */
export function basketballPlaysOf(view: GameView): TimedPlay[] {
  const { game, course } = view
  const players = teamsOf(view).map((team) => [...view.rosterOf(team)].sort((a, b) => a.rank - b.rank).slice(0, 10))
  const plays: TimedPlay[] = []

  const shoot = (random: Random, score: Score): void => {
    const { period, at, side, points } = score
    const player = pickPlayer(random, players[side])
    const name = nameOf(player)
    if (points === 1) {
      const isSecond = random.chance(0.25)
      if (isSecond) {
        const more: Details = [...MISSED_FREE_THROW, ['attempt', '1 of 2']]
        const text = `${name} misses a free throw`
        plays.push({ period, at: at - AT_ONCE, side, player, type: 'freethrowmiss', text, more })
      }
      const more: Details = [
        ['freethrow_made', 'true'],
        ['freethrow_points', 1],
        ['attempt', isSecond ? '2 of 2' : '1 of 1'],
      ]
      plays.push({ period, at, side, player, score, type: 'freethrowmade', text: `${name} makes a free throw`, more })
      return
    }
    const [shot, place] = describeShot(random, points)
    const type = points === 3 ? 'threepointmade' : 'twopointmade'
    const more = [...madeShot(points), ...place]
    plays.push({ period, at, side, player, score, type, text: `${name} makes a ${shot}`, more })
  }

  const add = (period: number, at: number, side: Side, player: Player, type: string, text: string): void => {
    plays.push({ period, at, side, player, type, text: `${nameOf(player)} ${text}` })
  }

  const miss = (random: Random, period: number, at: number, side: Side, rebounding: Side): void => {
    const shooter = pickPlayer(random, players[side])
    const points = random.chance(0.4) ? 3 : 2
    const [shot, place] = describeShot(random, points)
    const type = points === 3 ? 'threepointmiss' : 'twopointmiss'
    const text = `${nameOf(shooter)} misses a ${shot}`
    plays.push({ period, at, side, player: shooter, type, text, more: [...MISSED_SHOT, ...place] })
    const catches = `takes the ${rebounding === side ? 'offensive' : 'defensive'} rebound`
    add(period, at + REBOUND, rebounding, pickPlayer(random, players[rebounding]), 'rebound', catches)
  }

  const lose = (random: Random, period: number, at: number, side: Side): void => {
    if (random.chance(0.68)) miss(random, period, at, side, otherOf(side))
    else {
      const how = random.pick(['loses the ball', 'throws the ball away', 'travels'])
      add(period, at, side, pickPlayer(random, players[side]), 'turnover', how)
    }
  }

  /** Too many fouls end a player's game. */
  const foul = (random: Random, period: number, at: number, side: Side): void => {
    const fouls = plays.filter(({ type }) => type === 'personalfoul')
    const able = players[side].filter((player) => fouls.filter((each) => each.player === player).length < MOST_FOULS)
    add(period, at, side, pickPlayer(random, able), 'personalfoul', 'commits a personal foul')
  }

  const keep = (random: Random, period: number, at: number, side: Side): void => {
    if (random.chance(0.36)) miss(random, period, at, side, side)
    else if (random.chance(0.85)) foul(random, period, at, otherOf(side))
    else plays.push({ period, at, side, type: 'teamtimeout', text: `Time out for ${teamsOf(view)[side].nam}` })
  }

  for (const period of course.periods) {
    const random = view.random('plays', game.eid, period)
    const isOvertime = period > (game.league.lid === NCAAB ? 2 : 4)
    const between = isOvertime ? 16 : game.league.lid === NCAAB ? 49 : 40
    const moments: Moment[] = [
      ...course.scores.filter((score) => score.period === period),
      ...Array.from({ length: between }, (_, index) => ({
        at: Math.min(0.985, 0.01 + (index + random.next()) / between),
      })),
    ].sort((one, other) => one.at - other.at)
    let holder: Side = random.chance(0.5) ? HOME : AWAY
    let last = 0
    moments.forEach((moment, index) => {
      const { at } = moment
      if ('side' in moment) {
        // A free throw may follow another one, or the basket before the foul.
        const isSeries = moment.points === 1 && 'side' in (moments[index - 1] ?? {})
        if (moment.side !== holder && !isSeries) lose(random, period, (last + at) / 2, holder)
        shoot(random, moment)
        holder = otherOf(moment.side)
      } else {
        const next = moments[index + 1]
        const wanted = next && 'side' in next ? next.side : random.chance(0.62) ? otherOf(holder) : holder
        if (wanted === holder) keep(random, period, at, holder)
        else lose(random, period, at, holder)
        holder = wanted
      }
      last = at
    })
    plays.push({ period, at: 0, type: period === 1 ? 'opentip' : 'openinbound', text: 'The ball is in play' })
    plays.push({ period, at: 1, type: 'endperiod', text: 'The period is over' })
  }
  return plays.sort(byTime)
}
