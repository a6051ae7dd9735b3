/*
 * Defines the status strings an event can carry, the message and colour shown for them, and the
 * lists and predicates by which other code groups them. The constants feed the union type, the
 * lookup tables and the lists alike. Some predicates are built from the lists, so a change in such
 * a list changes its predicate too. Statuses are compared as exact strings, with no trimming or
 * change of case. The lists are put together once, at module load, so a list has to stand above
 * the lines that spread it.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { TENNIS } from './sports'

export const IN_PROGRESS = 'in-progress'
export const SCHEDULED = 'scheduled'
export const COMPLETE = 'complete'
export const OT_COMPLETE = 'complete-ot'
export const SO_COMPLETE = 'complete-so'
export const RETIRED = 'retired'
export const DELAYED = 'delayed'
export const CANCELED = 'canceled'
export const SUSPENDED = 'suspended'
export const INTERRUPTED = 'interrupted'
export const POSTPONED = 'postponed'
export const DISABLED = 'disabled'
export const UNKNOWN = 'unknown'
export const TBD = 'tbd'

export type EventStatus =
  | typeof IN_PROGRESS
  | typeof SCHEDULED
  | typeof COMPLETE
  | typeof OT_COMPLETE
  | typeof SO_COMPLETE
  | typeof RETIRED
  | typeof DELAYED
  | typeof CANCELED
  | typeof SUSPENDED
  | typeof INTERRUPTED
  | typeof POSTPONED
  | typeof DISABLED
  | typeof UNKNOWN
  | typeof TBD

/**
 * Keyed by any string rather than by EventStatus, so a raw status can be looked up directly. The
 * undefined in the value type makes the compiler ask callers to handle a status without an entry.
 */
type StatusTable<Value> = Readonly<Record<string, Value | undefined>>

export const DISPLAY_MESSAGE_BY_EVENT_STATUS: StatusTable<string> = {
  [IN_PROGRESS]: 'LIVE',
  [SCHEDULED]: '',
  [COMPLETE]: 'FINAL',
  [RETIRED]: 'RETIRED',
  [CANCELED]: 'CANCELED',
  [SUSPENDED]: 'SUSPENDED',
  [POSTPONED]: 'POSTPONED',
  [INTERRUPTED]: 'INTERRUPTED',
  [DELAYED]: 'DELAYED',
  [UNKNOWN]: 'UNKNOWN',
  [OT_COMPLETE]: 'FINAL OT',
  [SO_COMPLETE]: 'FINAL SO',
  [TBD]: 'TBD',
}

/** Names of palette colours. */
export const COLOR_BY_EVENT_STATUS: StatusTable<'jungleGreen' | 'black' | 'brightRed' | 'orange' | 'blue'> = {
  [IN_PROGRESS]: 'jungleGreen',
  [SCHEDULED]: 'black',
  [COMPLETE]: 'brightRed',
  [RETIRED]: 'brightRed',
  [CANCELED]: 'brightRed',
  [SUSPENDED]: 'orange',
  [POSTPONED]: 'blue',
  [INTERRUPTED]: 'blue',
  [DELAYED]: 'blue',
  [UNKNOWN]: 'black',
  [OT_COMPLETE]: 'brightRed',
  [SO_COMPLETE]: 'brightRed',
}

export const COLOR_BY_EVENT_STATUS_ON_BLACK: StatusTable<'apple' | 'black' | 'red' | 'blazeOrange' | 'dodgerBlue'> = {
  [IN_PROGRESS]: 'apple',
  [SCHEDULED]: 'black',
  [COMPLETE]: 'red',
  [RETIRED]: 'red',
  [CANCELED]: 'red',
  [SUSPENDED]: 'blazeOrange',
  [POSTPONED]: 'dodgerBlue',
  [INTERRUPTED]: 'dodgerBlue',
  [DELAYED]: 'dodgerBlue',
  [UNKNOWN]: 'black',
  [OT_COMPLETE]: 'red',
  [SO_COMPLETE]: 'red',
  [TBD]: 'dodgerBlue',
}

