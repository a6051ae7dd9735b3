import * as types from '../actionTypes/rankingsActionTypes'
import { createReducer } from './createReducer'
import { handleTeams, noTeams, type TeamsWithNextEvents } from './nextEvents'

export type RankingsScreenState = TeamsWithNextEvents

export default createReducer<RankingsScreenState>(
  noTeams,
  handleTeams(noTeams, {
    clean: types.CLEAN_RANKINGS,
    teams: types.GET_RANKING_TEAMS,
    teamsSuccess: types.GET_RANKING_TEAMS_SUCCESS,
    teamsFailure: types.GET_RANKING_TEAMS_FAILURE,
    events: types.GET_RANKING_EVENTS,
    eventsSuccess: types.GET_RANKING_EVENTS_SUCCESS,
    eventsFailure: types.GET_RANKING_EVENTS_FAILURE,
    liveUpdates: types.UPDATE_RANKINGS,
  }),
)
