import { SPORTSBOOK_ID_REMAP } from 'corvane-data-formatter/formerSportsbookIds'
import keyBy from 'lodash/keyBy'
import uniq from 'lodash/uniq'
import uniqBy from 'lodash/uniqBy'
import type { Sportsbook } from '../slices/sportsbooksReducer'

export { SPORTSBOOK_ID_REMAP as OLD_SBID_MAPPER }

/** The preferred books first, the others in the default order. Books that the region doesn't offer are left out. */
export function orderSportsbooksByPreferred(
  books: readonly Sportsbook[],
  defaultOrder: readonly number[],
  preferred: readonly number[] = [],
): Sportsbook[] {
  const bookById = keyBy(books, 'sbid')
  const currentIds = preferred.map((id) => SPORTSBOOK_ID_REMAP[id] ?? id)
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
