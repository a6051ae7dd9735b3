import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getRowKey } from '@/rules'
import { isStaleStatistic } from './dropStaleStatistics'

/** Rows are the same statistic when these agree; on the event screen the participant counts too. */
const EVENT_STATISTIC_KEYS = ['grp', 'stat', 'idty', 'entrid', 'partid']

const keyOf = getRowKey(EVENT_STATISTIC_KEYS)

type RowsByKey = Map<string, StatisticRow>

/**
 * The rows of the lists merged last, by their keys. A baseball game has thousands, and some of them change ten times a
 * second: the others' keys aren't written anew each time.
 */
const indexes = new WeakMap<readonly StatisticRow[], RowsByKey>()

type Merge = { received: readonly StatisticRow[]; merged: StatisticRow[] }

/** A state's change can be asked for twice, with the same rows. */
const merges = new WeakMap<readonly StatisticRow[], Merge>()

function indexRows(rows: readonly StatisticRow[]): RowsByKey {
  const index: RowsByKey = new Map()
  for (const row of rows) {
    const key = keyOf(row)
    if (!index.has(key)) index.set(key, row)
  }
  return index
}

/**
 * Folds received rows into held ones, whatever order they arrive in: the newest of each statistic first, then the held
 * ones of the others. Gives back the held list itself when nothing changes.
 */
export function mergeEventStatistics(held: Maybe<StatisticRow[]>, received: readonly StatisticRow[]): StatisticRow[] {
  const rows = held ?? []
  const last = merges.get(rows)
  if (last?.received === received) return last.merged
  const index = indexes.get(rows) ?? indexRows(rows)
  const fresh: RowsByKey = new Map()
  for (const row of [...received].sort((a, b) => (b.sequence ?? 0) - (a.sequence ?? 0))) {
    const key = keyOf(row)
    if (!fresh.has(key) && !isStaleStatistic(row, index.get(key))) fresh.set(key, row)
  }
  const kept = index.size === rows.length ? rows : [...index.values()]
  if (!fresh.size) {
    indexes.set(kept, index)
    return kept
  }

  const replaced = new Set<StatisticRow | undefined>()
  for (const key of fresh.keys()) replaced.add(index.get(key))
  const merged = [...fresh.values(), ...kept.filter((row) => !replaced.has(row))]
  // The index goes on with the new list. Should the old one be merged once more, it gets its own again.
  indexes.delete(rows)
  for (const [key, row] of fresh) index.set(key, row)
  indexes.set(merged, index)
  merges.set(rows, { received, merged })
  return merged
}
