/*
 * Keeps the social posts of one event at a time, with a flag that tells whether they are still on
 * their way. A reset and a new request both go back to the initial state, so the posts of an
 * earlier event vanish before the next answer arrives. Success and failure each replace the whole
 * state and end the loading.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import * as types from '../actionTypes/eventScreenActionTypes'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { createReducer } from './createReducer'

export interface SocialPost {
  id?: Maybe<string>
  text?: Maybe<string>
  image?: Maybe<string>
  date?: Maybe<string>
  twitter?: Maybe<string>
}

/** The posts of an event's two teams. */
export interface SocialFeed {
  first?: Maybe<SocialPost[]>
  second?: Maybe<SocialPost[]>
  firstCacheStatus?: Maybe<string>
  secondCacheStatus?: Maybe<string>
}

interface TwitterState {
  /** An empty list while there is no feed. */
  twitterFeed: SocialFeed | never[]
  loading: boolean
}

/**
 * Loading starts as true, so an event screen that has not yet sent its request already counts as
 * waiting, not as empty.
 */
const initial: TwitterState = { twitterFeed: [], loading: true }

declare module './createReducer' {
  interface Payloads {
    [types.GET_TWITTER]: undefined
    [types.GET_TWITTER_SUCCESS]: SocialFeed
    [types.GET_TWITTER_FAILURE]: undefined
  }
}

export default createReducer<TwitterState>(initial, {
  [RESET_EVENT_SCREEN]: () => initial,
  [types.GET_TWITTER]: () => initial,
  [types.GET_TWITTER_SUCCESS]: (_, twitterFeed) => ({ twitterFeed, loading: false }),
  [types.GET_TWITTER_FAILURE]: () => ({ twitterFeed: [], loading: false }),
})
