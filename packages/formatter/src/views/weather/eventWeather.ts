/*
 * Builds the weather card of one event from its record and the forecast of its starting hour. The
 * arguments go through a schema first; then the sport id picks a builder, which rates rain, wind
 * and temperature and shapes them into a common summary plus details of its own. Sports without a
 * builder get the bare readings with no ratings. Whether there is a roof is worked out once, from
 * the event, and handed to the builder, because it changes the ratings. When the forecast is
 * missing the card still carries the event, its place and its time.
 */
import isEmpty from 'lodash/isEmpty'
import { AM_FOOTBALL, BASEBALL } from '../../core/constants/sportIds'
import { DOME_SURFACE_TYPES } from '../../core/constants/weather'
import { getDayAndTime } from '../../core/dates'
import { getOrderBySpid } from '../../core/participantNames'
import { getParticipants, type ParticipantView } from '../../core/participants'
import { validateArguments } from '../../core/validation'
import { number, record, recordArguments, text } from '../../core/schema'
import type { EventRecord, Maybe } from '../../wire'
import {
  rateBaseballPrecipitation,
  rateBaseballTemperature,
  rateBaseballWind,
  type DelayRisk,
  type RoleRatings,
} from './baseballRatings'
import type { WeatherRow } from './dayForecast'
import {
  getWorstImpact,
  rateFootballPrecipitation,
  rateFootballTemperature,
  rateFootballWind,
  type PlayEffects,
  type WeatherImpactLevel,
} from './footballRatings'
import { getChanceText, getSpeedText, getTemperatureText } from './texts'
import { getFieldWindAngle, type FieldWindAngle } from './windDirection'

/** `id` names the colour. */
export interface WeatherValueCell {
  id: string
  label: string
  shortLabel?: string
  value: string
}

/**
 * `Worst` differs by sport: baseball puts its delay risk there, American football the gravest of
 * three impacts.
 */
export interface WeatherSummary<Worst> {
  weatherCode: WeatherRow['weatherCode']
  worstImpact: Worst
  temperature: WeatherValueCell
  wind: WeatherValueCell
  precipitation: WeatherValueCell
}

interface BaseballImpacts {
  weatherImpact: WeatherSummary<DelayRisk>
  windImpact: RoleRatings
  temperatureImpact: RoleRatings
  windDirection: { windLabel: string; arrowRotation: FieldWindAngle }
  /**
   * Declared as undefined so that code holding the union can read the field without first telling
   * the sports apart.
   */
  pptImpact?: undefined
}

interface FootballImpacts {
  weatherImpact: WeatherSummary<WeatherImpactLevel>
  windImpact: PlayEffects
  temperatureImpact: PlayEffects
  pptImpact: PlayEffects
  windDirection?: undefined
}

interface PlainImpacts {
  /** Absent without a forecast. */
  weatherImpact?: Omit<WeatherSummary<never>, 'worstImpact'> & { worstImpact?: undefined }
  windImpact?: undefined
  temperatureImpact?: undefined
  pptImpact?: undefined
  windDirection?: undefined
}

interface EventWeatherHead {
  event: Pick<EventRecord, 'dt' | 'eid'> & { participants: ParticipantView[]; day: string; time: string }
  eventInDome: boolean
  eventLocation: string
}

/** Baseball has a `windDirection`, American football a `pptImpact`. */
export type EventWeather = EventWeatherHead & (BaseballImpacts | FootballImpacts | PlainImpacts)

type ForecastHour = Pick<WeatherRow, 'temperature' | 'windSpeedInMiles' | 'weatherCode'> & {
  precipitation?: Maybe<number>
  /**
   * Not listed in the schema below, hence `unknown`: `getFieldWindAngle` checks for a number
   * itself.
   */
  windDegree?: unknown
}

export interface EventWeatherArguments {
  event?: EventRecord
  /** The forecast of the hour in which the event starts. */
  weather?: Maybe<Partial<ForecastHour>>
  timezone: string
}

interface Venue {
  eventInDome: boolean
  fieldOrientation: EventRecord['fo']
}

const toPlainCell = (value: string): WeatherValueCell => ({ id: '', label: '', value })

/**
 * The wind is turned to the field first, since both its rating and the arrow need that angle. A
 * wind of 0 degrees on a field facing "E" gives 0 - 90 + 360 = 270, which reads as LR. The
 * temperature and wind cells carry no colour here; their ratings are in the two role impacts. The
 * delay risk colours precipitation and serves as the worst impact too.
 */
function buildBaseballEventWeather(weather: ForecastHour, { eventInDome, fieldOrientation }: Venue): BaseballImpacts {
  const { weatherCode, precipitation, temperature, windSpeedInMiles } = weather
  const windDegree = getFieldWindAngle(weather.windDegree, fieldOrientation)
  const delay = rateBaseballPrecipitation({ eventInDome, precipitation })
  const wind = rateBaseballWind({ eventInDome, windSpeedInMiles, windDegree })
  const heat = rateBaseballTemperature({ eventInDome, temperature })
  return {
    windImpact: wind.impact,
    temperatureImpact: heat.impact,
    windDirection: { windLabel: wind.windLabel, arrowRotation: windDegree },
    weatherImpact: {
      weatherCode,
      worstImpact: delay.impact,
      temperature: toPlainCell(heat.temperatureLabel),
      wind: toPlainCell(wind.windLabel),
      precipitation: { ...delay.impact, value: delay.pptPercentage },
    },
  }
}

