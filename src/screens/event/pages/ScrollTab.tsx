/*
 * Wraps any children in a page that scrolls as a whole. The tab's ref and scroll handler pass
 * through unchanged, while toContentStyle adds the page's own spacing to the given style.
 */
import type { ReactNode } from 'react'
import { ScrollPage, type TabScreenProps } from '@/ui/scaffolds'
import { toContentStyle } from './tabContainerStyles'

type ScrollTabProps = Pick<TabScreenProps, 'ref' | 'onScroll' | 'contentContainerStyle'> & { children: ReactNode }

export function ScrollTab({ ref, onScroll, contentContainerStyle, children }: ScrollTabProps) {
  return (
    <ScrollPage ref={ref} onScroll={onScroll} contentContainerStyle={toContentStyle(contentContainerStyle)}>
      {children}
    </ScrollPage>
  )
}
