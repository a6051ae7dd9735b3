import type { FlashListProps, FlashListRef } from '@shopify/flash-list'
import { useRef } from 'react'

import type { ScrollableSlot } from '../types'
import { useScrollBy } from './scrollBy'

/** Where each row lay when the list was last laid out. */
type Laid<Item> = { data: readonly Item[]; tops: readonly number[] }

type Sight = { top: number; bottom: number }
type ToKey<Item> = (item: Item, index: number) => string

/**
 * How far the rows in sight have moved: the middle distance counts, since one of them may have gone to another place by
 * itself. Nothing while the first row is among them, so that what comes above it is seen.
 */
function findShift<Item>(before: Laid<Item>, now: Laid<Item>, { top, bottom }: Sight, toKey: ToKey<Item>) {
  const isFirstInSight = before.tops.length < 2 || before.tops[1] > top
  if (isFirstInSight) return 0
  const topByKey = new Map<string, number>()
  before.tops.forEach((place, index) => {
    if (place >= top && place < bottom) topByKey.set(toKey(before.data[index], index), place)
  })
  const shifts: number[] = []
  for (let index = 0; index < now.data.length && shifts.length < topByKey.size; index++) {
    const place = topByKey.get(toKey(now.data[index], index))
    if (place !== undefined) shifts.push(now.tops[index] - place)
  }
  return shifts.sort((a, b) => a - b)[(shifts.length - 1) >> 1] ?? 0
}

/**
 * Leaves the rows in sight under the finger while others come, go or move above them. The list's own way follows its
 * uppermost row, which lies hidden below the headers, also when that very row goes elsewhere. `collapsingHeight`: of the
 * headers over the list, what goes away as it scrolls.
 */
export function useSteadyRows<Item>(slot: ScrollableSlot, collapsingHeight: number): Partial<FlashListProps<Item>> {
  const laid = useRef<Laid<Item>>({ data: [], tops: [] })
  /** The list hears of its new place with the next scroll event, and may be laid out again before. */
  const moved = useRef({ from: 0, by: 0 })
  const { scrollBy, ...scrollProps } = useScrollBy(slot)

  const onCommitLayoutEffect = () => {
    const list = slot.current as FlashListRef<Item> | null
    const { data, keyExtractor } = list?.props ?? {}
    if (!list || !data || !keyExtractor) return
    const before = laid.current
    const now = { data: data as readonly Item[], tops: Array.from(data, (_, index) => list.getLayout(index)?.y ?? 0) }
    laid.current = now
    const offset = list.getAbsoluteLastScrollOffset()
    if (moved.current.from !== offset) moved.current = { from: offset, by: 0 }
    const scrolled = offset + moved.current.by
    const sight = {
      top: scrolled - collapsingHeight,
      bottom: scrolled + list.getWindowSize().height - list.getFirstItemOffset(),
    }
    const shift = findShift(before, now, sight, keyExtractor)
    if (!shift) return
    moved.current.by += shift
    scrollBy(shift)
  }
  return { ...scrollProps, onCommitLayoutEffect, maintainVisibleContentPosition: OWN_WAY }
}

const OWN_WAY = { disabled: true }
