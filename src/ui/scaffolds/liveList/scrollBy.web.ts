import type { FlashListRef } from '@shopify/flash-list'
import { useState } from 'react'
import type { ScrollableSlot } from '../types'

const createScroller = (slot: ScrollableSlot) => ({
  scrollBy(distance: number, pulled: number) {
    const list = slot.current as FlashListRef<unknown> | null
    const page: HTMLElement | undefined = list?.getScrollableNode()
    if (page) page.scrollTop += distance + pulled
  },
})

/** One for all renders: with a new one the list would be drawn again. */
export const useScrollBy = (slot: ScrollableSlot) => useState(() => createScroller(slot))[0]
