/*
 * Prepares an hourly forecast for display and marks the rows that belong to a game. Arguments are
 * checked and defaulted first, then buildDayForecast works out each row's start from its UTC date
 * and clock number. Those starts serve two purposes: matched against the game's hour in UTC they
 * give the indices, and formatted in the reader's zone they give the hour labels. The zone
 * therefore has no influence on which rows are marked.
 */
import { FALLBACK_TIMEZONE, MAX_RANGE_HOUR } from '../../core/constants/dateFormats'
import { getUtcDateTime } from '../../core/dates'
import { validateArguments } from '../../core/validation'
import { list, number, record, recordArguments, text } from '../../core/schema'
import type { Maybe } from '../../wire'
import { formatInZone } from '../../zonedDates'

/** One hour of the day's forecast, in Fahrenheit and miles. */
export interface WeatherRow {
  time: number
  cloudCover: number
  feelsLikeF: number
  /** Compass bearing. */
  windDegree: number
  temperature: number
  /** Chance in percent. */
  precipitation: number
  windSpeedInMiles: number
  weatherDescription: string
  /**
   * The schema turns a missing code into -1, while null and an empty text stay as they are.
   */
  weatherCode: Maybe<number | ''>
}

interface UtcHour {
  utcDate?: Maybe<string>
  /** A clock number such as 1900. */
  utcTime?: Maybe<number>
}

/** As the service types it; a row that lacks a value fails the check. */
export type HourlyWeatherRecord = { [Field in keyof WeatherRow]?: Maybe<WeatherRow[Field]> } & UtcHour

export interface DayForecastRow extends WeatherRow {
  /** 1 to 12, or "-". */
  hour: string
  meridiemHour: string
}

export interface DayWeatherForecast {
  dayWeatherForecast: DayForecastRow[]
  /** The rows of the game's first and last hour. */
  eventStartIndex: number | null
  /**
   * Null when no row matches the hour of the game.
   */
  eventEndIndex: number | null
}

/**
 * Generic because the public function accepts loosely typed records, while the builder relies on
 * rows that passed the check.
 */
interface DayForecastArguments<Row> {
  dt: Maybe<number>
  hourly?: readonly Row[]
  timezone?: string
  maxRange?: Maybe<number>
}

/**
 * NaN marks a row without a clock number; its hour is NaN too and equals no start hour.
 */
const getRowStart = ({ utcDate, utcTime }: UtcHour): number =>
  utcTime == null ? NaN : getUtcDateTime(utcDate ?? '', utcTime).valueOf()

/**
 * The range counts the first row itself: first 5 with a range of 4 ends at 5 + 4 - 1 = 8, or at 6
 * if that is the last row. A range that is null or below 1 runs to the last row.
 */
function getLastHourIndex(first: number, last: number, maxRange: Maybe<number>): number | null {
  if (first < 0) return null
  return maxRange != null && maxRange >= 1 ? Math.min(first + maxRange - 1, last) : last
}

function buildDayForecast({
  dt,
  hourly = [],
  timezone,
  maxRange,
}: DayForecastArguments<WeatherRow & UtcHour>): DayWeatherForecast {
  // Only the hour is kept, so a game at 19:25 matches the row of 19:00. A missing dt gives NaN,
  // which equals nothing, and both indices become null.
  const startHour = new Date(dt ?? NaN).getUTCHours()
  // Has the same positions as hourly, which lets the mapping below reuse each start by index.
  const starts = hourly.map(getRowStart)
  const isStartHour = starts.map((start) => new Date(start).getUTCHours() === startHour)
  const startIndex = isStartHour.lastIndexOf(true)
  return {
    dayWeatherForecast: hourly.map(({ utcDate, utcTime, ...row }, index) => {
      // "7 PM" is split into "7" and "PM". An empty text gives the hour "-" and an empty meridiem.
      // The UTC fields were taken out of the row beforehand and don't reach the result.
      const [hour, meridiemHour = ''] = formatInZone(starts[index], 'h A', timezone).split(' ')
      return { ...row, hour: hour || '-', meridiemHour }
    }),
    eventStartIndex: startIndex < 0 ? null : startIndex,
    eventEndIndex: getLastHourIndex(isStartHour.indexOf(true), hourly.length - 1, maxRange),
  }
}

/**
 * Used for the measured values and times, whereas weatherCode below goes through the plain number
 * check.
 */
const strictNumber = number({ strict: true })

/** Gives the forecast's hours in the reader's zone and marks those of the game. */
export const getDayWeatherForecast: (args: DayForecastArguments<HourlyWeatherRecord>) => DayWeatherForecast =
  validateArguments(
    recordArguments({
      dt: strictNumber.required(),
      hourly: list([
        record({
          time: strictNumber.required(),
          utcTime: strictNumber.required().allow(null),
          cloudCover: strictNumber.required(),
          feelsLikeF: strictNumber.required(),
          windDegree: strictNumber.required(),
          temperature: strictNumber.required(),
          precipitation: strictNumber.required(),
          windSpeedInMiles: strictNumber.required(),
          weatherDescription: text().required().allow(''),
          weatherCode: number().allow(null, '').default(-1),
        }),
      ]),
      timezone: text().default(FALLBACK_TIMEZONE),
      maxRange: strictNumber.allow(null).default(MAX_RANGE_HOUR),
    }),
  )(buildDayForecast)
