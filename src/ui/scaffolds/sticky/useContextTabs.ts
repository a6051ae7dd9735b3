import { useState } from 'react'

import type { TabDefinition } from '../types'
import { withConnection } from '../withConnection'
import { ScrollContext } from './ScrollContext'

/** The pages, made once: a new component for a page would throw away what the page holds. */
export function useContextTabs(allTabs: TabDefinition[]) {
  const [pages] = useState(() =>
    allTabs.map((definition) => ({
      ...definition,
      component: withConnection(definition.component, ScrollContext, ({ scrollToTop, contentContainerStyle }) => ({
        scrollToTop,
        contentContainerStyle,
      })),
    })),
  )
  return pages
}
