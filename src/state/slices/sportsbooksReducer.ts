import { SET_ORDERED_SPORTSBOOKS_SUCCESS, SET_SETTINGS_SUCCESS } from '../actionTypes/settingsActionTypes'
import * as types from '../actionTypes/sportsbooksActionTypes'
import { createReducer } from './createReducer'

/** A sportsbook of a region. */
export interface Sportsbook {
  sbid: number
  catid: number
  affiliate: string
  /** Parts of the book's bet links. */
  prefix: string
  suffix: string
  enabled: boolean
  ord: number
  /** The account by which lines name their book. */
  paid: number
  nam: string
  image: string
}

export interface SportsbooksState {
  loading: boolean
  /** Whether the service has told a region's books: there may be none. */
  isLoaded: boolean
  sportsbooks: Sportsbook[]
  /** In the user's order. */
  sortedSportsbooks: Sportsbook[]
  defaultOrder: number[]
}

const initial: SportsbooksState = {
  loading: false,
  isLoaded: false,
  sportsbooks: [],
  sortedSportsbooks: [],
  defaultOrder: [],
}

const takeOrder = (state: SportsbooksState, payload?: { sortedSportsbooks?: Sportsbook[] | false }) =>
  Array.isArray(payload?.sortedSportsbooks) ? { ...state, sortedSportsbooks: payload.sortedSportsbooks } : state

declare module './createReducer' {
  interface Payloads {
    [types.GET_SPORTSBOOKS_SETTINGS]: undefined
    [types.GET_SPORTSBOOKS_SETTINGS_SUCCESS]: Omit<SportsbooksState, 'loading' | 'isLoaded'>
    [types.GET_SPORTSBOOKS_SETTINGS_FAILURE]: undefined
  }
}

export default createReducer<SportsbooksState>(initial, {
  [types.GET_SPORTSBOOKS_SETTINGS]: (state) => ({ ...state, loading: true }),
  [types.GET_SPORTSBOOKS_SETTINGS_SUCCESS]: (state, payload) => ({
    ...state,
    ...payload,
    loading: false,
    isLoaded: true,
  }),
  [types.GET_SPORTSBOOKS_SETTINGS_FAILURE]: (state) => ({ ...state, loading: false }),
  [SET_SETTINGS_SUCCESS]: takeOrder,
  [SET_ORDERED_SPORTSBOOKS_SUCCESS]: takeOrder,
})
