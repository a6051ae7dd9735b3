import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getRowKey } from '@/rules'

const DEFAULT_KEYS = ['grp', 'stat', 'idty', 'entrid']

/** Whether the held row of the same statistic already tells what the received one does, or is newer. */
export function isStaleStatistic(row: StatisticRow, held: Maybe<StatisticRow>): boolean {
  if (typeof held?.sequence !== 'number' || typeof row.sequence !== 'number') return false
  if (row.sequence !== held.sequence) return row.sequence < held.sequence
  return row.val === held.val && row.act === held.act
}

/**
 * The received rows without those that the held row of the same statistic already tells, or is newer than: rows can
 * arrive late, and twice.
 */
export function dropStaleStatistics<Row extends StatisticRow>(
  held: Maybe<readonly StatisticRow[]>,
  received: readonly Row[],
  keys: readonly string[] = DEFAULT_KEYS,
): readonly Row[] {
  if (!held?.length || !received.length) return received
  const keyOf = getRowKey(keys)
  const wanted = new Map<string, StatisticRow | undefined>()
  for (const row of received) wanted.set(keyOf(row), undefined)
  for (const row of held) {
    const key = keyOf(row)
    if (wanted.has(key) && typeof row.sequence === 'number') wanted.set(key, row)
  }
  return received.filter((row) => !isStaleStatistic(row, wanted.get(keyOf(row))))
}
