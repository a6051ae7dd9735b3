import type { FlashListRef } from '@shopify/flash-list'
import type { ScrollableSlot } from '../types'

export const useScrollBy = (slot: ScrollableSlot) => ({
  scrollBy(distance: number) {
    const list = slot.current as FlashListRef<unknown> | null
    const page: HTMLElement | undefined = list?.getScrollableNode()
    if (page) page.scrollTop += distance
  },
})
