/*
 * Runs validateConsensus over a table of single-event cases, then over several events at once to
 * check their order. Small builders make an event and its rows from pairs of side and percentage,
 * and the table's rows and event share the id 7. Results are cut down to the ids and texts
 * compared, so other fields of a row can change without failing a case.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { validateConsensus } from './validateConsensus'

const [HOME, AWAY, OVER, UNDER, DRAW] = [1, 2, 15143, 15144, 15145]

/**
 * Away stands before home, so home has to be found by its `ih` flag and not by its position.
 */
const event = (eid: number, isDrawEvent = false): EventRecord => ({
  eid,
  isDrawEvent,
  participants: [{ partid: AWAY }, { partid: HOME, ih: true }, { partid: DRAW }],
})

type Side = [partid: number, perc?: number | string]
const toRows = (sides: Side[], eid = 7) => sides.map(([partid, perc]) => ({ eid, partid, perc }))

test.each<[string, boolean, Side[], Side[]]>([
  [
    'completes a side and makes the draw',
    true,
    [[HOME, 60], [AWAY]],
    [
      [HOME, '60'],
      [AWAY, '40'],
      [DRAW, '0'],
    ],
  ],
  [
    'fractions',
    true,
    [
      [HOME, 45.5],
      [AWAY, 40.25],
    ],
    [
      [HOME, '45.50'],
      [AWAY, '40.25'],
      [DRAW, '14.25'],
    ],
  ],
  [
    'texts stay, and count by their value',
    false,
    [[HOME, '33.3'], [AWAY]],
    [
      [HOME, '33.3'],
      [AWAY, '66.70'],
    ],
  ],
  [
    'rounds to a whole number',
    false,
    [
      [HOME, 12.999],
      [AWAY, 87],
    ],
    [
      [HOME, '13'],
      [AWAY, '87'],
    ],
  ],
  [
    'over and under',
    false,
    [
      [OVER, 55],
      [UNDER, 45],
      [HOME, 3],
    ],
    [
      [OVER, '55'],
      [UNDER, '45'],
    ],
  ],
  [
    'nobody has bet',
    true,
    [
      [HOME, 0],
      [AWAY, 0],
    ],
    [],
  ],
  [
    'all have bet on the draw',
    true,
    [
      [HOME, 0],
      [AWAY, 0],
      [DRAW, 40],
    ],
    [
      [HOME, '0'],
      [AWAY, '0'],
      [DRAW, '40'],
    ],
  ],
  [
    'one side alone is no pair',
    true,
    [
      [HOME, 60],
      [DRAW, 10],
    ],
    [],
  ],
  [
    'the first row of a side counts',
    false,
    [
      [HOME, 60],
      [HOME, 1],
      [AWAY, 40],
    ],
    [
      [HOME, '60'],
      [AWAY, '40'],
    ],
  ],
])('%s', (_, isDrawEvent, sides, expected) => {
  const rows = validateConsensus(toRows(sides), [event(7, isDrawEvent)])
  expect(rows.map(({ partid, perc }) => [partid, perc])).toEqual(expected)
})

test('rows come by event in ascending order; an unknown event has only its totals', () => {
  // Event 9 comes before event 8, so ascending order can't be mistaken for order of arrival. The
  // null has to be skipped.
  const rows = [
    ...toRows(
      [
        [HOME, 60],
        [AWAY, 40],
      ],
      9,
    ),
    ...toRows(
      [
        [OVER, 5],
        [UNDER, 95],
      ],
      8,
    ),
    null as never,
  ]
  // Event 3 has no record to tell which side is home, and no totals to fall back on, so it drops
  // out. Event 8 has no record either but lives on its totals, and the last argument gives it a
  // draw row of 100 - 5 - 95 = 0.
  const valid = validateConsensus(
    [
      ...rows,
      ...toRows(
        [
          [HOME, 1],
          [AWAY, 99],
        ],
        3,
      ),
    ],
    [event(9)],
    true,
  )
  expect(valid.map(({ eid, partid }) => [eid, partid])).toEqual([
    [8, OVER],
    [8, UNDER],
    [8, DRAW],
    [9, HOME],
    [9, AWAY],
    [9, DRAW],
  ])
})
