/*
 * Feeds small batches to `setLiveUpdates` and checks, for each kind of row, which ones apply to a
 * held event and which are dropped. Nearly all tests start from the same `held` fixture and vary a
 * row's sequence, time, sportsbook or market against it. Several compare by identity, because an
 * event or side that nothing changed must come back as the same object.
 */
import type { EventRecord, LineRecord } from 'corvane-data-formatter/wire'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { setLiveUpdates, type LiveParticipant } from './liveUpdaters'

/**
 * The held line has id 10, time 100, sequence 5 and price 1.9; the cases below are newer or older
 * than these numbers.
 */
const line = (partid: number, changes: LineRecord = {}): LineRecord => ({
  eid: 7,
  partid,
  mtid: 401,
  paid: 1,
  lineid: 10,
  tim: 100,
  sequence: 5,
  pri: 1.9,
  adj: 3,
  ...changes,
})

/**
 * The score of period 1 has sequence 50 and the rest 5, so comparing a row with the wrong score
 * would show. An empty `liveLine` counts as no line.
 */
const held: EventRecord = {
  eid: 7,
  es: 'scheduled',
  sequence: 5,
  marketTypes: [{ mtid: 401 }],
  scores: [
    { eid: 7, partid: 1, pn: 1, val: '10', sequence: 50 },
    { eid: 7, partid: 1, pn: 2, val: '3', sequence: 5 },
  ],
  participants: [
    { partid: 1, ih: true, currentLines: [line(1)], bestLine: line(1), liveLine: {} },
    { partid: 2, currentLines: [line(2)] },
  ],
}

/**
 * Takes the stamp out, since it depends on the clock and would spoil comparisons with the fixture.
 */
function apply(batch: object, event: EventRecord = held) {
  const { lastUpdateTime, ...changed } = setLiveUpdates({ 7: event }, batch as LiveUpdateBatch)[7]
  return { lastUpdateTime, event: changed, sides: changed.participants as LiveParticipant[] }
}

test('a batch of events that are not held gives back the same map', () => {
  const events = { 7: held }
  // One row carries the fields of several kinds, and `icu` gets it past the live line filter, so
  // the unknown event id alone keeps it out.
  const rows = [{ ...line(1), eid: 8, icu: true }]
  const batch = { events: rows, scores: rows, currentLines: rows, consensus: rows, bestLines: rows, liveLines: rows }
  expect(setLiveUpdates(events, { ...batch, statisticsV2: rows } as never)).toBe(events)
  const none = {}
  expect(setLiveUpdates(none, { events: [{ eid: 7 }] })).toBe(none)
  expect(setLiveUpdates(undefined, { events: [{ eid: 7 }] })).toBeUndefined()
})

test('one batch of several kinds changes its events together and leaves the shown map alone', () => {
  // A write to a frozen object throws in a module, so changing the map or an event in place would
  // fail here. The lists inside are not frozen.
  const shown = Object.freeze({ 7: Object.freeze(held), 8: Object.freeze({ ...held, eid: 8 }) })
  const batch = {
    events: [{ eid: 7, es: 'live', sequence: 9 }],
    scores: [{ eid: 8, partid: 1, pn: 1, val: '12', sequence: 60 }],
    bestLines: [line(1, { sequence: 9, pri: 2.1 })],
  }
  const next = setLiveUpdates<EventRecord>(shown, batch as never)
  // The empty object matches whatever the second side holds, but the number of sides must agree.
  expect(next[7]).toMatchObject({ es: 'live', participants: [{ bestLine: { pri: 2.1 } }, {}] })
  expect(next[8].scores).toContainEqual(batch.scores[0])
})

test.each([
  ['an equal sequence applies', [{ es: 'a', sequence: 5 }], 'a'],
  ['a lower one does not', [{ es: 'a', sequence: 4 }], 'scheduled'],
  ['a missing one never blocks', [{ es: 'a', sequence: null }], 'a'],
  [
    'the second row meets what the first left',
    [
      { es: 'a', sequence: 9 },
      { es: 'b', sequence: 8 },
    ],
    'a',
  ],
])('event rows: %s', (_, rows, es) => {
  // In the last case the first row raises the held sequence from 5 to 9, so the second, with 8, is
  // already stale.
  expect(apply({ events: rows.map((row) => ({ eid: 7, ...row })) }).event.es).toBe(es)
})

test('only the score of the same period and side can be newer than a row', () => {
  const scores = [
    { eid: 7, partid: 1, pn: 2, val: '6', sequence: 6 },
    { eid: 7, partid: 1, pn: 1, val: '0', sequence: 49 },
  ]
  // Sequence 6 beats the 5 of period 2, while 49 loses to the 50 of period 1. A replaced score
  // moves to the end of the list.
  expect(apply({ scores }).event.scores!.map(({ pn, val }) => [pn, val])).toEqual([
    [1, '10'],
    [2, '6'],
  ])
  const withoutScores = { ...held, scores: undefined }
  expect(apply({ scores }, withoutScores).event.scores).toBeUndefined()
})

