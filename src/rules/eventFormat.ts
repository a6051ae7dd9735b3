/*
 * Joins events with their market's lines into records by event id, and holds the small readings by
 * which event lists are chosen and sorted. The participants are put in order first and get their
 * lines second, because ordering settles the id that the lines are filed under. The sorting
 * helpers read the plain event and need no formatting before them.
 */
import type {
  ConsensusRecord,
  EventGroupRecord,
  EventRecord,
  LineRecord,
  Maybe,
  ParticipantRecord,
} from 'corvane-data-formatter/wire'
import { EVENTS_PRIORITY, LIVE_OR_FINAL_STATUS } from './eventStatus'
import { FORMATS_WITH_DRAW } from './markets'
import { getFuturesParticipants, getOrderedParticipants } from './participants'
import { isSoccer, SPORTS_WITHOUT_ROTATION, type IdInput } from './sports'

/** Event id, then participant id, to rows. */
export type RowsByEventId<Row> = Readonly<
  Record<string, Maybe<Readonly<Record<string, Maybe<readonly Row[]>>>> | undefined>
>

export interface MarketParticipant extends ParticipantRecord {
  /** The side's own id where `partid` is that of Over or Under. */
  realpartid?: Maybe<number>
  marketFormat?: Maybe<string>
  bestLine: LineRecord
  liveLine: LineRecord
  consensus: ConsensusRecord
  currentLines: readonly LineRecord[]
}

export interface FormattedEvent extends EventRecord {
  participants: MarketParticipant[]
  isTotals?: Maybe<boolean>
  isDrawEvent: boolean
  isMergedMarket?: Maybe<boolean>
  lastUpdateTime: number
}

interface EventFormatInput {
  events?: Maybe<readonly EventRecord[]>
  /** "futures" keeps the participants as they stand. */
  action?: Maybe<string>
  isTotals?: Maybe<boolean>
  marketFormat?: Maybe<string>
  isMergedMarket?: Maybe<boolean>
  bestLinesByEventId?: Maybe<RowsByEventId<LineRecord>>
  liveLinesByEventId?: Maybe<RowsByEventId<LineRecord>>
  consensusByEventId?: Maybe<RowsByEventId<ConsensusRecord>>
  currentLinesByEventId?: Maybe<RowsByEventId<LineRecord>>
}

export const isDraw = (spid?: IdInput, marketFormat?: Maybe<string>): boolean =>
  isSoccer(spid) && FORMATS_WITH_DRAW.includes(marketFormat as string)

/** The events by id, their participants in display order with the market's lines attached. */
export function getEventFormat(input: EventFormatInput): Record<string, FormattedEvent> {
  const { events, action, isTotals, marketFormat, isMergedMarket } = input
  const orderParticipants = action === 'futures' ? getFuturesParticipants : getOrderedParticipants
  const formatted: Record<string, FormattedEvent> = {}

  // Anything but an array counts as no events, which gives an empty record.
  for (const event of Array.isArray(events) ? (events as readonly EventRecord[]) : []) {
    if (!event) continue
    const { eid, spid, participants } = event
    const isDrawEvent = isDraw(spid, marketFormat)
    // The four lookups are by event id and happen once for each event; a missing table or event
    // leaves undefined, which turns into an empty record or list below.
    const [bestLines, liveLines, consensus, currentLines] = [
      input.bestLinesByEventId?.[eid],
      input.liveLinesByEventId?.[eid],
      input.consensusByEventId?.[eid],
      input.currentLinesByEventId?.[eid],
    ]
    // A second event with the same id replaces the first. Whole-number keys are listed in
    // ascending order, so Object.values does not keep the order of the input list.
    formatted[eid] = {
      ...event,
      isTotals,
      isDrawEvent,
      isMergedMarket,
      participants: orderParticipants({ spid, isTotals, isDrawEvent, participants, isMergedMarket }).map((side) => {
        // This is the id after ordering. In a totals market a line filed under 15143 reaches its
        // side, while one filed under the side's own id 2 is not picked up.
        const partid = String(side?.partid)
        return {
          ...side,
          marketFormat,
          bestLine: bestLines?.[partid]?.[0] ?? {},
          liveLine: liveLines?.[partid]?.[0] ?? {},
          consensus: consensus?.[partid]?.[0] ?? {},
          currentLines: currentLines?.[partid] ?? [],
        }
      }),
      lastUpdateTime: Date.now(),
    }
  }
  return formatted
}

interface CalendarGroup {
  startDate?: Maybe<number>
  endDate?: Maybe<number>
  hasLines?: Maybe<boolean>
}

/**
 * Midnight at the start of the local day, in milliseconds. As a default argument it is worked out
 * anew on each call.
 */
const getPhoneToday = (): number => new Date().setHours(0, 0, 0, 0)

/** The week of today, else the next one with lines, else an empty record. Today begins by the phone's own clock. */
export function getCurrentEventGroup<Group extends CalendarGroup>(
  eventGroups?: Maybe<readonly Group[]>,
  today = getPhoneToday(),
): Group | Partial<Group> {
  // A group without an end date turns into NaN or 0 here and fails the comparison, so it drops
  // out.
  const open = (eventGroups ?? []).filter((group) => group?.hasLines && Number(group.endDate) >= today)
  // The fallback is the first open group in list order, so the list has to come sorted by start
  // for it to be the nearest one.
  return open.find((group) => Number(group.startDate) <= today) ?? open[0] ?? {}
}

/** "PRE", "REG" or "PST", written as the event group gives it. */
export function getSeasonFromEventGroup(eventGroup?: Maybe<Pick<EventGroupRecord, 'nam' | 'parentname'>>): string {
  const name = eventGroup?.nam
  // The pattern must match the whole name: "pst" is returned as it is, "Week 3" gives way to the
  // parent's name, and an empty parent's name to "REG".
  return name && /^(pre|reg|pst)$/i.test(name) ? name : eventGroup?.parentname || 'REG'
}

type RankedEvent = Pick<EventRecord, 'es' | 'spid' | 'dt' | 'participants'>

export function getEventStatusPriority(event?: Maybe<Pick<EventRecord, 'es'>>): number {
  const place = EVENTS_PRIORITY.indexOf(event?.es as string)
  // indexOf gives -1 for a status outside the list; ranking it at the list's length puts it last
  // instead of first.
  return place < 0 ? EVENTS_PRIORITY.length : place
}

export function getMinRotation(event?: Maybe<Pick<EventRecord, 'spid' | 'participants'>>): number {
  const participants = event?.participants
  if (!participants?.length || SPORTS_WITHOUT_ROTATION.includes(event?.spid as number)) return 0
  // One side without a number counts as 0 and pulls the minimum to 0: rotations 5 and none give 0,
  // which getMinRotationToSort reads as no rotation and replaces with the start time.
  return Math.min(...participants.map((side) => Number(side?.rot) || 0))
}

export const getMinRotationToSort = (event?: Maybe<RankedEvent>): number => getMinRotation(event) || event?.dt || 0

/**
 * A single expected status is compared whole. Calling includes on a string would search inside it,
 * and "complete" would then be found in "complete-ot".
 */
export const isEventInStatus = (status?: Maybe<string>, expected?: Maybe<string | readonly string[]>): boolean =>
  typeof expected === 'string' ? status === expected : Boolean(expected?.includes(status as string))

export const isEventFinalOrLive = (status?: Maybe<string>): boolean => isEventInStatus(status, LIVE_OR_FINAL_STATUS)
