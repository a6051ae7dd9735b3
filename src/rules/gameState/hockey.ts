/*
 * Turns a hockey event's statistics into the texts that tell where the game stands.
 * buildHockeyCore checks the clock fields and lets getHockeyPeriodAndTime sort them into a
 * shootout, a running clock or a period's end. buildHockeyEventState and buildHockeyState word
 * that one result differently, as a period and time pair and as a single line. An empty string
 * means that there is nothing to tell.
 */
import type { Maybe, ScoreRecord } from 'corvane-data-formatter/wire'
import { getOrdinal } from '../numberTexts'
import { findStatisticList, findStatistics, type StatisticRows } from '../statRows'
import { isClockAtZero, joinClock } from './clock'
import { HOCKEY_REG_PERIODS, HOCKEY_SHOOTOUT_PERIOD, HOCKEY_STATISTICS } from './hockeyConstants'
import { type ClockInput, getOvertimePeriod, getPeriodText } from './periodTexts'
import type { SidePicture } from './sidePictures'
import type { EndOfPeriodLabels, EventStateRecord, EventStatistic, StateInput } from './types'

const findStrengths = findStatistics('strength')

/**
 * Strengths are keyed by participant id, so of several rows for one participant the last one
 * counts.
 */
export const buildHockeyStatistic = (rows: Maybe<StatisticRows>): EventStatistic => ({
  ...findStatisticList(HOCKEY_STATISTICS, rows),
  strength: Object.fromEntries((findStrengths(rows) || []).map((row) => [String(row.partid), row.val])),
})

/** A running clock's fields, "Shootout", or the labels of a period's end. */
interface HockeyPeriodAndTime {
  currentPeriod?: string | number
  time?: string
  isOvertime?: boolean
  shootouts?: string
  endOfPeriod?: EndOfPeriodLabels
}

export function getHockeyPeriodAndTime({ period, minutes, seconds }: ClockInput): HockeyPeriodAndTime {
  const number = Number(period)
  // Has to come before the overtime test, because 20 is also above 3 and would read as overtime
  // 17.
  if (number === HOCKEY_SHOOTOUT_PERIOD) return { shootouts: 'Shootout' }
  const isOvertime = number > HOCKEY_REG_PERIODS
  // Period 4 is the first overtime and gets an empty text, period 5 gets 2.
  const text = isOvertime ? getOvertimePeriod(number - HOCKEY_REG_PERIODS) : getOrdinal(number)
  if (!isClockAtZero(minutes, seconds)) return { currentPeriod: text, time: joinClock(minutes, seconds), isOvertime }
  return {
    endOfPeriod: isOvertime
      ? { short: `End of OT ${text}`, long: `End of Overtime ${text}` }
      : { short: `End of ${text}`, long: `End of ${text} Period` },
  }
}

export function buildHockeyCore({ statistic }: StateInput): HockeyPeriodAndTime | '' {
  const { period, minutes, seconds } = statistic ?? {}
  // A value of '00' is a non-empty string and passes, so a period's end gets through; a missing or
  // empty field stops here.
  return period && minutes && seconds ? getHockeyPeriodAndTime({ period, minutes, seconds }) : ''
}

export function buildHockeyEventState(input: StateInput): EventStateRecord | '' {
  const core = buildHockeyCore(input)
  if (!core) return ''
  const { shootouts, endOfPeriod, isOvertime, currentPeriod, time } = core
  if (shootouts || endOfPeriod) return { period: shootouts ?? endOfPeriod?.short, time: '' }
  // Period 5 becomes 'Overtime 2', while a regular period stays a bare ordinal.
  return { period: isOvertime ? getPeriodText(currentPeriod, true) : currentPeriod, time }
}

export function buildHockeyState(input: StateInput): string {
  const core = buildHockeyCore(input)
  if (!core) return ''
  const { shootouts, endOfPeriod, isOvertime, currentPeriod, time } = core
  return shootouts ?? endOfPeriod?.short ?? `${getPeriodText(currentPeriod, isOvertime, 'Period')} ${time}`
}

export const buildHockeyCustomIcon = ({ powerplay }: { powerplay?: Maybe<string> }): SidePicture | false =>
  powerplay === 'powerplay' && 'PP'

/**
 * The comparison is strict, so the period must be the number 20; a missing list gives false.
 */
export const hasHockeyShootouts = (scores: Maybe<readonly ScoreRecord[]>): boolean =>
  Boolean(scores?.some((score) => score.pn === HOCKEY_SHOOTOUT_PERIOD))
