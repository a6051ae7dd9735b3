import type { EventRecord } from 'corvane-data-formatter/wire'
import { getEventFormat, NCAAB } from '@/rules'
import { GET_EVENTS_SUCCESS, LIVE_UPDATES } from '@/state/actionTypes/eventsActionTypes'
import oddsScreenReducer, { type OddsScreenState } from '@/state/slices/oddsScreenReducer'
import { besideParse } from './measure'

const GAMES = 160
const BOOKS = 18
const MTID = 401

const toPartids = (eid: number) => [eid * 10 + 1, eid * 10 + 2]

const makeLine = (eid: number, partid: number, paid: number, sequence: number) => ({
  eid,
  partid,
  paid,
  sequence,
  mtid: MTID,
  lineid: sequence * 100 + paid,
  tim: sequence,
  pri: 1.91,
  ap: -110,
  adj: 3.5,
  icu: true,
})

function makeGame(eid: number): EventRecord {
  const statistics = toPartids(eid).flatMap((entrid) =>
    Array.from({ length: 20 }, (_, i) => ({ eid, grp: 'scoreboard', stat: `stat-${i}`, idty: '0', entrid, val: '1' })),
  )
  return {
    eid,
    lid: NCAAB,
    spid: 5,
    es: 'in-progress',
    sequence: 1,
    marketTypes: [{ mtid: MTID }],
    participants: toPartids(eid).map((partid, i) => ({ eid, partid, ih: i === 1, source: { nam: `Team ${partid}` } })),
    scores: toPartids(eid).map((partid) => ({ eid, partid, pn: 1, val: '30', sequence: 1 })),
    statisticsByGroups: statistics.map((row) => ({ ...row, sequence: 1 })),
  }
}

function loadSaturday(): OddsScreenState {
  const events = Array.from({ length: GAMES }, (_, i) => makeGame(i + 1))
  const currentLinesByEventId = Object.fromEntries(
    events.map(({ eid }) => [
      eid,
      Object.fromEntries(
        toPartids(eid).map((partid) => [
          partid,
          Array.from({ length: BOOKS }, (_, paid) => makeLine(eid, partid, paid, 1)),
        ]),
      ),
    ]),
  )
  const eventsByLeague = { [NCAAB]: getEventFormat({ events, marketFormat: 'HANDICAP', currentLinesByEventId }) }
  return oddsScreenReducer(undefined, {
    type: GET_EVENTS_SUCCESS,
    payload: { lid: NCAAB, eventsByLeague, maxSequences: {} },
  })
}

/** Batches as the socket hands them over, of games from `firstEid` on. */
function makeBatches(firstEid: number, count = 10, rowsEach = 100) {
  let sequence = 2
  return Array.from({ length: count }, () => {
    const batch: Record<string, object[]> = {
      currentLines: [],
      bestLines: [],
      scores: [],
      statisticsV2: [],
      events: [],
    }
    const names = Object.keys(batch)
    for (let i = 0; i < rowsEach; i++) {
      const eid = firstEid + ((sequence * 7) % GAMES)
      const partid = toPartids(eid)[sequence % 2]
      batch[names[i % names.length]].push({
        ...makeLine(eid, partid, sequence % BOOKS, ++sequence),
        ...(names[i % names.length] === 'statisticsV2' && {
          grp: 'scoreboard',
          stat: 'stat-3',
          idty: '0',
          entrid: partid,
        }),
        ...(names[i % names.length] === 'scores' && { pn: 1, val: '31' }),
      })
    }
    return batch
  })
}

const play = (state: OddsScreenState, batches: readonly object[]) =>
  batches.reduce<OddsScreenState>(
    (held, update) => oddsScreenReducer(held, { type: LIVE_UPDATES, payload: { lid: NCAAB, update } }),
    state,
  )

export default async () => {
  const saturday = loadSaturday()
  const shown = makeBatches(1)
  const others = makeBatches(10_000)
  if (play(saturday, others) !== saturday) throw new Error('Rows of games that are not held changed the state')
  return [
    besideParse(`1,000 live rows in batches of 100 into ${GAMES} games`, shown, () => play(saturday, shown)),
    besideParse('the same of games that are not held', others, () => play(saturday, others)),
  ]
}
