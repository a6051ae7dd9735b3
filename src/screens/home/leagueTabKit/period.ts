// The day or week that a home tab shows.
import maxBy from 'lodash/maxBy'
import orderBy from 'lodash/orderBy'
import { dayKeyInZone, endOfDayInZone, formatInZone, parseInZone, startOfDayInZone } from '@/platform/zonedDates'
import { DAY_NAME_FORMAT, getCurrentEventGroup, MONTH_DAY_FORMAT, QUERY_DATE_FORMAT } from '@/rules'
import type { EventGroup, Season } from '@/state/slices/seasonsReducer'
import type { SeasonWeek } from '@/ui/calendar'

export type Seasons = Readonly<Record<string, Season>>

/** Empty for leagues played by day, and while the seasons of others are not there. */
export type ChosenWeek = Partial<SeasonWeek>

export type Period = {
  /** Milliseconds; null while a week is not known. */
  from: number | null
  to: number | null
  /** For the calendar's button. */
  calendarDate: string
  /** For the leagues' headers. */
  leagueDate: string
}

const toWeeks = (season: Season): EventGroup[] => orderBy(Object.values(season.eventGroups), 'ord')

/** The first season that can be bet on, else the first. */
export function getSeasonWithLines(seasons: Seasons): Season | undefined {
  const ordered = orderBy(Object.values(seasons), 'ord')
  return ordered.find((season) => Object.values(season.eventGroups).some(({ hasLines }) => hasLines)) ?? ordered[0]
}

/** The week that contains today or comes next, else the last one that was played. */
export function getInitialWeek(seasons: Seasons, phoneToday?: number): ChosenWeek {
  const season = getSeasonWithLines(seasons)
  if (!season) return {}
  const weeks = toWeeks(season)
  const current = getCurrentEventGroup(weeks, phoneToday) as Partial<EventGroup>
  const played = weeks.filter(({ hasLines }) => hasLines)
  const week = current.egid ? current : maxBy(played.length ? played : weeks, 'ord')
  return week ? { seid: season.seid, egid: Number(week.egid), weekName: week.egnam ?? '' } : {}
}

/** Weeks keep their ids from season to season. */
export const isSameWeek = (a: ChosenWeek, b: ChosenWeek): boolean => a.egid === b.egid && a.seid === b.seid

export const findWeek = (seasons: Seasons, { seid, egid }: ChosenWeek): EventGroup | undefined =>
  seasons[seid ?? '']?.eventGroups[egid ?? '']

export function getWeekPeriod(seasons: Seasons, week: ChosenWeek): Period {
  const { startDate = null, endDate = null } = findWeek(seasons, week) ?? {}
  const { weekName = '' } = week
  return { from: startDate, to: endDate, calendarDate: weekName, leagueDate: weekName.toUpperCase() }
}

export const getDayPeriod = (date: number, timezone: string): Period => ({
  from: startOfDayInZone(date, timezone),
  to: endOfDayInZone(date, timezone),
  calendarDate: formatInZone(date, MONTH_DAY_FORMAT, timezone),
  leagueDate: formatInZone(date, DAY_NAME_FORMAT, timezone).toUpperCase(),
})

/** The start, in another time zone, of the calendar day that the time falls on. */
export const moveDayToZone = (date: number, from: string, to: string): number =>
  parseInZone(dayKeyInZone(date, from), QUERY_DATE_FORMAT, to)
