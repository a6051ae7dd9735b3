// The events of home tabs that read through the event-data library.
import type { Maybe } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { dayLengthHoursInZone, dayOffsetHoursInZone } from '@/platform/zonedDates'
import { getQueriedStatuses, getScoreboardStatsGroup } from '@/rules'
import { getEvents, getEventsByEventGroupV2, type EventsByLeague, type EventsQuery } from '@/services/eventData/events'

export interface LeagueToAsk {
  lid: number
  spid: number
  mtid: number | readonly number[]
  identities: readonly string[]
}

/** The day, or in leagues that are played by week the week, whose events are asked for. */
export interface ListPeriod {
  season?: Maybe<{ egid?: number; seid?: number }>
  startDate: number
  timezone: string
  isLeagueBySeason?: boolean
}

/**
 * These count only for a day's list; a query by season carries neither. A caller that passes
 * nothing gets `false` and `true`, in that order.
 */
interface DayOptions {
  fastForward?: boolean
  showEmptyEvents?: boolean
}

const REQUESTS_AT_ONCE = 3

export function buildEventsQuery(
  { lid, spid, mtid, identities }: LeagueToAsk,
  { season, startDate, timezone, isLeagueBySeason }: ListPeriod,
  { fastForward = false, showEmptyEvents = true }: DayOptions = {},
): EventsQuery {
  // A week is named by its ids alone, so `startDate` and `timezone` go unused there, and a null
  // season leaves both ids undefined. For a day the length is worked out in the zone, as a day on
  // which clocks change has 23 or 25 hours. The offset is taken at the present moment, not at
  // `startDate`.
  const period = isLeagueBySeason
    ? { egid: season?.egid, seid: season?.seid }
    : {
        startDate,
        hoursRange: dayLengthHoursInZone(startDate, timezone),
        fastForward,
        writeingame: false,
        showEmptyEvents,
        es: getQueriedStatuses(spid),
        fastForwardOffset: dayOffsetHoursInZone(Date.now(), timezone),
      }
  return {
    ...period,
    lid,
    mtid,
    identities,
    onlyRanked: false,
    sort: { by: ['dt'], order: 'ASC' },
    statisticGroup: getScoreboardStatsGroup(spid),
  }
}

/**
 * The flag has to be the one the queries were built with, since it decides which fields they
 * carry. The limit on simultaneous requests goes only to the day's path.
 */
export const requestEvents = (
  queries: readonly EventsQuery[],
  isLeagueBySeason: boolean | undefined,
  cancelToken: CancelToken,
): Promise<EventsByLeague> =>
  isLeagueBySeason ? getEventsByEventGroupV2(queries, cancelToken) : getEvents(queries, REQUESTS_AT_ONCE, cancelToken)
