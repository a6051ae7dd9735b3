/*
 * Turns statistic rows into two lists of trends, picked by their `stat` code. The rows are sorted
 * once by numeric `idty`, and filtering keeps that order in both lists. Rows with another code are
 * dropped, and missing input gives two empty lists.
 */
import sortBy from 'lodash/sortBy'
import type { Maybe, StatisticRow } from '../wire'

export const ATS_TREND_STAT = 'ats-trend'
export const HEAD_TREND_STAT = 'head-trend'

export interface GameTrend {
  /** A sentence. */
  trend: StatisticRow['val']
  stat: StatisticRow['stat']
  /** The trend's place in its list. */
  idty: number
}

export interface GameTrends {
  /** Against the spread. */
  atsTrends: GameTrend[]
  /** Head to head. */
  headTrends: GameTrend[]
}

export function formatGameTrends(rows?: Maybe<readonly StatisticRow[]>): GameTrends {
  const trends = sortBy(
    (rows ?? []).map(({ val, stat, idty }) => ({ trend: val, stat, idty: Number(idty) })),
    'idty',
  )
  return {
    atsTrends: trends.filter(({ stat }) => stat === ATS_TREND_STAT),
    headTrends: trends.filter(({ stat }) => stat === HEAD_TREND_STAT),
  }
}
