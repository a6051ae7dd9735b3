/*
 * Chooses the rows of the second team matchup table from a league id, a sport id and an optional
 * group name. The named group is tried first, then the league's list, then the sport's, and an
 * empty list is the last resort. An unknown group is therefore no error: the NBA falls back on its
 * full list, while baseball, which has neither a league nor a sport entry here, ends with no rows.
 */
import { MLB, NBA, NCAAF, NFL } from '../../../core/constants/leagueIds'
import { BASKETBALL, FOOTBALL, HOCKEY } from '../../../core/constants/sportIds'
import type { RowsById, RowsByIdAndGroup, RowSelector } from '../../comparisonTable'
import { mlbMatchupV2Groups } from './baseball'
import { basketballMatchupV2Definitions, nbaMatchupV2Definitions, nbaMatchupV2Groups } from './basketball'
import { ncaafMatchupV2Definitions, nflMatchupV2Definitions } from './football'
import { hockeyMatchupV2Definitions } from './hockey'
import { soccerMatchupV2Definitions } from './soccer'

const teamMatchupV2DefinitionsByLeagueAndGroup: RowsByIdAndGroup = {
  [MLB]: mlbMatchupV2Groups,
  [NBA]: nbaMatchupV2Groups,
}

/**
 * Leagues belong here when their rows differ from their sport's; the NBA entry is what keeps it
 * from getting the shorter basketball list.
 */
const teamMatchupV2DefinitionsByLeague: RowsById = {
  [NFL]: nflMatchupV2Definitions,
  [NCAAF]: ncaafMatchupV2Definitions,
  [NBA]: nbaMatchupV2Definitions,
}

/**
 * American football has no entry, so a league of that sport other than the two above gets no rows;
 * the FOOTBALL key leads to the soccer list.
 */
const teamMatchupV2DefinitionsBySport: RowsById = {
  [HOCKEY]: hockeyMatchupV2Definitions,
  [FOOTBALL]: soccerMatchupV2Definitions,
  [BASKETBALL]: basketballMatchupV2Definitions,
}

/** Unlike the first matchup table, this one looks for a named table before the league's own. */
export const selectTeamMatchupV2Definitions: RowSelector = (lid = NaN, spid = NaN, group = '') =>
  teamMatchupV2DefinitionsByLeagueAndGroup[lid]?.[group] ??
  teamMatchupV2DefinitionsByLeague[lid] ??
  teamMatchupV2DefinitionsBySport[spid] ??
  []
