/*
 * Works out how an event stands and puts events in display order. A plain "complete" is refined by
 * getFinalStatus, which looks for a shootout first and then for an overtime period. For ordering,
 * orderEvents splits off the favourites, sorts each part and then deals it into status buckets.
 * The sort has to come before the buckets, because these keep events in the order they arrive. The
 * ordering functions build new arrays and leave the caller's untouched.
 */
import type { EventRecord, Maybe, ParticipantRecord, ScoreRecord } from '../wire'
import { NCAAB } from './constants/leagueIds'
import { SHOOTOUT_PERIOD } from './constants/periods'
import { AM_FOOTBALL, BASKETBALL, FOOTBALL, HOCKEY, SPORTS_WITHOUT_ROTATION } from './constants/sportIds'
import { getStatValuesBySelector } from './statRows'

export const IN_PROGRESS = 'in-progress'
export const SCHEDULED = 'scheduled'
export const COMPLETE = 'complete'
/**
 * This and SO_COMPLETE are results of getFinalStatus, so code that compares with COMPLETE alone
 * misses refined events; isFinalStatus accepts all three.
 */
export const OT_COMPLETE = 'complete-ot'
export const SO_COMPLETE = 'complete-so'
export const SUSPENDED = 'suspended'
export const DELAYED = 'delayed'
export const POSTPONED = 'postponed'
export const RETIRED = 'retired'
export const CANCELED = 'canceled'
export const DISABLED = 'disabled'

/** Score shown for a participant that has none. */
export const DEFAULT_SCORE_BY_STATUS: Readonly<Record<string, number>> = { [RETIRED]: 0 }

/**
 * Makes a test for a fixed set of statuses; an absent status fails every such test.
 */
const isOneOf =
  (...statuses: string[]) =>
  (status?: Maybe<string>): boolean =>
    status != null && statuses.includes(status)

export const isScheduledStatus = isOneOf(SCHEDULED)
export const isLiveStatus = isOneOf(IN_PROGRESS)
export const isLiveOrDelayedStatus = isOneOf(IN_PROGRESS, DELAYED)
export const isPostponedStatus = isOneOf(POSTPONED)
export const isSuspendedStatus = isOneOf(SUSPENDED)
export const isCanceledOrRetiredStatus = isOneOf(CANCELED, RETIRED)
export const isFinalStatus = isOneOf(COMPLETE, OT_COMPLETE, SO_COMPLETE, DISABLED)
export const isPostponedOrCanceledStatus = isOneOf(POSTPONED, CANCELED, RETIRED)

// College basketball is played in halves, so its league counts before its sport.
const FIRST_OVERTIME_BY_LID: Readonly<Record<number, number>> = { [NCAAB]: 3 }
const FIRST_OVERTIME_BY_SPID: Readonly<Record<number, number>> = {
  [FOOTBALL]: 3,
  [AM_FOOTBALL]: 5,
  [BASKETBALL]: 5,
  [HOCKEY]: 4,
}

/**
 * A sport without an entry, such as tennis, has no overtime. League 14 with sport 5 takes 3 from
 * the league table, so its period 3 is overtime, while other basketball needs period 5. An absent
 * or unreadable period becomes NaN, which fails the comparison.
 */
export function isOvertimePeriod(lid: Maybe<number>, spid: Maybe<number>, period: Maybe<number | string>): boolean {
  const firstOvertime = FIRST_OVERTIME_BY_LID[lid ?? NaN] ?? FIRST_OVERTIME_BY_SPID[spid ?? NaN]
  return firstOvertime !== undefined && Number(period ?? NaN) >= firstOvertime
}

/** Distinct period numbers of the score rows, ascending. */
export function getScorePeriods(scores: Maybe<readonly ScoreRecord[]>): number[] {
  const periods = new Set<number>()
  for (const { pn } of scores ?? []) if (pn != null) periods.add(Number(pn))
  return [...periods].sort((a, b) => a - b)
}

/**
 * Converts pn first, so the text "20" counts as well as the number.
 */
export const hasShootout = (scores: Maybe<readonly ScoreRecord[]>): boolean =>
  scores?.some(({ pn }) => Number(pn) === SHOOTOUT_PERIOD) ?? false

const PERIOD_SELECTORS = { quarter: { stat: 'quarter' }, period: { stat: 'period' }, half: { stat: 'half' } }

