/*
 * Loads the events of leagues and the picks for those events, and makes the actions for live
 * updates and clearing. Events come first, since a picks query names the events it wants. The
 * event loads build queries, request them by day or by season and key the answer by league and
 * event id. Start, failure and success actions carry the league ids, so the state of one league
 * can be told from another's. Each load resolves to the map it built.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { Dispatch, SliceAction } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { getPicks, type PicksQuery, type PicksRow } from '@/services/eventData/details'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import * as types from '../actionTypes/picksActionTypes'
import type { ByLeague } from '../slices/leagueMaps'
import type { RootState } from '../store'
import { keyByLast, keyLeagues } from './keyEvents'
import { buildEventsQuery, requestEvents, type LeagueToAsk, type ListPeriod } from './leagueEventsQuery'
import { runLoad } from './runLoad'

type EventsByLeagueAndId = ByLeague<Record<string, EventRecord>>

interface PicksEventsArguments extends ListPeriod {
  leagues: readonly LeagueToAsk[]
  fastForward?: boolean
  isSingleSport?: boolean
}

export const getPicksEvents =
  ({ leagues, fastForward, isSingleSport, ...period }: PicksEventsArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<EventsByLeagueAndId> => {
    const lids = leagues.map(({ lid }) => lid)
    // An absent `isSingleSport` becomes `false` here, which overrides the builder's default of
    // `true`. An absent `fastForward` stays undefined and so falls back to the default `false`.
    const options = { fastForward, showEmptyEvents: Boolean(isSingleSport) }
    const queries = leagues.map((league) => buildEventsQuery(league, period, options))
    const load = {
      start: { type: types.GET_PICKS_EVENTS, payload: lids },
      failure: { type: types.GET_PICKS_EVENTS_FAILURE, payload: lids },
      report: [queries, 'getPicksEvents', 'Library - getEvents'],
    } as const
    return runLoad<EventsByLeagueAndId>(dispatch, load, cancelToken, {}, async () => {
      const { events, maxSequences } = await requestEvents(queries, period.isLeagueBySeason, cancelToken)
      const eventsByLeague = keyLeagues(events, keyByLast)
      dispatch({
        type: types.GET_PICKS_EVENTS_SUCCESS,
        payload: { lids, eventsByLeague, maxSequencesByLeague: maxSequences },
      })
      return eventsByLeague
    })
  }

/** Loads one league again. */
export const getPicksLeagueEvents =
  (league: LeagueToAsk & ListPeriod, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<EventsByLeagueAndId> => {
    const { lid, isLeagueBySeason } = league
    // The one object holds both the league and its period, so it is passed twice. No options are
    // given, so empty events are asked for here whatever the load of several leagues used.
    const queries = [buildEventsQuery(league, league)]
    const load = {
      start: { type: types.GET_PICKS_LEAGUE_EVENTS, payload: { lid } },
      failure: { type: types.GET_PICKS_LEAGUE_EVENTS_FAILURE, payload: { lid } },
      report: [queries, 'getPicksLeagueEvents', 'Library - getEvents'],
    } as const
    return runLoad<EventsByLeagueAndId>(dispatch, load, cancelToken, {}, async () => {
      const { events, maxSequences } = await requestEvents(queries, isLeagueBySeason, cancelToken)
      // The store gets only this league's part, while the caller gets the whole map keyed by
      // league.
      const eventsByLeague = keyLeagues(events, keyByLast)
      dispatch({
        type: types.GET_PICKS_LEAGUE_EVENTS_SUCCESS,
        payload: { lid, events: eventsByLeague[lid], maxSequences: maxSequences[lid] },
      })
      return eventsByLeague
    })
  }

/** Does nothing when the league's picks are held; a `getState` that gives nothing makes it ask in any case. */
export const getPicksByEvent =
  ({ lid, ...query }: PicksQuery & { lid: number }, cancelToken: CancelToken) =>
  async (dispatch: Dispatch, getState: () => RootState | undefined): Promise<ByLeague<Record<string, PicksRow>>> => {
    // The first event stands for the whole list: if picks for event 11 are held, a query for 11
    // and 12 sends nothing and resolves to an empty object, so callers must read held picks from
    // the store. With an empty list there is no id to find, and the request goes out.
    const firstEid = query.events[0]?.eid
    if (getState()?.picksScreen.picksByLeague[lid]?.[firstEid]) return {}

    // The start action is the same one that `awaitPicks` makes, so a league can be marked before
    // its load begins.
    const load = {
      start: { type: types.GET_PICKS, payload: lid },
      failure: { type: types.GET_PICKS_FAILURE, payload: lid },
      report: [query, 'getPicksByEvent', 'Library - getPicks'],
    } as const
    return runLoad<ByLeague<Record<string, PicksRow>>>(dispatch, load, cancelToken, {}, async () => {
      const { picksPage } = await getPicks(query, 3, cancelToken)
      const picks: Record<string, PicksRow> = {}
      // The first row for an event wins, unlike the events above, where the last record does.
      for (const row of picksPage) picks[row.eid] ??= row
      const picksByLeague = { [lid]: picks }
      // The same object goes to the store and to the caller, so neither may change it afterwards.
      dispatch({ type: types.GET_PICKS_SUCCESS, payload: { lid, picksByLeague } })
      return picksByLeague
    })
  }

/** Marks a league as one whose picks are still to come. */
export const awaitPicks = (lid: number): SliceAction => ({ type: types.GET_PICKS, payload: lid })

/**
 * Only builds the action; the caller has to dispatch it, whereas `clearPicks` below dispatches by
 * itself.
 */
export const picksLiveUpdates = (lid: number, update: LiveUpdateBatch): SliceAction => ({
  type: types.PICKS_LIVE_UPDATES,
  payload: { lid, update },
})

/**
 * Carries no league id, so the action cannot single out one league.
 */
export const clearPicks = (dispatch: Dispatch) => dispatch({ type: types.CLEAN_PICKS })
