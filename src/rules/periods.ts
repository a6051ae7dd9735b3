/*
 * Holds lookup tables keyed by sport or league id: where overtime starts, how many periods are
 * regular, and which statistic groups belong to a request. League tables carry the exceptions to
 * the sport tables: NCAAB has 2 regular periods and overtime from 3, where basketball has 4 and 5.
 * Tables without a `default` entry give undefined for an unlisted id, although their types do not
 * say so.
 */
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FIGHTING, FOOTBALL, HOCKEY, TENNIS } from './sports'
import { MLB, NBA, NCAAB, NCAAF, NFL, NHL } from './leagues'

// The league's entry goes before the sport's. A period at or above the first overtime period is overtime.
export const STARTING_OT_BY_LID: Readonly<Record<number, number>> = { [NCAAB]: 3 }
/**
 * Each entry is one more than the sport's regular periods below, so the two must change together.
 * Sports left out have no overtime start.
 */
export const STARTING_OT_BY_SPID: Readonly<Record<number, number>> = {
  [FOOTBALL]: 3,
  [AM_FOOTBALL]: 5,
  [BASKETBALL]: 5,
  [HOCKEY]: 4,
}

export const REGULAR_PERIODS_BY_LID: Readonly<Record<number, number>> = { [NCAAB]: 2 }
export const REGULAR_PERIODS_BY_SPID: Readonly<Record<number, number>> = {
  [HOCKEY]: 3,
  [TENNIS]: 2,
  [FOOTBALL]: 2,
  [BASEBALL]: 9,
  [FIGHTING]: 1,
  [BASKETBALL]: 4,
  [AM_FOOTBALL]: 4,
}
export const NBA_AMERICAN_FOOTBALL_REG_PERIODS = 4

/**
 * String keys are allowed so that `default` can stand beside the numeric ids.
 */
type ByKey<T> = Readonly<Record<number | string, T>>

/** Statistic groups that the events requests ask for, sent in this order. */
export const EVENT_SCHEMA_STATS_GROUP: ByKey<string[]> = {
  [BASEBALL]: ['txScoreboardBaseball', 'qvLeaguePage', 'txPitchers', 'EventSeriesStats'],
  [BASKETBALL]: ['txScoreboardBasketball', 'qvLeaguePage', 'EventSeriesStats'],
  [AM_FOOTBALL]: ['txScoreboardFootball', 'qvLeaguePage', 'EventSeriesStats'],
  [FIGHTING]: ['txScoreboardFighting', 'qvLeaguePage', 'EventSeriesStats'],
  [FOOTBALL]: ['txScoreboardSoccer', 'qvLeaguePage', 'EventSeriesStats'],
  [HOCKEY]: ['txScoreboardHockey', 'qvLeaguePage', 'EventSeriesStats'],
  [TENNIS]: ['txScoreboardTennis', 'qvLeaguePage', 'EventSeriesStats'],
  default: ['qvLeaguePage', 'txScoreboard', 'EventSeriesStats'],
}

export const TEAM_STATS_STATISTICS_GROUP_BY_LID: ByKey<string> = {
  [NFL]: 'txTeamStatsFootball',
  [NCAAF]: 'txTeamStatsNCAAF',
}
/**
 * American football has no entry of its own and is served by `default`.
 */
export const TEAM_STATS_STATISTICS_GROUP_BY_SPID: ByKey<string> = {
  [TENNIS]: 'txTeamStatsTennis',
  [FOOTBALL]: 'txTeamStatsSoccer',
  [BASEBALL]: 'txTeamStatsMLB',
  [HOCKEY]: 'txTeamStatsHockey',
  [BASKETBALL]: 'txTeamStatsBasketball',
  default: 'txTeamStatsFootball',
}

/**
 * Keyed by league alone and without a default, so other leagues have no projection group.
 */
export const GAME_PROJECTION_STATISTICS_GROUP_BY_LID: ByKey<string> = {
  [NFL]: 'txGameProjectionNFL',
  [MLB]: 'txGameProjectionMLB',
  [NHL]: 'txGameProjectionNHL',
  [NCAAF]: 'txGameProjectionNFL',
  [NBA]: 'txGameProjectionBasketball',
  [NCAAB]: 'txGameProjectionBasketball',
}
