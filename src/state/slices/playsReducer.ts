import type { StatisticRow } from 'corvane-data-formatter/wire'
import { BASKETBALL, HOCKEY } from '@/rules'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import * as types from '../actionTypes/playsActionTypes'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { mergePlayByPlay, NO_PLAYS, type HeldPlays } from '../plays/mergePlayByPlay'
import { getPlayByPlayGroup } from '../plays/playByPlayGroups'
import { createReducer } from './createReducer'
import { mergeEventStatistics } from './statsReducer'

export interface PlaysState {
  /** Plays of basketball and hockey. */
  playByPlay: HeldPlays
  playsMaxSequences: MaxSequences
  loading: boolean
  lid?: number
  /** Plays of other sports, as rows. */
  plays: StatisticRow[]
  playDetails: StatisticRow[]
  maxSequences?: MaxSequences
  loadingDetails: Record<string, boolean>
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

const DRIVE_DETAIL = 'event-play-drive-detail'

const whenKnown = (maxSequences?: MaxSequences): MaxSequences | undefined =>
  (maxSequences?.statisticsV2?.maxSequence ?? 0) > 0 ? maxSequences : undefined

interface LiveUpdate {
  lid: number
  spid: number
  update: LiveUpdateBatch
}

function applyLiveUpdate(state: PlaysState, { lid, spid, update }: LiveUpdate): PlaysState {
  const group = getPlayByPlayGroup(spid)
  const rows = ((update?.statisticsV2 ?? []) as StatisticRow[]).filter((row) => row.stgnam === group)
  if (!rows.length) return state
  if (spid === BASKETBALL || spid === HOCKEY)
    return { ...state, playByPlay: mergePlayByPlay(lid, spid, state.playByPlay, rows) }
  return {
    ...state,
    plays: mergeEventStatistics(
      state.plays,
      rows.filter((row) => row.grp !== DRIVE_DETAIL),
    ),
    playDetails: mergeEventStatistics(
      state.playDetails,
      rows.filter((row) => row.grp === DRIVE_DETAIL),
    ),
    lastUpdate: Date.now(),
  }
}

export default createReducer<PlaysState>(initial, {
  [RESET_EVENT_SCREEN]: () => initial,
  [types.GET_PLAYS]: (state) => ({ ...state, loading: true }),
  [types.GET_PLAY_BY_PLAY_SUCCESS]: (state, { lid, spid, playByPlay, playsMaxSequences }) => ({
    ...state,
    loading: false,
    lid,
    playByPlay: mergePlayByPlay(lid, spid, state.playByPlay, playByPlay),
    playsMaxSequences: whenKnown(playsMaxSequences) ?? {},
  }),
  [types.GET_PLAYS_SUCCESS]: (state, { plays, maxSequences }) => ({
    ...state,
    loading: false,
    plays,
    lastUpdate: Date.now(),
    maxSequences: whenKnown(maxSequences),
  }),
  [types.GET_PLAYS_FAILURE]: (state) => ({ ...state, loading: false }),
  [types.GET_PLAY_DETAILS]: (state, _, { metadata }) => ({
    ...state,
    loadingDetails: { [String(metadata?.entrid)]: true },
  }),
  [types.GET_PLAY_DETAILS_SUCCESS]: (state, { playDetails, maxSequences }, { metadata }) => ({
    ...state,
    lastUpdate: Date.now(),
    playDetails: mergeEventStatistics(state.playDetails, playDetails ?? []),
    loadingDetails: { [String(metadata?.entrid)]: false },
    maxSequences: whenKnown(maxSequences),
  }),
  [types.GET_PLAY_DETAILS_FAILURE]: (state, _, { metadata }) => ({
    ...state,
    loadingDetails: { [String(metadata?.entrid)]: false },
  }),
  [types.PLAY_BY_PLAY_LIVE_UPDATES]: applyLiveUpdate,
})
