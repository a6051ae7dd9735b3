const STEP = 50
const LONGEST = 1000
/** Further rows come by so many at a time. */
const ROWS_OF_A_PAGE = 5

/** When a row begins to show, in milliseconds: one after the other, or only those of the last page. */
export const getTime = (byIndex: boolean, index: number, count: number): number =>
  Math.min(LONGEST, Math.max(0, (byIndex ? index + 1 : ROWS_OF_A_PAGE - (count - index)) * STEP))

/** Whether a row's place stands open before it shows: only a further page makes the list grow. */
export const hasPlace = (byIndex: boolean, index: number, count: number): boolean =>
  byIndex || count - index > ROWS_OF_A_PAGE
