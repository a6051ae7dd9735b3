/*
 * Decides how many columns the books need and how large their parts are in each case. The window
 * height is read once, when the module loads, so a later change of the window doesn't alter the
 * count.
 */
import { Dimensions } from 'react-native'
import { fs } from '@/ui/responsiveSize'

export const HEADER_HEIGHT = fs(45)
const SCREEN_HEIGHT = Dimensions.get('window').height

export const CELL_HEIGHT = fs(54)
export const PILL_HEIGHT = fs(40)

export type Columns = 1 | 2 | 3

/** How many rows of books fit under the header and the hint. */
export const countRows = (screenHeight: number, headerHeight: number): number =>
  Math.floor((screenHeight - (headerHeight + 10 + 55)) / 60) - 1

/** As few columns as show all books without scrolling, up to three. */
export function getMaxColumns(books: number, rows = countRows(SCREEN_HEIGHT, HEADER_HEIGHT)): Columns {
  // With 10 rows, 10 books take one column, 11 to 20 take two, and from 21 on it is three, however
  // far the list then scrolls.
  if (books > 2 * rows) return 3
  return books <= rows ? 1 : 2
}

interface BookSizes {
  pill: number
  picture: { width: number; height: number; marginLeft: number }
  handle: { right: number; width: number }
}

export const SIZES: Record<Columns, BookSizes> = {
  1: {
    pill: fs(235),
    picture: { width: fs(80), height: fs(30), marginLeft: 0 },
    handle: { right: fs(14), width: fs(16) },
  },
  2: {
    pill: fs(135),
    picture: { width: fs(58), height: fs(25), marginLeft: fs(24) },
    handle: { right: fs(14), width: fs(16) },
  },
  3: {
    pill: fs(100),
    picture: { width: fs(58), height: fs(22), marginLeft: fs(13) },
    handle: { right: fs(8), width: fs(14) },
  },
}
