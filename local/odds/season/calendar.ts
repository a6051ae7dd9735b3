import { formatInZone, offsetHoursInZone } from '@/platform/zonedDates'

export const HOUR = 3_600_000
export const DAY = 24 * HOUR
const ZONE = 'US/Eastern'

const starts = new Map<number, number>()

/** Days are counted from 1 January 1970 and begin at midnight on the East coast. */
export function startOfDay(day: number): number {
  let start = starts.get(day)
  if (start === undefined) {
    const midnight = day * DAY + 5 * HOUR
    start = day * DAY - offsetHoursInZone(midnight, ZONE) * HOUR
    // The clock changes at two in the night, so the offset of five hours later may be that of the other half year.
    const offset = offsetHoursInZone(start, ZONE)
    start = day * DAY - offset * HOUR
    starts.set(day, start)
  }
  return start
}

export function dayOf(time: number): number {
  const guess = Math.floor((time - 4 * HOUR) / DAY)
  return time < startOfDay(guess) ? guess - 1 : time >= startOfDay(guess + 1) ? guess + 1 : guess
}

/** Monday is 0. */
export const weekdayOf = (day: number): number => (day + 3) % 7

export const yearOf = (time: number): number => Number(formatInZone(time, 'YYYY', ZONE))
