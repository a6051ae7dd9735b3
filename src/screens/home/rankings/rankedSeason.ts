import orderBy from 'lodash/orderBy'
import uniq from 'lodash/uniq'
import { formatInZone, startOfDayInZone } from '@/platform/zonedDates'
import { getCurrentEventGroup, isCollegeFootball } from '@/rules'
import { getMonthDays, toCalendarDay } from '@/state/calendarMonth'
import type { EventGroup, Season } from '@/state/slices/seasonsReducer'
import type { FirstPeriod } from '../leagueTabKit/listArgs'
import type { ChosenWeek, Seasons } from '../leagueTabKit/period'

/** The season whose teams are ranked, with its first and last day. */
export type RankedSeason = { seid?: number; start: number; end: number }

type Range = { seid?: number; start?: number; end?: number }

const byOrder = (seasons: Seasons): Season[] => orderBy(Object.values(seasons), ['ord', 'seid'])

function getRange(season?: Season): Range {
  const played = Object.values(season?.eventGroups ?? {}).filter(
    ({ hasLines, egnam, startDate, endDate }) => hasLines && !egnam?.includes('PRE') && startDate > 0 && endDate > 0,
  )
  const ordered = orderBy(played, 'startDate')
  return { seid: season?.seid, start: ordered[0]?.startDate, end: ordered.at(-1)?.endDate }
}

/** A season that hasn't begun leaves the place to the one before it. */
export function getRankedSeason(seasons: Seasons, today: number, timezone: string): RankedSeason {
  const [first, second] = byOrder(seasons)
  const newest = getRange(first)
  const { seid, start = today, end = today } = newest.start && today >= newest.start ? newest : getRange(second)
  return { seid, start: startOfDayInZone(start, timezone), end: startOfDayInZone(end, timezone) }
}

export const getYears = ({ start, end }: RankedSeason, timezone: string): number[] =>
  uniq([start, end].map((day) => Number(formatInZone(day, 'YYYY', timezone))))

/** The days of a month that have been ranked. */
export function getRankedDays(month: number, { start, end }: RankedSeason, today: number, timezone: string): number[] {
  const first = toCalendarDay(start, timezone)
  const last = toCalendarDay(Math.min(end, today), timezone)
  return getMonthDays(month).filter((day) => day >= first && day <= last)
}

const LAST_COLLEGE_WEEK = 20

/** The service goes on counting college weeks long after the last that it ranks. */
const isCollegeWeekWithData = ({ egnam }: EventGroup): boolean =>
  (egnam ?? '').split(' ').every((word) => !(Number(word) > LAST_COLLEGE_WEEK))

/** The weeks of a football season that have rankings. */
const getRankedWeeks = (season: Season | undefined, lid: number): EventGroup[] =>
  orderBy(Object.values(season?.eventGroups ?? {}), 'ord').filter(
    (week) => Number(week.idty) && (!isCollegeFootball(lid) || isCollegeWeekWithData(week)),
  )

/** The current week, else the season's last one. */
export function getDefaultWeek(seasons: Seasons, lid: number, phoneToday?: number): ChosenWeek {
  const season = byOrder(seasons).find((one) => Object.values(one.eventGroups).some(({ hasLines }) => hasLines))
  const weeks = getRankedWeeks(season, lid)
  const current = getCurrentEventGroup(weeks, phoneToday) as Partial<EventGroup>
  const week = current.egid ? current : weeks.at(-1)
  return season && week ? { seid: season.seid, egid: Number(week.egid), weekName: week.egnam ?? '' } : {}
}

/** Under which number the service keeps a week's rankings. */
export const getWeekIdty = (seasons: Seasons, { seid, egid }: ChosenWeek, lid: number): string =>
  getRankedWeeks(seasons[seid ?? ''], lid).find((week) => Number(week.egid) === egid)?.idty ?? '0'

/** Rankings open on today, or on the last day of a season that is over. */
export const toFirstRankedPeriod =
  (lid: number) =>
  (seasons: Seasons, phoneToday: number, today: number, timezone: string): FirstPeriod => ({
    date: Math.min(getRankedSeason(seasons, today, timezone).end, today),
    season: getDefaultWeek(seasons, lid, phoneToday),
  })
