/*
 * Decides which sections of statistics an event shows, by league id and by sport id. Each pair of
 * tables is meant for getConfigValue, which tries the league first, then the sport, then the sport
 * table's default. The row lists come from the sport settings and are held by reference, so
 * leagues that name the same list share it.
 */
import { MLB, NBA, NCAAB, NCAAF, NFL, WNBA } from '../leagues'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FOOTBALL, HOCKEY, TENNIS } from '../sports'
import {
  BASEBALL_GAME_PROJECTION_STATS,
  MLB_FIELDING_TEAM_STATS,
  MLB_HITTING_TEAM_STATS,
  MLB_PITCHING_TEAM_STATS,
  MLB_PREVIEW_FIELDING_TEAM_STATS,
  MLB_PREVIEW_HITTING_TEAM_STATS,
  MLB_PREVIEW_PITCHING_TEAM_STATS,
} from './baseballSettings'
import { BASKETBALL_GAME_PROJECTION_STATS, NBA_TEAM_STATS, NCAAB_TEAM_STATS } from './basketballSettings'
import { HOCKEY_TEAM_STATS } from './hockeySettings'
import { NCAAF_TEAM_STATS } from './ncaafSettings'
import { NFL_PROJECTION_STATS, NFL_TEAM_STATS } from './nflSettings'
import { SOCCER_TEAM_STATS } from './soccerSettings'
import type { StatisticSettingRow, StatisticsSection } from './statisticsInfo'
import { TENNIS_PLAYER_STATS } from './tennisSettings'

/**
 * Keys are numeric ids or "default". The type promises a list for any key, but an id without an
 * entry gives undefined, so lookups need a fallback.
 */
type SectionTable = Readonly<Record<number | string, StatisticsSection[]>>

const teamStatistics = (stats: StatisticSettingRow[]): StatisticsSection[] => [{ title: 'Team Statistics', stats }]
const gamePrediction = (stats: StatisticSettingRow[]): StatisticsSection[] => [{ title: 'Game Prediction', stats }]

/**
 * Baseball has three sections, each with a shorter list for previews. The other leagues give no
 * previewStats, so a preview shows their normal rows. WNBA shares the rows of NCAAB.
 */
export const TEAMS_STATS_SETTINGS_BY_LID: SectionTable = {
  [MLB]: [
    {
      title: 'Hitting Statistics',
      stats: MLB_HITTING_TEAM_STATS,
      previewStats: MLB_PREVIEW_HITTING_TEAM_STATS,
    },
    {
      title: 'Pitching Statistics',
      stats: MLB_PITCHING_TEAM_STATS,
      previewStats: MLB_PREVIEW_PITCHING_TEAM_STATS,
    },
    {
      title: 'Fielding Statistics',
      stats: MLB_FIELDING_TEAM_STATS,
      previewStats: MLB_PREVIEW_FIELDING_TEAM_STATS,
    },
  ],
  [NFL]: teamStatistics(NFL_TEAM_STATS),
  [NCAAF]: teamStatistics(NCAAF_TEAM_STATS),
  [NBA]: teamStatistics(NBA_TEAM_STATS),
  [NCAAB]: teamStatistics(NCAAB_TEAM_STATS),
  [WNBA]: teamStatistics(NCAAB_TEAM_STATS),
}

/**
 * FOOTBALL is soccer here. AM_FOOTBALL has no entry of its own and reaches the NFL rows through
 * the default, as does any other unlisted sport.
 */
export const TEAMS_STATS_SETTINGS_BY_SPID: SectionTable = {
  [TENNIS]: [{ title: 'Player Statistics', stats: TENNIS_PLAYER_STATS }],
  [FOOTBALL]: teamStatistics(SOCCER_TEAM_STATS),
  [HOCKEY]: teamStatistics(HOCKEY_TEAM_STATS),
  default: teamStatistics(NFL_TEAM_STATS),
}

/**
 * Without a default in either prediction table, a league missing here has no prediction sections
 * at all.
 */
export const PROJECTION_STATS_SETTINGS_BY_LID: SectionTable = {
  [NFL]: gamePrediction(NFL_PROJECTION_STATS),
  [NCAAF]: gamePrediction(NFL_PROJECTION_STATS),
  [NBA]: gamePrediction(BASKETBALL_GAME_PROJECTION_STATS),
  [NCAAB]: gamePrediction(BASKETBALL_GAME_PROJECTION_STATS),
  [MLB]: gamePrediction(BASEBALL_GAME_PROJECTION_STATS),
}

/** Predictions come by league only. */
export const PROJECTION_STATS_SETTINGS_BY_SPID: SectionTable = {}

/** The statistic group of player statistics. */
export const PLAYER_STATISTICS_GROUP_BY_SPID: Readonly<Record<number | string, string>> = {
  [FOOTBALL]: 'txPlayerFootball',
  [AM_FOOTBALL]: 'txPlayerAmericanFootball',
  [BASEBALL]: 'txPlayerBaseball',
  [HOCKEY]: 'txPlayerHockey',
  [BASKETBALL]: 'txPlayerBasketball',
  default: 'txPlayer',
}