/** Event lists rank by the place in this list; a status outside it comes last. */
export const EVENTS_PRIORITY: readonly string[] = [
  IN_PROGRESS,
  SCHEDULED,
  COMPLETE,
  RETIRED,
  CANCELED,
  SUSPENDED,
  POSTPONED,
  INTERRUPTED,
  DELAYED,
  UNKNOWN,
]

export const PENDING_STATUS: readonly string[] = [SCHEDULED, DELAYED]
export const LIVE_OR_DELAYED_STATUS: readonly string[] = [IN_PROGRESS, DELAYED]
/**
 * Spread into two of the lists below and into isFinal and shouldShowScoreboard, so a status added
 * here reaches all of them. RETIRED isn't in it: isFinal('retired') is false, and code that counts
 * a retirement as over has to test for it separately.
 */
export const FINAL_STATUS: readonly string[] = [COMPLETE, OT_COMPLETE, SO_COMPLETE]
export const FINAL_OR_DELAYED_STATUS: readonly string[] = [...FINAL_STATUS, DELAYED]
export const LIVE_OR_FINAL_STATUS: readonly string[] = [IN_PROGRESS, ...FINAL_STATUS]
export const PROPS_EVENT_STATUS: readonly string[] = [SCHEDULED, DELAYED]
export const KNOWN_STATUS: readonly string[] = [
  SCHEDULED,
  IN_PROGRESS,
  SO_COMPLETE,
  COMPLETE,
  OT_COMPLETE,
  RETIRED,
  CANCELED,
  SUSPENDED,
  DELAYED,
  POSTPONED,
  INTERRUPTED,
]

const QUERIED_STATUS: readonly string[] = [
  SCHEDULED,
  IN_PROGRESS,
  COMPLETE,
  SUSPENDED,
  DELAYED,
  POSTPONED,
  RETIRED,
  CANCELED,
  UNKNOWN,
]

/** The statuses that an events query asks for; sports without an entry take "default". */
export const EVENT_STATUS_BY_SPID: { readonly default: readonly string[]; readonly [spid: string]: readonly string[] } =
  {
    default: QUERIED_STATUS,
    [TENNIS]: [...QUERIED_STATUS, INTERRUPTED],
  }

/**
 * A missing sport id becomes the key "default", and an id without an entry of its own falls back
 * to the same list, so callers can use the result without a check.
 */
export const getQueriedStatuses = (spid: Maybe<number>): readonly string[] =>
  EVENT_STATUS_BY_SPID[spid ?? 'default'] ?? EVENT_STATUS_BY_SPID.default

/**
 * Builds a predicate from a list of statuses. The cast only satisfies the compiler: null or
 * undefined isn't found among the strings, so a missing status gives false.
 */
const isOneOf =
  (...statuses: readonly string[]) =>
  (status?: Maybe<string>): boolean =>
    statuses.includes(status as string)

export const isLive = isOneOf(IN_PROGRESS)
export const isScheduled = isOneOf(SCHEDULED)
export const isDelayed = isOneOf(DELAYED)
export const isRetired = isOneOf(RETIRED)
export const isDisabled = isOneOf(DISABLED)
export const isInterrupted = isOneOf(INTERRUPTED)
export const isFinal = isOneOf(...FINAL_STATUS)
export const isPending = isOneOf(TBD, DELAYED, SCHEDULED)
export const isScheduledOrLive = isOneOf(SCHEDULED, IN_PROGRESS)
/** Whether cards and the event screen draw scores. */
export const shouldShowScoreboard = isOneOf(...LIVE_OR_FINAL_STATUS, RETIRED, DELAYED)
/**
 * Treats missing input the other way round from the predicates above: null and undefined aren't in
 * KNOWN_STATUS, so they give true, as do UNKNOWN, TBD and DISABLED.
 */
export const isUnknown = (status?: Maybe<string>): boolean => !KNOWN_STATUS.includes(status as string)
