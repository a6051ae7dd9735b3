import { useEffect, useRef } from 'react'
import { useDerivedValue } from 'react-native-reanimated'

import { scrollToStart } from './scrollToStart'
import type { TabScrollRef } from './types'

/** Follows the scroll offset of the active page, on the UI thread. */
export function useAnimatedSwitch(activeKey: string, pages: TabScrollRef[]) {
  const active = pages.find((page) => page.key === activeKey)
  const offset = active?.position
  const position = useDerivedValue(() => offset?.get() ?? 0)

  // Read when called, so that a switch gives the pages nothing new to draw.
  const activePage = useRef(active)
  useEffect(() => {
    activePage.current = active
  }, [active])

  return {
    position,
    refByKey: Object.fromEntries(pages.map((page) => [page.key, page.ref])),
    scrollByKey: Object.fromEntries(pages.map((page) => [page.key, page.scroll])),
    scrollToTop: () => scrollToStart(activePage.current),
  }
}
