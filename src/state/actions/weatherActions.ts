/*
 * Loads the events of the weather screen and their forecasts, for a whole league or for a single
 * event, and dispatches them with their lid. The loading thunks hand runLoad their start and
 * failure actions and dispatch the success themselves. Hourly data from getEventsWeather becomes a
 * forecast in toForecast, which turns a formatting error into null, so one bad event doesn't cost
 * a league its other forecasts.
 */
import { getDayWeatherForecast } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { Dispatch, SliceAction } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { getEventsWeather, type HourlyWeather } from '@/services/eventData/details'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { sendQueryFailure } from '@/services/queryFailure'
import * as types from '../actionTypes/weatherActionTypes'
import type { ByLeague } from '../slices/leagueMaps'
import type { RootState } from '../store'
import { keyByFirst, keyLeagues } from './keyEvents'
import { buildEventsQuery, requestEvents, type LeagueToAsk, type ListPeriod } from './leagueEventsQuery'
import { runLoad } from './runLoad'

type EventsByLeagueAndId = ByLeague<Record<string, EventRecord>>
type EventWithStart = Pick<EventRecord, 'eid' | 'dt'>

/** Null where the service has no forecast. */
type DayForecast = ReturnType<typeof getDayWeatherForecast> | null
type Forecasts = Record<string, DayForecast>

const HOURS_SHOWN = 4
const REQUESTS_AT_ONCE = 5

/** Hours that can't be read count as no forecast: those of the other events must not go with them. */
function toForecast({ eid, dt }: EventWithStart, hourly: HourlyWeather[], timezone: string): DayForecast {
  // Having no hours is an ordinary case and gives null without a report; hours that make the
  // formatter throw are reported with the eid.
  if (!hourly.length) return null
  try {
    return getDayWeatherForecast({ dt, hourly, timezone, maxRange: HOURS_SHOWN })
  } catch (error) {
    sendQueryFailure({ eid }, error, 'toForecast', 'eventsWeather')
    return null
  }
}

export const getWeatherEvents =
  (league: LeagueToAsk & ListPeriod, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<EventsByLeagueAndId> => {
    const { lid, isLeagueBySeason } = league
    // league is passed twice because it is both the league to ask for and the period of the list.
    const queries = [buildEventsQuery(league, league)]
    const load = {
      start: { type: types.GET_WEATHER_EVENTS, payload: lid },
      failure: { type: types.GET_WEATHER_EVENTS_FAILURE, payload: lid },
      report: [queries, 'getWeatherEvents', isLeagueBySeason ? 'getEventsByEventGroupV2' : 'getEvents'],
    } as const
    return runLoad<EventsByLeagueAndId>(dispatch, load, cancelToken, {}, async () => {
      // isLeagueBySeason picks the request here and its name in the report above, so the two have
      // to change together.
      const answer = await requestEvents(queries, isLeagueBySeason, cancelToken)
      const events = keyLeagues(answer.events, keyByFirst)
      const { maxSequences } = answer
      dispatch({ type: types.GET_WEATHER_EVENTS_SUCCESS, payload: { lid, maxSequences, events } })
      return events
    })
  }

interface LeagueForecasts {
  lid: number
  events: readonly EventWithStart[]
  timezone: string
}

export const getWeatherByLeague =
  (league: LeagueForecasts, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<Forecasts> => {
    const { lid, events, timezone } = league
    const load = {
      start: { type: types.GET_FORECASTS, payload: lid },
      failure: { type: types.GET_FORECASTS_FAILURE, payload: lid },
      report: [league, 'getWeatherByLeague', 'weatherForecasts'],
    } as const
    return runLoad<Forecasts>(dispatch, load, cancelToken, {}, async () => {
      const hourlyByEid = await getEventsWeather(events, REQUESTS_AT_ONCE, cancelToken)
      const weather: Forecasts = {}
      for (const event of events) {
        const hourly = hourlyByEid[event.eid]
        // An eid that occurs twice keeps the forecast of its first entry. The check uses "in"
        // rather than truthiness, since a null already stored is a result too. An event with no
        // answer gets no key, while an empty list of hours gives null.
        if (hourly && !(event.eid in weather)) weather[event.eid] = toForecast(event, hourly, timezone)
      }
      dispatch({ type: types.GET_FORECASTS_SUCCESS, payload: { lid, weather } })
      return weather
    })
  }

interface EventForecast {
  lid: number
  event: EventWithStart
  timezone: string
}

/** Does nothing when the event's forecast is held. */
export const getWeatherByEvent =
  (forecast: EventForecast, cancelToken: CancelToken) =>
  async (dispatch: Dispatch, getState: () => RootState): Promise<Partial<{ lid: number; weather: Forecasts }>> => {
    const { lid, event, timezone } = forecast
    // A null in the store doesn't count as held, so an event without a forecast is asked for
    // again. For a held one, {} comes back and nothing is dispatched.
    if (getState().weatherScreen.weatherByLeague[lid]?.[event.eid]) return {}

    const load = {
      start: { type: types.GET_WEATHER, payload: lid },
      failure: { type: types.GET_WEATHER_FAILURE, payload: lid },
      report: [forecast, 'getWeatherByEvent', 'dayWeather'],
    } as const
    return runLoad<Partial<{ lid: number; weather: Forecasts }>>(dispatch, load, cancelToken, {}, async () => {
      const hourlyByEid = await getEventsWeather([event], REQUESTS_AT_ONCE, cancelToken)
      // Unlike in getWeatherByLeague, a missing answer is treated as an empty list, so the event
      // gets a key in either case, if need be with null.
      const payload = { lid, weather: { [event.eid]: toForecast(event, hourlyByEid[event.eid] ?? [], timezone) } }
      dispatch({ type: types.GET_WEATHER_SUCCESS, payload })
      return payload
    })
  }

export const updateWeather = (lid: number, update: LiveUpdateBatch): SliceAction => ({
  type: types.WEATHER_LIVE_UPDATES,
  payload: { lid, update },
})

/**
 * This is the thunk itself, not a function that makes one: it is passed to dispatch without being
 * called.
 */
export const clearWeather = (dispatch: Dispatch) => dispatch({ type: types.CLEAN_WEATHER })
