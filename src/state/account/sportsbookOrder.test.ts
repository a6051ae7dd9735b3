/*
 * Runs both ordering functions on the same three books and expects the same result from each.
 */
import type { Sportsbook } from '../slices/sportsbooksReducer'
import { orderSportsbooksByPreferred, updateSortedSportsbooks } from './sportsbookOrder'

const books = [86, 77, 81].map((sbid) => ({ sbid }) as Sportsbook)
const idsOf = (sorted: Sportsbook[]) => sorted.map(({ sbid }) => sbid)

test.each([
  ['an old id and its new one are one book', [3, 77, 86], [77, 86, 81]],
  ['books that are gone vanish, new ones follow', [999, 81], [81, 86, 77]],
  ['no order of their own', [], [86, 77, 81]],
])('%s', (_, chosen, sorted) => {
  expect(idsOf(updateSortedSportsbooks(books, chosen))).toEqual(sorted)
  // The default order equals the books' own, so both agree: 3 becomes 77, the double goes, and 81
  // follows.
  expect(idsOf(orderSportsbooksByPreferred(books, [86, 77, 81], chosen))).toEqual(sorted)
})
