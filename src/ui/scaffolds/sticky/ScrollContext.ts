import { createContext, useContext } from 'react'

import type { StickyTabsHandle, TabScreenProps, TabScrollRef } from '../types'

type ScrollContextValue = Partial<
  StickyTabsHandle & {
    refByKey: Record<string, TabScrollRef['ref']>
    scrollByKey: Record<string, TabScrollRef['scroll']>
    contentContainerStyle: TabScreenProps['contentContainerStyle']
  }
>

/** Feeds the pages of the sticky tabs. */
export const ScrollContext = createContext<ScrollContextValue>({})

/** How far the shown page is scrolled, for headers that follow it. */
export const useStickyPosition = () => useContext(ScrollContext).position
