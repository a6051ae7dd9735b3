import type {
  ConsensusRecord,
  EventRecord,
  LineRecord,
  Maybe,
  ParticipantRecord,
  ScoreRecord,
  StatisticRow,
} from 'corvane-data-formatter/wire'
import isEqual from 'lodash/isEqual'
import { mergeOldAndNewStats } from '@/rules'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { dropStaleStatistics } from './dropStaleStatistics'
import { validateConsensus } from './validateConsensus'

interface HeldLine extends LineRecord {
  /** Copy of the row's own time. */
  lastUpdate?: Maybe<number>
}

export interface LiveParticipant extends ParticipantRecord {
  currentLines?: Maybe<HeldLine[]>
  bestLine?: Maybe<LineRecord>
  liveLine?: Maybe<LineRecord>
  consensus?: Maybe<ConsensusRecord>
}

export type EventsMap<Event extends EventRecord = EventRecord> = Record<string, Event>

type Row = { eid?: Maybe<number>; [field: string]: unknown }
type Updater = <Event extends EventRecord>(events: EventsMap<Event>, rows: readonly Row[]) => EventsMap<Event>

const isEmpty = (record: Maybe<object>): boolean => !record || Object.keys(record).length === 0
/** An absent number is neither higher nor lower than any other; Number(null) would be 0. */
export const isHigher = (a: Maybe<number>, b: Maybe<number>): boolean => Number(a ?? NaN) > Number(b ?? NaN)

function groupRows<R extends Row>(rows: readonly R[]): Map<string, R[]> {
  const groups = new Map<string, R[]>()
  for (const row of rows) {
    const key = String(row?.eid)
    const group = groups.get(key)
    if (group) group.push(row)
    else groups.set(key, [row])
  }
  return groups
}

/**
 * Hands each held event that rows name to `change`, with its rows. Copies the map once, and only when an event changed:
 * a batch of other events gives back the same map, so nothing that shows it draws again.
 */
function changeEvents<Event extends EventRecord, R extends Row>(
  events: EventsMap<Event>,
  rows: readonly R[],
  change: (event: Event, rows: R[]) => Event,
): EventsMap<Event> {
  let next = events
  for (const [eid, eventRows] of groupRows(rows)) {
    const event = Object.hasOwn(events, eid) ? events[eid] : undefined
    if (!event) continue
    const changed = change(event, eventRows)
    if (changed === event) continue
    if (next === events) next = { ...events }
    next[eid] = changed
  }
  return next
}

/** Replaces the participants that `change` gives back anew. */
function changeParticipants<Event extends EventRecord>(
  event: Event,
  change: (participant: LiveParticipant) => LiveParticipant,
): Event {
  const held = (event.participants ?? []) as LiveParticipant[]
  const participants = held.map(change)
  return participants.some((participant, i) => participant !== held[i]) ? { ...event, participants } : event
}

const hasFields = (event: Row, row: Row): boolean =>
  Object.keys(row).every((field) => isEqual(event[field], row[field]))

const eventsUpdater: Updater = (events, rows) =>
  changeEvents(events, rows, (event, eventRows) => {
    let held = event
    for (const row of eventRows) {
      const isStale = isHigher(held.sequence, row.sequence as number)
      if (!isStale && !hasFields(held, row)) held = { ...held, ...row }
    }
    return held
  })

const scoresUpdater: Updater = (events, rows) =>
  changeEvents(events, rows as ScoreRecord[] as (ScoreRecord & Row)[], (event, eventRows) => {
    if (!event.scores) return event
    let scores = event.scores
    for (const row of eventRows) {
      const isSameScore = (score: ScoreRecord) => score.pn === row.pn && score.partid === row.partid
      const held = scores.find(isSameScore)
      if (held && isHigher(held.sequence, row.sequence)) continue
      // A row that arrives twice changes nothing, so the list keeps its identity.
      if (held && held.sequence === row.sequence && held.val === row.val) continue
      scores = [...scores.filter((score) => !isSameScore(score)), row]
    }
    return scores === event.scores ? event : { ...event, scores }
  })

