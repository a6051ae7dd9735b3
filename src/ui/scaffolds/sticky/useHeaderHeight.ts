/*
 * Keeps the heights of the three header layers in state and derives from them the motion ranges,
 * the padding of the pages and the layout callbacks.
 */
import { useState, type ReactNode } from 'react'
import type { LayoutChangeEvent } from 'react-native'

import type { StickyHeaderArgs } from '../types'
import { TABS_HEIGHT } from './constants'
import { toHeaderRanges } from './headerRanges'

type HeaderLayers = {
  menu?: ReactNode
  stickyTop?: boolean
  topHeader?: ReactNode
  bottomHeader?: ReactNode
  topHeaderHeight?: number
  bottomHeaderHeight?: number
}

/** Measures the layers; the estimates hold until each is laid out. */
export function useHeaderHeight(layers: HeaderLayers) {
  const { menu, stickyTop, topHeader, bottomHeader, topHeaderHeight = 0, bottomHeaderHeight = 0 } = layers
  const [top, setTop] = useState(topHeaderHeight)
  const [panel, setPanel] = useState(menu ? TABS_HEIGHT : 0)
  const [bottom, setBottom] = useState(bottomHeaderHeight)

  // A layer that isn't given never holds this back. One that is given counts as ready with any
  // height above 0, so an estimate is enough to show it before it is laid out.
  const isLayoutReady = (!topHeader || top > 0) && (!menu || panel > 0) && (!bottomHeader || bottom > 0)
  const headerArgs: StickyHeaderArgs = {
    isLayoutReady,
    ...toHeaderRanges({ top, bottom, isTopPinned: !menu || Boolean(stickyTop) }),
  }

  // The padding clears all layers: heights 50, 60 and 100 make the content start at 210.
  return {
    headerArgs,
    contentContainerStyle: { paddingTop: top + panel + bottom, opacity: isLayoutReady ? 1 : 0 },
    onLayoutTop: ({ nativeEvent }: LayoutChangeEvent) => setTop(nativeEvent.layout.height),
    onLayoutPanel: ({ nativeEvent }: LayoutChangeEvent) => setPanel(nativeEvent.layout.height),
    onLayoutBottom: ({ nativeEvent }: LayoutChangeEvent) => setBottom(nativeEvent.layout.height),
  }
}
