/*
 * Prepares events for lists and selectors. `groupEventsByStatus` stands alone and files rows it is
 * given. The other two functions share their argument checks, order the events with `orderEvents`
 * and name the sides through `getSides`; the list first drops events without markets, while the
 * dropdown keeps them.
 */
import { FALLBACK_TIMEZONE } from '../core/constants/dateFormats'
import { getDayAndTime } from '../core/dates'
import {
  isCanceledOrRetiredStatus,
  isFinalStatus,
  isLiveOrDelayedStatus,
  isPostponedStatus,
  isSuspendedStatus,
  orderEvents,
} from '../core/eventStatus'
import type { MarketTypeLike } from '../core/markets'
import { getOrderBySpid } from '../core/participantNames'
import { getParticipants, type ParticipantView } from '../core/participants'
import { validateArguments } from '../core/validation'
import { list, number, record, recordArguments, text } from '../core/schema'
import type { EventRecord, Maybe } from '../wire'

export interface EventsByStatus<Row> {
  live: Row[]
  postponed: Row[]
  suspended: Row[]
  cancelled: Row[]
  final: Row[]
  schedule: Row[]
}

/**
 * The first match wins, so the order counts: a retired match is filed as cancelled before the
 * final statuses are asked. An unknown or missing status ends up in the schedule.
 */
function getBucket(status: Maybe<string>): keyof EventsByStatus<never> {
  if (isLiveOrDelayedStatus(status)) return 'live'
  if (isPostponedStatus(status)) return 'postponed'
  if (isSuspendedStatus(status)) return 'suspended'
  if (isCanceledOrRetiredStatus(status)) return 'cancelled'
  return isFinalStatus(status) ? 'final' : 'schedule'
}

/**
 * Each row goes into exactly one group and keeps its relative order there. A null row is kept too,
 * in the group of a missing status. The groups exist even when they are empty.
 */
export function groupEventsByStatus<Row extends Maybe<{ status?: Maybe<string> }>>(
  rows: readonly Row[] = [],
): EventsByStatus<Row> {
  const groups: EventsByStatus<Row> = {
    live: [],
    postponed: [],
    suspended: [],
    cancelled: [],
    final: [],
    schedule: [],
  }
  for (const row of rows) groups[getBucket(row?.status)].push(row)
  return groups
}

export interface EventBasicRow extends Pick<EventRecord, 'eid' | 'lid' | 'spid' | 'seid'> {
  slug: EventRecord['slg']
  day: string
  time: string
  participants: ParticipantView[]
  marketCounter: number
  isFavorite: boolean
}

type CountedEvent = EventRecord & { marketCounter?: Maybe<number> }

interface ListArguments {
  market: MarketTypeLike
  events?: readonly CountedEvent[]
}

/**
 * Both functions read `eid`, `dt` and `participants` without further checks, so an event that
 * lacks one is refused here, with its position in the message.
 */
const listFields = {
  market: record({}, { notEmpty: true }).required(),
  events: list([
    record({ eid: number().required(), dt: number().required(), participants: list().required() }),
  ]).default([]),
}

/**
 * The sport decides which side comes first, and the dropdown relies on that order for its text.
 */
const getSides = (event: EventRecord, market: MarketTypeLike): ParticipantView[] =>
  getParticipants(event, market, getOrderBySpid(event.spid))

/** The events that have markets, favourites first. */
export const getEventBasicFormat = validateArguments(
  recordArguments({ ...listFields, favoriteEids: list().default([]), timezone: text().default(FALLBACK_TIMEZONE) }),
)(({
  market,
  events = [],
  favoriteEids = [],
  timezone,
}: ListArguments & { favoriteEids?: readonly number[]; timezone?: string }): EventBasicRow[] => {
  // A missing counter becomes NaN and null becomes 0; neither is above 0, so such events drop out.
  // A counter that comes as the text "3" passes.
  const offered = events.filter(({ marketCounter }) => Number(marketCounter) > 0)
  return orderEvents({ events: offered, favoriteEids }).map((event) => ({
    eid: event.eid,
    lid: event.lid,
    spid: event.spid,
    seid: event.seid,
    slug: event.slg,
    ...getDayAndTime(event.dt, timezone),
    participants: getSides(event, market),
    marketCounter: Number(event.marketCounter),
    isFavorite: favoriteEids.includes(event.eid),
  }))
})

/** The options of a matchup selector: "NYG @ DAL" by event id. */
export const getMatchupsInfoDropdown = validateArguments(recordArguments(listFields))(
  ({ market, events }: ListArguments): { key: number; value: string }[] =>
    orderEvents({ events }).map((event) => {
      // There may be fewer than two sides; a missing one leaves an empty text, in the extreme " @
      // ".
      const [first, second] = getSides(event, market)
      return { key: event.eid, value: `${first?.shortName ?? ''} @ ${second?.shortName ?? ''}` }
    }),
)
