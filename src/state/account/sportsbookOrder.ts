import keyBy from 'lodash/keyBy'
import uniq from 'lodash/uniq'
import uniqBy from 'lodash/uniqBy'
import type { Sportsbook } from '../slices/sportsbooksReducer'

/** Users' settings may hold sportsbook ids of an older numbering; the service never sends them. */
export const OLD_SBID_MAPPER: Readonly<Record<number, number | undefined>> = {
  1: 86,
  2: 81,
  3: 77,
  4: 73,
  5: 79,
  6: 82,
  7: 80,
  8: 76,
  9: 91,
  10: 92,
  11: 74,
  12: 30,
  13: 93,
  15: 96,
}

/** The preferred books first, the others in the default order. Books that the region doesn't offer are left out. */
export function orderSportsbooksByPreferred(
  books: readonly Sportsbook[],
  defaultOrder: readonly number[],
  preferred: readonly number[] = [],
): Sportsbook[] {
  const bookById = keyBy(books, 'sbid')
  const currentIds = preferred.map((id) => OLD_SBID_MAPPER[id] ?? id)
  return uniq([...currentIds, ...defaultOrder]).flatMap((id) => bookById[id] ?? [])
}

/** The books in the user's order; those that the region offers newly follow in their own. */
export const updateSortedSportsbooks = (books: readonly Sportsbook[], order: readonly number[]): Sportsbook[] =>
  orderSportsbooksByPreferred(
    books,
    books.map(({ sbid }) => sbid),
    order,
  )

/** The first book of each provider account. */
export const groupSportsbooksByPaid = (books: readonly Sportsbook[]): Record<number, Sportsbook> =>
  keyBy(uniqBy(books, 'paid'), 'paid')
