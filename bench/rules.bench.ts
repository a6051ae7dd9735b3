import type { EventRecord, LineRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { getEventFormat, getEventGridFormat, mergeOldAndNewStats } from '@/rules'
import { besideParse } from './measure'

const SPORTSBOOKS = Array.from({ length: 20 }, (_, i) => ({ paid: i + 1, nam: `Book ${i + 1}` }))
const MARKETS = [
  { marketFormat: 'HANDICAP', mtid: 401 },
  { marketFormat: 'DEFAULT', mtid: 83 },
  { marketFormat: 'TOTALS', mtid: 402, isTotals: true },
]

const row = (grp: string, stat: string, val: unknown, idty = '0', entrid = 1): StatisticRow => ({
  grp,
  stat,
  idty,
  entrid,
  val: String(val),
  sequence: 1,
})

function makeEvent(eid: number): EventRecord {
  const sides = [eid * 10 + 1, eid * 10 + 2]
  return {
    eid,
    dt: Date.UTC(2024, 10, 2, 17) + (eid % 12) * 3_600_000,
    es: eid % 3 ? 'in-progress' : 'scheduled',
    lid: 14,
    spid: 5,
    tvs: 'ONE,TWO,',
    eventGroup: { nam: 'Week 3', parentname: 'REG' },
    participants: sides.map((partid, i) => ({
      eid,
      partid,
      ih: i === 1,
      rot: 500 + eid * 2 + i,
      source: {
        tmid: partid,
        nam: `Team ${partid}`,
        abbr: `T${partid}`,
        imageurl: `https://images.example/${partid}.png`,
        statisticsByGroups: ['win', 'lose', 'push'].map((stat, n) => row('wlp-result-reg', stat, 8 - n, '0', partid)),
      },
    })),
    scores: sides.flatMap((partid) => [1, 2].map((pn) => ({ eid, partid, pn, val: '30' }))),
    statisticsByGroups: [
      row('event-state', 'half', 2),
      row('event-state', 'minutes', '07'),
      row('event-state', 'seconds', '41'),
      ...Array.from({ length: 40 }, (_, i) => row('scoreboard', `other-${i}`, i)),
    ],
  }
}

function makeLines(event: EventRecord, mtid: number, isTotals = false) {
  const lines: Record<string, LineRecord[]> = {}
  event.participants?.forEach(({ partid }, i) => {
    const option = isTotals ? 15143 + i : Number(partid)
    lines[option] = SPORTSBOOKS.map(({ paid }) => ({
      eid: event.eid,
      mtid,
      partid: option,
      paid,
      pri: 1.91,
      ap: -110,
      adj: 3.5,
    }))
  })
  return lines
}

const gridFigure = (count: number) => {
  const events = Array.from({ length: count }, (_, i) => makeEvent(i + 1))
  const formatted = MARKETS.flatMap(({ mtid, marketFormat, isTotals }) => {
    const currentLinesByEventId = Object.fromEntries(
      events.map((event) => [event.eid, makeLines(event, mtid, isTotals)]),
    )
    const lines = { currentLinesByEventId, bestLinesByEventId: currentLinesByEventId }
    return Object.values(getEventFormat({ events, marketFormat, isTotals, ...lines }))
  })
  const settings = {
    sportsbooks: SPORTSBOOKS,
    oddsFormat: 'American',
    timezone: 'US/Eastern',
    currentScreen: 'leagues',
  }
  return besideParse(`rows of ${count} events in 3 markets`, formatted, () =>
    formatted.map((event) =>
      getEventGridFormat({ ...settings, event, marketFormat: event.participants[0].marketFormat }),
    ),
  )
}

const mergeFigure = (heldCount: number, receivedCount: number) => {
  const makeRows = (count: number, sequence: number) =>
    Array.from({ length: count }, (_, i) => ({
      ...row(`group-${i % 7}`, `stat-${i % 50}`, i, String(i % 5), i),
      sequence,
    }))
  const held = makeRows(heldCount, 1)
  const received = makeRows(receivedCount, 2)
  return besideParse(`${receivedCount} live statistic rows into ${heldCount}`, [held, received], () =>
    mergeOldAndNewStats(held, received),
  )
}

export default async () => [gridFigure(160), gridFigure(320), mergeFigure(7_000, 1_000), mergeFigure(14_000, 2_000)]
