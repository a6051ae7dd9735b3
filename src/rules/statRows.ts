import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { uniqByKeys } from './collections'

type OneOrMany<T> = T | readonly T[]

/** Picks statistic rows. An empty field (0 included) accepts any value, a list accepts each of its members. */
export interface StatisticMatcher {
  stat?: Maybe<OneOrMany<string>>
  idty?: Maybe<OneOrMany<string>>
  grp?: Maybe<OneOrMany<string>>
  entrid?: Maybe<OneOrMany<number | string>>
  partid?: Maybe<OneOrMany<number>>
}

/** Every field must equal the row's, type included. */
type ExactMatcher = Partial<StatisticRow>

export type StatisticRows = readonly StatisticRow[]

/** Identity, then entity id, to the entity's rows. */
export type GroupedStatistics = Record<string, Record<string, StatisticRow[]>>

const MATCHED_FIELDS = ['stat', 'idty', 'grp', 'entrid', 'partid'] as const

function buildTest(matcher: string | StatisticMatcher): (row: StatisticRow) => boolean {
  if (typeof matcher === 'string') return (row) => row.stat === matcher
  const wanted = MATCHED_FIELDS.filter((field) => matcher?.[field]).map((field) => [field, matcher[field]] as const)
  return (row) =>
    wanted.every(([field, value]) =>
      Array.isArray(value) ? (value as readonly unknown[]).includes(row[field]) : value === row[field],
    )
}

/** False, not undefined, tells a missing list from a list without such a row. */
export const findStatistic = (matcher: string | StatisticMatcher) => {
  const fits = buildTest(matcher)
  return (rows: Maybe<StatisticRows>): StatisticRow | undefined | false => Array.isArray(rows) && rows.find(fits)
}

export const findStatisticValue = (matcher: string | StatisticMatcher) => {
  const find = findStatistic(matcher)
  return (rows: Maybe<StatisticRows>): Maybe<string> | false => {
    const row = find(rows)
    return row ? row.val : row
  }
}

export const findStatistics = (matcher: string | StatisticMatcher) => {
  const fits = buildTest(matcher)
  return (rows: Maybe<StatisticRows>): StatisticRow[] | false => Array.isArray(rows) && rows.filter(fits)
}

/** Reads named values in one pass. A row fills the first name that it fits; of several such rows the last one counts. */
export function findStatisticList<Name extends string>(
  matchers: Record<Name, ExactMatcher>,
  rows: Maybe<StatisticRows>,
): Partial<Record<Name, Maybe<string>>> {
  const values: Partial<Record<Name, Maybe<string>>> = {}
  if (!Array.isArray(rows)) return values
  const tests = (Object.keys(matchers) as Name[]).map((name) => ({ name, fields: Object.entries(matchers[name]) }))
  for (const row of rows as StatisticRows) {
    const test = tests.find(({ fields }) => fields.every(([field, value]) => row[field] === value))
    if (test) values[test.name] = row.val
  }
  return values
}

/** Whether the first row of the statistic names this side: "home" or "away". */
export const isStatistic =
  (stat: string) =>
  (isHome: Maybe<boolean>, rows: Maybe<StatisticRows>): boolean => {
    const side = findStatisticValue(stat)(rows)
    return (side === 'home' && Boolean(isHome)) || (side === 'away' && !isHome)
  }

export const getStatVal = (row: Maybe<StatisticRow> | false): number => (row ? Number(row.val ?? 0) : 0)

export function groupStatisticsByIdty(
  rows: Maybe<StatisticRows>,
  filter?: Maybe<(row: StatisticRow) => boolean>,
  renames: Readonly<Record<string, string>> = {},
): GroupedStatistics {
  // Identities come from outside, so the records are made from maps: no name can reach a prototype.
  const groups = new Map<string, Map<string, StatisticRow[]>>()
  for (const row of rows ?? []) {
    if (filter && !filter(row)) continue
    const renamed = row.stat && Object.hasOwn(renames, row.stat) ? { ...row, stat: renames[row.stat] } : row
    const idty = String(row.idty)
    const entity = String(row.entrid)
    let entities = groups.get(idty)
    if (!entities) groups.set(idty, (entities = new Map()))
    const held = entities.get(entity)
    if (held) held.push(renamed)
    else entities.set(entity, [renamed])
  }
  return Object.fromEntries([...groups].map(([idty, entities]) => [idty, Object.fromEntries(entities)]))
}

const DEFAULT_MERGE_KEYS = ['grp', 'stat', 'idty', 'entrid']

/**
 * Folds received rows into the held ones: the newest received row of each key first, then the held rows of other keys.
 * A received row wins whatever the held row's sequence. Gives back the held list itself when nothing changes.
 */
export function mergeOldAndNewStats<Row extends { sequence?: Maybe<number> }>(
  held: Maybe<readonly Row[]>,
  received: Maybe<readonly Row[]>,
  keys: readonly string[] = DEFAULT_MERGE_KEYS,
): Row[] {
  const newestFirst = [...(received ?? [])].sort((a, b) => (b.sequence ?? 0) - (a.sequence ?? 0))
  const merged = uniqByKeys([...newestFirst, ...(held ?? [])], keys)
  return held && newestFirst.length === 0 && merged.length === held.length ? (held as Row[]) : merged
}
