// The calendar counts months and days in the phone's own zone. On which day a game is, the user's zone tells.
import { dayKeyInZone, daysInRange, parseInZone } from '@/platform/zonedDates'
import { QUERY_DATE_FORMAT } from '@/rules'

const getMonthStart = (date: number, monthsLater: number): Date => {
  const day = new Date(date)
  return new Date(day.getFullYear(), day.getMonth() + monthsLater, 1)
}

/** The first and last moment that the date's month has in a zone; without one, in the phone's. */
export function getMonthRange(date: number, timezone?: string): { startDate: number; endDate: number } {
  const toStart = (month: Date) => parseInZone(dayKeyInZone(month), QUERY_DATE_FORMAT, timezone)
  return { startDate: toStart(getMonthStart(date, 0)), endDate: toStart(getMonthStart(date, 1)) - 1 }
}

/** Every day of the date's month. */
export const getMonthDays = (date: number): number[] =>
  daysInRange(getMonthStart(date, 0), getMonthStart(date, 1).getTime() - 1)

/** The day on which a moment falls for the user, as the calendar counts days. */
export const toCalendarDay = (time: number, timezone: string): number =>
  parseInZone(dayKeyInZone(time, timezone), QUERY_DATE_FORMAT)
