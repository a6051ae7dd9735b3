/*
 * Serves the standings screen: team rows and their next events go through the handlers of
 * handleTeams, and the last results through three handlers written here. The results load apart
 * from the teams and are kept by participant id instead of being joined into the rows. Their flag
 * becomes true on success and on failure alike, so it tells that the request has ended and not
 * that there are results.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import * as types from '../actionTypes/standingsActionTypes'
import { createReducer } from './createReducer'
import { handleTeams, noTeams, type NextEvents, type TeamsWithNextEvents } from './nextEvents'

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

/**
 * Gets the extended initial state and not noTeams, which would lack lastResults and
 * loadedLastResults.
 */
const onTeams = handleTeams<StandingTeamRow, StandingsScreenState>(initial)

declare module './createReducer' {
  interface Payloads {
    [types.CLEAN_STANDINGS]: undefined
    [types.GET_STANDINGS_TEAMS]: undefined
    [types.GET_STANDINGS_TEAMS_SUCCESS]: StandingTeamRow[]
    [types.GET_STANDINGS_TEAMS_FAILURE]: undefined
    [types.GET_STANDING_EVENTS]: undefined
    [types.GET_STANDING_EVENTS_SUCCESS]: NextEvents
    [types.GET_STANDING_EVENTS_FAILURE]: undefined
    [types.UPDATE_STANDINGS]: LiveUpdateBatch
    [types.GET_STANDING_RESULTS]: undefined
    [types.GET_STANDING_RESULTS_SUCCESS]: StandingsScreenState['lastResults']
    [types.GET_STANDING_RESULTS_FAILURE]: undefined
  }
}

export default createReducer<StandingsScreenState>(initial, {
  [types.CLEAN_STANDINGS]: onTeams.clean,
  [types.GET_STANDINGS_TEAMS]: onTeams.teams,
  [types.GET_STANDINGS_TEAMS_SUCCESS]: onTeams.teamsSuccess,
  [types.GET_STANDINGS_TEAMS_FAILURE]: onTeams.teamsFailure,
  [types.GET_STANDING_EVENTS]: onTeams.events,
  [types.GET_STANDING_EVENTS_SUCCESS]: onTeams.eventsSuccess,
  [types.GET_STANDING_EVENTS_FAILURE]: onTeams.eventsFailure,
  [types.UPDATE_STANDINGS]: onTeams.liveUpdates,
  // The former results stay while new ones are on their way; only the flag goes down.
  [types.GET_STANDING_RESULTS]: (state) => ({ ...state, loadedLastResults: false }),
  // Replaces the whole map, so a participant absent from the new results no longer has any.
  [types.GET_STANDING_RESULTS_SUCCESS]: (state, lastResults) => ({ ...state, lastResults, loadedLastResults: true }),
  // Keeps the results held before, which are {} if none ever came.
  [types.GET_STANDING_RESULTS_FAILURE]: (state) => ({ ...state, loadedLastResults: true }),
})
