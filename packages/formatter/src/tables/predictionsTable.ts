import { MLB, NBA, NCAAB, NHL } from '../core/constants/leagueIds'
import { statisticsTableSchemas } from '../core/validation'
import type { StatisticRow } from '../wire'
import { buildComparisonTable, type ComparisonTableArguments } from './comparisonTable'
import { indexStatistics, type StatisticsIndex } from './statistics'
import { PREDICTION_ROWS_BY_LID } from './rows/predictions'

interface PredictionsTableArguments extends Omit<ComparisonTableArguments, 'statistics'> {
  lid: number
  /** "PRE", "REG" or "PST". */
  seasonType: string
  atsStatistics?: readonly StatisticRow[]
  teamStatistics?: readonly StatisticRow[]
}

const BY_ENTITY = ['partid', 'grp', 'ent', 'stat']

const PREDICTION_INDEX_KEYS_BY_LID: Readonly<Record<number, readonly string[] | undefined>> = {
  [MLB]: ['partid', 'grp', 'ent', 'idty', 'stat'],
  [NBA]: BY_ENTITY,
  [NCAAB]: BY_ENTITY,
  [NHL]: BY_ENTITY,
}

const selectPredictionRows = (lid = NaN) => PREDICTION_ROWS_BY_LID[lid] ?? []

const indexPredictionStatistics = ({
  lid = NaN,
  statistics,
}: Pick<ComparisonTableArguments, 'lid' | 'statistics'>): StatisticsIndex =>
  indexStatistics(statistics, PREDICTION_INDEX_KEYS_BY_LID[lid] ?? ['partid', 'grp', 'stat'])

const buildTable = buildComparisonTable(selectPredictionRows, indexPredictionStatistics)

/** The service names an estimate after the side that it is for; the rows ask for it by participant. */
const withoutSide = (row: StatisticRow): StatisticRow => ({
  ...row,
  stat: row.stat?.replace('home', '').replace('road', ''),
  grp: row.grp?.replace('-home', '').replace('-road', ''),
})

/** What is expected of the two teams of a coming game, beside their betting records. */
export const getPredictionsTable = statisticsTableSchemas.validatePredictionsTableArguments(
  ({ atsStatistics = [], teamStatistics = [], ...rest }: PredictionsTableArguments) =>
    buildTable({ ...rest, statistics: [...atsStatistics, ...teamStatistics.map(withoutSide)] }),
)
