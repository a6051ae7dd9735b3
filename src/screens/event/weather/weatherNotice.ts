import type { Maybe } from 'corvane-data-formatter/wire'
import upperFirst from 'lodash/upperFirst'
import { addDaysInZone, formatInZone } from '@/platform/zonedDates'
import { MONTH_AND_DAY_WITH_MO } from '@/rules'

const DAYS_OF_FORECAST = 7

/** Tells from which day on there is a forecast, where that day is still to come. */
export function getWeatherNotice(dt: Maybe<number>, now: number, timezone: string): string {
  const due = addDaysInZone(dt ?? now, -DAYS_OF_FORECAST, timezone)
  if (now >= due) return 'No Weather updates available at this time'
  return `Weather updates will be available ${upperFirst(formatInZone(due, MONTH_AND_DAY_WITH_MO, timezone).toLowerCase())}`
}
