import * as types from '../actionTypes/leaderBoardActionTypes'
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

export interface LeaderBoardState {
  lastWeekID: string | null
  userPosition: Partial<LeaderboardEntry> | null
  lastWeekPosition: LeaderboardEntry | null
  top10users: LeaderboardEntry[]
}

const placeholders: LeaderboardEntry[] = Array.from({ length: 10 }, (_, i) => ({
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

export default createReducer<LeaderBoardState>(initial, {
  [types.GET_TOP_10_USERS]: (state, payload) => ({ ...state, ...payload }),
  [types.GET_USER_POSITION]: (state, position) => ({
    ...state,
    userPosition: position ? { ...state.userPosition, ...position } : null,
  }),
})
