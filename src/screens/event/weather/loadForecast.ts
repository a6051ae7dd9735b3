/*
 * Fetches the hourly weather of one event and turns it into the hours, the game's indexes and the
 * weather at the start. loadForecast makes the request, then buildForecast shapes the answer.
 */
import {
  getBasicEventWeather,
  getDayWeatherForecast,
  type DayWeatherForecast,
  type EventWeather,
} from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { getEventsWeather, type HourlyWeather } from '@/services/eventData'

type EventForecast = DayWeatherForecast & {
  /** Of the hour in which the game starts. */
  weather: EventWeather | null
}

export const NO_FORECAST: EventForecast = {
  dayWeatherForecast: [],
  eventStartIndex: null,
  eventEndIndex: null,
  weather: null,
}

const HOURS_OF_A_GAME = 4
const REQUESTS_AT_ONCE = 5

/** Hours that the service left incomplete count as no forecast: asking again would bring the same ones. */
function buildForecast(event: EventRecord, hourly: HourlyWeather[], timezone: string): EventForecast {
  try {
    const day = getDayWeatherForecast({ hourly, timezone, dt: event.dt, maxRange: HOURS_OF_A_GAME })
    // A null index becomes -1, which finds no hour and leaves weather null; index 0 still counts
    // as a start.
    const startHour = day.dayWeatherForecast[day.eventStartIndex ?? -1]
    return { ...day, weather: startHour ? getBasicEventWeather({ event, timezone, weather: startHour }) : null }
  } catch (error) {
    console.log('🚀 ~ buildForecast ~ error:', error)
    return NO_FORECAST
  }
}

/**
 * An event missing from the answer counts as having no hours. A failed request is not caught here
 * and rejects to the caller.
 */
export async function loadForecast(event: EventRecord, timezone: string, cancelToken: CancelToken) {
  const hourlyByEid = await getEventsWeather([event], REQUESTS_AT_ONCE, cancelToken)
  return buildForecast(event, hourlyByEid[event.eid] ?? [], timezone)
}
