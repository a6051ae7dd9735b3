import { useLayoutEffect, useState } from 'react'
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native'
import { isIOS } from '@/platform/build'
import type { ScrollableSlot } from '../types'

const KEEPS_FIRST_CHILD = { minIndexForVisible: 0 }
/** Below every page, so that the scroll view takes the first child for one in sight. */
const FAR_BELOW = 1_000_000

function createAnchor() {
  const movers = new Set<(distance: number) => void>()
  function AnchoredScroll({ children, stickyHeaderIndices, ...props }: ScrollViewProps) {
    const [top, setTop] = useState(FAR_BELOW)
    useLayoutEffect(() => {
      const move = (distance: number) => setTop((held) => held + distance)
      movers.add(move)
      return () => void movers.delete(move)
    }, [])
    return (
      <ScrollView
        {...props}
        // The anchor comes before the page's own children.
        stickyHeaderIndices={stickyHeaderIndices?.map((index) => index + 1)}
        maintainVisibleContentPosition={KEEPS_FIRST_CHILD}
      >
        <View style={[styles.anchor, { top }]} />
        {children}
      </ScrollView>
    )
  }
  /** An iPhone doesn't pull a shorter page to its end while a finger or its fling moves it. */
  let isMoving = false
  const begin = () => void (isMoving = isIOS)
  const end = () => void (isMoving = false)
  return {
    scrollBy: (distance: number, pulled: number) =>
      movers.forEach((move) => move(isMoving ? distance : distance + pulled)),
    renderScrollComponent: AnchoredScroll,
    onScrollBeginDrag: begin,
    onScrollEndDrag: end,
    onMomentumScrollBegin: begin,
    onMomentumScrollEnd: end,
  }
}

/**
 * Moves the page under a finger or in mid-fling without ending either: a phone's scroll view goes along with its first
 * child, in the very frame in which the rows move.
 */
export const useScrollBy = (_list: ScrollableSlot) => useState(createAnchor)[0]

const styles = StyleSheet.create({ anchor: { position: 'absolute', height: 0 } })
