/*
 * Feeds lists of statistics through the merge and compares the order and the identity of what
 * returns. `read` flattens rows to a short text such as "b3 d1", so one expectation covers both
 * order and values.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { mergeEventStatistics } from './mergeEventStatistics'

const toRow = (stat: string, val: string, sequence?: number): StatisticRow => ({ stat, val, sequence })
const read = (rows: StatisticRow[]) => rows.map(({ stat, val }) => `${stat}${val}`).join(' ')

test('the newest row of each statistic comes first, and late and repeated ones change nothing', () => {
  const loaded = [toRow('a', '1'), toRow('b', '1'), toRow('c', '1'), toRow('b', '0')]
  // By sequence these are b3 (9), d1 (8) and b2 (7): b2 loses to b3, which also replaces both held
  // b rows.
  const first = mergeEventStatistics(loaded, [toRow('b', '2', 7), toRow('b', '3', 9), toRow('d', '1', 8)])
  expect(read(first)).toBe('b3 d1 a1 c1')
  const second = mergeEventStatistics(first, [toRow('a', '2', 10)])
  expect(read(second)).toBe('a2 b3 d1 c1')
  // b2 (8) is behind the held b3 (9) and a2 (10) is already held, so nothing fresh remains. `toBe`
  // demands the held array itself, not an equal copy.
  expect(mergeEventStatistics(second, [toRow('b', '2', 8), toRow('a', '2', 10)])).toBe(second)
  expect(mergeEventStatistics(second, [])).toBe(second)
})

test('a list that was merged before can be merged again', () => {
  const held = mergeEventStatistics([toRow('a', '1', 1)], [toRow('b', '1', 2)])
  const merge = () => read(mergeEventStatistics(held, [toRow('a', '2', 3)]))
  expect([merge(), merge()]).toEqual(['a2 b1', 'a2 b1'])
  expect(read(held)).toBe('b1 a1')
})
