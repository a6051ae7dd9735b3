import { GET_CATEGORIES_SUCCESS } from '../actionTypes/categoriesActionTypes'
import { createReducer } from './createReducer'

/** A betting region. */
export interface Region {
  name: string
  shortName: string
  catid: number
}

declare module './createReducer' {
  interface Payloads {
    [GET_CATEGORIES_SUCCESS]: Region[]
  }
}

export default createReducer<Region[]>([], { [GET_CATEGORIES_SUCCESS]: (_, regions) => regions })
