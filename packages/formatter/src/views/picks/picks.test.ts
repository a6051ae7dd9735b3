/*
 * Runs the pick formatters on one fixed event and on rows shaped like the service's statistics.
 * The `row` and `picks` helpers build those rows, and each test then passes them to the average
 * lines, to a single card or to the list of cards. The tests mostly vary the spread and the side
 * it belongs to, because the cover check depends on both. The rest deal with pushes, open lines,
 * absent picks, and the filter and order of lists.
 */
import type { EventRecord, StatisticRow } from '../../wire'
import { formatterAverageLines, formatterBasicPicksEvent, formatterBasicPicksEvents, formatterPicksEvents } from '.'

/**
 * Market ids are texts here because statistic rows carry them in `idty`; the consensus rows below
 * use the same ids as numbers in `mtid`.
 */
const [SPREAD, MONEY, TOTAL] = ['401', '83', '402']
const [AWAY, HOME] = [2, 1]

/**
 * Half past midnight UTC on 14 January is still the evening of the 13th in US/Eastern, so a card
 * that ignores the timezone shows the wrong day. The home team is listed first although cards put
 * the away team on top, which shows that the order is worked out and not copied.
 */
const event: EventRecord = {
  eid: 5,
  es: 'scheduled',
  dt: Date.UTC(2024, 0, 14, 0, 30),
  lid: 16,
  spid: 4,
  participants: [
    { partid: HOME, ih: true, source: { nam: 'Owls' } },
    { partid: AWAY, ih: false, source: { nam: 'Hawks', imageurl: 'hawks.png' } },
  ],
}
const row = (idty: string, stat: string, val: string, partid?: number): StatisticRow => ({
  idty,
  stat,
  val,
  partid,
  paid: 3,
})
/**
 * Scores are given away team first. The total stays in last place because the list test cuts it
 * off with `slice(0, -1)` to get an event that lacks one pick.
 */
const picks = (spread: string, side = AWAY, scores = [24, 21]) => [
  row('0', 'roadscore', `${scores[0]}`, AWAY),
  row('0', 'homescore', `${scores[1]}`, HOME),
  row('0', 'totalScore', '45'),
  row('0', 'rank', '7', AWAY),
  row(SPREAD, 'modalline', spread, side),
  row(SPREAD, 'event-winner-spreadline', spread, side),
  row(MONEY, 'modalline', '-150', AWAY),
  row(TOTAL, 'modalline-over', '44.5'),
]

test('the picks of the three main markets', () => {
  const lines = formatterAverageLines(picks('-3.5'), event.participants, 16, { 3: 'Book' }, { over: 'O' })
  expect(lines).toEqual({
    spread: {
      paid: 3,
      type: 'team',
      book: 'Book',
      value: '-3½',
      team: { name: 'Hawks', imageUrl: 'hawks.png', isHome: false, partid: AWAY },
    },
    moneyline: expect.objectContaining({ value: '-150' }),
    total: { paid: 3, type: 'over', book: 'Book', value: '44½', team: 'O' },
  })
  expect(formatterAverageLines([], event.participants, 16)).toEqual({})
})

test('a push counts before a side and has no line', () => {
  // The push row follows the ordinary spread row, so taking the first match would give the wrong
  // result.
  const rows = [
    row(SPREAD, 'modalline', '-3', AWAY),
    row(SPREAD, 'modalline-push', '3'),
    row(TOTAL, 'modalline-push', '44'),
  ]
  const lines = formatterAverageLines(rows, event.participants, 16, null, { push: 'P' })
  expect(lines.spread).toMatchObject({ type: 'push', value: '-', team: 'P', book: null })
  expect(lines.total).toMatchObject({ type: 'push', value: '-', team: 'P' })
  expect(lines.moneyline).toMatchObject({ value: '-', team: null })
})

test.each<[string, number, boolean, string]>([
  ['-2.5', AWAY, false, '-2½'],
  ['-3', AWAY, true, '-3'],
  ['3.5', HOME, false, '+3½'],
  ['3', HOME, true, '+3'],
  ['0', AWAY, false, 'PK'],
])('a spread of %s is covered by more than a tie', (spread, side, isNotCover, avgSpreadLine) => {
  // The spread is added to the score of the side it belongs to. Away at -2.5 gives 21.5 against 21
  // and covers, while -3 gives 21 against 21, a tie that counts as not covered. Home at +3.5 gives
  // 24.5 against 24, and +3 gives 24 against 24.
  const card = formatterBasicPicksEvent({ event, timezone: 'US/Eastern', picksStats: { stats: picks(spread, side) } })
  expect(card.picksInformation).toEqual({
    isDraw: false,
    winningParticipant: 'Hawks',
    isNotCover,
    avgSpreadLine,
    totalLineResult: 'Over',
    avgTotalLine: '44½',
  })
  expect(card).toMatchObject({
    event: { day: 'SAT 01/13', time: '7:30 PM' },
    predictedScores: { topScore: 24, bottomScore: 21 },
    predictedScoresTotal: 45,
  })
})

test('a line that the service leaves open is no number', () => {
  const rows = [
    row(SPREAD, 'modalline', '-', AWAY),
    row(MONEY, 'modalline', '-', AWAY),
    row(TOTAL, 'modalline-over', '-'),
  ]
  const lines = formatterAverageLines(rows, event.participants, 16)
  expect(Object.values(lines).map(({ value }) => value)).toEqual(['-', '-', '-'])
})

test('an event without picks still has a card', () => {
  // The missing scores are NaN, and a comparison with NaN is false, hence `isNotCover: false`.
  const card = formatterBasicPicksEvent({ event })
  expect(card.picksInformation).toMatchObject({ isNotCover: false, avgSpreadLine: '-', avgTotalLine: '-' })
  expect(formatterBasicPicksEvent({ event: {} })).toEqual({})
})

test('lists hold the events with every pick, favourites first', () => {
  const events = [event, { ...event, eid: 6, es: 'in-progress' }, { ...event, eid: 7 }]
  // 61.6 rounds to 62, so the other side has to show 38 and not its own 40. The total has a row
  // for one side alone, which keeps its 45.
  const consensus = [
    { partid: AWAY, mtid: 401, perc: 61.6 },
    { partid: HOME, mtid: 401, perc: 40 },
    { partid: 15144, mtid: 402, perc: 45 },
  ]
  // One eid is a text, which still has to find its event. Event 6 has no consensus, and event 7
  // lacks the total.
  const args = {
    events,
    favoriteEids: [6],
    picksStats: [
      { eid: '5', stats: picks('-3'), consensus },
      { eid: 6, stats: picks('-3') },
      { eid: 7, stats: picks('-3').slice(0, -1) },
    ],
  }
  // Event 6 leads as a favourite even though it is in progress and event 5 is scheduled; event 7
  // is filtered out.
  expect(formatterBasicPicksEvents(args).map((card) => card.event.eid)).toEqual([6, 5])
  expect(formatterPicksEvents({ ...args, filterPicksEvents: false })).toHaveLength(3)
  expect(formatterPicksEvents(args)[1]).toMatchObject({
    consensusLines: {
      top: { spread: '62%', moneyline: '-', total: '-' },
      bottom: { spread: '38%', moneyline: '-', total: 'u45%' },
    },
    rankingTeams: { top: '7', bottom: '-' },
  })
})
