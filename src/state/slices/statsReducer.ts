/*
 * Holds the team and player statistics of the event screen until RESET_EVENT_SCREEN. Teams and
 * players load independently, each with its own loading flag, and a load replaces what was held.
 * Live batches go through mergeLive, which folds their statisticsV2 rows into the statistics of
 * the event.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import * as types from '../actionTypes/statsActionTypes'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { mergeEventStatistics } from '../live/mergeEventStatistics'
import { createReducer } from './createReducer'

interface LoadedStatistics {
  maxSequences?: MaxSequences
  /** The one event that the screen shows. */
  events?: Partial<EventRecord>[]
}

interface StatsState {
  loading: boolean
  playersStatsLoading: boolean
  teamStatistics: LoadedStatistics
  playerStatistics: LoadedStatistics
  /**
   * Milliseconds, set when player statistics are loaded or get a live batch; team statistics do
   * not move it.
   */
  lastUpdate: number
}

const initial: StatsState = {
  loading: false,
  playersStatsLoading: false,
  teamStatistics: {},
  playerStatistics: {},
  lastUpdate: 0,
}

/**
 * Returns the same object when the batch has no statisticsV2 rows, and the team handler relies on
 * that to see that nothing changed. Otherwise the result has exactly one event: the first one
 * held, with its other fields kept, or a new one if no load came before. The maxSequences stay as
 * they were loaded.
 */
function mergeLive(statistics: LoadedStatistics, updates: LiveUpdateBatch): LoadedStatistics {
  const rows = updates.statisticsV2 ?? []
  if (!rows.length) return statistics
  const event = statistics.events?.[0] ?? {}
  return {
    ...statistics,
    events: [{ ...event, statisticsByGroups: mergeEventStatistics(event.statisticsByGroups, rows) }],
  }
}

declare module './createReducer' {
  interface Payloads {
    [types.GET_TEAM_STATISTICS]: undefined
    [types.GET_TEAM_STATISTICS_SUCCESS]: LoadedStatistics
    [types.GET_TEAM_STATISTICS_FAILURE]: undefined
    [types.GET_PLAYER_STATISTICS]: undefined
    [types.GET_PLAYER_STATISTICS_SUCCESS]: LoadedStatistics
    [types.GET_PLAYER_STATISTICS_FAILURE]: undefined
    [types.TEAM_STATISTICS_LIVE_UPDATES]: { updates: LiveUpdateBatch }
    [types.PLAYER_STATISTICS_LIVE_UPDATES]: { updates: LiveUpdateBatch }
  }
}

export default createReducer<StatsState>(initial, {
  [RESET_EVENT_SCREEN]: () => initial,
  [types.GET_TEAM_STATISTICS]: (state) => ({ ...state, loading: true }),
  [types.GET_TEAM_STATISTICS_SUCCESS]: (state, teamStatistics) =>
    teamStatistics ? { ...state, loading: false, teamStatistics } : state,
  [types.GET_TEAM_STATISTICS_FAILURE]: (state) => ({ ...state, loading: false }),
  [types.GET_PLAYER_STATISTICS]: (state) => ({ ...state, playersStatsLoading: true }),
  [types.GET_PLAYER_STATISTICS_SUCCESS]: (state, playerStatistics) =>
    playerStatistics ? { ...state, playersStatsLoading: false, playerStatistics, lastUpdate: Date.now() } : state,
  [types.GET_PLAYER_STATISTICS_FAILURE]: (state) => ({ ...state, playersStatsLoading: false }),
  [types.TEAM_STATISTICS_LIVE_UPDATES]: (state, { updates }) => {
    const teamStatistics = mergeLive(state.teamStatistics, updates)
    // The same reference means that no rows came, so the state goes back as it is and subscribers
    // are not woken.
    return teamStatistics === state.teamStatistics ? state : { ...state, teamStatistics }
  },
  [types.PLAYER_STATISTICS_LIVE_UPDATES]: (state, { updates }) => ({
    ...state,
    playerStatistics: mergeLive(state.playerStatistics, updates),
    lastUpdate: Date.now(),
  }),
})
