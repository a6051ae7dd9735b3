/*
 * Chooses the rows of the first team matchup table from a league id, a sport id and an optional
 * group name. Three lookup tables are tried from the most specific to the broadest, and the first
 * hit wins. Leagues that have no entry of their own fall back on their sport, and what no table
 * knows gets an empty list instead of an error.
 */
import { MLB, NBA, NCAAF, NFL } from '../../../core/constants/leagueIds'
import { BASKETBALL, FOOTBALL, HOCKEY } from '../../../core/constants/sportIds'
import { makeBasketballRows } from '../basketball'
import type { RowsById, RowsByIdAndGroup, RowSelector } from '../../comparisonTable'
import { soccerMatchupV2Definitions } from '../matchupV2/soccer'
import { mlbMatchupDefinitions } from './baseball'
import { ncaafMatchupDefinitions, nflMatchupDefinitions } from './football'
import { hockeyMatchupDefinitions } from './hockey'

/**
 * Basketball's identity has no family behind the season type, unlike hockey's.
 */
const { basketball, nba } = makeBasketballRows((stat) => ({
  matchup: ({ partid, seasonType }) => [partid, `team-aggregated-${seasonType}`, 0, stat],
}))

const teamMatchupDefinitionsByLeague: RowsById = {
  [NBA]: nba,
  [NFL]: nflMatchupDefinitions,
  [NCAAF]: ncaafMatchupDefinitions,
}

/**
 * These rows are kept by group, so the league id alone finds none of them: baseball without a
 * known group ends with an empty list.
 */
const teamMatchupDefinitionsByLeagueAndGroup: RowsByIdAndGroup = { [MLB]: mlbMatchupDefinitions }

const teamMatchupDefinitionsBySport: RowsById = {
  [BASKETBALL]: basketball,
  [FOOTBALL]: soccerMatchupV2Definitions,
  [HOCKEY]: hockeyMatchupDefinitions,
}

/**
 * An absent id becomes NaN, which is no key of these tables, so the lookup moves on to the next
 * one.
 */
export const selectTeamMatchupDefinitions: RowSelector = (lid = NaN, spid = NaN, group = '') =>
  teamMatchupDefinitionsByLeague[lid] ??
  teamMatchupDefinitionsByLeagueAndGroup[lid]?.[group] ??
  teamMatchupDefinitionsBySport[spid] ??
  []
