/*
 * Wraps one page of the pager in an absolutely placed box that fills its parent, and hides it by
 * visibility, so that its layout and scroll offset stay.
 */
import type { CSSProperties, ReactNode } from 'react'

type PageFrameProps = { isShown: boolean; children: ReactNode }

// Contained: what changes in one page lays out nothing else.
const page: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  contain: 'strict',
}
const hidden: CSSProperties = { ...page, visibility: 'hidden' }

export function PageFrame({ isShown, children }: PageFrameProps) {
  return (
    <div style={isShown ? page : hidden} aria-hidden={!isShown}>
      {children}
    </div>
  )
}
