import type { Maybe } from '../wire'
import { formatInZone, parseInZone, type TimeInput, zonedMoment } from '../zonedDates'
import { FALLBACK_DATE_FORMAT, FALLBACK_TIMEZONE } from './constants/dateFormats'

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

/** Completed years only. */
export const getAgeInYears = (date: TimeInput): number => zonedMoment(Date.now()).diff(zonedMoment(date), 'years')

/** The time is a clock number such as 930, which may have lost its leading zeros. */
export const getUtcDateTime = (date = '', time: string | number = ''): ReturnType<typeof zonedMoment> =>
  zonedMoment(parseInZone(`${date} ${String(time).padStart(4, '0')}`, 'YYYY-MM-DD HHmm', 'UTC'), 'UTC')

export const getThumbnailUrl = (url?: Maybe<string>): string => (url ? `${url}?d=100x100` : '')
