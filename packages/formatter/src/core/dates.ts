import type { Maybe } from '../wire'
import { formatInZone, parseInZone, type TimeInput, zonedMoment } from '../zonedDates'
import { DAY_FORMAT, FALLBACK_DATE_FORMAT, FALLBACK_TIMEZONE, HOUR_FORMAT } from './constants/dateFormats'

export const getDateInZone = zonedMoment

/** An absent date is the current time. */
export function formatDateInZone(
  date?: Maybe<TimeInput>,
  zone?: Maybe<string>,
  pattern: string = FALLBACK_DATE_FORMAT,
): string {
  const time = date ?? Date.now()
  const knownZone = zone ?? FALLBACK_TIMEZONE
  return formatInZone(time, pattern, knownZone) || getDateInZone(time, knownZone).format(pattern)
}

/** A game without a start time shows none. */
export const formatStart = (start: Maybe<TimeInput>, zone?: Maybe<string>, pattern?: string): string =>
  start == null ? '' : formatDateInZone(start, zone, pattern)

/** "SAT 01/13" and "7:30 PM", as lists and cards show a start time. */
export const getDayAndTime = (start: Maybe<TimeInput>, zone?: Maybe<string>): { day: string; time: string } => ({
  day: formatStart(start, zone, DAY_FORMAT).toUpperCase(),
  time: formatStart(start, zone, HOUR_FORMAT).toUpperCase(),
})

/** Completed years only. */
export const getAgeInYears = (date: TimeInput): number => zonedMoment(Date.now()).diff(zonedMoment(date), 'years')

/** The time is a clock number such as 930, which may have lost its leading zeros. */
export const getUtcDateTime = (date = '', time: string | number = ''): ReturnType<typeof zonedMoment> =>
  zonedMoment(parseInZone(`${date} ${String(time).padStart(4, '0')}`, 'YYYY-MM-DD HHmm', 'UTC'), 'UTC')

export const getThumbnailUrl = (url?: Maybe<string>): string => (url ? `${url}?d=100x100` : '')
