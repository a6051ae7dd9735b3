/*
 * Holds the name of the current screen, which starts as "splash" and is replaced by each
 * CURRENT_SCREEN payload.
 */
import { CURRENT_SCREEN } from '../actionTypes/screenActionTypes'
import { createReducer } from './createReducer'

interface ScreenState {
  name: string
}

declare module './createReducer' {
  interface Payloads {
    [CURRENT_SCREEN]: string
  }
}

export default createReducer<ScreenState>(
  { name: 'splash' },
  {
    [CURRENT_SCREEN]: (_, name) => ({ name }),
  },
)
