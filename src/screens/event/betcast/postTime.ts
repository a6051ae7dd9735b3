import type { Maybe } from 'corvane-data-formatter/wire'
import { parseInZone, zonedMoment } from '@/platform/zonedDates'

/** "Wed Oct 10 20:19:24 +0000 2018" with the year before the time, and without the offset, which is always none. */
export function getDate(date: string): string {
  const [weekday, month, day, time, , year] = date.split(' ')
  return [weekday, month, day, year, time].join(' ')
}

/** How long ago it was posted, such as "3 Hours Ago"; nothing for a date that can't be read. */
export function getPostTime(date: Maybe<string>, timezone: string): string {
  const time = parseInZone(getDate(date ?? ''), 'ddd MMM D YYYY HH:mm:ss', 'UTC')
  if (Number.isNaN(time)) return ''
  return zonedMoment(time, timezone)
    .fromNow()
    .replace(/(^|\s)\S/g, (start) => start.toUpperCase())
}
