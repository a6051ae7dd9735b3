import {
  getBasicEventWeather,
  getDayWeatherForecast,
  type DayWeatherForecast,
  type EventWeather,
} from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { getEventsWeather } from '@/services/eventData'

export type EventForecast = DayWeatherForecast & {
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

export async function loadForecast(
  event: EventRecord,
  timezone: string,
  cancelToken: CancelToken,
): Promise<EventForecast> {
  const hourly = (await getEventsWeather([event], REQUESTS_AT_ONCE, cancelToken))[event.eid] ?? []
  const day = getDayWeatherForecast({ hourly, timezone, dt: event.dt, maxRange: HOURS_OF_A_GAME })
  const startHour = day.dayWeatherForecast[day.eventStartIndex ?? -1]
  return { ...day, weather: startHour ? getBasicEventWeather({ event, timezone, weather: startHour }) : null }
}
