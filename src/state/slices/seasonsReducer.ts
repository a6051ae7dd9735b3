/*
 * Keeps the seasons of each league, with a loading flag per league. A request raises the flags of
 * its leagues, a failure lowers them and keeps the seasons held, and a success lowers them and
 * brings in the new seasons.
 */
import * as types from '../actionTypes/seasonsActionTypes'
import { createReducer } from './createReducer'
import { setForLeagues, type ByLeague, type LeagueIds } from './leagueMaps'

/** A week or round of a season. */
export interface EventGroup {
  egid: number
  hasLines: boolean
  startDate: number
  endDate: number
  ord: number
  /** Display name, and what the picks requests call the week. */
  egnam: string
  idty: string
}

export interface Season {
  seid: number
  lid: number
  isCurrent: boolean
  senam: string
  fullSenam: string
  ord: number
  eventGroups: Record<string, EventGroup>
}

export interface SeasonsState {
  loading: ByLeague<boolean>
  seasonsByLeague: ByLeague<Record<string, Season>>
}

const initial: SeasonsState = { loading: {}, seasonsByLeague: {} }

declare module './createReducer' {
  interface Payloads {
    [types.GET_SEASONS]: LeagueIds
    [types.GET_SEASONS_SUCCESS]: SeasonsState['seasonsByLeague']
    [types.GET_SEASONS_FAILURE]: LeagueIds
  }
}

export default createReducer<SeasonsState>(initial, {
  [types.GET_SEASONS]: (state, lids) => ({ ...state, loading: setForLeagues(state.loading, lids, true) }),
  // The payload is the league map itself, so its keys tell whose flags to lower: keys "5" and "16"
  // become the numbers 5 and 16. A league in it has its seasons replaced whole; the others keep
  // theirs.
  [types.GET_SEASONS_SUCCESS]: (state, seasonsByLeague) => ({
    loading: setForLeagues(state.loading, Object.keys(seasonsByLeague).map(Number), false),
    seasonsByLeague: { ...state.seasonsByLeague, ...seasonsByLeague },
  }),
  [types.GET_SEASONS_FAILURE]: (state, lids) => ({ ...state, loading: setForLeagues(state.loading, lids, false) }),
})
