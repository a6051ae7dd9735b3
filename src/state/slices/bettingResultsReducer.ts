import * as types from '../actionTypes/eventScreenActionTypes'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { createReducer } from './createReducer'

interface BettingResultsState {
  /** After a load the record whose own `statistics` is the table; an empty list otherwise. */
  statistics: never[] | { statistics: unknown }
  loading: boolean
}

const initial: BettingResultsState = { statistics: [], loading: false }

declare module './createReducer' {
  interface Payloads {
    [types.GET_BETTING_RESULTS]: undefined
    [types.GET_BETTING_RESULTS_SUCCESS]: { statistics: unknown }
    [types.GET_BETTING_RESULTS_FAILURE]: undefined
  }
}

export default createReducer<BettingResultsState>(initial, {
  [RESET_EVENT_SCREEN]: () => initial,
  [types.GET_BETTING_RESULTS]: () => ({ statistics: [], loading: true }),
  [types.GET_BETTING_RESULTS_SUCCESS]: (_, statistics) => ({ statistics, loading: false }),
  [types.GET_BETTING_RESULTS_FAILURE]: () => initial,
})
