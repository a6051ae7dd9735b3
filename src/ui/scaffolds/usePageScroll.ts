/*
 * Pairs a page's list ref with a shared offset that the scroll handler writes on the UI thread, so
 * following the scroll needs no render.
 */
import { useRef } from 'react'
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import type { TabScrollRef } from './types'

/** The scroll record of one page. */
export function usePageScroll(key: string): TabScrollRef {
  const ref = useRef<never>(null as never)
  const position = useSharedValue(0)
  const scroll = useAnimatedScrollHandler((event) => {
    position.set(event.contentOffset.y)
  })
  return { key, ref, scroll, position }
}
