/*
 * Keeps events and weather forecasts by league, each with a flag that says whether the latest
 * request has ended. A request lowers the league's flag, and success or failure raises it again.
 * Answers are merged into the maps, so what other leagues hold stays in place. Live updates change
 * the events alone and leave flags, sequences and forecasts as they are.
 */
import type { DayWeatherForecast } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import * as types from '../actionTypes/weatherActionTypes'
import { setLiveUpdates, type EventsMap } from '../live/liveUpdaters'
import { createReducer } from './createReducer'
import { changeLeague, setForLeagues, type ByLeague } from './leagueMaps'

/** By event id: the day's forecast, or null where the service had none. */
type Forecasts = Record<string, DayWeatherForecast | null>

interface WeatherScreenState {
  eventsByLeague: ByLeague<EventsMap<EventRecord>>
  /**
   * Missing before the league's first request, false while one runs, and true once it has ended,
   * even by failure. True therefore doesn't promise that there are events.
   */
  loadedEventsByLeague: ByLeague<boolean>
  maxSequencesByLeague: ByLeague<MaxSequences>
  weatherByLeague: ByLeague<Forecasts>
  loadedWeatherByLeague: ByLeague<boolean>
}

const initial: WeatherScreenState = {
  eventsByLeague: {},
  loadedEventsByLeague: {},
  maxSequencesByLeague: {},
  weatherByLeague: {},
  loadedWeatherByLeague: {},
}

/**
 * Called once with the flag's value, this gives a handler whose payload is the bare league id.
 * That is why the request and failure actions carry a number and not an object.
 */
const setEventsLoaded = (loaded: boolean) => (state: WeatherScreenState, lid: number) => ({
  ...state,
  loadedEventsByLeague: setForLeagues(state.loadedEventsByLeague, lid, loaded),
})
const setWeatherLoaded = (loaded: boolean) => (state: WeatherScreenState, lid: number) => ({
  ...state,
  loadedWeatherByLeague: setForLeagues(state.loadedWeatherByLeague, lid, loaded),
})

declare module './createReducer' {
  interface Payloads {
    [types.CLEAN_WEATHER]: undefined
    [types.GET_WEATHER_EVENTS]: number
    [types.GET_WEATHER_EVENTS_SUCCESS]: {
      lid: number
      events: WeatherScreenState['eventsByLeague']
      maxSequences: WeatherScreenState['maxSequencesByLeague']
    }
    [types.GET_WEATHER_EVENTS_FAILURE]: number
    [types.GET_FORECASTS]: number
    [types.GET_FORECASTS_SUCCESS]: { lid: number; weather: Forecasts }
    [types.GET_FORECASTS_FAILURE]: number
    [types.GET_WEATHER]: number
    [types.GET_WEATHER_SUCCESS]: { lid: number; weather: Forecasts }
    [types.GET_WEATHER_FAILURE]: number
    [types.WEATHER_LIVE_UPDATES]: { lid: number; update: LiveUpdateBatch }
  }
}

export default createReducer<WeatherScreenState>(initial, {
  [types.CLEAN_WEATHER]: () => initial,
  [types.GET_WEATHER_EVENTS]: setEventsLoaded(false),
  // The answer's maps are keyed by league themselves: a league found in them is replaced whole,
  // while the others keep their events and sequences. `lid` serves only to raise the loaded flag.
  [types.GET_WEATHER_EVENTS_SUCCESS]: (state, { lid, events, maxSequences }) => ({
    ...state,
    eventsByLeague: { ...state.eventsByLeague, ...events },
    maxSequencesByLeague: { ...state.maxSequencesByLeague, ...maxSequences },
    loadedEventsByLeague: setForLeagues(state.loadedEventsByLeague, lid, true),
  }),
  [types.GET_WEATHER_EVENTS_FAILURE]: setEventsLoaded(true),
  [types.GET_FORECASTS]: setWeatherLoaded(false),
  // Replaces all forecasts of the league, so events missing from the answer lose theirs.
  [types.GET_FORECASTS_SUCCESS]: (state, { lid, weather }) => ({
    ...state,
    weatherByLeague: { ...state.weatherByLeague, [lid]: weather },
    loadedWeatherByLeague: setForLeagues(state.loadedWeatherByLeague, lid, true),
  }),
  [types.GET_FORECASTS_FAILURE]: setWeatherLoaded(true),
  [types.GET_WEATHER]: setWeatherLoaded(false),
  // Merges by event id, unlike the handler above: with forecasts for events 1 and 2 held, an
  // answer for 2 renews that one and keeps 1. Spreading a league that has none yet adds nothing.
  [types.GET_WEATHER_SUCCESS]: (state, { lid, weather }) => ({
    ...state,
    weatherByLeague: { ...state.weatherByLeague, [lid]: { ...state.weatherByLeague[lid], ...weather } },
    loadedWeatherByLeague: setForLeagues(state.loadedWeatherByLeague, lid, true),
  }),
  [types.GET_WEATHER_FAILURE]: setWeatherLoaded(true),
  [types.WEATHER_LIVE_UPDATES]: (state, { lid, update }) => {
    const eventsByLeague = changeLeague(state.eventsByLeague, lid, (events) => setLiveUpdates(events, update))
    // An unchanged map gives back the very same state object, so selectors see no change and
    // components aren't drawn again for an update without effect.
    return eventsByLeague === state.eventsByLeague ? state : { ...state, eventsByLeague }
  },
})
