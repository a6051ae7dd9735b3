import type { Random } from '../random'
import { AWAY, HOME, planShootout, SHOOTOUT, type Score, type Side } from '../season/course'
import type { League } from '../season/leagues'
import type { Player } from '../season/players'
import { periodMinutes } from './clock'
import { teamsOf, type GameView } from './rows'
import { byTime, nameOf, type TimedPlay } from './timedPlay'

const GOES_TO_THE_BOX = 'goes to the penalty box for 2 minutes'

/** Kinds of play with their share of the game; a faceoff follows whatever stops it. */
const PLAYS = [
  ['shotsaved', 'shoots on goal, saved', 17],
  ['shotmissed', 'shoots wide', 12],
  ['hit', 'delivers a hit', 15],
  ['giveaway', 'gives the puck away', 6],
  ['takeaway', 'takes the puck away', 5],
  ['penalty', GOES_TO_THE_BOX, 3],
  ['stoppage', '', 14],
] as const

const ALL = PLAYS.reduce((sum, [, , share]) => sum + share, 0)
const STOPPAGES = ['Icing', 'Offside', 'Puck over the glass', 'The goalie holds the puck']

const PLAYS_OF_A_PERIOD = 72
const PLAYS_OF_OVERTIME = 19
/** Next to nothing of a period, so that the clock stands still. */
const AT_ONCE = 1e-6

function pickKind(random: Random): (typeof PLAYS)[number] {
  let place = random.next() * ALL
  return PLAYS.find(([, , share]) => (place -= share) < 0) ?? PLAYS[0]
}

const PENALTY_MINUTES = 2

const otherOf = (side: Side): Side => (side === HOME ? AWAY : HOME)

interface When {
  period: number
  at: number
}

/** How many of the away and the home side sit in the penalty box. A goal lets those go who were scored against. */
export function countInBox(league: League, plays: readonly TimedPlay[], { period, at }: When): [number, number] {
  const first = at - PENALTY_MINUTES / periodMinutes(league, period)
  const inTime = plays.filter((play) => play.period === period && play.at < at && play.at >= first)
  const counts: [number, number] = [0, 0]
  for (const { type, side, at: since } of inTime) {
    if (type !== 'penalty' || side === undefined) continue
    if (!inTime.some(({ score, at: scored }) => score?.side === otherOf(side) && scored > since)) counts[side]++
  }
  return counts
}

/** All plays of the whole game. */
export function hockeyPlaysOf(view: GameView): TimedPlay[] {
  const { game, course } = view
  const skaters = teamsOf(view).map((team) => view.rosterOf(team).filter(({ position }) => position.sn !== 'G'))
  const plays: TimedPlay[] = []
  const add = (period: number, at: number, side: Side, player: Player, type: string, text: string, score?: Score) => {
    plays.push({ period, at, side, player, score, type, text: `${nameOf(player)} ${text}` })
  }

  const faceOff = (random: Random, period: number, at: number): void => {
    const side = random.chance(0.5) ? HOME : AWAY
    add(period, at + AT_ONCE, side, random.pick(skaters[side]), 'faceoff', 'wins the faceoff')
  }

  for (const score of course.scores) {
    const { period, at, side, kind } = score
    if (period === SHOOTOUT) continue
    const random = view.random('scorer', game.eid, period, at)
    add(period, at, side, random.pick(skaters[side]), 'goal', 'scores', score)
    if (kind === 'powerplay-goal') {
      const before = at - at * random.next() * 0.05
      const rival = otherOf(side)
      add(period, before, rival, random.pick(skaters[rival]), 'penalty', GOES_TO_THE_BOX)
      faceOff(random, period, before)
    }
    if (period <= 3) faceOff(random, period, at)
  }

  const lastPeriod = course.periods.at(-1)
  for (const period of course.periods) {
    const random = view.random('plays', game.eid, period)
    if (period === SHOOTOUT) {
      plays.push({ period, at: 0, type: 'startshootoutperiod', text: 'The shootout begins' })
      const shooters = skaters.map((each) => random.shuffled(each))
      planShootout(game.eid).forEach((shot, index) => {
        const { at, side, points } = shot
        const player = shooters[side][Math.floor(index / 2) % shooters[side].length]
        if (points) add(period, at, side, player, 'shootoutgoal', 'scores', shot)
        else add(period, at, side, player, 'shootoutshotsaved', 'shoots, saved')
      })
      plays.push({ period, at: 1, type: 'endshootoutperiod', text: 'The shootout is over' })
      continue
    }
    faceOff(random, period, 0)
    const count = period > 3 ? PLAYS_OF_OVERTIME : PLAYS_OF_A_PERIOD
    for (let index = 0; index < count; index++) {
      const at = Math.min(0.99, (index + random.next()) / count)
      const side = random.chance(0.5) ? HOME : AWAY
      const [type, text] = pickKind(random)
      if (type === 'stoppage') plays.push({ period, at, type, text: random.pick(STOPPAGES) })
      else add(period, at, side, random.pick(skaters[side]), type, text)
      if (type === 'stoppage' || type === 'penalty') faceOff(random, period, at)
    }
    const end = period === lastPeriod ? course.end : 1
    plays.push({ period, at: end, type: 'endperiod', text: 'The period is over' })
  }
  for (const play of plays) {
    const { type, side } = play
    if (type !== 'goal' || side === undefined) continue
    const [own, rivals] = [side, otherOf(side)].map((each) => countInBox(game.league, plays, play)[each])
    if (own === rivals) continue
    play.strength = own < rivals ? 'powerplay' : 'shorthanded'
    play.text += own < rivals ? ' on the power play' : ' with a man less'
  }
  return plays.filter(({ period, at }) => period !== lastPeriod || at <= course.end).sort(byTime)
}
