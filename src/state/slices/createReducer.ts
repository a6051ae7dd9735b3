import type { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'

/** What each action carries, by its type. Every slice adds those of its own loaders. */
export interface Payloads {
  [RESET_EVENT_SCREEN]: undefined
}

type ActionOf<Type extends keyof Payloads> = {
  type: Type
  metadata?: { entrid?: string | number }
} & (undefined extends Payloads[Type] ? { payload?: Payloads[Type] } : { payload: Payloads[Type] })

export type SliceAction = { [Type in keyof Payloads]: ActionOf<Type> }[keyof Payloads]

export type Dispatch = (action: SliceAction) => SliceAction

type Handler<State, Payload> = (state: State, payload: Payload, action: SliceAction) => State

type Handlers<State> = { [Type in keyof Payloads]?: Handler<State, Payloads[Type]> }

/** Written as a method, since only those may stand for functions that take a payload of their own. */
type AnyHandler<State> = { handle(...given: Parameters<Handler<State, unknown>>): State }['handle']

type Reducer<State> = (state: State | undefined, action: SliceAction) => State

/** A reducer from a table of action types; an action that isn't in it leaves the state as it is. */
export function createReducer<State>(initial: State, handlers: Handlers<State>): Reducer<State> {
  const byType = new Map<string, AnyHandler<State>>(Object.entries(handlers))
  return (state = initial, action) => {
    const handle = byType.get(action.type)
    return handle ? handle(state, action.payload, action) : state
  }
}
