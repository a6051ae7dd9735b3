/*
 * Puts a page's content into a `ScrollPage` and pads it at the top by the header's height, so that
 * its start isn't covered by the header lying over it.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { ScrollPage } from '../scrollPage/ScrollPage'
import type { TabScrollRef } from '../types'

/** What `StaticScrollTab` gives to each page. */
export type StaticPageProps = {
  ref: TabScrollRef['ref']
  onScroll: TabScrollRef['scroll']
  /**
   * The height at rest: the padding doesn't shrink while the header collapses, or the content
   * would move by more than the scroll.
   */
  headerHeight: number
}

/** A page that scrolls as a whole under the collapsing header. */
export function StaticPage({ ref, onScroll, headerHeight, children }: StaticPageProps & { children: ReactNode }) {
  return (
    <ScrollPage ref={ref} onScroll={onScroll} contentContainerStyle={[styles.content, { paddingTop: headerHeight }]}>
      {children}
    </ScrollPage>
  )
}

const styles = StyleSheet.create({
  content: {
    minHeight: '100%',
    alignItems: 'center',
    gap: fs(16),
    paddingBottom: fs(24),
    paddingHorizontal: fs(8),
    backgroundColor: palette.white,
  },
})
