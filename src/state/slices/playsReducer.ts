/*
 * Holds the plays of one event screen: the play-by-play, the plays and their details, until
 * RESET_EVENT_SCREEN puts everything back to the start. Loads bring in one part each, and live
 * batches pass the whole state through applyLiveUpdate. A change of plays or playDetails gets a
 * new lastUpdate, while a load of the play-by-play leaves it alone.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import * as types from '../actionTypes/playsActionTypes'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { mergeEventStatistics } from '../live/mergeEventStatistics'
import { applyLiveUpdate, type EventPlays } from '../plays/applyLiveUpdate'
import { NO_PLAYS, reloadPlays } from '../plays/getFormattedPlays'
import { createReducer } from './createReducer'

interface PlaysState extends EventPlays {
  playsMaxSequences: MaxSequences
  loading: boolean
  lid?: number
  maxSequences?: MaxSequences
  loadingDetails: Record<string, boolean>
  /** Of `plays` and `playDetails`. */
  lastUpdate: number
}

const initial: PlaysState = {
  playByPlay: NO_PLAYS,
  playsMaxSequences: {},
  loading: false,
  plays: [],
  playDetails: [],
  maxSequences: {},
  loadingDetails: {},
  lastUpdate: 0,
}

/**
 * Gives the record back only when its statisticsV2 number is above 0; a maxSequence of 0, or none
 * at all, gives undefined.
 */
const whenKnown = (maxSequences?: MaxSequences): MaxSequences | undefined =>
  (maxSequences?.statisticsV2?.maxSequence ?? 0) > 0 ? maxSequences : undefined

/** Two changes in one millisecond are still two. */
const stamp = (state: PlaysState): number => Math.max(Date.now(), state.lastUpdate + 1)

declare module './createReducer' {
  interface Payloads {
    [types.GET_PLAYS]: undefined
    [types.GET_PLAYS_SUCCESS]: { plays: StatisticRow[]; maxSequences: MaxSequences }
    [types.GET_PLAYS_FAILURE]: undefined
    [types.GET_PLAY_BY_PLAY_SUCCESS]: {
      lid: number
      spid: number
      playByPlay: StatisticRow[]
      playsMaxSequences: MaxSequences
    }
    [types.GET_PLAY_DETAILS]: undefined
    [types.GET_PLAY_DETAILS_SUCCESS]: { playDetails: StatisticRow[]; maxSequences: MaxSequences }
    [types.GET_PLAY_DETAILS_FAILURE]: undefined
    [types.PLAY_BY_PLAY_LIVE_UPDATES]: { lid: number; spid: number; update: LiveUpdateBatch }
  }
}

export default createReducer<PlaysState>(initial, {
  [RESET_EVENT_SCREEN]: () => initial,
  [types.GET_PLAYS]: (state) => ({ ...state, loading: true }),
  // reloadPlays gets the list already held along with the new rows. Loading ends here as well as
  // in GET_PLAYS_SUCCESS, whichever comes first.
  [types.GET_PLAY_BY_PLAY_SUCCESS]: (state, { lid, spid, playByPlay, playsMaxSequences }) => ({
    ...state,
    loading: false,
    lid,
    playByPlay: reloadPlays(lid, spid, state.playByPlay, playByPlay ?? []),
    playsMaxSequences: whenKnown(playsMaxSequences) ?? {},
  }),
  [types.GET_PLAYS_SUCCESS]: (state, { plays, maxSequences }) => ({
    ...state,
    loading: false,
    plays,
    lastUpdate: stamp(state),
    maxSequences: whenKnown(maxSequences),
  }),
  [types.GET_PLAYS_FAILURE]: (state) => ({ ...state, loading: false }),
  // The key comes from the action's metadata, not from a payload. The map is replaced, so it has
  // just the entry of the latest action.
  [types.GET_PLAY_DETAILS]: (state, _, { metadata }) => ({
    ...state,
    loadingDetails: { [String(metadata?.entrid)]: true },
  }),
  // Details are merged into those already held, whereas GET_PLAYS_SUCCESS replaces plays whole.
  [types.GET_PLAY_DETAILS_SUCCESS]: (state, { playDetails, maxSequences }, { metadata }) => ({
    ...state,
    lastUpdate: stamp(state),
    playDetails: mergeEventStatistics(state.playDetails, playDetails ?? []),
    loadingDetails: { [String(metadata?.entrid)]: false },
    maxSequences: whenKnown(maxSequences),
  }),
  [types.GET_PLAY_DETAILS_FAILURE]: (state, _, { metadata }) => ({
    ...state,
    loadingDetails: { [String(metadata?.entrid)]: false },
  }),
  [types.PLAY_BY_PLAY_LIVE_UPDATES]: (state, payload) => {
    const next = applyLiveUpdate(state, payload)
    // Compares references, and leaves playByPlay out: a batch that changes nothing else gets no
    // new stamp. With lastUpdate at 1000 and the clock still at 1000, the next stamp is 1001.
    const hasNewRows = next.plays !== state.plays || next.playDetails !== state.playDetails
    return hasNewRows ? { ...next, lastUpdate: stamp(state) } : next
  },
})
