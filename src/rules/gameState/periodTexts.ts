/*
 * Words the period and clock of live events. getPeriod serves soccer, baseball and tennis from
 * their statistic rows, while getNBAandAmericanFootballTime works from a countdown and tells
 * running quarters from finished ones. The smaller helpers for overtime numbers, period texts and
 * scored periods are shared with the hockey and overtime rules.
 */
import type { EventRecord, Maybe, ScoreRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { isCollegeFootball, LEAGUES_WITH_NO_TIME } from '../leagues'
import { getOrdinal } from '../numberTexts'
import { NBA_AMERICAN_FOOTBALL_REG_PERIODS } from '../periods'
import { BASEBALL, FOOTBALL, TENNIS } from '../sports'
import { findStatisticValue } from '../statRows'
import { isClockAtZero, joinClock, readPeriod } from './clock'
import type { EndOfPeriodLabels } from './types'

/** The quarter whose end is halftime. */
export const HALFTIME_PERIOD = 2

/**
 * Another code finds no entry here, and getInning then returns an empty text.
 */
const HALF_INNINGS: Readonly<Record<string, string>> = { T: 'TOP', B: 'BOTTOM' }

/**
 * Missing rows are passed on as they are, and getPeriod turns them into ''. An empty list still
 * gives an object, with both fields empty.
 */
const getSoccerPeriod = (rows: Maybe<StatisticRow[]>) =>
  rows && {
    period: findStatisticValue('period')(rows) || '',
    matchClock: findStatisticValue('event_clock')(rows) || '',
  }

function getInning(rows: Maybe<StatisticRow[]>): string {
  const half = HALF_INNINGS[findStatisticValue('inning_half')(rows) || '']
  const inning = findStatisticValue('inning')(rows)
  return half && inning ? `${half} ${getOrdinal(inning)}` : ''
}

function getTennisSet(rows: Maybe<StatisticRow[]>): string {
  const set = findStatisticValue('match_period')(rows)
  return set ? `${getOrdinal(set)} Set` : ''
}

/** Where a live event stands, for the sports that tell it without a countdown. */
export function getPeriod(event: Maybe<Partial<EventRecord>>): string | { period: string; matchClock: string } {
  const rows = event?.statisticsByGroups
  if (event?.spid === FOOTBALL) return getSoccerPeriod(rows) || ''
  if (event?.spid === BASEBALL) return getInning(rows)
  if (event?.spid === TENNIS) return getTennisSet(rows)
  return ''
}

/**
 * The suffix applies outside overtime only. In overtime, 2 gives 'Overtime 2' and an empty period
 * gives plain 'Overtime'.
 */
export function getPeriodText(period?: Maybe<string | number>, isOvertime?: boolean, suffix = 'QTR'): string {
  if (isOvertime) return period ? `Overtime ${period}` : 'Overtime'
  return `${period ?? ''} ${suffix}`
}

/** The first overtime goes without its number. */
export const getOvertimePeriod = (number: number): number | '' => (number > 1 ? number : '')

/** Either the running clock's three fields, or the labels of a period's end alone. */
export interface PeriodAndTime {
  isOvertime?: boolean
  period?: string | number
  time?: string | number
  endOfQuarter?: EndOfPeriodLabels
}

/**
 * The league id matters to getNBAandAmericanFootballTime alone; the hockey clock doesn't read it.
 */
export interface ClockInput {
  period?: Maybe<string | number>
  minutes?: Maybe<string>
  seconds?: Maybe<string>
  lid?: Maybe<number>
}

/**
 * Overtime leaves out the unit: 2 gives 'End of Overtime 2' and 'End of OT2'.
 */
export function getEndOfPeriod(period: string | number, isOvertime: boolean, unit: string): EndOfPeriodLabels {
  if (isOvertime) return { long: `End of Overtime ${period}`, short: `End of OT${period}` }
  return { long: `End of ${period} ${unit}`, short: `End of ${period}` }
}

export function getNBAandAmericanFootballTime({ period, minutes, seconds, lid }: ClockInput): PeriodAndTime {
  const quarter = readPeriod(period)
  const isOvertime = quarter > NBA_AMERICAN_FOOTBALL_REG_PERIODS
  const overtime = quarter - NBA_AMERICAN_FOOTBALL_REG_PERIODS
  const periodText = isOvertime ? getOvertimePeriod(overtime) : getOrdinal(quarter)

  // College overtime has no clock: the first one shows its number instead.
  const hasNoClock = isOvertime && LEAGUES_WITH_NO_TIME.includes(lid as number)
  // Returns before the clock is looked at, so a clock at zero can't end such an overtime. The
  // first has an empty period and time 1, the second has period 2 and an empty time, so the number
  // shows once either way.
  if (hasNoClock) return { isOvertime, period: periodText, time: overtime === 1 ? 1 : '' }

  if (!isClockAtZero(minutes, seconds)) return { isOvertime, period: periodText, time: joinClock(minutes, seconds) }
  // Reached only with the clock at zero, so a running second quarter keeps its time. Has to come
  // before the general labels, which would name the quarter instead.
  if (quarter === HALFTIME_PERIOD) return { endOfQuarter: { long: 'HALFTIME', short: 'HALFTIME' } }
  return { endOfQuarter: getEndOfPeriod(periodText, isOvertime, 'Quarter') }
}

/** The periods that have scores, in order. A missing list comes back as it is. */
export function getPeriodsByScore<Scores extends Maybe<readonly ScoreRecord[]>>(
  scores: Scores,
): number[] | Extract<Scores, null | undefined> {
  // The return type follows the argument: a caller with a certain list gets plain numbers, without
  // null to check for.
  if (!scores) return scores as Extract<Scores, null | undefined>
  // Both the set and the comparison work on numbers: 10, 2 and 2 become 2 and 10, where the
  // default text order would put 10 first.
  return [...new Set(scores.map((score) => Number(score.pn)))].sort((a, b) => a - b)
}

/**
 * College football reads the title from the event itself, the others from a statistic row. Without
 * one the result is ''.
 */
export const getEventSeries = (event: Maybe<Partial<EventRecord>>): string =>
  (isCollegeFootball(event?.lid)
    ? event?.tl
    : findStatisticValue('event-serie-game-title')(event?.statisticsByGroups)) || ''
