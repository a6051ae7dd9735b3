import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getRowKey } from '@/rules'
import { isStaleStatistic } from './dropStaleStatistics'

/** Rows are the same statistic when these agree; on the event screen the participant counts too. */
const EVENT_STATISTIC_KEYS = ['grp', 'stat', 'idty', 'entrid', 'partid']

const keyOf = getRowKey(EVENT_STATISTIC_KEYS)

/** Ids come as numbers and as texts. */
const toNumber = (entrid: StatisticRow['entrid']) => Number(entrid ?? 0)

/**
 * Folds received rows into held ones, whatever order they arrive in: the newest of each statistic first, then the held
 * ones of the others. Gives back the held list itself when nothing changes.
 */
export function mergeEventStatistics(held: Maybe<StatisticRow[]>, received: readonly StatisticRow[]): StatisticRow[] {
  const rows = held ?? []
  const fresh = new Map<string, StatisticRow>()
  for (const row of [...received].sort((a, b) => (b.sequence ?? 0) - (a.sequence ?? 0))) {
    const key = keyOf(row)
    if (!fresh.has(key)) fresh.set(key, row)
  }
  // A baseball game has thousands of rows, and some change ten times a second: the others' keys needn't be written.
  const touched = new Map<number, Set<unknown>>()
  for (const { entrid, stat } of received) {
    const id = toNumber(entrid)
    touched.set(id, (touched.get(id) ?? new Set()).add(stat))
  }
  const kept = rows.filter((row) => {
    if (!touched.get(toNumber(row.entrid))?.has(row.stat)) return true
    const key = keyOf(row)
    const newer = fresh.get(key)
    if (!newer) return true
    if (!isStaleStatistic(newer, row)) return false
    fresh.delete(key)
    return true
  })
  return fresh.size ? [...fresh.values(), ...kept] : rows
}
