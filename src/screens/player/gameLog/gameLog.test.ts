/*
 * Checks how the game log finds its markets and seasons: the default by position, the seasons
 * asked for, the options offered and what happens when the service gives no answer. The position
 * and season rules run on the league ids and, for the defaults, on the built-in routing. The
 * request for a player's markets is a mock, armed for one call at a time.
 */
import { getPlayerMarkets } from '@/services/eventData/details'
import { builtInRouting } from '@/services/routing/builtInRouting'
import type { Season } from '@/state/slices/seasonsReducer'
import { getDefaultMarket, getMarketOptions, getSeasonOptions, listAskedSeasons, listTotals } from './options'
import { loadSeasonMarkets } from './useHistory'

// Jest lifts this above the imports, so the modules under test already load with the mock.
jest.mock('@/services/eventData/details', () => ({ getPlayerMarkets: jest.fn() }))

const [NFL, NBA, MLB, NHL] = [16, 5, 3, 7]
/**
 * Goes through `listTotals` as the screen does, so the expected names must exist in the built-in
 * configs.
 */
const totalsOf = (lid: number) => listTotals(Object.values(builtInRouting).find((league) => league.lid === lid))

// Each row names the league, the sport, the position id and the market expected. Positions 41 and
// 5 share one market.
test.each([
  ['quarterback', NFL, 4, 7, 'Passing Yards Over/Under'],
  ['running back', NFL, 4, 35, 'Rushing Yards Over/Under'],
  ['wide receiver', NFL, 4, 41, 'Receiving Yards Over/Under'],
  ['tight end', NFL, 4, 5, 'Receiving Yards Over/Under'],
  ['linebacker', NFL, 4, 17, 'Tackles Over/Under'],
  ['basketball player', NBA, 5, 51, 'Points Over/Under'],
  ['pitcher', MLB, 3, 31, 'Total Strikeouts'],
  ['catcher', MLB, 3, 61, 'Total Hits'],
])('a %s starts with the market of his position', (_, lid, spid, position, name) => {
  // The options are empty, so the name can come only from the position and the league's markets.
  const choose = (teamRoster: object) => getDefaultMarket([], totalsOf(lid), { spid, teamRoster })?.value
  expect(choose({ ppid: position, depthChart: [] })).toBe(name)
  // Where he plays counts more than what he was signed for.
  expect(choose({ ppid: 99, depthChart: [{ pposid: position }] })).toBe(name)
})

test('in other sports the first market by name is chosen', () => {
  // Shots stands first and has the lower id, so getting Assists shows that the name decides.
  const markets = [
    { mtid: 2, name: 'Shots', format: 'TOTALS' },
    { mtid: 3, name: 'Assists', format: 'TOTALS' },
  ]
  const options = getMarketOptions([{ seid: 1, mtids: [2, 3] }], { key: 1, value: '' }, markets)
  const assists = { key: 3, value: 'Assists' }
  expect(getDefaultMarket(options, markets, { spid: 6, teamRoster: null })).toEqual(assists)
  // A basketball league without "Points".
  expect(getDefaultMarket(options, markets, { spid: 5, teamRoster: null })).toEqual(assists)
})

const toSeason = (seid: number, ord: number, fullSenam: string) => ({ seid, ord, fullSenam, senam: '2023' }) as Season
/**
 * A lower `ord` is newer, so 38109 comes after 38108 in time. The entry under 0 has the highest
 * `ord` and must not turn up in any result.
 */
const seasons = { 0: toSeason(0, 9, ''), 38108: toSeason(38108, 2, ''), 38109: toSeason(38109, 1, '') }

test.each([
  ['the NFL from its first season on', NFL, [38109]],
  ['baseball, whose first season lies further back', MLB, [38108, 38109]],
  ['a league without a known first season: only the newest', NHL, [38109]],
])('asks for %s', (_, lid, seids) => {
  // The order counts as well: for baseball the older 38108 stands before 38109.
  expect(listAskedSeasons(lid, seasons)).toEqual(seids)
})

test('offers the seasons with results, the newest first', () => {
  // Season 3 has the lowest `ord` but no markets, so it is not offered. Season 2 has an empty
  // `fullSenam` and shows its `senam` instead, 2023.
  const held = { 1: toSeason(1, 2, '2023-24'), 2: toSeason(2, 1, ''), 3: toSeason(3, 0, '2025-26') }
  const history = [
    { seid: 1, mtids: [5] },
    { seid: 2, mtids: [5] },
    { seid: 3, mtids: [] },
  ]
  expect(getSeasonOptions(history, held)).toEqual([
    { key: 2, value: '2023' },
    { key: 1, value: '2023-24' },
  ])
})

test('offers every market where the service can’t tell the player’s own', async () => {
  const query = { pid: 1, lid: NFL, paid: [], mtids: [549, 551], seids: [1, 2] }
  // Every season asked for, with every market asked for: the same answer is due after a rejected
  // request and after null.
  const all = [1, 2].map((seid) => ({ seid, mtids: query.mtids }))
  const ask = jest.mocked(getPlayerMarkets)
  ask.mockRejectedValueOnce(new Error('500'))
  expect(await loadSeasonMarkets(query)).toEqual(all)
  ask.mockResolvedValueOnce(null)
  expect(await loadSeasonMarkets(query)).toEqual(all)
})
