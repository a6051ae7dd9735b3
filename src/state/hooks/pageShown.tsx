import {
  createContext,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react'
import { ReactReduxContext, useStore } from 'react-redux'
import type { RootState } from '../store'
import { createPageStore, createReader, type PageStore } from './pageStore'

/** False in a page that lies under another one: of a pager, or under a screen opened over it. */
export const PageShownContext = createContext(true)

const PageStoreContext = createContext<PageStore<RootState> | undefined>(undefined)

/** Tells everything inside whether somebody sees it. */
export function PageShown({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const store = useContext(ReactReduxContext)?.store
  const [page] = useState(() => store && createPageStore<RootState>(store))
  useLayoutEffect(() => page?.setShown(isShown), [page, isShown])
  return (
    <PageShownContext value={isShown}>
      <PageStoreContext value={page}>{children}</PageStoreContext>
    </PageShownContext>
  )
}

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

/**
 * Reads the store as `useSelector` does, but only while the page is shown: a covered row isn't even called, and draws
 * once for what has changed when the page is back.
 */
export function useShownSelector<Value>(
  select: (state: RootState) => Value,
  isEqual: (before: Value, now: Value) => boolean = Object.is,
): Value {
  const appStore = useStore<RootState>()
  const store = useContext(PageStoreContext) ?? appStore
  const read = useMemo(() => createReader(store.getState, select, isEqual), [store, select, isEqual])
  return useSyncExternalStore(store.subscribe, read, read)
}
