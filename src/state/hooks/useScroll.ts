/*
 * Hands out one ref with two scrolling calls that read it as they run, so the memoized object
 * keeps its identity whichever view is attached, and nothing happens without one.
 */
import { useMemo, useRef } from 'react'

/** What scroll views and lists offer, each some of it. */
interface Scrollable {
  scrollTo?: (target: { x: number; y: number; animated: boolean }) => void
  scrollToOffset?: (target: { offset: number; animated: boolean }) => void
  scrollToIndex?: (target: { index: number; animated: boolean }) => void
  scrollToEnd?: (options: { animated: boolean }) => void
}

export function useScroll<View extends Scrollable>() {
  const scroll = useRef<View>(null)
  return useMemo(
    () => ({
      scroll,
      scrollToTop() {
        const view = scroll.current
        // The first method found is used, and a view with none of the three is left alone.
        if (view?.scrollTo) view.scrollTo({ x: 0, y: 0, animated: true })
        else if (view?.scrollToOffset) view.scrollToOffset({ offset: 0, animated: true })
        else view?.scrollToIndex?.({ index: 0, animated: true })
      },
      scrollToBotton: () => scroll.current?.scrollToEnd?.({ animated: true }),
    }),
    [],
  )
}
