/*
 * Checks the bet log table built from a team's games: how they split into upcoming and played,
 * what a row says of its line, and when the header gets a button. The builders give working
 * defaults, and each test changes only the fields it is about.
 */
import { formatMarketResultsForBetLogTable, type MarketResult, type SettledLine } from './marketResults'

const line = (lineid: number, fields: Partial<SettledLine> = {}): SettledLine => ({
  lineid,
  partid: 15143,
  paid: 3,
  pri: 1.91,
  ap: -110,
  adj: 7.5,
  ...fields,
})

/**
 * The event id is also the day in September 2024, so game 1 is played before game 3.
 */
const game = (eid: number, es: string, ...marketResults: SettledLine[]): MarketResult => ({
  eid,
  es,
  spid: 5,
  dt: Date.UTC(2024, 8, eid, 17),
  eventGroup: { nam: 'Week 1', parentname: 'REG' },
  participants: [
    { partid: 1, ih: true, source: { tmid: 10, nam: 'Home', nn: 'Team', abbr: 'HOM' } },
    { partid: 2, ih: false, source: { tmid: 20, nam: 'Away', nn: 'Team', abbr: 'AWY' } },
  ],
  scores: [],
  marketResults,
})

/**
 * The options come last and replace the defaults, so a test can also take something away, such as
 * the sportsbooks.
 */
const build = (marketResults: MarketResult[], options = {}) =>
  formatMarketResultsForBetLogTable({
    lid: 5,
    market: { format: 'TOTALS' },
    timezone: 'US/Eastern',
    oddsFormat: 'American',
    sportsbooks: [{ paid: 3, image: 'logo', affiliate: 'https://book.example' }],
    onPressLine: () => () => {},
    onPressGoBet: () => () => {},
    tmid: 10,
    marketResults,
    ...options,
  })

test('the next game stands apart from the played ones, each in the given order', () => {
  const table = build([
    game(3, 'complete', line(1, { result: 'Push', resultValue: 7 })),
    game(9, 'scheduled', line(2)),
    game(1, 'complete'),
  ])
  expect(table.upcomingGame).toMatchObject({
    header: { title: 'UPCOMING GAME', button: { label: 'GO BET' } },
    data: [
      {
        opponentSeparator: 'vs',
        opponent: { name: 'AWY' },
        line: { label: 'o7½ -110', lineid: 2, bettingOptionId: 15143, onPress: expect.any(Function) },
        sportsbook: { logo: 'logo' },
      },
    ],
  })
  // Game 3 comes first though game 1 was played earlier: the rows keep the order of the input.
  const [pushed, unpriced] = table.historicalResults?.data ?? []
  expect(pushed).toMatchObject({ result: 'pushResult', stat: 7, line: { onPress: null } })
  expect(unpriced).toMatchObject({ result: '' })
  // A game without a line still has its row, and the key is absent rather than undefined.
  expect(unpriced).not.toHaveProperty('line')
})

test('a line without a price is not available', () => {
  const table = build([game(1, 'in-progress', line(1, { pri: null, adj: null }))])
  // A game in progress counts as upcoming, so its row stands in the upper section and no
  // historical one is built.
  expect(table.upcomingGame?.data[0].line?.label).toBe('N/A')
  expect(table).not.toHaveProperty('historicalResults')
})

test('the button analyses the line only when a handler is there', () => {
  const analyze = { usingAnalyzeLink: true, onPressAnalyze: () => () => {} }
  const buttonOf = (options: object) =>
    build([game(1, 'scheduled', line(1))], options).upcomingGame?.header.button?.label
  expect(buttonOf(analyze)).toBe('ANALYZE')
  // Without its handler the analyze button is left out, and the header doesn't go back to "GO BET"
  // although a sportsbook is there.
  expect(buttonOf({ usingAnalyzeLink: true })).toBeUndefined()
  // With no sportsbook the row has no affiliate address, and "GO BET" has nothing to open.
  expect(buttonOf({ sportsbooks: [] })).toBeUndefined()
})
