import { getBoxScore, getFinalScores, getLineText, getParticipants } from 'corvane-data-formatter'
import type { EventRecord, LineRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { besideParse } from './measure'

const PRICES = [1.909, 2.5, 1.5, 3.25, 1.833]
const FORMATS = ['HANDICAP', 'DEFAULT', 'TOTALS']

const makeLine = (_: unknown, index: number): LineRecord => ({
  lineid: index,
  eid: 4_000_000 + Math.floor(index / 120),
  mtid: [401, 83, 402][index % 3],
  partid: index % 2 ? 15143 : 15144,
  paid: 10 + (index % 20),
  sbid: 100 + (index % 20),
  boid: index,
  pri: PRICES[index % PRICES.length],
  ap: index % 4 ? Math.round((PRICES[index % PRICES.length] - 2) * 100) - 110 : null,
  adj: index % 3 === 1 ? null : (index % 40) / 4 - 5,
  fpn: null,
  fpd: null,
  iof: false,
  icu: true,
  tim: 1_700_000_000_000 + index,
  sequence: index,
})

const row = (grp: string, stat: string, val: number): StatisticRow => ({ grp, stat, val: String(val), idty: '0' })

function makeEvent(_: unknown, index: number): EventRecord {
  const eid = 4_000_000 + index
  const sides = [1, 2].map((side) => eid * 10 + side)
  return {
    eid,
    dt: 1_700_000_000_000 + index,
    es: index % 2 ? 'in-progress' : 'complete',
    lid: 5,
    spid: 5,
    participants: sides.map((partid, side) => ({
      eid,
      partid,
      rot: 500 + index * 2 + side,
      ih: side === 1,
      source: {
        tmid: partid,
        nam: `Team ${partid}`,
        abbr: `T${side}`,
        imageurl: `https://images.example/${partid}.png`,
        statisticsByGroups: ['pre', 'reg', 'pst'].flatMap((part) =>
          ['win', 'lose', 'push', 'rank'].map((stat, place) => row(`wlp-result-${part}`, stat, place * side)),
        ),
      },
    })),
    scores: sides.flatMap((partid) =>
      [1, 2, 3, 4].map((pn) => ({ eid, partid, pn, val: String(20 + pn + (partid % 7)), sequence: pn })),
    ),
    statisticsByGroups: Array.from({ length: 60 }, (_entry, place) => row('live', `stat-${place}`, place)),
  }
}

export default async function run() {
  const lines = Array.from({ length: 20_000 }, makeLine)
  const events = Array.from({ length: 160 }, makeEvent)
  const writeLines = (oddsFormat: string) => () =>
    lines.map((line, index) => getLineText({ line, oddsFormat, marketFormat: FORMATS[index % 3] }).label)

  return [
    besideParse('texts of 20,000 lines, American', lines, writeLines('American')),
    besideParse('texts of 20,000 lines, Decimal', lines, writeLines('Decimal')),
    besideParse('participants with scores of 160 events', events, () =>
      events.map((event) => [getParticipants(event), getFinalScores(event), getBoxScore(event)]),
    ),
  ]
}
