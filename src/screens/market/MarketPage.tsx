/*
 * Gives a tab of the market screen its scrolling white page. The scaffold's ref and scroll handler
 * go straight to the animated scroll view, and its header height becomes the top padding, so the
 * content starts below the header.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import type { TabScrollRef } from '@/ui/scaffolds'

/** What the scaffold gives to each page. */
export type MarketPageProps = {
  ref: TabScrollRef['ref']
  onScroll: TabScrollRef['scroll']
  headerHeight: number
}

export function MarketPage({ ref, onScroll, headerHeight, children }: MarketPageProps & { children: ReactNode }) {
  return (
    <Animated.ScrollView
      ref={ref}
      onScroll={onScroll}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: headerHeight }]}
    >
      {children}
    </Animated.ScrollView>
  )
}

/**
 * The minimum height makes the content fill the page even when there is little of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  content: {
    minHeight: '100%',
    alignItems: 'center',
    gap: fs(16),
    paddingBottom: fs(24),
    paddingHorizontal: fs(8),
    backgroundColor: palette.white,
  },
})
