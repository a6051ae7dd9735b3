import type { EventRecord, Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import type { MaxSequencesResponse } from './maxSequences'

/** How the service answers each question for events. */
export interface EventsAnswer {
  events?: Maybe<Maybe<EventRecord>[]>
  maxSequences?: Maybe<MaxSequencesResponse>
}

const EVENT_LISTS = ['participants', 'scores', 'statisticsByGroups', 'eventStatisticsByGroup', 'marketTypes']
const SIDE_LISTS = ['statisticsByGroups', 'eventrosters']
const TEAM_LISTS = ['statisticsByGroups', 'participants', 'roster']

/** Gives back the record itself where its lists are whole. */
function dropGaps<Row extends Readonly<Record<string, unknown>>>(row: Row, lists: readonly string[]): Row {
  const gapped = lists.filter((name) => (row[name] as Maybe<unknown[]>)?.includes(null))
  if (!gapped.length) return row
  return { ...row, ...Object.fromEntries(gapped.map((name) => [name, (row[name] as unknown[]).filter(Boolean)])) }
}

function readSide(given: ParticipantRecord): ParticipantRecord {
  const side = dropGaps(given, SIDE_LISTS)
  const source = side.source && dropGaps(side.source, TEAM_LISTS)
  return source === side.source ? side : { ...side, source }
}

/** At a neutral place neither side is marked as home, but every screen looks for one. Unasked marks stay away. */
const withHomeSide = (sides: ParticipantRecord[]): ParticipantRecord[] =>
  sides.length === 2 && sides.every(({ ih }) => ih === false || ih === null)
    ? [sides[0], { ...sides[1], ih: true }]
    : sides

function readEvent(given: EventRecord): EventRecord {
  const event = dropGaps(given, EVENT_LISTS)
  const participants = event.participants && withHomeSide(event.participants.map(readSide))
  return participants?.some((side, index) => side !== event.participants?.[index]) ? { ...event, participants } : event
}

/** The service puts null in place of a list's entry that it couldn't read; one such gap must not cost the list. */
export const readRows = <Row>(rows: Maybe<readonly Maybe<Row>[]>): Row[] => (rows ?? []).flatMap((row) => row ?? [])

export const readEvents = (events: Maybe<readonly Maybe<EventRecord>[]>): EventRecord[] =>
  readRows(events).map(readEvent)
