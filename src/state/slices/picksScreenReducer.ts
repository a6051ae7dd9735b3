/*
 * Keeps the events, picks and max sequences of the picks screen, each by league id, so that
 * leagues can load and refresh apart from each other. A request lowers the loaded flag of its
 * leagues, and success and failure both raise it, so a true flag means that the request has ended
 * and not that there is data. Events come for several leagues at once or for a single one; picks
 * have their own flags. Live batches change only the events.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { PicksRow } from '@/services/eventData/details'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import * as types from '../actionTypes/picksActionTypes'
import { setLiveUpdates, type EventsMap } from '../live/liveUpdaters'
import { createReducer } from './createReducer'
import { changeLeague, setForLeagues, type ByLeague, type LeagueIds } from './leagueMaps'

interface PicksScreenState {
  eventsByLeague: ByLeague<EventsMap<EventRecord>>
  loadedEventsByLeague: ByLeague<boolean>
  /** League id, then event id, to the event's picks. */
  picksByLeague: ByLeague<Record<string, PicksRow>>
  loadedPicksByLeague: ByLeague<boolean>
  maxSequencesByLeague: ByLeague<MaxSequences>
}

const initial: PicksScreenState = {
  eventsByLeague: {},
  loadedEventsByLeague: {},
  picksByLeague: {},
  loadedPicksByLeague: {},
  maxSequencesByLeague: {},
}

const setEventsLoaded = (state: PicksScreenState, lids: LeagueIds, loaded: boolean) =>
  setForLeagues(state.loadedEventsByLeague, lids, loaded)

/**
 * Joins these payload types to the Payloads interface of createReducer by declaration merging. If
 * two slices declare the same key, its type must be the same in both, or the code does not
 * compile.
 */
declare module './createReducer' {
  interface Payloads {
    [types.CLEAN_PICKS]: undefined
    [types.GET_PICKS_EVENTS]: LeagueIds
    [types.GET_PICKS_EVENTS_SUCCESS]: { lids: LeagueIds } & Pick<
      PicksScreenState,
      'eventsByLeague' | 'maxSequencesByLeague'
    >
    [types.GET_PICKS_EVENTS_FAILURE]: LeagueIds
    [types.GET_PICKS_LEAGUE_EVENTS]: { lid: number }
    [types.GET_PICKS_LEAGUE_EVENTS_SUCCESS]: {
      lid: number
      events: EventsMap<EventRecord> | undefined
      maxSequences: MaxSequences | undefined
    }
    [types.GET_PICKS_LEAGUE_EVENTS_FAILURE]: { lid: number }
    [types.GET_PICKS]: LeagueIds
    [types.GET_PICKS_SUCCESS]: { lid: number } & Pick<PicksScreenState, 'picksByLeague'>
    [types.GET_PICKS_FAILURE]: LeagueIds
    [types.PICKS_LIVE_UPDATES]: { lid: number; update: LiveUpdateBatch }
  }
}

export default createReducer<PicksScreenState>(initial, {
  [types.CLEAN_PICKS]: () => initial,
  // Empties the leagues before the load, so that a league left out of the reply ends as {} and not
  // as undefined or with its former events.
  [types.GET_PICKS_EVENTS]: (state, lids) => ({
    ...state,
    eventsByLeague: setForLeagues(state.eventsByLeague, lids, {}),
    loadedEventsByLeague: setEventsLoaded(state, lids, false),
    maxSequencesByLeague: setForLeagues(state.maxSequencesByLeague, lids, {}),
  }),
  // A league in the payload replaces its former map whole. The flags follow lids and not the keys
  // of the payload, so a league without events counts as loaded too.
  [types.GET_PICKS_EVENTS_SUCCESS]: (state, { lids, eventsByLeague, maxSequencesByLeague }) => ({
    ...state,
    eventsByLeague: { ...state.eventsByLeague, ...eventsByLeague },
    loadedEventsByLeague: setEventsLoaded(state, lids, true),
    maxSequencesByLeague: { ...state.maxSequencesByLeague, ...maxSequencesByLeague },
  }),
  [types.GET_PICKS_EVENTS_FAILURE]: (state, lids) => ({
    ...state,
    loadedEventsByLeague: setEventsLoaded(state, lids, true),
  }),
  // Unlike the request for several leagues, this one keeps the events held, so they are still
  // there during the reload and after a failure.
  [types.GET_PICKS_LEAGUE_EVENTS]: (state, { lid }) => ({
    ...state,
    loadedEventsByLeague: setEventsLoaded(state, lid, false),
  }),
  [types.GET_PICKS_LEAGUE_EVENTS_SUCCESS]: (state, { lid, events, maxSequences }) => ({
    ...state,
    eventsByLeague: { ...state.eventsByLeague, [lid]: events ?? {} },
    loadedEventsByLeague: setEventsLoaded(state, lid, true),
    maxSequencesByLeague: { ...state.maxSequencesByLeague, [lid]: maxSequences ?? {} },
  }),
  [types.GET_PICKS_LEAGUE_EVENTS_FAILURE]: (state, { lid }) => ({
    ...state,
    loadedEventsByLeague: setEventsLoaded(state, lid, true),
  }),
  [types.GET_PICKS]: (state, lids) => ({
    ...state,
    picksByLeague: setForLeagues(state.picksByLeague, lids, {}),
    loadedPicksByLeague: setForLeagues(state.loadedPicksByLeague, lids, false),
  }),
  // The flag follows lid, so an empty picksByLeague still marks the league as loaded.
  [types.GET_PICKS_SUCCESS]: (state, { lid, picksByLeague }) => ({
    ...state,
    picksByLeague: { ...state.picksByLeague, ...picksByLeague },
    loadedPicksByLeague: setForLeagues(state.loadedPicksByLeague, lid, true),
  }),
  [types.GET_PICKS_FAILURE]: (state, lids) => ({
    ...state,
    loadedPicksByLeague: setForLeagues(state.loadedPicksByLeague, lids, true),
  }),
  [types.PICKS_LIVE_UPDATES]: (state, { lid, update }) => {
    // The comparison below relies on getting the same map back when nothing changed; the state
    // itself is then returned, and subscribers see no change.
    const eventsByLeague = changeLeague(state.eventsByLeague, lid, (events) => setLiveUpdates(events, update))
    return eventsByLeague === state.eventsByLeague ? state : { ...state, eventsByLeague }
  },
})
