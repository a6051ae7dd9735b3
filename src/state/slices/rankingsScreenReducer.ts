/*
 * Connects the actions of the rankings screen to the handlers that handleTeams makes for teams and
 * their next events. Teams and events load separately, each with a request, a success and a
 * failure action, and live batches have an action of their own. No handler is written here:
 * noTeams is the starting state and also what handleTeams is given.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import * as types from '../actionTypes/rankingsActionTypes'
import { createReducer } from './createReducer'
import { handleTeams, noTeams, type NextEvents, type TeamsWithNextEvents } from './nextEvents'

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

/**
 * The standings slice makes its handlers in the same way, so a change in handleTeams reaches both
 * screens.
 */
const onTeams = handleTeams<RankingTeamRow, RankingsScreenState>(noTeams)

declare module './createReducer' {
  interface Payloads {
    [types.CLEAN_RANKINGS]: undefined
    [types.GET_RANKING_TEAMS]: undefined
    [types.GET_RANKING_TEAMS_SUCCESS]: RankingTeamRow[]
    [types.GET_RANKING_TEAMS_FAILURE]: undefined
    [types.GET_RANKING_EVENTS]: undefined
    [types.GET_RANKING_EVENTS_SUCCESS]: NextEvents
    [types.GET_RANKING_EVENTS_FAILURE]: undefined
    [types.UPDATE_RANKINGS]: LiveUpdateBatch
  }
}

export default createReducer<RankingsScreenState>(noTeams, {
  [types.CLEAN_RANKINGS]: onTeams.clean,
  [types.GET_RANKING_TEAMS]: onTeams.teams,
  [types.GET_RANKING_TEAMS_SUCCESS]: onTeams.teamsSuccess,
  [types.GET_RANKING_TEAMS_FAILURE]: onTeams.teamsFailure,
  [types.GET_RANKING_EVENTS]: onTeams.events,
  [types.GET_RANKING_EVENTS_SUCCESS]: onTeams.eventsSuccess,
  [types.GET_RANKING_EVENTS_FAILURE]: onTeams.eventsFailure,
  [types.UPDATE_RANKINGS]: onTeams.liveUpdates,
})
