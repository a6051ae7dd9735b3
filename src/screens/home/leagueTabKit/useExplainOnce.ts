import { useContext, useEffect, useEffectEvent } from 'react'
import { loadByKey, saveByKey } from '@/services/storage'
import { PageShownContext } from '@/state/hooks/pageShown'
import type { TooltipAnchorProps } from '@/ui/hocs'
import { MenuOpenContext } from '../HomeTabContext'

const EXPLAIN_AFTER = 1000

type Explanation = Partial<Pick<TooltipAnchorProps, 'tooltipReference' | 'onTooltipFocus'>> & {
  /** Whether the tab that it belongs to is shown. */
  isFocused: boolean
  /** Remembers that it has been closed. */
  storageKey?: string
}

/** Opens a tooltip by itself each time its tab is shown, until it was closed once. */
export function useExplainOnce({ isFocused, storageKey, tooltipReference, onTooltipFocus }: Explanation) {
  // The lit copy that an open tooltip draws has no reference, and nothing to open.
  const isAnchor = Boolean(tooltipReference)
  const isPageShown = useContext(PageShownContext)
  const isMenuOpen = useContext(MenuOpenContext)
  const isInSight = isFocused && isPageShown && !isMenuOpen && isAnchor
  const open = useEffectEvent(() => onTooltipFocus?.())

  useEffect(() => {
    if (!isInSight || !storageKey) return
    let isLeft = false
    const explainOnce = async () => {
      const wasClosed = await loadByKey(storageKey).catch(() => true)
      // It would dim what the user has gone on to.
      if (!wasClosed && !isLeft) open()
    }
    const timer = setTimeout(() => void explainOnce(), EXPLAIN_AFTER)
    return () => {
      isLeft = true
      clearTimeout(timer)
    }
  }, [isInSight, storageKey])
}

/** Without it the explanation opens again next time, which is no failure to tell about. */
export function rememberExplained(storageKey?: string) {
  if (storageKey) saveByKey(storageKey, true).catch(() => {})
}
