// A day is named by its text, "YYYY-MM-DD". Only the screen's own date lives in the user's zone; the grid's
// arithmetic is done in the phone's zone, in calendar days, since a day can last 23 or 25 hours.
import { addDaysInZone, dayKeyInZone, daysInRange, formatInZone, parseInZone } from '@/platform/zonedDates'
import { QUERY_DATE_FORMAT } from '@/rules'

/** The day of a moment in the user's zone. */
export const toSelectedDate = (date: number, timezone?: string | null): string => dayKeyInZone(date, timezone)

/** The first moment of a day in the user's zone. */
export const toDate = (day: string, timezone?: string | null): number => parseInZone(day, QUERY_DATE_FORMAT, timezone)

/** The first moments of a year's twelve months. */
export const getMonthsOfTheYear = (year: number): number[] =>
  Array.from({ length: 12 }, (_, month) => new Date(year, month, 1).getTime())

const toMonthText = (month: number) => formatInZone(month, 'YYYY-MM')

/** Whether the day belongs to another month than the one that holds the moment. */
export const isDaysOutMonth = (day: string, month: number): boolean => !day.startsWith(`${toMonthText(month)}-`)

/** A node of a month's grid; it is drawn by the component of that name. */
export type StructureNode =
  | { id: string; component: 'Week'; type: 'container'; children: StructureNode[] }
  | { id: string; component: 'Day' | 'Date'; type: 'content' }

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']

/** The days of the whole weeks, from Sunday on, that hold the month. */
function getDaysKeys(month: number): string[] {
  const date = new Date(month)
  const first = new Date(date.getFullYear(), date.getMonth(), 1)
  const last = new Date(date.getFullYear(), date.getMonth() + 1, 0)
  const start = addDaysInZone(first, -first.getDay())
  const end = addDaysInZone(last, 6 - last.getDay())
  return daysInRange(start, end).map((day) => dayKeyInZone(day))
}

const toWeek = (id: string, component: 'Day' | 'Date', ids: string[]): StructureNode => ({
  id,
  component: 'Week',
  type: 'container',
  children: ids.map((child) => ({ id: child, component, type: 'content' })),
})

/** The row of weekday titles, then one row for each week. */
export function getStructure(month: number): StructureNode[] {
  const days = getDaysKeys(month)
  const weeks = Array.from({ length: days.length / 7 }, (_, week) =>
    toWeek(`week_${week}`, 'Date', days.slice(week * 7, week * 7 + 7)),
  )
  return [toWeek('titles', 'Day', WEEKDAYS), ...weeks]
}