/** What a received price is to the line held of the same sportsbook. */
export function getLineStatus(held: Maybe<LineRecord>, row: LineRecord, mtids: readonly unknown[]) {
  const time = (line: LineRecord) => new Date(line.tim ?? NaN).getTime()
  return {
    isLineUpdate: Boolean(held) && time(row) > time(held!),
    isOffLineUpdate:
      Boolean(held) && Number(held!.lineid) === Number(row.lineid) && isHigher(row.sequence, held!.sequence),
    isValidNewLine: !held && mtids.includes(row.mtid),
  }
}

function updateLine(participant: LiveParticipant, row: LineRecord, mtids: readonly unknown[]): LiveParticipant {
  const lines = participant.currentLines ?? []
  const held = lines.find(
    (line) => line.paid === row.paid && line.mtid === row.mtid && line.partid === participant.partid,
  )
  // Taking a line off the board can carry an older time, so among versions of one line the sequence alone counts.
  if (held && held.lineid === row.lineid && isHigher(held.sequence, row.sequence)) return participant
  const { isLineUpdate, isOffLineUpdate, isValidNewLine } = getLineStatus(held, row, mtids)
  if (!isLineUpdate && !isOffLineUpdate && !isValidNewLine) return participant
  const line: HeldLine = { ...row, pri: Number(row.pri) || 0, adj: Number(row.adj) || 0, lastUpdate: row.tim }
  return { ...participant, currentLines: [...lines.filter((other) => other !== held), line] }
}

const linesUpdater: Updater = (events, rows) =>
  changeEvents(events, rows as (LineRecord & Row)[], (event, eventRows) => {
    const mtids = (event.marketTypes ?? []).map((marketType) => marketType.mtid)
    return changeParticipants(event, (participant) =>
      eventRows.reduce(
        (held, row) => (row.partid === participant.partid ? updateLine(held, row, mtids) : held),
        participant,
      ),
    )
  })

/**
 * Newest first, because one row of each side counts. The held rows are among them: the two sides of a pair can arrive
 * in different batches, and neither is valid alone.
 */
function orderConsensus(event: EventRecord, rows: readonly ConsensusRecord[]): ConsensusRecord[] {
  const held = ((event.participants ?? []) as LiveParticipant[]).flatMap(({ consensus }) =>
    consensus?.sequence ? [consensus] : [],
  )
  const toAge = ({ sequence }: ConsensusRecord) => -(sequence ?? Infinity)
  return [...rows, ...held].sort((a, b) => (toAge(a) === toAge(b) ? 0 : toAge(a) - toAge(b)))
}

const consensusUpdater: Updater = (events, rows) =>
  changeEvents(events, rows as (ConsensusRecord & Row)[], (event, eventRows) => {
    const valid = validateConsensus(orderConsensus(event, eventRows), [event]) as ConsensusRecord[]
    return changeParticipants(event, (participant) => {
      const held = participant.consensus
      const row = valid.find(({ partid }) => partid === participant.partid)
      if (!row || (!isEmpty(held) && held!.mtid !== row.mtid)) return participant
      const isHeld = held?.sequence === row.sequence && held?.perc === row.perc
      return isHeld ? participant : { ...participant, consensus: row }
    })
  })

/**
 * The row that may follow the held line: of its market type, the newest. Rows of a whole region arrive together,
 * so a participant's first row is often another market's. Another sportsbook's line may be older than the held one:
 * it becomes the best when that one gets worse.
 */
function chooseLine(held: Maybe<LineRecord>, rows: readonly LineRecord[]): Maybe<LineRecord> {
  const mayFollow = (row: LineRecord): boolean =>
    isEmpty(held) || (row.mtid === held!.mtid && !(row.paid === held!.paid && isHigher(held!.sequence, row.sequence)))
  let chosen: Maybe<LineRecord>
  for (const row of rows) if (mayFollow(row) && (!chosen || isHigher(row.sequence, chosen.sequence))) chosen = row
  return chosen ?? held
}

