import type { Maybe } from 'corvane-data-formatter/wire'
import * as types from '../actionTypes/standingsActionTypes'
import { createReducer } from './createReducer'
import { handleTeams, noTeams, type TeamsWithNextEvents } from './nextEvents'

export interface StandingTeamRow {
  tmid: number
  partid: Maybe<number>
  teamName: Maybe<string>
  teamLogo: Maybe<string>
  /** False in the standings of totals, which have no ranks. */
  ranking: string | false
  /** Such as "7-3-1". */
  ats: string
  points: string
}

interface StandingsScreenState extends TeamsWithNextEvents<StandingTeamRow> {
  /** Participant id to result letters, oldest first. */
  lastResults: Record<string, string[]>
  loadedLastResults: boolean
}

const initial: StandingsScreenState = { ...noTeams, lastResults: {}, loadedLastResults: false }

export default createReducer<StandingsScreenState>(initial, {
  ...handleTeams(initial, {
    clean: types.CLEAN_STANDINGS,
    teams: types.GET_STANDINGS_TEAMS,
    teamsSuccess: types.GET_STANDINGS_TEAMS_SUCCESS,
    teamsFailure: types.GET_STANDINGS_TEAMS_FAILURE,
    events: types.GET_STANDING_EVENTS,
    eventsSuccess: types.GET_STANDING_EVENTS_SUCCESS,
    eventsFailure: types.GET_STANDING_EVENTS_FAILURE,
    liveUpdates: types.UPDATE_STANDINGS,
  }),
  [types.GET_STANDING_RESULTS]: (state) => ({ ...state, loadedLastResults: false }),
  [types.GET_STANDING_RESULTS_SUCCESS]: (state, lastResults) => ({ ...state, lastResults, loadedLastResults: true }),
  [types.GET_STANDING_RESULTS_FAILURE]: (state) => ({ ...state, loadedLastResults: true }),
})
