/*
 * Loads event lists from the odds service and pairs them with the max sequences that came along.
 * `getEvents` and `getEventsByEventGroupV2` differ in root field, template and limit; both go
 * through `loadLeagues`, which sends one request per query and gathers the answers by league.
 * `getFutureEvents` is a single request with a flat result. A failed request rejects the whole
 * call, so callers never get part of the leagues.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { formatMaxSequencesQuery, type MaxSequences } from '../maxSequences'
import { readEvents, type EventsAnswer } from '../readEvents'
import { askOdds } from '../requests/askOdds'
import { mapAtMost } from './mapAtMost'
import { futureEventsQuery, getEventsByDateQuery, getEventsByEventGroupQuery } from './queries'

/** The events of one league: by day (`startDate` and after) or by week (`egid`, `seid`). */
export interface EventsQuery {
  /**
   * Also the key of the result: of two queries for one league, the later one with events replaces
   * the earlier.
   */
  lid: number
  mtid?: number | readonly number[]
  startDate?: number
  hoursRange?: number
  fastForward?: boolean
  fastForwardOffset?: number
  writeingame?: boolean
  showEmptyEvents?: boolean
  egid?: number
  seid?: number
  es?: readonly string[]
  paid?: readonly number[]
  identities?: readonly string[]
  onlyRanked?: boolean
  /**
   * Only `by` reaches the request, as `sortBy`; the templates have ASC written in.
   */
  sort?: { by: readonly string[]; order: 'ASC' }
  statisticGroup?: readonly string[]
  /** Adds the teams' players with the number of markets that each has. */
  getRosterMarketCounter?: boolean
}

/**
 * Both records have the same keys, since a league enters them together or not at all.
 */
export interface EventsByLeague {
  events: Record<string, EventRecord[]>
  maxSequences: Record<string, MaxSequences>
}

const DEFAULT_SORT = ['dt', 'lid']
const GROUP_REQUESTS_AT_ONCE = 3

async function loadLeagues(
  root: string,
  toTemplate: (withRosterMarkets: boolean) => string,
  queries: readonly EventsQuery[],
  requestsAtOnce: number,
  cancelToken?: CancelToken,
): Promise<EventsByLeague> {
  // The roster flag chooses the template, and must be exactly true to add the roster.
  const answers = await mapAtMost(requestsAtOnce, queries, (query) =>
    askOdds<Record<string, EventsAnswer>>(
      toTemplate(query.getRosterMarketCounter === true),
      { ...query, sortBy: query.sort?.by ?? DEFAULT_SORT },
      cancelToken,
    ),
  )
  const byLeague: EventsByLeague = { events: {}, maxSequences: {} }
  // `mapAtMost` keeps the order of its items, so the index leads from an answer back to the league
  // that was asked.
  answers.forEach(({ [root]: answer }, index) => {
    const events = readEvents(answer?.events)
    if (!events.length) return
    const { lid } = queries[index]
    byLeague.events[lid] = events
    byLeague.maxSequences[lid] = formatMaxSequencesQuery(answer?.maxSequences)
  })
  return byLeague
}

/** Leagues without events are left out. */
export const getEvents = (queries: readonly EventsQuery[], requestsAtOnce = 3, cancelToken?: CancelToken) =>
  loadLeagues('eventsByDateNew', getEventsByDateQuery, queries, requestsAtOnce, cancelToken)

/** `getEvents` for leagues that are played by week. */
export const getEventsByEventGroupV2 = (queries: readonly EventsQuery[], cancelToken?: CancelToken) =>
  loadLeagues('eventsByEventGroupV2', getEventsByEventGroupQuery, queries, GROUP_REQUESTS_AT_ONCE, cancelToken)

interface FutureEventsQuery {
  lid: number
  spid?: number
  mtid?: number | readonly number[]
  /** Milliseconds; only later events. */
  date?: number
  ipc?: boolean
}

export async function getFutureEvents(
  query: FutureEventsQuery,
  cancelToken?: CancelToken,
): Promise<{ events: EventRecord[]; maxSequences: MaxSequences }> {
  const { eventsV2 } = await askOdds<{ eventsV2: EventsAnswer }>(futureEventsQuery, query, cancelToken)
  return { events: readEvents(eventsV2?.events), maxSequences: formatMaxSequencesQuery(eventsV2?.maxSequences) }
}
