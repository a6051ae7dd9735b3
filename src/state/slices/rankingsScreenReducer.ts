import type { Maybe } from 'corvane-data-formatter/wire'
import * as types from '../actionTypes/rankingsActionTypes'
import { createReducer } from './createReducer'
import { handleTeams, noTeams, type TeamsWithNextEvents } from './nextEvents'

export interface RankingTeamRow {
  tmid: number
  /** Football teams without one have an empty list. */
  partid: Maybe<number> | never[]
  name: Maybe<string>
  logo: Maybe<string>
  ranking: Maybe<string>
  /** Places won or lost since the last ranking. */
  change: number
  edge?: number
}

type RankingsScreenState = TeamsWithNextEvents<RankingTeamRow>

export default createReducer<RankingsScreenState>(
  noTeams,
  handleTeams<RankingsScreenState>(noTeams, {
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
