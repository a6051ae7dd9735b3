/*
 * Reads basketball rows into a statistic, turns its clock into a period label with a time, and
 * builds the tables of scorers and defenders. The core picks the college or the quarter rules by
 * league and returns either a running period or an end-of-period label, and the event state
 * flattens that into one period text. The player tables work on the rows directly and share
 * nothing with the clock.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { isCollegeBasketball, NCAAB } from '../leagues'
import { getOrdinal } from '../numberTexts'
import { REGULAR_PERIODS_BY_LID } from '../periods'
import { BASKETBALL } from '../sports'
import { findStatisticList, groupStatisticsByIdty, type StatisticRows } from '../statRows'
import { BASKETBALL_STATISTICS } from './basketballConstants'
import { isClockAtZero, joinClock, readPeriod } from './clock'
import {
  type ClockInput,
  getEndOfPeriod,
  getNBAandAmericanFootballTime,
  getOvertimePeriod,
  getPeriodText,
  type PeriodAndTime,
} from './periodTexts'
import { BASKETBALL_KEYS } from './playerColumns'
import { buildPlayerStats, calculateGroup, type KeysByTable, type PlayerStatsRow } from './playerStats'
import type { EventStateRecord, EventStatistic, StateInput } from './types'

/**
 * Halves above this count are overtime, numbered by taking the count off: half 3 is the first
 * overtime, half 4 the second.
 */
const HALVES = REGULAR_PERIODS_BY_LID[NCAAB]

export const buildBasketballStatistic = (rows: Maybe<StatisticRows>): EventStatistic =>
  findStatisticList(BASKETBALL_STATISTICS, rows)

/** College basketball plays two halves. */
export function getNCAABTime({ period, minutes, seconds }: ClockInput): PeriodAndTime {
  const half = readPeriod(period)
  const isOvertime = half > HALVES
  const periodText = isOvertime ? getOvertimePeriod(half - HALVES) : getOrdinal(half)
  // A running clock returns here, so the lines below deal with an ended period only. Half 1 at
  // 00:00 is the break, half 2 reads 'End of 2nd'.
  if (!isClockAtZero(minutes, seconds)) return { period: periodText, time: joinClock(minutes, seconds), isOvertime }
  if (half === 1) return { endOfQuarter: { long: 'Halftime', short: 'Halftime' } }
  return { endOfQuarter: getEndOfPeriod(periodText, isOvertime, 'Half') }
}

export function buildBasketballCore({ statistic, lid }: StateInput): PeriodAndTime | '' {
  const { quarter, half, minutes, seconds } = statistic ?? {}
  // The quarter wins when both are present: quarter 3 with half 2 is read as period 3.
  const period = quarter || half
  // A clock at zero still passes, since '00' is a non-empty text. A missing part gives '', which
  // the event state turns into {}.
  if (!period || !minutes || !seconds) return ''
  const getTime = isCollegeBasketball(lid) ? getNCAABTime : getNBAandAmericanFootballTime
  return getTime({ period, minutes, seconds, lid })
}

export function buildBasketballEventState(input: StateInput): EventStateRecord {
  const core = buildBasketballCore(input)
  if (!core) return {}
  const { endOfQuarter, isOvertime, period, time } = core
  if (endOfQuarter) return { period: endOfQuarter.short, time: '' }
  // A running second overtime is spelled out as 'Overtime 2', while an ended one keeps its short
  // form, 'End of OT2'.
  return { period: isOvertime ? getPeriodText(period, true) : period, time }
}

interface BasketballPlayerStats {
  /**
   * False means the table was not asked for, which differs from an empty table.
   */
  scorersStats: PlayerStatsRow[] | false
  defendersStats: PlayerStatsRow[] | false
}

export function buildBasketballPlayerStatistic(
  rows: Maybe<StatisticRows>,
  partid: Maybe<number>,
  tables?: Maybe<readonly string[]>,
  keysByTable: KeysByTable = {},
): BasketballPlayerStats {
  // Figures, position and jersey all come from the rows under the identity '0'.
  const players = groupStatisticsByIdty(rows, (row) => row.partid === partid)['0']
  const build = (table: keyof typeof BASKETBALL_KEYS) =>
    calculateGroup(tables, table) &&
    buildPlayerStats({
      statisticGroup: table,
      statistics: players,
      keys: keysByTable[table] ?? BASKETBALL_KEYS[table],
      separator: '/',
      spid: BASKETBALL,
      genericStatsByEntrid: {
        position: { stats: players, stat: 'primary_position' },
        jersey: { stats: players, stat: 'jersey_number' },
      },
    })
  return {
    scorersStats: build('scorers'),
    defendersStats: build('defenders'),
  }
}
