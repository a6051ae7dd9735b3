import { createContext, useContext, useState, useSyncExternalStore } from 'react'
import { useStore } from 'react-redux'
import type { RootState } from '@/state/store'

/** False in a page that lies under another one: of a pager, or under a screen opened over it. */
export const PageShownContext = createContext(true)

/**
 * The value as it was when the page was last seen. Opened pages stay mounted, and one that nobody sees must not draw
 * for each live row.
 */
export function useWhileShown<Value>(value: Value): Value {
  const isShown = useContext(PageShownContext)
  // In a record, because a state can't hold a function as it is.
  const [held, setHeld] = useState({ value })
  if (!isShown) return held.value
  if (held.value !== value) setHeld({ value })
  return value
}

const never = () => () => {}

/**
 * Reads the store while the page is shown, so that a covered row isn't even called. `select` must give the same object
 * for the same state.
 */
export function useShownSelector<Value>(select: (state: RootState) => Value): Value {
  const { subscribe, getState } = useStore<RootState>()
  const isShown = useContext(PageShownContext)
  const read = () => select(getState())
  return useSyncExternalStore(isShown ? subscribe : never, read, read)
}
