/*
 * Checks how one market's lines and the total fold into two rows for an event. The total's row
 * comes first, under the partid of the side that carries it and with the Over's or Under's id as
 * realpartid; the favourite's own line follows unchanged.
 */
import { buildMergedLine } from './mergedLines'

const events = [
  {
    eid: 7,
    participants: [
      { partid: 1, ih: true },
      { partid: 2, ih: false },
    ],
  },
]
const total = (over: number, under: number) => [
  { eid: 7, partid: 15143, mtid: 402, pri: over, adj: 47 },
  { eid: 7, partid: 15144, mtid: 402, pri: under, adj: 47 },
]

test('the favourite keeps its spread, the other side carries the shorter total', () => {
  const lines = [
    { eid: 7, partid: 1, mtid: 401, adj: -3.5, pri: 1.9 },
    { eid: 7, partid: 2, mtid: 401, adj: 3.5, pri: 1.9 },
    ...total(1.95, 1.87),
    { eid: 8, partid: 1, mtid: 401, adj: -3.5 },
  ]
  // 1.87 is below 1.95, so the Under goes to participant 2, and event 8 drops out because events
  // has no entry for it.
  expect(buildMergedLine(lines, 'HANDICAP', [401, 402], events)).toEqual([
    { eid: 7, partid: 2, realpartid: 15144, format: 'TOTALS', mtid: 402, pri: 1.87, adj: 47 },
    lines[0],
  ])
})

test('on a tie the home side carries the total, and the Over wins equal prices', () => {
  const lines = [1, 2].map((partid) => ({ eid: 7, partid, mtid: 83, pri: 1.9 }))
  const [carried, own] = buildMergedLine([...lines, ...total(1.9, 1.9)], 'DEFAULT', [83, 402], events)
  expect([carried.partid, carried.realpartid, own]).toEqual([1, 15143, lines[1]])
})
