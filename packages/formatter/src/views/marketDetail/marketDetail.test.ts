/*
 * Tests the odds grid, the header and the card list through the public index of the folder. The
 * cases share option, book and argument fixtures and override only what they are about, so a
 * changed default can alter the expected values of several tests. The expected labels and orders
 * also depend on the core helpers for odds, dates and names, which run for real here.
 */
import type { LineRecord } from '../../wire'
import type { MarketBettingOption, MarketParticipant } from '../lineUpdates'
import { getMarketCardList, getMarketDetailHeaderData, getMarketDetailOddsGrid } from '.'

/**
 * In the Over and Under case the options differ only by id and what is derived from it, so the
 * expected order has to come from these ids.
 */
const OVER = 15143
const UNDER = 15144
const DRAW = 15145

/**
 * Only id 2 is a favourite. `fields` are spread last and can replace the generated name, and
 * passing null as `bestLine` really gives an unpriced option, because the default applies to
 * undefined alone.
 */
const option = (
  id: number,
  fields: MarketParticipant = {},
  bestLine: LineRecord | null = { pri: 2.5, ap: 150, paid: 1, lineid: id },
): MarketBettingOption => ({ option: { id, name: `Option ${id}`, ...fields }, bestLine, isFavorite: id === 2 })
const home = option(1, { ih: true, name: 'Home', abbr: 'HOM' })
const away = option(2, { ih: false, name: 'Away', abbr: 'AWY' })
/**
 * The grid reads `nam` and a nested picture, whereas the card test below passes books with a plain
 * `name` and `image`.
 */
const book = { paid: 1, sbid: 3, nam: 'Book', affiliate: 'link', image: { sizes: { original: 'logo' } } }

/**
 * The options start as draw, home, away, an order that none of the cases expects, so a grid that
 * did not sort would fail.
 */
const gridArguments = {
  spid: 4,
  market: { marketGroup: 'event', settings: { format: 'TOTALS' } },
  entityType: 'Event',
  participantType: 'Team',
  oddsFormat: 'American',
  bettingOptions: [option(DRAW, { name: 'Draw' }), home, away],
  sportsbooks: [book],
}
const idsOf = (args: object) =>
  getMarketDetailOddsGrid({ ...gridArguments, ...args }).formattedBettingOptions.map(({ id }) => id)

describe('the odds grid', () => {
  // Prices -110, 200 and none give the ids 9, 8, 7. With four options, one above the limit for
  // showing them side by side, only favourite 2 remains, or option 4 when `optionId` asks for it.
  test.each<[string, object, number[]]>([
    ['American sports list the away side first', {}, [2, 1, DRAW]],
    ['soccer lists the home side first', { spid: 2 }, [1, 2, DRAW]],
    [
      'Over comes before Under',
      { participantType: 'Totals', bettingOptions: [option(UNDER), option(OVER)] },
      [OVER, UNDER],
    ],
    [
      'players go by price, those without one last',
      {
        participantType: 'Player',
        bettingOptions: [option(7, {}, null), option(8, {}, { ap: 200 }), option(9, {}, { ap: -110 })],
      },
      [9, 8, 7],
    ],
    [
      'of more than three options only the favourites are shown',
      { entityType: 'League', bettingOptions: [1, 2, 3, 4].map((id) => option(id)) },
      [2],
    ],
    [
      'or the one that was chosen',
      { entityType: 'League', optionId: 4, bettingOptions: [1, 2, 3, 4].map((id) => option(id)) },
      [4],
    ],
  ])('%s', (_, args, ids) => expect(idsOf(args)).toEqual(ids))

  test('a sportsbook has a row when it prices an option', () => {
    // The adjustment 45.5 and the price -200 make up the expected label "o45½ -200"; `pri` does
    // not appear in it.
    const line = { pri: 1.5, ap: -200, adj: 45.5, partid: OVER, tim: 9 }
    const grid = getMarketDetailOddsGrid({
      ...gridArguments,
      participantType: 'Totals',
      bettingOptions: [{ ...option(OVER), currentLines: { 1: { 3: line } } }, option(UNDER, {}, null)],
      sportsbooks: [book, { ...book, paid: 2 }],
    })
    // Comparing the whole list also proves that the book with `paid` 2, which has no lines, gets
    // no row. The unpriced option keeps a "-" cell, so cells still line up with the options.
    expect(grid.currentLines).toEqual([
      {
        paid: 1,
        sportsbookName: 'Book',
        sportsbookLink: 'link',
        sportsbookImage: 'logo',
        lines: [{ label: 'o45½ -200', raw: line, lastUpdate: 9 }, { label: '-' }],
      },
    ])
    // Best lines come from the fixture's `bestLine` with price 150, not from the -200 line of the
    // book.
    expect(grid.bestLines.map(({ label, sportsbookName }) => [label, sportsbookName])).toEqual([
      ['+150', 'Book'],
      ['-', undefined],
    ])
  })
})

