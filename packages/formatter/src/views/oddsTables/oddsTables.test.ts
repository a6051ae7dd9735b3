/*
 * Exercises the four table builders through the folder's index with one event of two teams. The
 * first pair is tested for headings and lines per sportsbook, the second for options with a best
 * line and the lines of each account. The sample lines share one sportsbook, account and spread,
 * and differ only in side, market and price.
 */
import { getFuturesTableFormatV2, getHeaderTableFormat, getOddsTableFormat, getOddsTableFormatV2 } from '.'

const side = (partid: number, ih: boolean, nam: string) => ({
  partid,
  ih,
  source: { nam, abbr: nam[0], imageurl: nam },
})
/**
 * The home team is listed first on purpose: the game tables must put the away Hawks first, while
 * futures must keep this order.
 */
const event = { eid: 5, spid: 4, participants: [side(1, true, 'Owls'), side(2, false, 'Hawks')] }
const line = (partid: number, mtid: number, ap: number) => ({
  sbid: 7,
  paid: 1,
  partid,
  mtid,
  ap,
  pri: 2,
  adj: 3.5,
  tim: 9,
})

// An empty argument record exercises the defaults for both the event and the market groups.
test('without an event the columns stand for away and home in every period', () => {
  const header = getHeaderTableFormat({})
  expect(Object.keys(header)).toEqual(['1', '2', '3', '4', '5', '6', '7'])
  expect(
    header[2].map(({ mtid, name, format, participants }) => [
      mtid,
      name,
      format,
      ...participants.map((each) => each.name),
    ]),
  ).toEqual([
    [397, 'Spread', 'HANDICAP', 'Away', 'Home'],
    [91, 'Money', 'DEFAULT', 'Away', 'Home'],
    [398, 'Total', 'TOTALS', 'Over', 'Under'],
  ])
})

test('every sportsbook has its first line for each side', () => {
  const table = getOddsTableFormat({
    event,
    oddsFormat: 'American',
    sportsbooks: [{ sbid: 7 }, { sbid: 8 }],
    lines: [line(2, 401, -110), line(2, 401, -500)],
  })
  // Both sample lines are for side 2 in market 401, so this shows that the first, -110, is kept
  // and -500 ignored.
  const [hawks, owls] = table[1][7][0].participants
  expect(hawks).toMatchObject({
    name: 'Hawks',
    line: { label: '+3½ -110', price: '-110', spread: '+3½', lastUpdate: 9 },
  })
  expect(owls.line).toMatchObject({ label: '-', raw: {} })
  // Sportsbook 8 has no line at all, yet its markets and participants are present.
  expect(table[7][8][2].participants.map((each) => each.line.label)).toEqual(['-', '-'])
})

/**
 * The best price of 120 differs from the current 110, so a mix-up of the two lists would show in
 * the labels.
 */
const options = {
  event,
  oddsFormat: 'American',
  sportsbooks: [{ paid: 1, nam: 'Book' }],
  fallbackLogosByPartid: {},
  lines: { bestLines: [line(2, 401, 120), line(15143, 402, -105)], currentLines: [line(2, 401, 110)] },
  marketGroups: [
    {
      mtgid: 1,
      name: 'Futures',
      marketTypes: [
        { mtid: 401, name: 'Spread', format: 'HANDICAP' },
        { mtid: 402, name: 'Total', format: 'TOTALS' },
      ],
    },
  ],
}

test('a game has its options by market, with the best and every book line', () => {
  const [spread, total] = getOddsTableFormatV2(options)[1]
  expect(spread).toMatchObject({ id: 401, eid: 5, header: { title: 'Spread' } })
  // The id joins participant 2 and market 401, and the name is the abbreviation, not "Hawks".
  expect(spread.options[0]).toMatchObject({
    id: '2-401',
    name: 'H',
    logo: 'Hawks',
    bestLine: { label: '+3½ +120', sportsbookName: 'Book' },
    lines: { 1: { label: '+3½ +110', lastUpdate: 9 } },
  })
  // An option without lines keeps its place, with an empty raw line and no sportsbook name.
  expect(spread.options[1]).toMatchObject({ bestLine: { label: '-', raw: {}, sportsbookName: '' }, lines: {} })
  expect(total.options.map(({ name, bestLine }) => [name, bestLine.label])).toEqual([
    ['Over', 'o3½ -105'],
    ['Under', '-'],
  ])
})

test('futures have the participants as they come, by the group name', () => {
  // The group is named "Futures", and the result is keyed in lower case.
  const { futures } = getFuturesTableFormatV2(options)
  expect(futures[0].options.map(({ name }) => name)).toEqual(['Owls', 'Hawks'])
  // Without an event the market is still there; only its options are empty.
  expect(getFuturesTableFormatV2({ ...options, event: undefined }).futures[0].options).toEqual([])
})
