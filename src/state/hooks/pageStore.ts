import type { Store } from 'redux'

/** The store as a page sees it: it stands still while the page is covered. */
export interface PageStore<State> {
  getState: () => State
  subscribe: (watcher: () => void) => () => void
  setShown: (isShown: boolean) => void
}

export function createPageStore<State>(store: Pick<Store<State>, 'getState' | 'subscribe'>): PageStore<State> {
  const watchers = new Set<() => void>()
  let covered: { state: State } | undefined
  let stop = () => {}
  const tell = () => {
    if (!covered) watchers.forEach((watcher) => watcher())
  }
  return {
    getState: () => (covered ? covered.state : store.getState()),
    subscribe(watcher) {
      if (!watchers.size) stop = store.subscribe(tell)
      watchers.add(watcher)
      return () => {
        watchers.delete(watcher)
        if (!watchers.size) stop()
      }
    },
    setShown(isShown) {
      if (isShown === !covered) return
      covered = isShown ? undefined : { state: store.getState() }
      tell()
    },
  }
}

/** Selects from the state, and gives back what it gave before where the new value is equal to it. */
export function createReader<State, Value>(
  getState: () => State,
  select: (state: State) => Value,
  isEqual: (before: Value, now: Value) => boolean,
): () => Value {
  let last: { state: State; value: Value } | undefined
  return () => {
    const state = getState()
    if (last?.state === state) return last.value
    const value = select(state)
    last = { state, value: last && isEqual(last.value, value) ? last.value : value }
    return last.value
  }
}
