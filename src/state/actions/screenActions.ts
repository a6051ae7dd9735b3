/*
 * Builds the plain action that carries a screen's name to the store.
 */
import { CURRENT_SCREEN } from '../actionTypes/screenActionTypes'
import type { SliceAction } from '../slices/createReducer'

export const setCurrentScreen = (name: string): SliceAction => ({ type: CURRENT_SCREEN, payload: name })
