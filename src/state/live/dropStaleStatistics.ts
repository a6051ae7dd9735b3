import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getRowKey } from '@/rules'

const DEFAULT_KEYS = ['grp', 'stat', 'idty', 'entrid']

/** The received rows without those that are older than the held row of the same statistic: rows can arrive late. */
export function dropStaleStatistics<Row extends StatisticRow>(
  held: Maybe<readonly StatisticRow[]>,
  received: readonly Row[],
  keys: readonly string[] = DEFAULT_KEYS,
): readonly Row[] {
  if (!held?.length || !received.length) return received
  const keyOf = getRowKey(keys)
  const wanted = new Map<string, number | undefined>()
  for (const row of received) wanted.set(keyOf(row), undefined)
  for (const row of held) {
    const key = keyOf(row)
    if (wanted.has(key) && typeof row.sequence === 'number') wanted.set(key, row.sequence)
  }
  return received.filter((row) => {
    const sequence = wanted.get(keyOf(row))
    return sequence === undefined || typeof row.sequence !== 'number' || row.sequence >= sequence
  })
}
