/*
 * Checks the grid row of one finished event under different markets. The shared `event` has the
 * away side winning 21 to 17; `line` makes a price record and `getRow` replaces single fields of
 * the event, so each test states just what differs. The cases cover duplicate lines, totals,
 * merged markets, live lines, consensus rounding and missing scores.
 */
import { getEventGridFormat, type EventWithLines, type GridMarket } from './eventGridRow'

/**
 * The last two ids stand for betting options, not teams, so lines of a total cannot be found by a
 * team's id.
 */
const [HOME, AWAY, OVER, UNDER] = [1, 2, 15143, 15144]

const event: EventWithLines = {
  eid: 5,
  dt: Date.UTC(2021, 8, 12, 17),
  lid: 16,
  spid: 4,
  es: 'complete',
  participants: [
    { partid: HOME, ih: true, source: { nam: 'Owls' } },
    { partid: AWAY, ih: false, source: { nam: 'Hawks' } },
  ],
  scores: [
    { partid: HOME, pn: 1, val: '17' },
    { partid: AWAY, pn: 1, val: '21' },
  ],
}
/**
 * The given fields come last and win over the defaults, which read as "+3½ -110" for a handicap.
 */
const line = (partid: number, mtid: number, fields: object = {}) => ({
  partid,
  mtid,
  paid: 1,
  pri: 1.9,
  ap: -110,
  adj: 3.5,
  ...fields,
})
const getRow = (market: GridMarket, fields: Partial<EventWithLines>) =>
  getEventGridFormat({ market, oddsFormat: 'American', event: { ...event, ...fields } })

test('lines, score and winner of each side', () => {
  // Of two best lines for the same side the first counts, so the price of 900 must not show. The
  // second current line has another `paid` and therefore gets a cell of its own.
  const row = getRow(
    { mtid: 401, format: 'HANDICAP' },
    {
      bestLines: [line(AWAY, 401), line(AWAY, 401, { ap: 900 })],
      openingLines: [line(HOME, 401, { adj: -3 })],
      currentLines: [line(AWAY, 401), line(AWAY, 401, { paid: 2, ap: 100 })],
    },
  )
  const [away, home] = row.participants
  // Months count from 0 in Date.UTC, so 8 is September. 17:00 UTC reads as 1:00 PM because no
  // timezone is passed and the default applies.
  expect(row).toMatchObject({ es: 'complete', day: 'SUN 09/12', time: '1:00 PM' })
  expect(away).toMatchObject({ name: 'Hawks', score: 21, isWinner: true, bestLine: { label: '+3½ -110' } })
  expect(Object.values(away.lines).map(({ label }) => label)).toEqual(['+3½ -110', '+3½ +100'])
  expect(home).toMatchObject({
    score: 17,
    isWinning: false,
    opener: { label: '-3 -110' },
    bestLine: { label: '-' },
    lines: {},
  })
})

// Over shows the first team's 21 and Under the second team's 17, though their lines are filed
// under the option ids.
test('a total has lines by option and results by team; its format may stand in the settings', () => {
  const row = getRow({ settings: { mtid: 402, format: 'TOTALS' } }, { bestLines: [line(OVER, 402), line(UNDER, 402)] })
  expect(
    row.participants.map(({ partid, score, isWinner, bestLine }) => [partid, score, isWinner, bestLine.label]),
  ).toEqual([
    [OVER, 21, true, 'o3½ -110'],
    [UNDER, 17, false, 'u3½ -110'],
  ])
})

test('a merged market gives the underdog the total', () => {
  const lines = [
    line(HOME, 401, { adj: -3.5 }),
    line(AWAY, 401),
    line(OVER, 402, { adj: 45 }),
    line(UNDER, 402, { adj: 45, pri: 2 }),
  ]
  const row = getRow(
    { name: 'Merged', mtid: [401, 402], format: 'HANDICAP' },
    { es: 'in-progress', bestLines: lines, currentLines: lines, liveLines: lines.slice(0, 1) },
  )
  // The home side lays 3½ and keeps its handicap. The away side would show +3½ but gets the total
  // of 45 instead, both as best line and in the book's cell.
  const [away, home] = row.participants
  expect([away.bestLine.label, home.bestLine.label]).toEqual(['o45 -110', '-3½ -110'])
  expect([away.lines[1].label, home.lines[1].label]).toEqual(['o45 -110', '-3½ -110'])
})

test('only a live event shows its live line', () => {
  const market = { mtid: 83 }
  const liveLines = [line(AWAY, 83, { iof: true })]
  const [away, home] = getRow(market, { es: 'in-progress', liveLines }).participants
  // A line that is off still shows its price; the flag tells the two states apart.
  expect(away.liveLines).toEqual({
    isLiveLine: true,
    showLiveLine: true,
    liveLinesLabel: '-110',
    liveLine: '-110',
    isLiveLineOff: true,
  })
  expect(home.liveLines).toMatchObject({ showLiveLine: false, liveLine: '-' })
  expect(getRow(market, { es: 'scheduled', liveLines }).participants[0].liveLines).toMatchObject({
    showLiveLine: false,
    liveLine: '-',
    isLiveLineOff: false,
  })
})

// 60.4 rounds to 60 and leaves 40. With a row for the home side alone, the away side counts as 0
// and the home side gets the remaining 100, not its own 70.
test.each([
  [
    [
      { partid: AWAY, perc: 60.4 },
      { partid: HOME, perc: 39.6 },
    ],
    ['60%', '40%'],
  ],
  [[{ partid: HOME, perc: 70 }], ['0%', '100%']],
  [[{ partid: AWAY, perc: 70 }], ['70%', '30%']],
  [[], ['-', '-']],
])('consensus %j adds up to 100', (consensus, labels) => {
  expect(getRow({ mtid: 83 }, { consensus }).participants.map((side) => side.consensus.label)).toEqual(labels)
})

test('a retired match without scores shows 0', () => {
  // With an empty score list the 0 can come from nothing but the default for the status.
  const row = getRow({ mtid: 126 }, { spid: 8, es: 'retired', scores: [] })
  expect(row.participants.map(({ score }) => score)).toEqual([0, 0])
})
