import { validateArguments } from '../core/validation'
import { flag, list, number, record, recordArguments } from '../core/schema'
import type { StatisticRow } from '../wire'
import { buildComparisonTable, type ComparisonTableArguments } from './comparisonTable'
import { selectTeamMatchupDefinitions } from './rows/matchup'
import { selectTeamMatchupV2Definitions } from './rows/matchupV2'
import { getSeasonIndexKeys } from './rows/matchupV2/seasonFigures'
import { sideSelections } from './sideSelection'
import { indexStatistics } from './statistics'

interface TeamMatchupTableArguments extends Omit<ComparisonTableArguments, 'seasonType'> {
  lid: number
  spid: number
  statistics: readonly StatisticRow[]
}

const withMatchupArguments = validateArguments(
  recordArguments({
    lid: number().required(),
    spid: number().required(),
    statistics: list().required(),
    participants: list([record({ isHome: flag().required(), partid: number().required() }).required()], {
      min: 2,
    }).required(),
    ...sideSelections,
  }),
)

/** Two teams by their statistics of the regular season. Baseball needs the name of one of its tables as `group`. */
export const getTeamMatchupTable = withMatchupArguments((given: TeamMatchupTableArguments) =>
  buildComparisonTable(selectTeamMatchupDefinitions, ({ statistics }) =>
    indexStatistics(statistics, ['partid', 'grp', 'idty', 'stat']),
  )({ ...given, seasonType: 'reg' }),
)

/** The same for the newer season statistics, most of them averages. American football needs the sides' selections. */
export const getTeamMatchupTableV2 = withMatchupArguments((given: TeamMatchupTableArguments) =>
  buildComparisonTable(selectTeamMatchupV2Definitions, ({ statistics }) =>
    indexStatistics(statistics, ['partid', ...getSeasonIndexKeys(given.spid)]),
  )({ ...given, seasonType: 'reg' }),
)
