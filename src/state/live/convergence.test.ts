/*
 * Checks with random streams that a store fed damaged live rows ends in the same state as one fed
 * the intact stream. A seeded generator makes the rows, `disturb` damages them and adds the answer
 * to a reconnection, and each version is played into a fresh store in random batches. One test
 * compares the events of a league, the other the plays. A seed fixes all the draws, so their order
 * is part of what makes a failure repeatable.
 */
import type { LineRecord, ScoreRecord, StatisticRow } from 'corvane-data-formatter/wire'
import sortBy from 'lodash/sortBy'
import { getEventFormat, NBA, type FormattedEvent } from '@/rules'
import type { UpdateName } from '@/services/live/subscriptionTypes'
import { GET_EVENTS_SUCCESS, LIVE_UPDATES } from '../actionTypes/eventsActionTypes'
import { PLAY_BY_PLAY_LIVE_UPDATES } from '../actionTypes/playsActionTypes'
import { createAppStore } from '../store'
import { disturb, makeRandom, SEED, toBatches, type Message, type Random } from './disturbedStream'
import type { LiveParticipant } from './liveUpdaters'

const EIDS = [1, 2, 3, 4]
const MTID = 401
const toPartids = (eid: number) => [eid * 10 + 1, eid * 10 + 2]

/** What the live service would send: every change as a row, in order. */
function makeStream(random: Random, length: number): Message[] {
  // Loaded events and consensus carry sequence 1, so the first streamed row, with 101, is already
  // newer than what the store holds.
  let sequence = 100
  const lineids = new Map<string, { lineid: number; tim: number }>()
  const stream: Message[] = []
  const send = (name: UpdateName, row: object) => stream.push([name, { ...row, sequence: ++sequence }])

  // One change may send no row (offBoard without a line) or two (consensus), so the loop counts
  // rows, and the stream can end one row over the length.
  while (stream.length < length) {
    const eid = random.pick(EIDS)
    const partid = random.pick(toPartids(eid))
    const paid = random.below(3) + 1
    const price = { eid, partid, mtid: MTID, paid, pri: 1 + random.below(200) / 100, adj: random.below(20) }
    const changes: Record<string, () => void> = {
      events: () => send('events', { eid, es: random.pick(['scheduled', 'in-progress', 'complete']) }),
      scores: () => send('scores', { eid, partid, pn: random.below(4) + 1, val: String(random.below(40)) }),
      statistics: () =>
        send('statisticsV2', { eid, grp: 'g', stat: random.pick(['a', 'b']), idty: '0', entrid: partid, val: '1' }),
      price: () => {
        // Times go up by ten for each sequence, which leaves room for an off-board time between
        // two lines. A line sent at sequence 100 has time 1000 and its removal 995, still later
        // than any earlier line's 990 or less. The removal therefore applies even where the line's
        // own row was lost.
        const tim = sequence * 10
        lineids.set(`${partid}-${paid}`, { lineid: sequence, tim })
        send('currentLines', { ...price, lineid: sequence, tim })
      },
      // A line that goes off the board keeps its id and carries an older time.
      offBoard: () => {
        const line = lineids.get(`${partid}-${paid}`)
        if (line) send('currentLines', { ...price, lineid: line.lineid, tim: line.tim - 5, iof: true })
      },
      bestLines: () => send('bestLines', { ...price, lineid: sequence }),
      liveLines: () => send('liveLines', { ...price, lineid: sequence, icu: true }),
      consensus: () => {
        // The two sides add up to 100: a share of 30 sends 30 and 70, as two rows with their own
        // sequences, so one can be lost without the other.
        const share = random.below(101)
        toPartids(eid).forEach((side, i) =>
          send('consensus', { eid, partid: side, mtid: MTID, perc: i ? 100 - share : share }),
        )
      },
    }
    random.pick(Object.values(changes))()
  }
  return stream
}

/**
 * Names the slot that a row fills, so that the newest row of each slot can be found. The
 * sportsbook counts for current lines alone: a side holds one of those for each book, but a single
 * best line and a single live line.
 */
const toKey = ([name, { eid, partid, entrid, pn, paid, stat }]: Message) =>
  [name, eid, partid, entrid, pn, name === 'currentLines' && paid, stat].join()

