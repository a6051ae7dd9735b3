/*
 * Picks the rows for a game's statistics, going from the most specific match to the default list.
 */
import { MLB, NBA, NCAAB, NCAAF, NFL, WNBA } from '../../../core/constants/leagueIds'
import { FOOTBALL, HOCKEY, TENNIS } from '../../../core/constants/sportIds'
import type { RowsById, RowsByIdAndGroup, RowSelector } from '../../comparisonTable'
import { makeBasketballRows } from '../basketball'
import { MLB_GAME_STATISTICS } from './baseball'
import { DEFAULT_GAME_STATISTICS, NCAAF_GAME_STATISTICS } from './football'
import { HOCKEY_GAME_STATISTICS, SOCCER_GAME_STATISTICS, TENNIS_GAME_STATISTICS } from './otherSports'

/**
 * Box score totals lie under identity 0.
 */
const { basketball, nba } = makeBasketballRows((stat) => ({
  matchup: ({ partid }) => [partid, 'participant-game-boxscore', 0, stat],
}))

const GAME_STATISTICS_BY_LID: RowsById = {
  [NFL]: DEFAULT_GAME_STATISTICS,
  [NCAAF]: NCAAF_GAME_STATISTICS,
  [NBA]: nba,
  [NCAAB]: basketball,
  [WNBA]: basketball,
}

const GAME_STATISTICS_GROUPS_BY_LID: RowsByIdAndGroup = { [MLB]: MLB_GAME_STATISTICS }

/**
 * FOOTBALL stands for soccer here; American football is matched by league or gets the default.
 */
const GAME_STATISTICS_BY_SPID: RowsById = {
  [TENNIS]: TENNIS_GAME_STATISTICS,
  [FOOTBALL]: SOCCER_GAME_STATISTICS,
  [HOCKEY]: HOCKEY_GAME_STATISTICS,
}

/**
 * A missing id becomes NaN, which matches no entry. League goes before group, and group before
 * sport, so an MLB call with an unknown group still falls through to the later steps.
 */
export const selectGameStatisticsDefinitions: RowSelector = (lid = NaN, spid = NaN, group = '') =>
  GAME_STATISTICS_BY_LID[lid] ??
  GAME_STATISTICS_GROUPS_BY_LID[lid]?.[group] ??
  GAME_STATISTICS_BY_SPID[spid] ??
  DEFAULT_GAME_STATISTICS
