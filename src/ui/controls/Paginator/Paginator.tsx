import { useEffect, useRef, useState } from 'react'
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { isIOS, isWeb } from '@/platform/build'

import { useStartOffset } from '../useStartOffset'
import { turnPage } from './turnPage'

type PaginatorProps<Item> = {
  data?: Item[] | null
  /** The current item, which the caller owns. */
  index: number
  setIndex?: (index: number) => void
  itemWidth: number
  renderItem: ListRenderItem<Item>
  keyExtractor?: FlatListProps<Item>['keyExtractor']
  /** No pages: the list scrolls freely and never changes the index. */
  freeScroll?: boolean
  /** Only the index moves the list. */
  scrollDisabled?: boolean
  /** The item at which the list starts. */
  toInitialIndex?: (index: number) => number
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

const TO_INITIAL_INDEX = (index: number) => index

// Browsers tell neither a swipe's speed nor its end.
const SETTLED_AFTER = 120

/** A horizontal list that shows the item at the caller's index, and turns a swipe into a new index. */
export function Paginator<Item>(props: PaginatorProps<Item>) {
  const { data, index, setIndex, itemWidth, freeScroll = false, scrollDisabled = false, ...others } = props
  const { toInitialIndex = TO_INITIAL_INDEX, ...listProps } = others
  const count = data?.length ?? 0
  const isPaging = !freeScroll && !scrollDisabled

  const list = useRef<FlatList<Item>>(null)
  const isPlaced = useRef(false)
  const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [start] = useState(() => Math.max(0, toInitialIndex(index)))
  const stripStart = useStartOffset({ list, count, offset: start * itemWidth, horizontal: true })

  const showIndex = (animated = true) => {
    const isAtEnd = index === 0 || index === count - 1
    list.current?.scrollToIndex({ index, animated, viewPosition: isAtEnd ? 0 : 0.5 })
  }
  const follow = useRef(showIndex)
  useEffect(() => {
    follow.current = showIndex
  })

  const isInList = index >= 0 && index < count
  useEffect(() => {
    if (!isInList) return
    if (isPlaced.current) follow.current()
    isPlaced.current = true
  }, [index, isInList])

  useEffect(() => () => clearTimeout(settleTimer.current), [])

  const turn = (next: number) => {
    if (next !== index) setIndex?.(next)
  }

  // The caller draws the page at its index only: on any other one the user would look at nothing.
  const settle = (offset: number) => {
    const page = Math.min(count - 1, Math.max(0, Math.round(offset / itemWidth)))
    if (page === index) return
    if (isWeb) turn(page)
    else showIndex()
  }

  const swipe = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    turn(turnPage({ index, count, velocity: nativeEvent.velocity?.x, isIOS }))

  const onWebScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset
    clearTimeout(settleTimer.current)
    settleTimer.current = setTimeout(() => settle(x), SETTLED_AFTER)
  }

  if (!data || count === 0) return null
  return (
    <FlatList
      ref={list}
      horizontal
      data={data}
      bounces={false}
      snapToAlignment="center"
      pagingEnabled={!freeScroll}
      scrollEnabled={!scrollDisabled}
      showsHorizontalScrollIndicator={false}
      {...(isPaging ? { initialScrollIndex: start < count ? start : 0 } : stripStart)}
      getItemLayout={(_, place) => ({ index: place, length: itemWidth, offset: itemWidth * place })}
      onScrollEndDrag={isPaging ? swipe : undefined}
      onMomentumScrollEnd={isPaging ? ({ nativeEvent }) => settle(nativeEvent.contentOffset.x) : undefined}
      onScroll={isPaging && isWeb ? onWebScroll : undefined}
      scrollEventThrottle={16}
      {...listProps}
    />
  )
}
