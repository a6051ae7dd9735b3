import type { LineRecord } from 'corvane-data-formatter/wire'
import { mergeDeep } from '@/rules'
import * as types from '../actionTypes/lineHistoryActionTypes'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { createReducer } from './createReducer'

/** Market type id, then sportsbook account id, then participant id, to lines. */
export type LinesByMarketAndBook = Record<string, Record<string, Record<string, LineRecord[]>>>

interface LineHistoryState {
  lineHistory: LinesByMarketAndBook
  openers: LinesByMarketAndBook
  loading: boolean
}

const initial: LineHistoryState = { lineHistory: {}, openers: {}, loading: false }

declare module './createReducer' {
  interface Payloads {
    [types.GET_LINE_HISTORY]: undefined
    [types.GET_LINE_HISTORY_SUCCESS]: Pick<LineHistoryState, 'lineHistory' | 'openers'>
    [types.GET_LINE_HISTORY_FAILURE]: undefined
  }
}

export default createReducer<LineHistoryState>(initial, {
  [RESET_EVENT_SCREEN]: () => initial,
  [types.GET_LINE_HISTORY]: (state) => ({ ...state, loading: true }),
  [types.GET_LINE_HISTORY_SUCCESS]: (state, { lineHistory, openers }) => ({
    lineHistory: mergeDeep(state.lineHistory, lineHistory ?? {}),
    openers: mergeDeep(state.openers, openers ?? {}),
    loading: false,
  }),
  [types.GET_LINE_HISTORY_FAILURE]: (state) => ({ ...state, loading: false }),
})