type LineField = 'bestLine' | 'liveLine'

/** In the merged market one side carries the total, whose rows name Over or Under in place of the side. */
function followLine(participant: LiveParticipant, field: LineField, rows: readonly LineRecord[]): Maybe<LineRecord> {
  const { partid, bestLine, [field]: held } = participant
  const { realpartid, format } = (isEmpty(held) ? bestLine : held) ?? {}
  const own = rows.filter((row) => row.partid === (realpartid ?? partid))
  const line = own.length ? chooseLine(held, own) : held
  return realpartid && line !== held ? { ...line, partid, realpartid, format } : line
}

function replaceLine(field: LineField): Updater {
  return (events, rows) =>
    changeEvents(events, rows as (LineRecord & Row)[], (event, eventRows) =>
      changeParticipants(event, (participant) => {
        const line = followLine(participant, field, eventRows)
        return line === participant[field] ? participant : { ...participant, [field]: line }
      }),
    )
}

const bestLinesUpdater = replaceLine('bestLine')
const replaceLiveLine = replaceLine('liveLine')
const liveLinesUpdater: Updater = (events, rows) =>
  replaceLiveLine(
    events,
    rows.filter((row) => row?.icu),
  )

const statisticsV2Updater: Updater = (events, rows) =>
  changeEvents(events, rows as (StatisticRow & Row)[], (event, eventRows) => {
    const held = event.statisticsByGroups ?? []
    const statisticsByGroups = mergeOldAndNewStats(held, dropStaleStatistics(held, eventRows))
    return statisticsByGroups === held ? event : { ...event, statisticsByGroups }
  })

export const liveUpdaters: Readonly<Record<string, Updater>> = {
  events: eventsUpdater,
  scores: scoresUpdater,
  currentLines: linesUpdater,
  consensus: consensusUpdater,
  bestLines: bestLinesUpdater,
  liveLines: liveLinesUpdater,
  statisticsV2: statisticsV2Updater,
}

/** The held events that the batch names, also where no row of theirs will apply. */
function findNamed<Event extends EventRecord>(events: EventsMap<Event>, batch: LiveUpdateBatch): EventsMap<Event> {
  const named: EventsMap<Event> = {}
  for (const rows of Object.values(batch) as (readonly Row[])[])
    for (const row of rows ?? []) {
      const eid = String(row?.eid)
      if (Object.hasOwn(events, eid)) named[eid] = events[eid]
    }
  return named
}

/**
 * Stamps every held event that the batch names. Lists draw an event again when its stamp changes, so two batches within
 * a millisecond must not give the same one.
 */
export function updateLogger<Event extends EventRecord>(
  events: EventsMap<Event>,
  batch: LiveUpdateBatch,
): EventsMap<Event> {
  const now = Date.now()
  const next = { ...events }
  for (const [eid, event] of Object.entries(findNamed(events, batch)))
    next[eid] = { ...event, lastUpdateTime: Math.max(now, (event.lastUpdateTime ?? 0) + 1) }
  return next
}

/**
 * Folds one batch of live rows into held events. The same map comes back when the batch names none of them. Each kind of
 * row copies the map that it changes, so they get the few named events and not a whole Saturday.
 */
export function setLiveUpdates<Event extends EventRecord>(
  events: Maybe<EventsMap<Event>>,
  batch: LiveUpdateBatch,
): EventsMap<Event> {
  let named = findNamed(events ?? {}, batch)
  if (isEmpty(named)) return events as EventsMap<Event>
  for (const [name, rows] of Object.entries(batch))
    if (Object.hasOwn(liveUpdaters, name) && Array.isArray(rows)) named = liveUpdaters[name](named, rows as Row[])
  return { ...events, ...updateLogger(named, batch) }
}