/** The services say only "complete"; how the event ended is read from its scores and periods. */
export function getFinalStatus(event: Partial<EventRecord> = {}): Maybe<string> {
  const { es, lid, spid, scores, statisticsByGroups } = event
  if (es !== COMPLETE) return es
  // Must come before the overtime check: a shootout game whose period statistic is 4 would
  // otherwise end as "complete-ot".
  if (spid === HOCKEY && hasShootout(scores)) return SO_COMPLETE
  const { quarter, period, half } = getStatValuesBySelector(PERIOD_SELECTORS, statisticsByGroups)
  return isOvertimePeriod(lid, spid, quarter || period || half) ? OT_COMPLETE : COMPLETE
}

interface WithParticipants {
  participants?: Maybe<readonly ParticipantRecord[]>
}

/**
 * The first match wins, so the order of the events decides when a participant is in several.
 */
export const findEventByPartid = <Event extends WithParticipants>(
  events: Maybe<readonly Event[]>,
  partid: Maybe<number>,
): Event | undefined =>
  events?.find((event) => event.participants?.some((participant) => participant.partid === partid))

/**
 * Breaks ties between events with equal starts: participants 104 and 103 give 103. A missing
 * rotation counts as 0 and makes the lowest 0, so the whole event falls back to its start time, as
 * do sports without rotation.
 */
function getRotationKey({ dt, spid, participants }: EventRecord): number {
  const rotations =
    spid != null && SPORTS_WITHOUT_ROTATION.includes(spid)
      ? []
      : Object.values(participants ?? []).map(({ rot }) => Number(rot ?? 0))
  const lowest = rotations.length > 0 ? Math.min(...rotations) : 0
  return lowest || Number(dt ?? 0)
}

function sortEvents<Event extends EventRecord>(events: readonly Event[]): Event[] {
  // Keys are computed once per event rather than in each comparison, and sorting the mapped array
  // spares the input. An event without a start counts as 0 and comes before those with later ones.
  return events
    .map((event) => ({ event, start: Number(event.dt ?? 0), rotation: getRotationKey(event) }))
    .sort((a, b) => a.start - b.start || a.rotation - b.rotation || a.event.eid - b.event.eid)
    .map(({ event }) => event)
}

function orderByStatus<Event extends EventRecord>(events: readonly Event[], statusOrder: readonly string[]): Event[] {
  // A Map keeps insertion order, so the buckets come out in the order of statusOrder. Statuses not
  // listed there go last, and with an empty list everything keeps its sorted order.
  const buckets = new Map<string, Event[]>(statusOrder.map((status) => [status, []]))
  const others: Event[] = []
  for (const event of events) (buckets.get(event.es ?? '') ?? others).push(event)
  return [...buckets.values(), others].flat()
}

/** Favourites first; within each part by status, then start time, rotation and event id. */
export function orderEvents<Event extends EventRecord>({
  events,
  statusOrder,
  favoriteEids,
}: {
  events: Maybe<readonly Event[]>
  statusOrder?: Maybe<readonly string[]>
  favoriteEids?: Maybe<readonly number[]>
}): Event[] {
  const favorites = new Set(favoriteEids)
  // Index 0 takes the favourites and 1 the rest; each part runs through all statuses by itself.
  const parts: [Event[], Event[]] = [[], []]
  for (const event of events ?? []) parts[favorites.has(event.eid) ? 0 : 1].push(event)
  return parts.flatMap((part) => orderByStatus(sortEvents(part), statusOrder ?? []))
}

type TextByMatchStatus = Readonly<Record<string, string>>

/** By the `match_status` statistic of a soccer event; any other status takes "default". */
export const SOCCER_GAME_STATUS_LABELS: TextByMatchStatus = {
  '1st_half': 'First Half',
  '2nd_half': 'Second Half',
  '1st_extra': 'First Extra',
  '2nd_extra': 'Second Extra',
  awaiting_extra_time: 'First Extra',
  extra_time_halftime: 'Extra Time Halftime',
  awaiting_penalties: 'Penalties',
  penalties: 'Penalties',
  halftime: 'Halftime',
  default: '',
}

export const SOCCER_PERIOD_END_TEXT: TextByMatchStatus = { halftime: 'HALFTIME', default: '' }

export const SOCCER_STATUSES_WITHOUT_MINUTES: readonly string[] = [
  'awaiting_extra_time',
  'awaiting_penalties',
  'penalties',
  'extra_time_halftime',
  'halftime',
]
