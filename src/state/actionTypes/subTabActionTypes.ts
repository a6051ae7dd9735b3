import { GAME_PROPS_TAB, PLAYER_FUTURES_TAB, PLAYER_PROPS_TAB, TEAM_FUTURES_TAB, type SubTabName } from '../homeTabs'

export const GET_EVENTS = 'GET_EVENTS_'
export const GET_LINES = 'GET_LINES_'
export const CLEAR_EVENTS = 'CLEAR_EVENTS_'
export const LIVE_UPDATES = 'LIVE_UPDATES_'
export const SUCCESS = '_SUCCESS'
export const FAILURE = '_FAILURE'

export type SubTabSlice = 'GAME_PROPS' | 'PLAYER_PROPS' | 'TEAM_FUTURES' | 'PLAYER_FUTURES'

export const composeActionTypes = <Slice extends SubTabSlice>(slice: Slice) =>
  ({
    events: `${GET_EVENTS}${slice}`,
    eventsSuccess: `${GET_EVENTS}${slice}${SUCCESS}`,
    eventsFailure: `${GET_EVENTS}${slice}${FAILURE}`,
    lines: `${GET_LINES}${slice}`,
    linesSuccess: `${GET_LINES}${slice}${SUCCESS}`,
    linesFailure: `${GET_LINES}${slice}${FAILURE}`,
    cleanEvents: `${CLEAR_EVENTS}${slice}`,
    liveUpdateEvents: `${LIVE_UPDATES}${slice}`,
  }) as const

export type SubTabActionTypes = ReturnType<typeof composeActionTypes<SubTabSlice>>

export const ACTION_TYPES_BY_SUB_TAB: Record<SubTabName, SubTabActionTypes> = {
  [GAME_PROPS_TAB]: composeActionTypes('GAME_PROPS'),
  [PLAYER_PROPS_TAB]: composeActionTypes('PLAYER_PROPS'),
  [TEAM_FUTURES_TAB]: composeActionTypes('TEAM_FUTURES'),
  [PLAYER_FUTURES_TAB]: composeActionTypes('PLAYER_FUTURES'),
}
