import { CURRENT_SCREEN } from '../actionTypes/screenActionTypes'

export const setCurrentScreen = (name: string) => ({ type: CURRENT_SCREEN, payload: name })
