import omit from 'lodash/omit'
import * as types from '../actionTypes/favoritesActionTypes'
import { CHANGE_USER } from '../actionTypes/settingsActionTypes'
import { createReducer } from './createReducer'

interface FavoritesState {
  /** Event id to whether it is a favourite. */
  events: Record<string, boolean>
}

const initial: FavoritesState = { events: {} }

declare module './createReducer' {
  interface Payloads {
    [types.SET_FAVORITE_EVENT]: { eid: number; isFavorite: boolean }
    [types.SAVE_FAVORITE_EVENTS]: { removedItems: string[]; events: Record<string, true> }
  }
}

export default createReducer<FavoritesState>(initial, {
  [CHANGE_USER]: () => initial,
  [types.SET_FAVORITE_EVENT]: (state, { eid, isFavorite }) => ({ events: { ...state.events, [eid]: isFavorite } }),
  [types.SAVE_FAVORITE_EVENTS]: (state, { removedItems, events }) => ({
    events: { ...omit(state.events, removedItems ?? []), ...events },
  }),
})
