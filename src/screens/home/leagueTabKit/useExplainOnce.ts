import { useEffect, useEffectEvent } from 'react'
import { loadByKey, saveByKey } from '@/services/storage'
import type { TooltipAnchorProps } from '@/ui/hocs'

const EXPLAIN_AFTER = 1000

type Explanation = Partial<Pick<TooltipAnchorProps, 'tooltipReference' | 'onTooltipFocus'>> & {
  /** Whether the tab that it belongs to is shown. */
  isFocused: boolean
  /** Remembers that it has been closed. */
  storageKey?: string
}

/** Opens a tooltip by itself each time its tab is shown, until it was closed once. */
export function useExplainOnce({ isFocused, storageKey, tooltipReference, onTooltipFocus }: Explanation) {
  const explainOnce = useEffectEvent(async () => {
    if (!storageKey) return
    const wasClosed = await loadByKey(storageKey).catch(() => true)
    if (!wasClosed) onTooltipFocus?.()
  })
  // The lit copy that an open tooltip draws has no reference, and nothing to open.
  const isAnchor = Boolean(tooltipReference)
  useEffect(() => {
    if (isFocused && isAnchor) setTimeout(() => void explainOnce(), EXPLAIN_AFTER)
  }, [isFocused, isAnchor])
}

/** Without it the explanation opens again next time, which is no failure to tell about. */
export function rememberExplained(storageKey?: string) {
  if (storageKey) saveByKey(storageKey, true).catch(() => {})
}
