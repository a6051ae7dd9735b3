import { PUSH_LIVE_UPDATE_LOG } from '../actionTypes/loggerActionTypes'
import type { LiveUpdateLog } from '../live/liveUpdateLog'
import { createReducer } from './createReducer'

interface LoggerState {
  liveUpdateLog: LiveUpdateLog
}

declare module './createReducer' {
  interface Payloads {
    [PUSH_LIVE_UPDATE_LOG]: LiveUpdateLog
  }
}

export default createReducer<LoggerState>(
  { liveUpdateLog: {} },
  {
    [PUSH_LIVE_UPDATE_LOG]: (_, liveUpdateLog) => ({ liveUpdateLog }),
  },
)
