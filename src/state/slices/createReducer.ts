import type { UnknownAction } from 'redux'

/**
 * Payloads are typed where they are read: the loader that dispatches an action fixes their form, and one slice
 * answers many loaders.
 */
export interface SliceAction extends UnknownAction {
  type: string
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  payload?: any
  metadata?: { entrid?: string | number }
}

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Handler<State> = (state: State, payload: any, action: SliceAction) => State

type Reducer<State> = (state: State | undefined, action: SliceAction) => State

/** A reducer from a table of action types; an action that isn't in it leaves the state as it is. */
export function createReducer<State>(initial: State, handlers: Record<string, Handler<State>>): Reducer<State> {
  const byType = new Map(Object.entries(handlers))
  return (state = initial, action) => {
    const handle = byType.get(action.type)
    return handle ? handle(state, action.payload, action) : state
  }
}
