import sortBy from 'lodash/sortBy'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import { changeProtocol } from '@/ui/kit/imageUrl'

/** A book on the grid. */
export interface BookItem {
  /** The book's name. */
  key: string
  sportsbookImage: string
  sbid: number
}

export const getInitialOrder = (books: readonly Sportsbook[]): BookItem[] =>
  books.map(({ nam, image, sbid }) => ({ key: nam, sportsbookImage: changeProtocol(image), sbid }))

/** The books in the service's order; one that it doesn't name comes last. */
export function getDefaultOrder(books: readonly Sportsbook[], defaultOrder: readonly number[]): BookItem[] {
  const places = new Map(defaultOrder.map((sbid, place) => [sbid, place]))
  return getInitialOrder(sortBy(books, ({ sbid }) => places.get(sbid) ?? defaultOrder.length))
}
