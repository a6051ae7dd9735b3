import { validateArguments } from '../core/validation'
import { flag, list, number, record, recordArguments, text } from '../core/schema'
import { buildComparisonTable, type ComparisonTableArguments, type Markets } from './comparisonTable'
import { indexStatistics } from './statistics'
import { atsRecordsDefinitionsBySport, defaultAtsRecordsDefinitions } from './rows/atsRecords'

interface AtsRecordsTableArguments extends ComparisonTableArguments {
  spid: number
  /** "PRE" and "REG" for that part of the season alone, anything else for all since the regular season began. */
  seasonType: string
  /** By the names "spread", "money", "total", "puckline" and "runline". */
  markets: Markets
}

const atsRecordsTableSchema = recordArguments({
  spid: number().required(),
  seasonType: text().required(),
  statistics: list().default([]),
  hideIfEmpty: flag().default(false),
  participants: list([record({ partid: number().required(), isHome: flag().required() }).required()], {
    exactly: 2,
  }).required(),
  shouldShowSubData: flag().default(true),
  useDefaultMoney: flag().default(false),
  markets: record().required(),
})

const selectAtsRecordsDefinitions = (spid = NaN) => atsRecordsDefinitionsBySport[spid] ?? defaultAtsRecordsDefinitions

const buildTable = buildComparisonTable(selectAtsRecordsDefinitions, ({ statistics }) =>
  indexStatistics(statistics, ['idty', 'partid', 'grp', 'stat']),
)

/** Both teams' betting records. The rows go by sport; an id that the caller gives as `lid` goes before it. */
export const getATSRecordsTable = validateArguments(atsRecordsTableSchema)(
  ({ spid, ...rest }: AtsRecordsTableArguments) => buildTable({ lid: spid, ...rest }),
)
