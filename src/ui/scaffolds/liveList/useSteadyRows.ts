import type { FlashListProps, FlashListRef } from '@shopify/flash-list'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import type { ScrollableSlot } from '../types'
import { useScrollBy } from './scrollBy'

/** Where each row lay when the list was last laid out, by the row's key. */
type Tops = ReadonlyMap<string, number>

/**
 * How far the rows in sight have moved: the middle distance counts, since one of them may have gone to another place by
 * itself. Nothing while the first row is among them, so that what comes above it is seen.
 */
function findShift(before: Tops, now: Tops, sight: { top: number; bottom: number }) {
  const [, second = Infinity] = before.values()
  if (second > sight.top) return 0
  const shifts: number[] = []
  for (const [key, place] of before) {
    const next = now.get(key)
    if (next !== undefined && place >= sight.top && place < sight.bottom) shifts.push(next - place)
  }
  return shifts.sort((a, b) => a - b)[(shifts.length - 1) >> 1] ?? 0
}

/**
 * Leaves the rows in sight under the finger while others come, go or move above them. The list's own way follows its
 * uppermost row, which lies hidden below the headers, also when that very row goes elsewhere. `collapsingHeight`: of the
 * headers over the list, what goes away as it scrolls.
 */
export function useSteadyRows<Item>(slot: ScrollableSlot, collapsingHeight: number): Partial<FlashListProps<Item>> {
  const tops = useRef<Tops>(new Map())
  /** The list hears of its new place with the next scroll event, and may be laid out again before. */
  const place = useRef({ heard: 0, now: 0 })
  const { scrollBy, ...scrollProps } = useScrollBy(slot)

  const onCommitLayoutEffect = () => {
    const list = slot.current as FlashListRef<Item> | null
    const { data, keyExtractor } = list?.props ?? {}
    if (!list || !data || !keyExtractor) return
    const before = tops.current
    tops.current = new Map(
      Array.from(data, (item, index) => [keyExtractor(item, index), list.getLayout(index)?.y ?? 0]),
    )
    const heard = list.getAbsoluteLastScrollOffset()
    if (place.current.heard !== heard) place.current = { heard, now: heard }
    const scrolled = place.current.now
    const room = list.getWindowSize().height - list.getFirstItemOffset()
    const sight = { top: scrolled - collapsingHeight, bottom: scrolled + room }
    const shift = findShift(before, tops.current, sight)
    if (!shift) return
    const { paddingBottom } = StyleSheet.flatten(list.props.contentContainerStyle) ?? {}
    const end = Math.max(0, list.getChildContainerDimensions().height + Number(paddingBottom ?? 0) - room)
    // An iPhone's page would go beyond both ends. One that got shorter is pulled to its end before it is moved.
    place.current.now = Math.min(Math.max(0, scrolled + shift), end)
    scrollBy(place.current.now - scrolled, Math.max(0, scrolled - end))
  }
  return { ...scrollProps, onCommitLayoutEffect, maintainVisibleContentPosition: OWN_WAY }
}

const OWN_WAY = { disabled: true }
