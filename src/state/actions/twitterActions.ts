/*
 * Loads the social feed for the two teams of an event through runLoad and hands it to the store,
 * treating a feed with no keys as a failure.
 */
import type { Dispatch } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { askProduct } from '@/services/requests/askProduct'
import { twitterQuery } from '@/services/queries/product'
import { GET_TWITTER, GET_TWITTER_FAILURE, GET_TWITTER_SUCCESS } from '../actionTypes/eventScreenActionTypes'
import type { SocialFeed } from '../slices/twitterReducer'
import { runLoad } from './runLoad'

interface SocialFeedArguments {
  first: string
  second: string
  firstPartid: number
  secondPartid: number
  eid: number
  eventDate: number
}

/** The posts of an event's two teams. */
export const getTwitter =
  (variables: SocialFeedArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<SocialFeed> => {
    const failure = { type: GET_TWITTER_FAILURE } as const
    const load = { start: { type: GET_TWITTER }, failure, report: [variables, 'getTwitter', 'twitterQuery'] } as const
    return runLoad<SocialFeed>(dispatch, load, cancelToken, {}, async () => {
      const feed = (await askProduct<SocialFeed>('getTwitterFeed', twitterQuery, variables, { cancelToken })) ?? {}
      // A missing answer has become {} above, so it ends in the failure action just as an empty
      // object does. Nothing is thrown for it, so the caller still receives the empty feed.
      const isEmpty = Object.keys(feed).length === 0
      dispatch(isEmpty ? failure : { type: GET_TWITTER_SUCCESS, payload: feed })
      return feed
    })
  }
