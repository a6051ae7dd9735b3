import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { startOfDayInZone } from '@/platform/zonedDates'
import { LEAGUES_WITH_SEASON_CALENDAR, seasonWeeks, type LeagueId } from '@/rules'
import { getPicks } from '@/services/eventData'

/** The week of the leagues that play by week, else today. */
export function getRankIdty(
  { lid, eventGroup }: Pick<EventRecord, 'lid' | 'eventGroup'>,
  now: number,
  timezone: string,
) {
  const isByWeek = LEAGUES_WITH_SEASON_CALENDAR.includes(lid as LeagueId)
  const week = isByWeek && seasonWeeks[lid ?? '']?.[eventGroup?.nam ?? '']?.idty
  return week || String(startOfDayInZone(now, timezone))
}

/** Home first. */
export const toHomeFirst = ({ participants }: Pick<EventRecord, 'participants'>) =>
  [...(participants ?? [])].sort((a, b) => Number(b.ih ?? 0) - Number(a.ih ?? 0))

type PicksQuery = { event: EventRecord; marketTypes: string[]; timezone: string }

export async function loadPicks({ event, marketTypes, timezone }: PicksQuery, cancelToken: CancelToken) {
  const { eid, lid, seid } = event
  const { picksPage } = await getPicks(
    {
      lid: lid ?? undefined,
      seid: seid ?? undefined,
      mtid: marketTypes,
      rankIdty: getRankIdty(event, Date.now(), timezone),
      events: [{ eid, partids: toHomeFirst(event).flatMap(({ partid }) => partid ?? []) }],
    },
    1,
    cancelToken,
  )
  return (picksPage[0]?.stats ?? []).filter((row): row is StatisticRow => Boolean(row))
}
