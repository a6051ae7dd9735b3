/*
 * Tests that applying live updates to a held event ends in the same display as opening the event
 * with the newest rows. The first test sends seeded random streams through a disturbance and
 * compares the two ways. The second checks identity: what hasn't changed must stay the same
 * object.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { AM_FOOTBALL, buildEventStateLabel, getParticipants, NFL, type EventGridRow } from '@/rules'
import type { UpdateName } from '@/services/live/subscriptionTypes'
import { disturb, makeRandom, SEED, toBatches, type Message } from '@/state/live/disturbedStream'
import { scoreFormatter } from '@/ui/event/scoreboard/scoreFormatter'
import { applyEventUpdates } from './applyEventUpdates'
import { toEventRow } from './toEventRow'

const SETTINGS = { timezone: 'US/Eastern', oddsFormat: 'american', sportsbooks: [] }
const EID = 7
const PARTIDS = [11, 12]

/**
 * Starts at sequence 1 with two participants, the second marked by ih, and no scores or
 * statistics. The given fields replace these defaults.
 */
const toEvent = (fields: Partial<EventRecord>) =>
  ({
    eid: EID,
    lid: NFL,
    spid: AM_FOOTBALL,
    es: 'scheduled',
    sequence: 1,
    participants: PARTIDS.map((partid, i) => ({ eid: EID, partid, ih: i === 1, source: { abbr: `T${partid}` } })),
    scores: [],
    statisticsByGroups: [],
    ...fields,
  }) as EventRecord

/**
 * The pair applyEventUpdates takes and returns: the raw event and the row formatted from it.
 */
const hold = (rawEvent: EventRecord) => ({ rawEvent, formattedEvent: toEventRow(rawEvent, SETTINGS) })

/** What the headers and the scoreboard draw. */
const toShown = (row: EventGridRow) => ({
  status: row.displayState,
  label: buildEventStateLabel(row.title),
  sides: getParticipants(row),
  periods: scoreFormatter(row),
  winner: row.winner,
})

/**
 * Names what a message is about, without its value: the score of participant 11 in period 3 is
 * 'scores,11,,3,', so a later one has the same key. The eid is left out because the whole stream
 * belongs to one event.
 */
const toKey = ([name, { partid, entrid, pn, stat }]: Message) => [name, partid, entrid, pn, stat].join()

// Each run has its own seed, SEED plus its number, so a failure can be repeated. The run also
// stands in the compared objects, which makes a failing one visible.
test(`after lost, repeated, late and swapped rows the page shows what one opened afterwards does (seed ${SEED})`, () => {
  for (let run = 0; run < 40; run++) {
    const random = makeRandom(SEED + run)
    const stream = Array.from({ length: 200 }, (_, index): Message => {
      const partid = random.pick(PARTIDS)
      const statistic = { grp: 'event-state', idty: '0', ent: 'EVENT', entrid: EID }
      // One candidate of each kind is drawn per step and one of them sent. The sequence of 0 is a
      // filler, replaced below.
      const rows: Message[] = [
        ['events', { es: random.pick(['in-progress', 'delayed', 'complete']), sequence: 0 }],
        ['scores', { partid, pn: random.below(5) + 1, val: String(random.below(30)), sequence: 0 }],
        ['statisticsV2', { ...statistic, stat: 'quarter', val: String(random.below(4) + 1), sequence: 0 }],
        ['statisticsV2', { ...statistic, stat: 'minutes', val: String(random.below(15)), sequence: 0 }],
        [
          'statisticsV2',
          { ...statistic, stat: 'used_timeouts', partid, entrid: partid, val: String(random.below(4)), sequence: 0 },
        ],
      ]
      const [name, row] = random.pick(rows)
      // Sequences run from 2 to 201, so each message is newer than the event at the start and no
      // two are equal. They are given before the disturbance, so they tell the true order
      // afterwards.
      return [name, { ...row, eid: EID, sequence: index + 2 }]
    })

    const [received, newest] = disturb(random, stream, toKey)
    let held = hold(toEvent({}))
    // The received rows come first and the newest after them, so what was lost on the way is made
    // up for before the comparison.
    for (const batch of [...toBatches(random, received, false), ...toBatches(random, newest, true)])
      held = applyEventUpdates(held, batch, SETTINGS)

    // The rows of one kind, taken from the same newest list that closed the stream, so both ways
    // end on the same facts.
    const last = (wanted: UpdateName) => newest.flatMap(([name, row]) => (name === wanted ? [row] : []))
    const opened = toEvent({
      ...last('events')[0],
      scores: last('scores'),
      statisticsByGroups: last('statisticsV2'),
    } as Partial<EventRecord>)
    // Compares what is drawn rather than the raw events, whose rows may be held in another order.
    expect({ run, ...toShown(held.formattedEvent) }).toEqual({ run, ...toShown(hold(opened).formattedEvent) })
  }
})

test('rows that change nothing give back what is held, and a change leaves the other fields as they are', () => {
  const score = { eid: EID, partid: 11, pn: 1, val: '7', sequence: 5 }
  const clock = { eid: EID, grp: 'event-state', stat: 'minutes', idty: '0', entrid: EID, val: '9', sequence: 6 }
  const status = { eid: EID, es: 'in-progress', sequence: 4 }
  const held = hold(toEvent({ ...status, scores: [score], statisticsByGroups: [clock] }))
  // Same values and same sequences as held, so toBe expects the very same object and not an equal
  // copy.
  const repeated = { events: [status as EventRecord], scores: [score], statisticsV2: [clock] }
  expect(applyEventUpdates(held, repeated, SETTINGS)).toBe(held)
  // A row of another event is ignored, even with a new value.
  expect(applyEventUpdates(held, { scores: [{ ...score, eid: 8, val: '9' }] }, SETTINGS)).toBe(held)

  // Sequence 9 is above the held 5, so the score is taken, and the string '14' is shown as the
  // number 14.
  const changed = applyEventUpdates(held, { scores: [{ ...score, val: '14', sequence: 9 }] }, SETTINGS)
  expect(changed.formattedEvent.top.score).toBe(14)
  // These fields don't depend on the changed score, and toBe requires that they keep their
  // references.
  for (const field of ['bottom', 'statistic', 'title', 'participants', 'eventGroup'] as const)
    expect(changed.formattedEvent[field]).toBe(held.formattedEvent[field])
})
