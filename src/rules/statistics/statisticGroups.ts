import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import escapeRegExp from 'lodash/escapeRegExp'

/** "wlp-result-over-REG" names one part of the season; the settings' rows read "-season". */
export const replaceStatSeason = (group: Maybe<string>, season: Maybe<string>): string =>
  season ? (group ?? '').replace(new RegExp(`-${escapeRegExp(season)}`, 'i'), '-season') : (group ?? '')

/** Copies of the rows whose group is what the pattern captures of it. */
export const normalizeStatisticsGroups = (rows: Maybe<readonly StatisticRow[]>, pattern: RegExp): StatisticRow[] =>
  (rows ?? []).map((row) => ({ ...row, grp: row.grp?.replace(pattern, '$1') }))