function loadEvents() {
  const events = EIDS.map((eid) => ({
    eid,
    lid: NBA,
    spid: 5,
    es: 'scheduled',
    sequence: 1,
    scores: [] as ScoreRecord[],
    statisticsByGroups: [] as StatisticRow[],
    marketTypes: [{ mtid: MTID }],
    participants: toPartids(eid).map((partid, i) => ({ eid, partid, ih: i === 1 })),
  }))
  const store = createAppStore()
  const toConsensus = (eid: number) =>
    Object.fromEntries(toPartids(eid).map((partid) => [partid, [{ eid, partid, mtid: MTID, perc: 50, sequence: 1 }]]))
  const consensusByEventId = Object.fromEntries(EIDS.map((eid) => [eid, toConsensus(eid)]))
  const eventsByLeague = { [NBA]: getEventFormat({ events, marketFormat: 'HANDICAP', consensusByEventId }) }
  store.dispatch({ type: GET_EVENTS_SUCCESS, payload: { lid: NBA, eventsByLeague, maxSequences: {} } })
  return store
}

/** The list without what may differ: the order of rows, and when they came. */
const toContent = ({ lastUpdateTime, ...event }: FormattedEvent) => ({
  ...event,
  scores: sortBy(event.scores, ['pn', 'partid']),
  statisticsByGroups: sortBy(event.statisticsByGroups, ['stat', 'entrid']),
  participants: (event.participants as LiveParticipant[]).map((side) => ({
    ...side,
    currentLines: sortBy(side.currentLines as LineRecord[], 'paid'),
  })),
})

test(`after lost, repeated and swapped rows a reconnection makes the list whole (seed ${SEED})`, () => {
  for (let run = 0; run < 40; run++) {
    const random = makeRandom(SEED + run)
    const stream = makeStream(random, 300)
    // The first list is what was pushed and gets cut into random batches; a later list is a
    // reconnection's answer and stays one batch.
    const play = (parts: readonly Message[][]) => {
      const store = loadEvents()
      for (const update of parts.flatMap((messages, part) => toBatches(random, messages, part > 0)))
        store.dispatch({ type: LIVE_UPDATES, payload: { lid: NBA, update } })
      return Object.values(store.getState().oddsScreen.eventsByLeague[NBA]).map(toContent)
    }
    // The run number stands on both sides so that a failure shows which run, and so which seed,
    // broke.
    expect({ run, list: play(disturb(random, stream, toKey)) }).toEqual({ run, list: play([stream]) })
  }
})

test(`plays end the same in whatever order their rows come (seed ${SEED})`, () => {
  const random = makeRandom(SEED)
  let sequence = 0
  const rows = Array.from({ length: 400 }, (): Message => {
    const [stat, val] = random.pick([
      ['quarter', '1'],
      ['clock', `1${random.below(2)}:00`],
      ['number', String(random.below(30) + 1)],
      ['attribution_name', random.pick(['Home', 'Away'])],
      ['freethrow_made', 'true'],
      ['freethrow_points', '1'],
    ])
    const idty = `play-${random.below(20)}`
    // About one row in a hundred withdraws its statistic.
    const act = !random.chance(0.01)
    return ['statisticsV2', { stgnam: 'txPlayByPlayBasketball', idty, stat, val, act, sequence: ++sequence }]
  })
  const play = (parts: readonly Message[][]) => {
    const store = createAppStore()
    for (const update of parts.flatMap((messages, part) => toBatches(random, messages, part > 0)))
      store.dispatch({ type: PLAY_BY_PLAY_LIVE_UPDATES, payload: { lid: NBA, spid: 5, update } })
    // Reading the entities through `ids` compares the order of the plays as well as their content.
    const { ids, entities } = store.getState().plays.playByPlay
    return ids.map((id) => entities[id])
  }
  // A withdrawal that a newer row of the same play and statistic follows is missing from `newest`,
  // and `received` may have lost it. Sending the withdrawals again makes sure that the disturbed
  // store meets each of them.
  const withdrawn = rows.filter(([, { act }]) => !act)
  const [received, newest] = disturb(random, rows, ([, { idty, stat }]) => `${idty}${stat}`)
  expect(play([received, newest, withdrawn])).toEqual(play([rows]))
})
