import * as types from '../actionTypes/conferencesActionTypes'
import type { Conference, Division } from '../collegeDivisions'
import { createReducer } from './createReducer'
import { setForLeagues, type ByLeague } from './leagueMaps'

interface LeagueHierarchy {
  divisions: Record<string, Division>
  conferences: Record<string, Conference>
}

interface ConferencesState {
  loading: ByLeague<boolean>
  conferencesByLeague: ByLeague<LeagueHierarchy>
}

const initial: ConferencesState = { loading: {}, conferencesByLeague: {} }

declare module './createReducer' {
  interface Payloads {
    [types.GET_CONFERENCES]: { lid: number }
    [types.GET_CONFERENCES_SUCCESS]: { lid: number } & LeagueHierarchy
    [types.GET_CONFERENCES_FAILURE]: { lid: number }
  }
}

export default createReducer<ConferencesState>(initial, {
  [types.GET_CONFERENCES]: (state, { lid }) => ({ ...state, loading: setForLeagues(state.loading, lid, true) }),
  [types.GET_CONFERENCES_SUCCESS]: (state, { lid, divisions, conferences }) => ({
    loading: setForLeagues(state.loading, lid, false),
    conferencesByLeague: { ...state.conferencesByLeague, [lid]: { divisions, conferences } },
  }),
  [types.GET_CONFERENCES_FAILURE]: (state, { lid }) => ({
    ...state,
    loading: setForLeagues(state.loading, lid, false),
  }),
})
