import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import type { TabScrollRef } from '../types'

/** What `StaticScrollTab` gives to each page. */
export type StaticPageProps = {
  ref: TabScrollRef['ref']
  onScroll: TabScrollRef['scroll']
  headerHeight: number
}

/** A page that scrolls as a whole under the collapsing header. */
export function StaticPage({ ref, onScroll, headerHeight, children }: StaticPageProps & { children: ReactNode }) {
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
