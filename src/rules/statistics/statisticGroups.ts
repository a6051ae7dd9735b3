import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import escapeRegExp from 'lodash/escapeRegExp'
import { TEAM_STATS_STATISTICS_GROUP_BY_LID, TEAM_STATS_STATISTICS_GROUP_BY_SPID } from '../periods'
import { getConfigValue } from './configValue'
import { PLAYER_STATISTICS_GROUP_BY_SPID } from './settingsTables'

/** The group of a game's own team statistics. */
export const getTeamStatisticsGroup = (lid: Maybe<number>, spid: Maybe<number>) =>
  getConfigValue([TEAM_STATS_STATISTICS_GROUP_BY_LID, TEAM_STATS_STATISTICS_GROUP_BY_SPID], [lid, spid])

/** The group of its players' statistics. */
export const getPlayerStatisticsGroup = (spid: Maybe<number>): string =>
  PLAYER_STATISTICS_GROUP_BY_SPID[spid ?? ''] ?? PLAYER_STATISTICS_GROUP_BY_SPID.default

/** "wlp-result-over-REG" names one part of the season; the settings' rows read "-season". */
export const replaceStatSeason = (group: Maybe<string>, season: Maybe<string>): string =>
  season ? (group ?? '').replace(new RegExp(`-${escapeRegExp(season)}`, 'i'), '-season') : (group ?? '')

/** Copies of the rows whose group is what the pattern captures of it. */
export const normalizeStatisticsGroups = (rows: Maybe<readonly StatisticRow[]>, pattern: RegExp): StatisticRow[] =>
  (rows ?? []).map((row) => ({ ...row, grp: row.grp?.replace(pattern, '$1') }))
