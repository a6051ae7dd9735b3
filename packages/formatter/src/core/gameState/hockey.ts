/*
 * Reads the hockey period and clock from stats and words them for display. getHockeyGameState
 * keeps raw values next to formatted ones, and getHockeyPeriodAndTime chooses between a shoot-out
 * text, a running clock and an end-of-period text, in that order of priority.
 */
import type { Maybe } from '../../wire'
import { SHOOTOUT_PERIOD } from '../constants/periods'
import type { StatMap } from '../football/live'
import { getOrdinal } from '../numbers'
import type { StatValue } from '../statRows'
import { getClockText, getPeriodText, isClockAtZero, type RunningClock } from './clock'

const REGULAR_PERIODS = 3

export interface HockeyGameState {
  rawPeriod: string | null
  minutes: string | null
  seconds: string
  period: string
  time: string
  shootOutPeriod: boolean
}

export function getHockeyGameState(stats: StatMap): HockeyGameState {
  // A missing period becomes null, which converts to 0 and so is never taken for a shoot-out.
  const rawPeriod = stats.period ?? null
  return {
    rawPeriod,
    minutes: stats.minutes ?? null,
    seconds: stats.seconds ?? '00',
    period: getOrdinal(rawPeriod),
    time: getClockText(stats.minutes, stats.seconds),
    shootOutPeriod: Number(rawPeriod) === SHOOTOUT_PERIOD,
  }
}

/** A running clock, or the text for a shoot-out or for the end of a period. */
export type HockeyPeriodAndTime =
  | (RunningClock & { shootouts?: undefined; endOfPeriod?: undefined })
  | { shootouts: string; endOfPeriod?: undefined; isOvertime?: undefined; currentPeriod?: undefined; time?: undefined }
  | { endOfPeriod: string; shootouts?: undefined; isOvertime?: undefined; currentPeriod?: undefined; time?: undefined }

/**
 * The quarter clock takes the same shape and adds the league, so changes here reach both.
 */
export interface PeriodClock {
  period?: Maybe<string | number>
  minutes?: StatValue
  seconds?: StatValue
}

export function getHockeyPeriodAndTime({ period, minutes, seconds }: PeriodClock): HockeyPeriodAndTime {
  // A shoot-out has no clock, and what its rows say of one differs from game to game.
  if (Number(period) === SHOOTOUT_PERIOD) return { shootouts: 'Shootout' }

  // A shoot-out's period number also lies above three, so it must have been handled before this
  // point, or 20 would be worded as overtime 17.
  const isOvertime = Number(period) > REGULAR_PERIODS
  const currentPeriod = getPeriodText(period, REGULAR_PERIODS)
  // The clock counts as ended only at exactly "00" and "00"; an absent one still yields the
  // period, with an empty time.
  if (!isClockAtZero(minutes, seconds)) return { currentPeriod, time: getClockText(minutes, seconds), isOvertime }
  // For period 4 the number is empty, giving "End of Overtime "; period 5 gives "End of Overtime
  // 2".
  return { endOfPeriod: isOvertime ? `End of Overtime ${currentPeriod}` : `End of ${currentPeriod} Period` }
}
