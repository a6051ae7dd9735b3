import { useMemo } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { isWeb } from '@/platform/build'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import {
  RefreshableList,
  STICKY_TABS_HEIGHT,
  useSteadyRows,
  type ListPageProps,
  type TabScreenProps,
} from '@/ui/scaffolds'
import { HEADER_HEIGHT } from '../Header'

/** The list's header brings the height of the strip itself, under which it sticks. */
export function toContentStyle(style: TabScreenProps['contentContainerStyle']): ViewStyle {
  const { paddingTop = 0, ...given } = StyleSheet.flatten(style) ?? {}
  return {
    minHeight: '100%',
    paddingBottom: fs(16),
    backgroundColor: palette.white,
    ...given,
    paddingTop: Number(paddingTop) - STICKY_TABS_HEIGHT,
  }
}

const OVERRIDES = {
  // Rows come in batches until the screen is full, and each batch costs a layout of the page.
  initialDrawBatchSize: 16,
  ...(!isWeb && { stickyHeaderIndices: [0] }),
}

/** The list of every home tab: its header stays below the strip, and pulling down refreshes it. */
export function ListScreen<Item>({ contentContainerStyle, ListHeaderComponentStyle, ...others }: ListPageProps<Item>) {
  const content = useMemo(() => toContentStyle(contentContainerStyle), [contentContainerStyle])
  const steady = useSteadyRows<Item>(others.ref, HEADER_HEIGHT)
  const offset = Number(StyleSheet.flatten(contentContainerStyle)?.paddingTop ?? 0)
  return (
    <RefreshableList
      {...others}
      {...steady}
      style={styles.list}
      overrideProps={OVERRIDES}
      ListHeaderComponentStyle={[styles.header, ListHeaderComponentStyle]}
      contentContainerStyle={content}
      refreshOffset={offset}
    />
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: palette.black },
  // The browser sticks by style, phones by the scroll view's own means.
  header: isWeb ? ({ position: 'sticky', top: 0, zIndex: 1 } as unknown as ViewStyle) : { zIndex: 1 },
})
