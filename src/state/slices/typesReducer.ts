/*
 * Holds the answers of two separate requests: the league configurations under `data` and a page
 * configuration under `today`. Each request has its own loading flag, and the handlers copy the
 * rest of the state, so the two can overlap without disturbing each other. A failure ends the
 * loading but keeps what an earlier success had stored.
 */
import * as types from '../actionTypes/typesActionTypes'
import type { LeagueConfig, PageConfig } from '@/services/routing/types'
import { createReducer } from './createReducer'

interface TypesState {
  data: Record<string, LeagueConfig>
  today: PageConfig
  loading: boolean
  loadingToday: boolean
}

/**
 * `today` is an empty object cast to its type, so until the first success its fields read as
 * undefined.
 */
const initial: TypesState = { data: {}, today: {} as PageConfig, loading: false, loadingToday: false }

declare module './createReducer' {
  interface Payloads {
    [types.GET_TYPES]: undefined
    [types.GET_TYPES_SUCCESS]: TypesState['data']
    [types.GET_TYPES_FAILURE]: undefined
    [types.GET_CMS_LEAGUES]: undefined
    [types.GET_CMS_LEAGUES_SUCCESS]: PageConfig
    [types.GET_CMS_LEAGUES_FAILURE]: undefined
  }
}

export default createReducer<TypesState>(initial, {
  [types.GET_TYPES]: (state) => ({ ...state, loading: true }),
  [types.GET_TYPES_SUCCESS]: (state, data) => ({ ...state, data, loading: false }),
  [types.GET_TYPES_FAILURE]: (state) => ({ ...state, loading: false }),
  [types.GET_CMS_LEAGUES]: (state) => ({ ...state, loadingToday: true }),
  [types.GET_CMS_LEAGUES_SUCCESS]: (state, today) => ({ ...state, today, loadingToday: false }),
  [types.GET_CMS_LEAGUES_FAILURE]: (state) => ({ ...state, loadingToday: false }),
})
