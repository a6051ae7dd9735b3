import { useLayoutEffect, useState, type RefObject } from 'react'
import type { FlatList } from 'react-native'

import { isWeb } from '@/platform/build'

type StartOffset<Item> = {
  list: RefObject<FlatList<Item> | null>
  count: number
  /** Points from the list's start. */
  offset: number
  horizontal?: boolean
}

/**
 * Settings of a short list that begins further on. Unlike with `initialScrollIndex`, the items before are drawn from the
 * start too, where a list would otherwise wait for every animation on the screen.
 */
export function useStartOffset<Item>({ list, count, offset, horizontal }: StartOffset<Item>) {
  const [contentOffset] = useState(() => (horizontal ? { x: offset, y: 0 } : { x: 0, y: offset }))
  useLayoutEffect(() => {
    // Browsers know no such setting.
    if (isWeb) list.current?.scrollToOffset({ offset: contentOffset.x + contentOffset.y, animated: false })
  }, [list, contentOffset])
  return { initialNumToRender: count, contentOffset }
}
