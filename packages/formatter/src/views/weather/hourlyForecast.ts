/*
 * Turns the hours of a day's forecast into the rows of a table, one row for an hour and in the
 * same order. The sport id selects a function that rates an hour; `toHourlyRow` then joins the ids
 * it returns with the display texts. For sports without such a function the rows have the same
 * texts with empty ids.
 */
import { AM_FOOTBALL, BASEBALL } from '../../core/constants/sportIds'
import { validateArguments } from '../../core/validation'
import { flag, list, number, record, recordArguments, text } from '../../core/schema'
import type { Maybe } from '../../wire'
import { rateBaseballPrecipitation } from './baseballRatings'
import type { DayForecastRow } from './dayForecast'
import { rateFootballPrecipitation, rateFootballTemperature, rateFootballWind } from './footballRatings'
import { getChanceText, getTemperatureText } from './texts'
import { getWindDirection, type WindDirection } from './windDirection'

type ForecastHour = Pick<
  DayForecastRow,
  'hour' | 'meridiemHour' | 'cloudCover' | 'temperature' | 'precipitation' | 'windSpeedInMiles' | 'weatherCode'
> & { windDegree?: Maybe<number> }

/** `id` names the colour. */
interface ForecastCell {
  id: string
  label: string
}

export interface HourlyForecastRow {
  hour: ForecastCell & { icon: ForecastHour['weatherCode'] }
  ppt: ForecastCell
  temp: ForecastCell
  cloud: ForecastCell
  /** `direction` is baseball's alone, reckoned without the playing field. No screen shows it. */
  wind: ForecastCell & { direction?: WindDirection }
}

export interface HourlyForecastArguments {
  spid: number
  dayWeatherForecast?: readonly ForecastHour[]
  eventInDome?: Maybe<boolean>
}

/**
 * Whatever a sport leaves out ends up as an empty id in the row, and a missing direction as no
 * property at all.
 */
interface HourRating {
  ppt?: string
  temp?: string
  wind?: string
  direction?: WindDirection
}

type RateHour = (hour: ForecastHour, eventInDome: boolean) => HourRating

/**
 * Baseball colours precipitation alone. The raw compass degree goes to `getWindDirection`, so 0
 * gives IN here although the event card may say LR for the same wind. An unknown degree gives NA.
 */
const rateBaseballHour: RateHour = ({ precipitation, windDegree }, eventInDome) => ({
  ppt: rateBaseballPrecipitation({ eventInDome, precipitation }).impact.id,
  direction: getWindDirection(windDegree),
})

/**
 * `eventInDome` comes after the spread so that a field of that name in the hour can't override it.
 */
const rateFootballHour: RateHour = (hour, eventInDome) => ({
  ppt: rateFootballPrecipitation({ ...hour, eventInDome }).impact.id,
  temp: rateFootballTemperature({ ...hour, eventInDome }).impact.id,
  wind: rateFootballWind({ ...hour, eventInDome }).impact.id,
})

/**
 * The `undefined` in the type obliges the caller to allow for sports that aren't listed.
 */
const HOURLY_RATINGS: Readonly<Record<number, RateHour | undefined>> = {
  [BASEBALL]: rateBaseballHour,
  [AM_FOOTBALL]: rateFootballHour,
}

function toHourlyRow(hour: ForecastHour, { ppt = '', temp = '', wind = '', direction }: HourRating): HourlyForecastRow {
  return {
    hour: { id: '', icon: hour.weatherCode, label: `${hour.hour}${hour.meridiemHour}` },
    ppt: { id: ppt, label: getChanceText(hour.precipitation) },
    temp: { id: temp, label: getTemperatureText(hour.temperature) },
    cloud: { id: '', label: `${hour.cloudCover}%` },
    wind: { id: wind, label: `${hour.windSpeedInMiles}mph`, ...(direction && { direction }) },
  }
}

const strictNumber = number({ strict: true })

/** The rows of the hourly forecast table, rated for the sport. */
export const getHourlyForecast = validateArguments(
  recordArguments({
    spid: strictNumber.required(),
    dayWeatherForecast: list([
      record({
        hour: text().required(),
        // Empty where the forecast's hour can't be read.
        meridiemHour: text().required().allow(''),
        cloudCover: strictNumber.required(),
        temperature: strictNumber.required(),
        precipitation: strictNumber.required(),
        windSpeedInMiles: strictNumber.required(),
        weatherCode: number().allow(null, '').default(-1),
      }),
    ]),
    eventInDome: flag().allow(null),
  }),
)(({ spid, dayWeatherForecast = [], eventInDome }: HourlyForecastArguments): HourlyForecastRow[] => {
  const rate = HOURLY_RATINGS[spid]
  // Without a rating function the optional call gives undefined and `{}` takes its place. An
  // unknown roof counts as open air.
  return dayWeatherForecast.map((hour) => toHourlyRow(hour, rate?.(hour, eventInDome ?? false) ?? {}))
})
