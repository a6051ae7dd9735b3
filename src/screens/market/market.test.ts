/*
 * Checks the logic behind the market screen: folding live lines into held ones, building the
 * header, choosing the shown option and listing the tabs. The folding tests start from one held
 * line, which serves both as best line and as the current line of its book.
 */
import type { LinesByEntry } from 'corvane-data-formatter'
import { getFormattedHeader, selectOption } from './headerTexts'
import { foldLines, getDetailSummary, NO_MARKET } from './marketData'
import { getOrderedTabs } from './tabs'

const OVER = 15143
/**
 * The ids repeat the keys of `detail`: market 9, entry 88, option OVER, then 3 and 4 for the book.
 * The batches below reuse them to reach this place.
 */
const held = { eid: 7, mtid: 9, partid: OVER, entrid: 88, paid: 3, sbid: 4, lineid: 1, tim: 50, sequence: 1, ap: 100 }
const detail: LinesByEntry = {
  9: {
    entityType: 'Player',
    participantType: 'Totals',
    entities: {
      88: { bettingOptions: { [OVER]: { option: { id: OVER }, bestLine: held, currentLines: { 3: { 4: held } } } } },
    },
  },
}
const market = { ...NO_MARKET, detail }

// The expected prices are the best line's, then the current line's. The held line has `tim` 50, so
// a current line at 60 replaces 100 with 130, while one at 1 is dropped although its `lineid`
// differs. A best line at 1 is taken all the same and gives 120.
test.each([
  ['an earlier best line counts', { bestLines: [{ ...held, tim: 1, ap: 120 }] }, [120, 100]],
  ['a later line of a book replaces its own', { currentLines: [{ ...held, tim: 60, ap: 130 }] }, [100, 130]],
  ['an earlier one does not', { currentLines: [{ ...held, tim: 1, lineid: 2, ap: 130 }] }, [100, 100]],
])('%s', (_, batch, prices) => {
  const option = getDetailSummary(foldLines(market, batch).detail)?.bettingOptions[0]
  expect([option?.bestLine?.ap, option?.currentLines?.[3]?.[4]?.ap]).toEqual(prices)
  // Folding has to copy. If it wrote into the shared `detail`, one row would spoil the next.
  expect(detail[9].entities?.[88].bettingOptions?.[OVER].bestLine).toBe(held)
})

test('rows of other players and markets change nothing', () => {
  // One row differs in the entry, the other in the market.
  const others = [
    { ...held, entrid: 89 },
    { ...held, mtid: 10 },
  ]
  // `toBe` asks for the very same object, which is how `foldLines` tells that nothing changed.
  expect(foldLines(market, { bestLines: others, currentLines: others })).toBe(market)
})

test('a market of which the service names no types still has a header', () => {
  // Null and an empty string are the two ways a type is absent here; `getDetailSummary` must fill
  // in both before the formatter sees them.
  const detailSummary = getDetailSummary({ 9: { ...detail[9], entityType: null, participantType: '' } })
  const unused = { optionId: undefined, isProps: true, league: undefined, seasons: {} }
  const texts = { timezone: 'US/Eastern', oddsFormat: 'AMERICAN' }
  const header = getFormattedHeader({
    ...unused,
    ...texts,
    event: { eid: 7 },
    detailSummary,
    market: { mtid: 9, name: 'Hits' },
  })
  expect(header?.marketName).toBe('Hits')
})

test('the shown option: chosen, asked for, the player, the favourite, the first', () => {
  const [first, favourite, player, wanted, chosen] = [1, 2, 3, 4, 5].map((key) => ({
    ...{ key, value: `Option ${key}`, isFavorite: key === 2 },
  }))
  // `chosen` is left out on purpose: it must come back although the list lacks it.
  const options = [first, favourite, player, wanted]
  expect(selectOption(options, { chosen, bettingOptionId: 4, pid: 3 })).toBe(chosen)
  expect(selectOption(options, { bettingOptionId: 4, pid: 3 })).toBe(wanted)
  expect(selectOption(options, { bettingOptionId: 44, pid: 3 })).toBe(player)
  expect(selectOption(options, {})).toBe(favourite)
  // Key 3 is not in this list and its one option is no favourite, so only the last resort is left.
  expect(selectOption([first], { pid: 3 })).toBe(first)
})

test('only totals of a player are analysed', () => {
  const keysOf = (bettingOptionType: string, isPlayerProps?: boolean) =>
    getOrderedTabs({ mtid: 1, bettingOptionType }, isPlayerProps).map(({ key }) => key)
  expect(keysOf('TOTALS', true)).toEqual(['oddsTab', 'analysisTab'])
  // The first call lacks the player flag, the second has another type; either is enough to hide
  // the analysis.
  expect([keysOf('TOTALS'), keysOf('YESNO', true)]).toEqual([['oddsTab'], ['oddsTab']])
})
