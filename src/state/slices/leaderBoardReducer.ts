import * as types from '../actionTypes/leaderBoardActionTypes'
import { SET_USER } from '../actionTypes/settingsActionTypes'
import { createReducer } from './createReducer'

export interface LeaderboardEntry {
  userId: string | number
  rank: number
  username: string
  win: number | null
  loss: number | null
  push: number | null
  units: number | string
  actionPoints: number | string
  isPlaceHolder?: boolean
}

interface LeaderBoardState {
  lastWeekID: string | null | undefined
  userPosition: Partial<LeaderboardEntry> | null
  lastWeekPosition: LeaderboardEntry | null
  top10users: LeaderboardEntry[]
}

/** Rows of the first page. */
export const FIRST_PACK_SIZE = 10

const placeholders: LeaderboardEntry[] = Array.from({ length: FIRST_PACK_SIZE }, (_, i) => ({
  userId: i,
  rank: i + 1,
  units: '',
  win: null,
  push: null,
  loss: null,
  username: '',
  actionPoints: '',
  isPlaceHolder: true,
}))

const initial: LeaderBoardState = {
  lastWeekID: null,
  userPosition: null,
  lastWeekPosition: null,
  top10users: placeholders,
}

declare module './createReducer' {
  interface Payloads {
    [types.GET_TOP_10_USERS]: Pick<LeaderBoardState, 'lastWeekID' | 'lastWeekPosition' | 'top10users'>
    [types.GET_USER_POSITION]: LeaderBoardState['userPosition']
  }
}

export default createReducer<LeaderBoardState>(initial, {
  [SET_USER]: (state) => ({ ...state, userPosition: null, lastWeekPosition: null }),
  [types.GET_TOP_10_USERS]: (state, payload) => ({ ...state, ...payload }),
  [types.GET_USER_POSITION]: (state, position) => ({
    ...state,
    userPosition: position ? { ...state.userPosition, ...position } : null,
  }),
})
