import chunk from 'lodash/chunk'
import { FALLBACK_TIMEZONE } from '../core/constants/dateFormats'
import { getDateInZone } from '../core/dates'
import { validateArguments } from '../core/validation'
import { list, number, record, recordArguments, text } from '../core/schema'
import { addDaysInZone, daysInRange, formatInZone, startOfDayInZone } from '../zonedDates'

/** The first moment of a day, in milliseconds since the epoch. */
export interface DayStart {
  dt: number
}

export interface CalendarDay extends DayStart {
  /** "1" to "31". */
  day: string
  enabled: boolean
  /** False for the days before and after the month that fill its first and last week. */
  isFromMonth: boolean
}

/** Weeks from Sunday to Saturday. */
export type CalendarMatrix = CalendarDay[][]

interface MonthArguments {
  /** Any time in the month; the current one without it. */
  date?: number
  timezone?: string
}

const LAST_WEEKDAY = 6

function getDayStarts(date: number, timezone?: string): number[] {
  const day = getDateInZone(date, timezone)
  return daysInRange(day.clone().startOf('month').valueOf(), day.endOf('month').valueOf(), timezone)
}

const getWeekday = (dt: number, timezone?: string): number => getDateInZone(dt, timezone).day()

/** No list of enabled days enables none, an empty one all. */
function buildMatrix({
  date = Date.now(),
  timezone,
  enabledDays,
}: MonthArguments & { enabledDays?: readonly DayStart[] }): CalendarMatrix {
  const monthDays = getDayStarts(date, timezone)
  const first = monthDays[0]
  const last = monthDays[monthDays.length - 1]
  const gridDays = daysInRange(
    addDaysInZone(first, -getWeekday(first, timezone), timezone),
    addDaysInZone(last, LAST_WEEKDAY - getWeekday(last, timezone), timezone),
    timezone,
  )
  const enabled = enabledDays && new Set(enabledDays.map(({ dt }) => startOfDayInZone(dt, timezone)))
  const cells = gridDays.map((dt) => ({
    day: formatInZone(dt, 'D', timezone),
    dt,
    enabled: enabled !== undefined && (enabled.size === 0 || enabled.has(dt)),
    isFromMonth: dt >= first && dt <= last,
  }))
  return chunk(cells, LAST_WEEKDAY + 1)
}

const timezone = text().default(FALLBACK_TIMEZONE)

/** A month as a grid of weeks, with the days that may be chosen. */
export const getCalendarMatrix = validateArguments(
  recordArguments({ date: number(), timezone, enabledDays: list([record({ dt: number().required() })]) }),
)(buildMatrix)

/** The same grid with all days from one to another enabled. */
export const getCalendarMatrixByDatesRange = validateArguments(
  recordArguments({
    date: number(),
    timezone,
    enabledStartDay: number().required(),
    enabledEndDay: number().required(),
  }),
)(
  ({
    enabledStartDay,
    enabledEndDay,
    ...month
  }: MonthArguments & { enabledStartDay: number; enabledEndDay: number }): CalendarMatrix =>
    buildMatrix({
      ...month,
      enabledDays: daysInRange(enabledStartDay, enabledEndDay, month.timezone).map((dt) => ({ dt })),
    }),
)

/** The days of the month of `date`. */
export const getMonthDays = validateArguments(recordArguments({ date: number().required(), timezone }))(
  ({ date, timezone: zone }: { date: number; timezone?: string }): DayStart[] =>
    getDayStarts(date, zone).map((dt) => ({ dt })),
)
