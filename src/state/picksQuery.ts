import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { startOfDayInZone } from '@/platform/zonedDates'
import { LEAGUES_WITH_SEASON_CALENDAR, seasonWeeks, type LeagueId } from '@/rules'

type RankedEvent = { lid?: Maybe<number>; eventGroup?: Maybe<{ nam?: Maybe<string> }> }

/** What ranks the teams in a request for picks: the week of the leagues that play by week, else the day. */
export function getRankIdty({ lid, eventGroup }: RankedEvent, date: number, timezone: string) {
  const isByWeek = LEAGUES_WITH_SEASON_CALENDAR.includes(lid as LeagueId)
  const week = isByWeek && seasonWeeks[lid ?? '']?.[eventGroup?.nam ?? '']?.idty
  return week || String(startOfDayInZone(date, timezone))
}

/** As requests for picks name the sides. */
export const toHomeFirst = ({ participants }: Pick<EventRecord, 'participants'>) =>
  [...(participants ?? [])].sort((a, b) => Number(b.ih ?? 0) - Number(a.ih ?? 0))
