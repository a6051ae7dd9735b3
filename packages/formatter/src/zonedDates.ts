// Phone engines can't be trusted with named time zones, so every zoned date goes through this one module.
// Lists ask for the same few times and zones over and over, hence the caches.
// Zone changes up to 2030, back beyond the first game that two teams' history shows. The data of all times is five
// times as large; renew the package before its range ends.
import moment from 'moment-timezone/builds/moment-timezone-with-data-1970-2030'

export type TimeInput = number | string | Date

const CACHE_LIMIT = 5_000

const zoneNames = new Map<string, string | undefined>()

/** The zone's name as the database knows it; zone names come in any letter case. Undefined: the device's own zone. */
export function resolveZone(zone?: string | null): string | undefined {
  if (!zone) return undefined
  if (!zoneNames.has(zone)) zoneNames.set(zone, moment.tz.zone(zone)?.name)
  return zoneNames.get(zone)
}

/** A moment in the zone, for the rare caller that needs date arithmetic which no function here offers. */
export function zonedMoment(time: TimeInput, zone?: string | null): moment.Moment {
  const known = resolveZone(zone)
  return known ? moment.tz(time, known) : moment(time)
}

const texts = new Map<string, string>()

/** The time written in the zone with a pattern such as "MMM D" or "h:mm A"; "" for an unreadable time. */
export function formatInZone(time: TimeInput, pattern: string, zone?: string | null): string {
  // A text without an offset is the zone's own wall time, so it can't share a key with the moment that Date makes of it.
  const key = `${typeof time === 'string' ? `"${time}"` : +time}|${pattern}|${zone ?? ''}`
  let text = texts.get(key)
  if (text === undefined) {
    const date = zonedMoment(time, zone)
    text = date.isValid() ? date.format(pattern) : ''
    if (texts.size >= CACHE_LIMIT) texts.clear()
    texts.set(key, text)
  }
  return text
}

/** Milliseconds of the first moment of the time's day in the zone. */
export const startOfDayInZone = (time: TimeInput, zone?: string | null): number =>
  zonedMoment(time, zone).startOf('day').valueOf()

export const endOfDayInZone = (time: TimeInput, zone?: string | null): number =>
  zonedMoment(time, zone).endOf('day').valueOf()

/** Adds calendar days, so the clock time stays the same across a change to or from summer time. */
export const addDaysInZone = (time: TimeInput, days: number, zone?: string | null): number =>
  zonedMoment(time, zone).add(days, 'days').valueOf()

export const tomorrowInZone = (now: TimeInput, zone?: string | null): number =>
  addDaysInZone(startOfDayInZone(now, zone), 1, zone)

/** How long the time's day lasts: 24 hours but for the two days on which clocks change. */
export const dayLengthHoursInZone = (time: TimeInput, zone?: string | null): number =>
  (tomorrowInZone(time, zone) - startOfDayInZone(time, zone)) / 3_600_000

/** The day as "YYYY-MM-DD". */
export const dayKeyInZone = (time: TimeInput, zone?: string | null): string => formatInZone(time, 'YYYY-MM-DD', zone)

export const isSameDayInZone = (a: TimeInput, b: TimeInput, zone?: string | null): boolean =>
  dayKeyInZone(a, zone) === dayKeyInZone(b, zone)

/** Offset from UTC in hours (may be a fraction) at that time; New York is negative. */
export const offsetHoursInZone = (time: TimeInput, zone?: string | null): number =>
  zonedMoment(time, zone).utcOffset() / 60

/** Offset in hours at the start of the time's day, which is what the services ask for. */
export const dayOffsetHoursInZone = (time: TimeInput, zone?: string | null): number =>
  offsetHoursInZone(startOfDayInZone(time, zone), zone)

/** Reads a text written with the pattern as a time in the zone; NaN when it doesn't fit. */
export function parseInZone(text: string, pattern: string, zone?: string | null): number {
  const known = resolveZone(zone)
  return (known ? moment.tz(text, pattern, known) : moment(text, pattern)).valueOf()
}

/** The first moment of each day from the day of `start` to the day of `end`, both included. */
export function daysInRange(start: TimeInput, end: TimeInput, zone?: string | null): number[] {
  const days: number[] = []
  const last = startOfDayInZone(end, zone)
  let day = startOfDayInZone(start, zone)
  while (day <= last) {
    days.push(day)
    // A day that starts at 1:00, since its midnight was skipped, must not pass that hour on to the next.
    day = startOfDayInZone(addDaysInZone(day, 1, zone), zone)
  }
  return days
}