describe('the header', () => {
  // The market name holds "$&", which `String.replace` would read in a replacement text as the
  // matched part; it must come out unchanged. The event starts at 00:30 UTC on 14 January, which
  // is 19:30 on the 13th in US/Eastern, so the expected date shifts by a day along with the hour.
  const describeMarket = (marketGroupHeader: string, entity: MarketParticipant, marketGroup = 'player') =>
    getMarketDetailHeaderData({
      ...gridArguments,
      market: { name: 'Total $& Points', marketGroup, marketGroupHeader },
      event: {
        dt: Date.UTC(2024, 0, 14, 0, 30),
        seid: 5,
        spid: 4,
        participants: [
          { partid: 1, ih: true, source: { pid: 11, fn: 'Cleo', lnam: 'Day', abbr: 'HOM' } },
          { partid: 2, ih: false, source: { pid: 12, fn: 'Eva', lnam: 'Fox', abbr: 'AWY' } },
        ],
      },
      entity,
      timezone: 'US/Eastern',
      seasonsWithEventGroup: { 5: { fullSenam: '2023/24' } },
    }).propsEventDescription

  // Picture tokens must vanish without leaving a leading space.
  test.each([
    ['$playerHeadshot $playerName - $marketName', 'player', 'Ada Vale - Total $& Points'],
    ['$teamLogo $teamName $season', 'team', 'Ada Vale 2023/24'],
    ['$shortEventDescription', 'playerTeam', 'Cleo Day vs Eva Fox - SAT 01/13 7:30 PM'],
  ])('%s of a %s market is filled', (template, group, text) => {
    // The entity has no `nam`, so the team template shows the player's full name instead.
    expect(describeMarket(template, { fn: 'Ada', lnam: 'Vale' }, group)).toBe(text)
  })

  // Two options would normally stand side by side; the 'eventPlayer' group is what fills the
  // dropdown here.
  test('several players are offered by initial-free names in text order', () => {
    const players = [option(1, { fn: 'Zoe', lnam: 'Ash' }), option(2, { fn: 'Ada', lnam: 'Vale' })]
    const header = getMarketDetailHeaderData({
      ...gridArguments,
      market: { marketGroup: 'eventPlayer' },
      participantType: 'Player',
      bettingOptions: players,
      event: {},
      entity: {},
      timezone: 'US/Eastern',
      seasonsWithEventGroup: {},
    })
    expect(header.dropdownOptionsData.map(({ value }) => value)).toEqual(['Ada Vale', 'Zoe Ash'])
    // No `optionId` is given, so the favourite with id 2, Ada Vale, supplies the short name and
    // the price.
    expect(header).toMatchObject({ bettingOptionShortName: 'A. Vale', favoriteLineLabel: '+150' })
  })
})

// Entity 4 has no best line and market 10 has no entry, so neither may produce a card.
test('each entity with a best line gets a card, titled by its team', () => {
  const entities = {
    20: { entity: { id: 20, name: 'Hawks', image: 'hawks' }, booksCounter: 4, bettingOptions: { 1: home, 2: away } },
    3: { entity: { id: 3, name: 'Owls' }, bettingOptions: { 1: home } },
    4: { entity: { id: 4, name: 'Unpriced' }, bettingOptions: { 1: option(1, {}, null) } },
  }
  const cards = getMarketCardList({
    spid: 4,
    markets: [{ mtid: 9, name: 'Wins' }, { mtid: 10 }],
    oddsFormat: 'American',
    sportsbooks: [{ paid: 1, name: 'Book', image: 'logo' }],
    linesByEntry: { 9: { entityType: 'Team', participantType: 'Team', entities } },
    bettingImagesByID: { home: 'home', away: 'away', fallback: 'none' },
  })
  // Key 3 is visited before key 20, which puts the Owls first although they are written second.
  expect(cards.map(({ marketTitle }) => marketTitle)).toEqual(['Owls Wins', 'Hawks Wins'])
  expect(cards[1]).toMatchObject({ booksCounter: 4, favoriteLineid: 2, favoriteOptionid: 2 })
  // The home option leads on this card, while the grid case with the same `spid` but entity type
  // 'Event' puts the away side first.
  expect(cards[1].bettingOptions[0]).toMatchObject({
    sportsbookName: 'Book',
    sportsbookAffiliate: null,
    bettingOptionShortName: 'HOM',
    bettingOptionLine: { label: '+150', lineid: 1 },
    bettingOptionImage: { type: 'team', image: 'home', name: 'Home', fallbackImage: 'none' },
  })
})

test('a doubles pair is named by both players', () => {
  // One player carries the name fields directly and the other under `source`, and both shapes must
  // be read. The small "ada" checks that the initial becomes a capital, and Foxley is expected
  // before Vale although given second.
  const pair = option(1, { participants: [{ fn: 'ada', lnam: 'Vale' }, { source: { fn: 'Eva', lnam: 'Foxley' } }] })
  const grid = getMarketDetailOddsGrid({ ...gridArguments, spid: 8, bettingOptions: [pair] })
  expect(grid.formattedBettingOptions).toEqual([{ id: 1, name: 'E. Foxley / A. Vale', shortName: 'Fox / Val' }])
})