/**
 * Copies the two effects alone, so that the impact and the display text of a rating don't end up
 * in the card twice.
 */
const toEffects = ({ offense, takeaways }: PlayEffects): PlayEffects => ({ offense, takeaways })

/**
 * Precipitation also takes the weather code, which can make it severe even in a dome; the worst
 * impact is then severe too, though wind and temperature count for nothing there.
 */
function buildFootballEventWeather(weather: ForecastHour, { eventInDome }: Venue): FootballImpacts {
  const { weatherCode, precipitation, temperature, windSpeedInMiles } = weather
  const rain = rateFootballPrecipitation({ eventInDome, precipitation, weatherCode })
  const wind = rateFootballWind({ eventInDome, windSpeedInMiles })
  const heat = rateFootballTemperature({ eventInDome, temperature })
  return {
    pptImpact: toEffects(rain),
    windImpact: toEffects(wind),
    temperatureImpact: toEffects(heat),
    weatherImpact: {
      weatherCode,
      worstImpact: getWorstImpact(rain.impact, wind.impact, heat.impact),
      temperature: { ...heat.impact, value: heat.temperatureLabel },
      wind: { ...wind.impact, value: wind.windLabel },
      precipitation: { ...rain.impact, value: rain.pptPercentage },
    },
  }
}

const buildDefaultEventWeather = (weather: ForecastHour): PlainImpacts => ({
  weatherImpact: {
    weatherCode: weather.weatherCode,
    temperature: toPlainCell(getTemperatureText(weather.temperature)),
    wind: toPlainCell(getSpeedText(weather.windSpeedInMiles)),
    precipitation: toPlainCell(getChanceText(weather.precipitation)),
  },
})

type Impacts = BaseballImpacts | FootballImpacts | PlainImpacts

/**
 * A sport id that isn't a key gives undefined at run time, which the type doesn't show, so the
 * lookup needs its fallback.
 */
const EVENT_WEATHER_BUILDERS: Readonly<Record<number, (weather: ForecastHour, venue: Venue) => Impacts>> = {
  [BASEBALL]: buildBaseballEventWeather,
  [AM_FOOTBALL]: buildFootballEventWeather,
}

const isDomeType = (type: unknown): boolean => DOME_SURFACE_TYPES.includes(type as string)

/**
 * A venue bearing this word as its name counts as no venue.
 */
const UNKNOWN_VENUE = 'Undefined'

/**
 * Without a venue name the city and state are dropped as well. Missing parts are filtered out
 * before joining, so "Field" and "Town" with no state give "At Field, Town".
 */
function getLocation({ ven, cit, sta }: EventRecord): string {
  if (!ven || ven === UNKNOWN_VENUE) return ''
  return `At ${[ven, cit, sta].filter(Boolean).join(', ')}`
}

const strictNumber = number({ strict: true })
const anyText = text().allow(null, '')

/**
 * The forecast may be null, but one that is given needs a temperature and a wind speed. The cast
 * to `ForecastHour` further down rests on these required fields.
 */
const buildEventWeather = validateArguments(
  recordArguments({
    event: record({
      // Null until the start is set.
      dt: strictNumber.required().allow(null),
      eid: strictNumber.required(),
      spid: strictNumber.required(),
      st: anyText,
      fo: anyText,
      ven: anyText,
      cit: anyText,
      sta: anyText,
    }),
    weather: record({
      temperature: strictNumber.required(),
      windSpeedInMiles: strictNumber.required(),
      weatherCode: number().allow(null, '').default(-1),
      precipitation: strictNumber.allow(null),
    }).allow(null),
    timezone: text().required(),
  }),
)(({ event, weather, timezone }: EventWeatherArguments): EventWeather | Record<string, never> => {
  if (!event) return {}
  const { dt, eid, spid, rft, st, fo } = event
  const eventInDome = isDomeType(rft) || isDomeType(st)
  // NaN takes the place of a missing sport id, as it matches no builder and leads to the plain
  // card.
  const build = EVENT_WEATHER_BUILDERS[spid ?? NaN] ?? buildDefaultEventWeather
  return {
    event: {
      dt,
      eid,
      participants: getParticipants(event, null, getOrderBySpid(spid)).slice(0, 2),
      ...getDayAndTime(dt, timezone),
    },
    eventInDome,
    eventLocation: getLocation(event),
    ...(!isEmpty(weather) && build(weather as ForecastHour, { eventInDome, fieldOrientation: fo })),
  }
})

/** The weather card of an event; without an event an empty record. */
export function getBasicEventWeather(args: EventWeatherArguments & { event: EventRecord }): EventWeather
export function getBasicEventWeather(args: EventWeatherArguments): EventWeather | Record<string, never>
export function getBasicEventWeather(...args: [EventWeatherArguments]): EventWeather | Record<string, never> {
  return buildEventWeather(...args)
}
