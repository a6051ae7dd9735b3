import type { StickyHeaderArgs } from '../types'

type LayerHeights = { top: number; bottom: number; isTopPinned: boolean }

type HeaderRanges = Pick<StickyHeaderArgs, 'inputRange' | 'topOutputRange' | 'panelOutputRange' | 'bottomOutputRange'>

/**
 * Where the layers lie while the page scrolls: first the bottom header leaves under the top header, then, unless the
 * top header is pinned, top header and panel leave together until the panel lies at the top edge.
 */
export function toHeaderRanges({ top, bottom, isTopPinned }: LayerHeights): HeaderRanges {
  return {
    inputRange: [0, bottom, top + bottom],
    topOutputRange: [0, 0, isTopPinned ? 0 : -top],
    panelOutputRange: [top + bottom, top, isTopPinned ? top : 0],
    bottomOutputRange: [top, top - bottom, isTopPinned ? top - bottom : -(top + bottom)],
  }
}
