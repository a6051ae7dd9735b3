/*
 * Checks the limits between column counts, and that a reset sorts a copy.
 */
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import { getDefaultOrder } from './bookItems'
import { countRows, getMaxColumns } from './gridSizes'

test('a phone 800 high shows ten books in a column', () => {
  // (800 - 110) / 60 is 11.5, so 11 rows less one make 10.
  const rows = countRows(800, 45)
  expect([10, 11, 20, 21].map((books) => getMaxColumns(books, rows))).toEqual([1, 2, 2, 3])
})

test('a reset leaves the held books as they are', () => {
  // Book 9 isn't in the default order, so it ends last.
  const held = [3, 9, 1, 2].map((sbid) => ({ sbid, nam: `Book ${sbid}`, image: '' }) as Sportsbook)
  expect(getDefaultOrder(Object.freeze(held), [1, 2, 3]).map(({ sbid }) => sbid)).toEqual([1, 2, 3, 9])
})
