import type { EventRecord, LineRecord } from 'corvane-data-formatter/wire'
import * as types from '../actionTypes/futuresActionTypes'
import { createReducer } from './createReducer'

/** Event id, then participant id. */
type ByEventParticipant<Lines> = Record<string, Record<string, Lines>>

export interface FuturesScreenState {
  futureEvents: Record<string, EventRecord>
  futuresEventsLoaded: boolean
  futureLines: {
    bestLinesByEventParticipant?: ByEventParticipant<LineRecord>
    /** One line of each sportsbook. */
    currentLinesByEventParticipant?: ByEventParticipant<LineRecord[]>
  }
  futureLinesLoaded: boolean
}

const initial: FuturesScreenState = {
  futureEvents: {},
  futuresEventsLoaded: false,
  futureLines: {},
  futureLinesLoaded: false,
}

declare module './createReducer' {
  interface Payloads {
    [types.GET_FUTURES]: undefined
    [types.GET_FUTURE_EVENTS]: undefined
    [types.GET_FUTURE_EVENTS_SUCCESS]: FuturesScreenState['futureEvents']
    [types.GET_FUTURE_EVENTS_FAILURE]: undefined
    [types.GET_FUTURE_LINES]: undefined
    [types.GET_FUTURE_LINES_SUCCESS]: FuturesScreenState['futureLines']
    [types.GET_FUTURE_LINES_FAILURE]: undefined
  }
}

export default createReducer<FuturesScreenState>(initial, {
  [types.GET_FUTURES]: () => initial,
  [types.GET_FUTURE_EVENTS]: (state) => ({ ...state, futureEvents: {}, futuresEventsLoaded: false }),
  [types.GET_FUTURE_EVENTS_SUCCESS]: (state, futureEvents) => ({ ...state, futureEvents, futuresEventsLoaded: true }),
  [types.GET_FUTURE_EVENTS_FAILURE]: (state) => ({ ...state, futuresEventsLoaded: true }),
  [types.GET_FUTURE_LINES]: (state) => ({ ...state, futureLines: {}, futureLinesLoaded: false }),
  [types.GET_FUTURE_LINES_SUCCESS]: (state, futureLines) => ({ ...state, futureLines, futureLinesLoaded: true }),
  [types.GET_FUTURE_LINES_FAILURE]: (state) => ({ ...state, futureLinesLoaded: true }),
})
