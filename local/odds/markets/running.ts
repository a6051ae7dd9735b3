import { AWAY, HOME, regularPeriods } from '../season/course'
import { FIGHTING } from '../season/leagues'
import { finalPoints, periodsOf } from '../statistics/outcomes'
import type { GameView } from '../statistics/rows'
import type { Market } from './catalogue'
import type { Mood } from './options'

/** Books think again every so often, and with each score. */
const STEP = 10_000

/** Until the end anything may happen, and an overtime may follow. */
const LEAST_LEFT = 0.02

/** What has come of the periods that a market is about. */
interface Progress extends Pick<Mood, 'left' | 'lead' | 'scored'> {
  isSuspended: boolean
}

export interface Running {
  /** Prices are made anew at each. */
  stage: string
  /** Nothing for props: books leave their prices as they were at the start. */
  progressOf(market: Market): Progress | undefined
}

export function runningGame({ game, moment, random }: GameView, now: number): Running | undefined {
  if (moment.status !== 'in-progress') return undefined
  // On a busy day not all games change at one moment.
  const step = Math.floor(now / STEP + random('step', game.eid).next())
  return {
    stage: `${step}-${moment.scores.length}`,
    progressOf({ kind, mtgid }) {
      if (kind === 'prop') return undefined
      const [first, last] = periodsOf(game.league, mtgid)
      const end = Math.min(last, regularPeriods(game.league))
      // Who wins a fight, and when, stays open until it ends.
      const place = game.league.spid === FIGHTING ? 0 : moment.period - 1 + moment.at
      const isOver = place >= last
      const points = finalPoints({ periods: [], points: moment.scores }, first, last)
      return {
        left: isOver ? 0 : Math.min(1, Math.max(LEAST_LEFT, (end - place) / (end - first + 1))),
        lead: points[HOME] - points[AWAY],
        scored: points[HOME] + points[AWAY],
        isSuspended: isOver || random('suspended', game.eid, step).chance(0.05),
      }
    },
  }
}
