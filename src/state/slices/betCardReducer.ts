import type { GroupedCustomBetItems } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import * as types from '../actionTypes/betCardActionTypes'
import { SET_USER } from '../actionTypes/settingsActionTypes'
import { createReducer } from './createReducer'

export interface BetCardState {
  betsEvents: Record<string, EventRecord>
  /** Also holds events whose load failed, so that the bet card stops waiting for them. */
  loadedBetsEvents: Record<string, true>
  customPendingBets: number
  /** Empty until the user's bets have come. */
  groupedCustomBetItems: Partial<GroupedCustomBetItems>
}

const initial: BetCardState = { betsEvents: {}, loadedBetsEvents: {}, customPendingBets: 0, groupedCustomBetItems: {} }

declare module './createReducer' {
  interface Payloads {
    [types.GET_BETS_EVENTS]: undefined
    [types.GET_BETS_EVENTS_SUCCESS]: { events: Record<string, EventRecord>; loaded: Record<string, true> }
    [types.GET_BETS_EVENTS_FAILURE]: { loaded: Record<string, true> }
    [types.GET_CUSTOM_BETS]: Pick<BetCardState, 'customPendingBets' | 'groupedCustomBetItems'>
  }
}

export default createReducer<BetCardState>(initial, {
  // The next user's bets may be a while in coming; events belong to nobody.
  [SET_USER]: (state) => ({ ...state, customPendingBets: 0, groupedCustomBetItems: {} }),
  [types.GET_BETS_EVENTS_SUCCESS]: (state, { events, loaded }) => ({
    ...state,
    betsEvents: { ...state.betsEvents, ...events },
    loadedBetsEvents: { ...state.loadedBetsEvents, ...loaded },
  }),
  [types.GET_BETS_EVENTS_FAILURE]: (state, { loaded }) => ({
    ...state,
    loadedBetsEvents: { ...state.loadedBetsEvents, ...loaded },
  }),
  [types.GET_CUSTOM_BETS]: (state, payload) => ({ ...state, ...payload }),
})
