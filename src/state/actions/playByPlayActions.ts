/*
 * Builds thunks that load the plays of an event, and one plain action that carries live changes to
 * them. A thunk assembles its query variables, its start and failure actions and the details of a
 * failure report, then gives `runLoad` a callback that awaits `requestPlays` and dispatches the
 * success itself. The caller receives the same payload object as the slice, or an empty object if
 * the load fails.
 */
import type { Dispatch, SliceAction } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { getPlayByPlayStatistics, getPlaysQuery } from '@/services/queries/statistics'
import * as types from '../actionTypes/playsActionTypes'
import { EVENT_PLAY_BY_SPID, EVENT_PLAY_DETAILS_GRP, requestPlays, STATS_BY_SPID } from '../plays/playRequests'
import { runLoad } from './runLoad'

/**
 * `JSON.stringify` leaves out keys that are undefined, so a `limit` or `entrid` that was not given
 * is missing from the reported text too.
 */
const nameQuery = (variables: object) => `getPlaysQuery(${JSON.stringify(variables)})`

/** Plays of sports that are shown by drive or at-bat. */
export const getPlays =
  ({ eid, spid }: { eid: number; spid: number }, cancelToken: CancelToken) =>
  (dispatch: Dispatch) => {
    // A `spid` that either table lacks gives an empty list; the request is still sent.
    const variables = { eids: eid, grps: EVENT_PLAY_BY_SPID[spid] ?? [], stats: STATS_BY_SPID[spid] ?? [] }
    const load = {
      start: { type: types.GET_PLAYS },
      failure: { type: types.GET_PLAYS_FAILURE },
      report: [variables, 'getPlays', nameQuery(variables)],
    } as const
    return runLoad<object>(dispatch, load, cancelToken, {}, async () => {
      const { rows: plays, maxSequences } = await requestPlays(getPlaysQuery(variables), variables, cancelToken)
      const payload = { plays, maxSequences }
      dispatch({ type: types.GET_PLAYS_SUCCESS, payload })
      return payload
    })
  }

/** The plays of one drive. */
export const getPlayDetails =
  ({ eid, limit, entrid }: { eid: number; limit?: number; entrid?: number | string }, cancelToken: CancelToken) =>
  (dispatch: Dispatch) => {
    const variables = { eids: eid, grps: EVENT_PLAY_DETAILS_GRP, entrids: entrid, limit }
    // Start, failure and success all carry this, so each action tells which `entrid` it belongs
    // to.
    const metadata = { entrid }
    const load = {
      start: { type: types.GET_PLAY_DETAILS, metadata },
      failure: { type: types.GET_PLAY_DETAILS_FAILURE, metadata },
      report: [variables, 'getPlayDetails', nameQuery(variables)],
    } as const
    return runLoad<object>(dispatch, load, cancelToken, {}, async () => {
      const { rows: playDetails, maxSequences } = await requestPlays(getPlaysQuery(variables), variables, cancelToken)
      const payload = { playDetails, maxSequences }
      dispatch({ type: types.GET_PLAY_DETAILS_SUCCESS, payload, metadata })
      return payload
    })
  }

/** Plays of basketball and hockey. */
export const getEventPlays =
  ({ eid, lid, spid }: { eid: number; lid: number; spid: number }, cancelToken: CancelToken) =>
  (dispatch: Dispatch) => {
    const variables = { eid }
    // Start and failure have the same types as in `getPlays`; only the success type tells the two
    // loads apart.
    const load = {
      start: { type: types.GET_PLAYS },
      failure: { type: types.GET_PLAYS_FAILURE },
      report: [variables, 'getEventPlays', `getPlayByPlayStatistics(${spid})`],
    } as const
    return runLoad<object>(dispatch, load, cancelToken, {}, async () => {
      const { rows, maxSequences } = await requestPlays(getPlayByPlayStatistics(spid), variables, cancelToken)
      const payload = { lid, spid, playByPlay: rows, playsMaxSequences: maxSequences }
      dispatch({ type: types.GET_PLAY_BY_PLAY_SUCCESS, payload })
      return payload
    })
  }

/**
 * A plain action, not a thunk: the batch goes to the reducer unchanged.
 */
export const liveUpdatesPlayByPlay = (lid: number, spid: number, update: LiveUpdateBatch): SliceAction => ({
  type: types.PLAY_BY_PLAY_LIVE_UPDATES,
  payload: { lid, spid, update },
})
