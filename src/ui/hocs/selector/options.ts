import { fs } from '../../responsiveSize'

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

export function toLabel({ isTopConference, conferenceShortName, nam, name }: SelectorOption): string {
  return (isTopConference ? conferenceShortName : nam || name) ?? ''
}

export function toSheetHeight(height: number | undefined, contentHeight: number): number {
  return height || fs(contentHeight + HEAD_HEIGHT)
}