// A different line needs a later time, whatever its sequence: 100 against 100 fails even with
// sequence 9. For the same line id the sequence decides: 6 applies with the older time 90, and 4
// is dropped despite the later time 200. Without a held line of that book, the event has to list
// the market.
test.each<[string, LineRecord, boolean]>([
  ['later', { lineid: 11, tim: 101 }, true],
  ['another line of no later time', { lineid: 11, tim: 100, sequence: 9 }, false],
  ['the same line taken off the board', { tim: 90, sequence: 6, iof: true }, true],
  ['an older version of the same line', { tim: 200, sequence: 4 }, false],
  ['another book', { paid: 2, tim: 1 }, true],
  ['a market that the event does not list', { mtid: 83, tim: 500 }, false],
])('current lines: %s', (_, changes, isApplied) => {
  // A null price is stored as 0, which no held line has, so a price of 0 shows that the row was
  // applied.
  const row = line(1, { ...changes, pri: null })
  const { sides } = apply({ currentLines: [row] })
  expect(sides[0].currentLines!.some(({ pri }) => pri === 0)).toBe(isApplied)
  expect(sides[1]).toBe(held.participants![1])
})

// Sequences are compared with the held line's just within one sportsbook: sequence 1 loses to the
// held 5 in the same book but applies from another. The last case keeps the held price, 1.9.
test.each<[string, LineRecord[], number | undefined]>([
  ['another market is passed over', [line(1, { mtid: 83, pri: 5 }), line(1, { pri: 2, sequence: 6 })], 2],
  ['the newest row wins', [line(1, { pri: 2, sequence: 6 }), line(1, { pri: 3, sequence: 7 })], 3],
  ['another book may be older', [line(1, { paid: 2, pri: 2, sequence: 1 })], 2],
  ['a late row of the same book is dropped', [line(1, { pri: 2, sequence: 1 })], 1.9],
])('best lines: %s', (_, bestLines, price) => {
  expect(apply({ bestLines }).sides[0].bestLine!.pri).toBe(price)
})

test('a side that carries the total of a merged market follows the total, not its own spread', () => {
  const [over, under] = [15143, 15144]
  const total = line(1, { mtid: 402, realpartid: over, format: 'TOTALS' })
  const event = { ...held, participants: [{ partid: 1, bestLine: total }] }
  const newer = { mtid: 402, sequence: 6 }
  // The side's own spread has the highest sequence, 9, yet the row named by `realpartid` is taken,
  // and gets the side's `partid` back.
  const bestLines = [line(1, { sequence: 9 }), line(under, { ...newer, pri: 3 }), line(over, { ...newer, pri: 2 })]
  expect(apply({ bestLines }, event).sides[0].bestLine).toEqual({ ...total, ...newer, pri: 2 })
  const liveLines = bestLines.map((row) => ({ ...row, icu: true }))
  // No live line is held here, so the best line tells which total the side follows.
  expect(apply({ liveLines }, event).sides[0].liveLine).toMatchObject({ partid: 1, realpartid: over, pri: 2 })
})

test('live lines count only while flagged', () => {
  // The unflagged row is newer, 9 against 6, and would win if the filter came after the choice.
  const liveLines = [line(1, { icu: true, pri: 2, sequence: 6 }), line(1, { icu: false, pri: 3, sequence: 9 })]
  expect(apply({ liveLines }).sides.map(({ liveLine }) => liveLine?.pri)).toEqual([2, undefined])
})

test('the two sides of a consensus may come in different batches', () => {
  const row = (partid: number, perc: number, sequence: number) => ({ eid: 7, partid, mtid: 401, perc, sequence })
  const both = apply({ consensus: [row(1, 60, 1), row(2, 40, 2)] })
  // This batch names one side; the final 70 can come from nowhere but the event that it leaves
  // behind.
  const first = apply({ consensus: [row(1, 70, 3)] }, both.event)
  const second = apply({ consensus: [row(2, 30, 4)] }, first.event)
  expect(second.sides.map(({ consensus }) => consensus!.perc)).toEqual(['70', '30'])
  // With no other side held or received, a lone row gives no consensus.
  expect(apply({ consensus: [row(1, 60, 1)] }).sides[0].consensus).toBeUndefined()
})

test('every named event is stamped, each time with a later stamp', () => {
  // No updater exists for this kind of row, so the stamp is all that changes.
  const first = apply({ eventRoster: [{ eid: 7 }] })
  expect(first.event).toEqual(held)
  // The held stamp lies five seconds ahead of the clock, and the next one is that stamp plus 1,
  // not the earlier current time.
  const second = apply({ eventRoster: [{ eid: 7 }] }, { ...held, lastUpdateTime: Date.now() + 5000 })
  expect(second.lastUpdateTime).toBeGreaterThan(Date.now() + 4000)
  expect(first.lastUpdateTime).toBeLessThanOrEqual(Date.now())
})
