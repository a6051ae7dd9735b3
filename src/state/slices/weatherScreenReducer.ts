import type { DayWeatherForecast } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { MaxSequences } from '@/services/maxSequences'
import * as types from '../actionTypes/weatherActionTypes'
import { setLiveUpdates, type EventsMap } from '../live/liveUpdaters'
import { createReducer } from './createReducer'
import { changeLeague, setForLeagues, type ByLeague } from './leagueMaps'

interface WeatherScreenState {
  eventsByLeague: ByLeague<EventsMap<EventRecord>>
  loadedEventsByLeague: ByLeague<boolean>
  maxSequencesByLeague: ByLeague<MaxSequences>
  /** League id, then event id, to the day's forecast, or null where the service had none. */
  weatherByLeague: ByLeague<Record<string, DayWeatherForecast | null>>
  loadedWeatherByLeague: ByLeague<boolean>
}

const initial: WeatherScreenState = {
  eventsByLeague: {},
  loadedEventsByLeague: {},
  maxSequencesByLeague: {},
  weatherByLeague: {},
  loadedWeatherByLeague: {},
}

const setEventsLoaded = (loaded: boolean) => (state: WeatherScreenState, lid: number) => ({
  ...state,
  loadedEventsByLeague: setForLeagues(state.loadedEventsByLeague, lid, loaded),
})
const setWeatherLoaded = (loaded: boolean) => (state: WeatherScreenState, lid: number) => ({
  ...state,
  loadedWeatherByLeague: setForLeagues(state.loadedWeatherByLeague, lid, loaded),
})

export default createReducer<WeatherScreenState>(initial, {
  [types.CLEAN_WEATHER]: () => initial,
  [types.GET_WEATHER_EVENTS]: setEventsLoaded(false),
  [types.GET_WEATHER_EVENTS_SUCCESS]: (state, { lid, events, maxSequences }) => ({
    ...state,
    eventsByLeague: { ...state.eventsByLeague, ...events },
    maxSequencesByLeague: { ...state.maxSequencesByLeague, ...maxSequences },
    loadedEventsByLeague: setForLeagues(state.loadedEventsByLeague, lid, true),
  }),
  [types.GET_WEATHER_EVENTS_FAILURE]: setEventsLoaded(true),
  [types.GET_FORECASTS]: setWeatherLoaded(false),
  [types.GET_FORECASTS_SUCCESS]: (state, { lid, weather }) => ({
    ...state,
    weatherByLeague: { ...state.weatherByLeague, [lid]: weather },
    loadedWeatherByLeague: setForLeagues(state.loadedWeatherByLeague, lid, true),
  }),
  [types.GET_FORECASTS_FAILURE]: setWeatherLoaded(true),
  [types.GET_WEATHER]: setWeatherLoaded(false),
  [types.GET_WEATHER_SUCCESS]: (state, { lid, weather }) => ({
    ...state,
    weatherByLeague: { ...state.weatherByLeague, [lid]: { ...state.weatherByLeague[lid], ...weather } },
    loadedWeatherByLeague: setForLeagues(state.loadedWeatherByLeague, lid, true),
  }),
  [types.GET_WEATHER_FAILURE]: setWeatherLoaded(true),
  [types.WEATHER_LIVE_UPDATES]: (state, { lid, update }) => {
    const eventsByLeague = changeLeague(state.eventsByLeague, lid, (events) => setLiveUpdates(events, update))
    return eventsByLeague === state.eventsByLeague ? state : { ...state, eventsByLeague }
  },
})
