import * as types from '../actionTypes/eventScreenActionTypes'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { createReducer } from './createReducer'

export interface TwitterState {
  twitterFeed: unknown[]
  loading: boolean
}

const initial: TwitterState = { twitterFeed: [], loading: true }

export default createReducer<TwitterState>(initial, {
  [RESET_EVENT_SCREEN]: () => initial,
  [types.GET_TWITTER]: () => initial,
  [types.GET_TWITTER_SUCCESS]: (_, twitterFeed) => ({ twitterFeed, loading: false }),
  [types.GET_TWITTER_FAILURE]: () => ({ twitterFeed: [], loading: false }),
})
