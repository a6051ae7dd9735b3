import { fs, hp } from '../../responsiveSize'

export type SelectorOption = {
  isTopConference?: boolean | null
  conferenceShortName?: string | null
  nam?: string | null
  name?: string | null
}

const ROW_HEIGHT = 50
const MAX_ROWS = 10

/** A row and the line under it. */
export const ITEM_HEIGHT = fs(ROW_HEIGHT) + 1

const HEAD_HEIGHT = 72

/** In design points. */
export const getHeightDefault = (data: readonly unknown[]) => Math.min(data.length, MAX_ROWS) * ROW_HEIGHT

export const getItemLayout = (_: unknown, index: number) => ({
  length: ITEM_HEIGHT,
  offset: ITEM_HEIGHT * index,
  index,
})

/** The first row of a list that opens at an option. Above it the list draws nothing yet, so it must not rest there. */
export function toFirstRow(index: number, count: number, sheetHeight: number): number | undefined {
  const shownRows = Math.ceil((sheetHeight - fs(HEAD_HEIGHT)) / ITEM_HEIGHT)
  const last = count - shownRows
  return index > 0 && last > 0 ? Math.min(index, last) : undefined
}

export function toLabel({ isTopConference, conferenceShortName, nam, name }: SelectorOption): string {
  return (isTopConference ? conferenceShortName : nam || name) ?? ''
}

/** On short phones enough of the screen stays free to press for closing. */
const TALLEST = hp(85)

export function toSheetHeight(height: number | undefined, contentHeight: number): number {
  return Math.min(TALLEST, height || fs(contentHeight + HEAD_HEIGHT))
}
