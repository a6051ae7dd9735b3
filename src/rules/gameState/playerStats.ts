import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import type { GroupedStatistics } from '../statRows'
import { PLAYER_STATS_HEADERS_BY_SPID, type StatKey, type TableHeader } from './playerColumns'

/** Column keys by table name, in place of a table's own. */
export type KeysByTable = Readonly<Record<string, readonly StatKey[] | undefined>>

/** One identity of the grouped statistics: entity id to the entity's rows. */
export type RowsByEntity = GroupedStatistics[string]

/** One player's line of a box-score table, with a field for each statistic. */
export interface PlayerStatsRow {
  erid: string
  stringFormat: readonly StatKey[]
  header: TableHeader
  separator?: string
  jersey?: Maybe<string>
  position?: Maybe<string>
  [statistic: string]: Maybe<string | number | readonly StatKey[]>
}

/** Output name to where it is read: fields such as the position that stand outside a table's own rows. */
export type GenericStatsSpec = Readonly<Record<string, { stats: Maybe<RowsByEntity>; stat: string }>>

/** Decides for its keys whether a row counts as empty. */
export interface ZeroValidator {
  keys: readonly string[]
  validator: (row: PlayerStatsRow, key: string) => boolean
}

/** Without a list every table is asked for. */
export const calculateGroup = (groups: Maybe<readonly string[]>, name: string): boolean =>
  !groups || groups.includes(name)

export const buildGenericStats = (spec: GenericStatsSpec, entrid: number | string): Record<string, string> =>
  Object.fromEntries(
    Object.entries(spec).map(([name, { stats, stat }]) => [
      name,
      stats?.[entrid]?.find((row) => row.stat === stat)?.val || '',
    ]),
  )

/** The rows that have a value other than zero under at least one of the keys. */
export const noZeroValues = (
  rows: PlayerStatsRow[],
  keys: readonly string[],
  custom?: ZeroValidator,
): PlayerStatsRow[] =>
  rows.filter((row) =>
    keys.some((key) => (custom?.keys.includes(key) ? !custom.validator(row, key) : Boolean(Number(row[key])))),
  )

/** Entity ids in rising order. */
export const getEntityIds = (rows: Maybe<RowsByEntity>): string[] =>
  Object.keys(rows ?? {}).sort((a, b) => Number(a) - Number(b))

/**
 * The values of the named statistics among one player's rows; of several rows the last one counts. Plain loops: a live
 * game reads thousands of rows for its tables, ten times a second.
 */
export function readStats<Name extends string>(
  rows: Maybe<readonly StatisticRow[]>,
  stats: Record<Name, string>,
  grp?: string,
): Partial<Record<Name, Maybe<string>>> {
  const names = Object.keys(stats) as Name[]
  const values: Partial<Record<Name, Maybe<string>>> = {}
  for (const row of rows ?? []) {
    if (grp && row.grp !== grp) continue
    const name = names.find((one) => stats[one] === row.stat)
    if (name) values[name] = row.val
  }
  return values
}

export interface PlayerStatsOptions {
  /** Box-score table: the key into the sport's headers. */
  statisticGroup: string
  statistics: Maybe<RowsByEntity>
  keys: readonly StatKey[]
  /** Stands between the values that share a column. */
  separator?: string
  customFunction?: (rows: PlayerStatsRow[], keys: string[], validator?: ZeroValidator) => PlayerStatsRow[]
  spid: number
  genericStatsByEntrid?: GenericStatsSpec
  sortCriteria?: string
  criteriaFormatter?: (value: unknown) => number
  customValidator?: ZeroValidator
}

const hasValue = (value: unknown): boolean => value !== undefined && value !== null && value !== ''
const toNumber = (value: unknown): number => Number(value) || 0

export function buildPlayerStats({
  statisticGroup,
  statistics,
  keys,
  separator,
  customFunction,
  spid,
  genericStatsByEntrid = {},
  sortCriteria = '',
  criteriaFormatter,
  customValidator,
}: PlayerStatsOptions): PlayerStatsRow[] {
  const flatKeys = keys.flat() as string[]
  const [firstKey] = flatKeys
  const header = PLAYER_STATS_HEADERS_BY_SPID[spid]?.[statisticGroup] ?? []
  const stats = Object.fromEntries(['jersey', 'position', ...flatKeys].map((key) => [key, key]))

  const players = getEntityIds(statistics).map((erid): PlayerStatsRow => ({
    erid,
    stringFormat: keys,
    header,
    separator,
    ...readStats(statistics?.[erid], stats),
    ...buildGenericStats(genericStatsByEntrid, erid),
  }))

  const compare = (a: PlayerStatsRow, b: PlayerStatsRow): number => {
    if (criteriaFormatter) return criteriaFormatter(b[sortCriteria]) - criteriaFormatter(a[sortCriteria])
    const key = hasValue(a[sortCriteria]) && hasValue(b[sortCriteria]) ? sortCriteria : firstKey
    return toNumber(b[key]) - toNumber(a[key])
  }
  return (customFunction ? customFunction(players, flatKeys, customValidator) : players)
    .filter((player) => hasValue(player[firstKey]))
    .sort(compare)
}
