import type { SharedValue } from 'react-native-reanimated'

import type { TabScrollRef } from './types'

/** Scroll views, flat lists and section lists scroll by different methods; each has one of these. */
type Scrollable = {
  scrollTo?: (options: { y: number; animated: boolean }) => void
  scrollToOffset?: (options: { offset: number; animated: boolean }) => void
  getScrollResponder?: () => Scrollable | null | undefined
}

// A page that is not laid out never reports a scroll event, and the screen waits for it before it changes tabs.
const LONGEST_WAIT = 120

function jumpToStart(list: Scrollable | null | undefined) {
  if (!list) return
  if (list.scrollToOffset) list.scrollToOffset({ offset: 0, animated: false })
  else if (list.scrollTo) list.scrollTo({ y: 0, animated: false })
  else jumpToStart(list.getScrollResponder?.())
}

const nextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => resolve()))

async function untilAtStart(position: SharedValue<number>) {
  const end = Date.now() + LONGEST_WAIT
  while (position.get() > 0 && Date.now() < end) await nextFrame()
}

/** Resolves once the page lies at its start, and at once when it has no list yet. */
export async function scrollToStart(page: Pick<TabScrollRef, 'ref' | 'position'> | undefined): Promise<void> {
  const list: Scrollable | null | undefined = page?.ref.current
  if (!page || !list) return
  jumpToStart(list)
  await untilAtStart(page.position)
}
