import type { ComponentType, RefObject } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { ScrollHandlerProcessed, SharedValue } from 'react-native-reanimated'

/** One page of a tabbed screen. `key` and `name` are the same text. */
export type TabDefinition = {
  key: string
  name: string
  label: string
  // Each scaffold hands its pages properties of its own.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  component: ComponentType<any>
}

/** One entry of the strip. It comes back through `setTab` with whatever else the screen keeps in it. */
export type StickyTabItem = { id: string; label?: string }

/** Receives the page's one vertical scroll view or list. Typed so that every kind of list takes it as its `ref`. */
export type ScrollableSlot = RefObject<never>

/** How far a page is scrolled, and the way to scroll it. */
export type TabScrollRef = {
  key: string
  ref: ScrollableSlot
  /** Runs on the UI thread: only animated scroll views and lists take it. */
  scroll: ScrollHandlerProcessed<Record<string, unknown>>
  position: SharedValue<number>
}

/** The parameters of the layers' motion: an output range for each layer over one input range. */
export type StickyHeaderArgs = {
  isLayoutReady: boolean
  inputRange: number[]
  topOutputRange: number[]
  panelOutputRange: number[]
  bottomOutputRange: number[]
}

export type StickyTabsHandle = {
  /** The scroll offset of the active page. */
  position: SharedValue<number>
  headerArgs: StickyHeaderArgs
  scrollToTop: () => Promise<void>
}

/** What each page of the sticky tabs receives. */
export type TabScreenProps = {
  ref: ScrollableSlot
  onScroll: TabScrollRef['scroll']
  scrollToTop: () => Promise<void>
  contentContainerStyle: StyleProp<ViewStyle>
}
