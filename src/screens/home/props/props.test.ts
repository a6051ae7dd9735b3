import type { EventRecord, LineRecord } from 'corvane-data-formatter/wire'
import { GAME_PROPS_TAB, PLAYER_PROPS_TAB, TEAM_FUTURES_TAB } from '@/state/homeTabs'
import type { MarketType } from '../types'
import { getDayPeriod } from '../leagueTabKit/period'
import { getShownPeriod } from './getShownPeriod'
import { getMarketTypes } from './marketTypes'
import { createBlocks, searchItems, sortEvents, toItems, type RowFormat } from './rows'

const ALL_PROPS: MarketType = { name: 'All Props', mtid: [0, 1] }

const side = (eid: number, partid: number, nam: string, ih: boolean, roster: object[] = []) => ({
  eid,
  partid,
  ih,
  source: { tmid: partid, nam, abbr: nam.slice(0, 3).toUpperCase(), nn: `${nam} Club`, roster },
})

const player = (pid: number, lnam: string, marketCounter: number) => ({ marketCounter, player: { pid, lnam } })

const game = (eid: number, dt: number, away: string, home: string, roster: object[] = []): EventRecord => ({
  eid,
  dt,
  spid: 5,
  participants: [side(eid, eid * 10, away, false, roster), side(eid, eid * 10 + 1, home, true)],
})

const format = (changes: Partial<RowFormat>): RowFormat => ({
  subTab: GAME_PROPS_TAB,
  marketType: ALL_PROPS,
  timezone: 'US/Eastern',
  oddsFormat: 'American',
  sportsbooks: [{ paid: 8, nam: 'Saltbox' }],
  leagueLogo: '',
  seasons: {},
  ...changes,
})

describe('the markets to choose from', () => {
  const pages = {
    gameProps: {
      name: 'Game props',
      marketTypes: {
        overtime: { name: 'Overtime', mtid: 1, marketGroup: 'event' },
        scorer: { name: 'First scorer', mtid: 2, marketGroup: 'eventPlayer' },
      },
    },
    playerProps: { name: 'Player props', marketTypes: { points: { name: 'Points', mtid: 3 } } },
    teamFutures: { name: 'Futures', marketTypes: { winner: { name: 'Winner', mtid: 4 } } },
  }
  test.each([
    ['games count all their markets', GAME_PROPS_TAB, [[0, 1, 2], 1, 2]],
    ['players also count those markets of a game that are about players', PLAYER_PROPS_TAB, [[0, 3, 2], 3]],
    ['futures are chosen one by one', TEAM_FUTURES_TAB, [4]],
  ] as const)('%s', (_, subTab, ids) => {
    expect(getMarketTypes(subTab, pages).map(({ mtid }) => mtid)).toEqual(ids)
  })
  test('a league without such markets has none', () => {
    expect(getMarketTypes(GAME_PROPS_TAB, {})).toEqual([])
  })
})

test('games stand by time, with the favourites first', () => {
  const events = { 1: game(1, 300, 'Ada', 'Bo'), 2: game(2, 100, 'Cy', 'Di'), 3: game(3, 200, 'Ed', 'Flo') }
  expect(sortEvents(events, { 1: true, 2: false }, 5).map(({ eid }) => eid)).toEqual([1, 2, 3])
})

test.each([
  ['the day that was asked for', [undefined, 22, 46], 'THU 12/10'],
  ['the next day with games, once all of that day have begun', [46, 47], 'FRI 12/11'],
  ['the day that was asked for, without games', [], 'THU 12/10'],
])('the heading tells %s', (_, hours, day) => {
  const midnight = Date.UTC(2026, 11, 10, 5)
  const asked = { ...getDayPeriod(midnight, 'US/Eastern'), timezone: 'US/Eastern', isLeagueBySeason: false }
  const games = Object.fromEntries(hours.map((hour, eid) => [eid, { dt: hour && midnight + hour * 3_600_000 }]))
  expect(getShownPeriod(asked, games).leagueDate).toBe(day)
})

describe('players', () => {
  const events = [game(1, 1, 'Zeta', 'Beta', [player(7, 'Low', 1), player(8, 'Top', 5)]), game(2, 2, 'Alpha', 'Eta')]
  const choice: Pick<RowFormat, 'subTab' | 'marketType'> = { subTab: PLAYER_PROPS_TAB, marketType: ALL_PROPS }
  const blocks = createBlocks()(events, {}, format(choice))

  test('stand below their teams, which are in the order of their names', () => {
    const rows = toItems(blocks, choice).map((item) =>
      item.kind === 'team' ? item.team.name : item.kind === 'player' && item.player.lastName,
    )
    expect(rows).toEqual(['Alpha', 'Beta', 'Eta', 'Zeta', 'Top', 'Low'])
  })

  test('can be narrowed to one game', () => {
    expect(toItems(blocks, { ...choice, eid: 2 }).map(({ eid }) => eid)).toEqual([2, 2])
  })
})

describe('the rows of one market', () => {
  const winner: MarketType = {
    name: 'Winner',
    mtid: 4,
    marketGroup: 'leagueTeam',
    format: 'DEFAULT',
    isCompetition: true,
  }
  const future = format({ subTab: TEAM_FUTURES_TAB, marketType: { ...winner, eventType: 'competition' } })
  const price = (partid: number, ap: number): LineRecord => ({ partid, ap, pri: 1 + ap / 100, paid: 8, eid: 1 })
  const toLines = (...prices: number[]) => ({
    1: { bestLines: [{ eid: 1, lines: prices.map((ap, index) => price(10 + index, ap)) }] },
  })
  const events = [game(1, 1, 'Ada', 'Bo')]

  test('a new price gives a new row for its own option alone', () => {
    const makeBlocks = createBlocks()
    const read = (lines: ReturnType<typeof toLines>) => toItems(makeBlocks(events, lines, future), future)
    const held = read(toLines(200, 300))
    expect(held.map(({ kind }) => kind)).toEqual(['league', 'market', 'option', 'option'])
    const changed = read(toLines(200, 350))
    expect(changed.map((item, index) => index > 0 && item === held[index])).toEqual([false, true, true, false])
  })

  test('a live price takes the place of the one it beats at another book', () => {
    const beaten = toLines(200, 300)
    const better = { ...price(10, 250), paid: 9, lastUpdate: 5 }
    const lines = { 1: { bestLines: [{ eid: 1, lines: [...beaten[1].bestLines[0].lines, better] }] } }
    const rows = toItems(createBlocks()(events, lines, future), future)
    expect(rows.flatMap((item) => (item.kind === 'option' ? item.option.bestLine.label : []))).toEqual(['+250', '+300'])
  })

  test('an event without prices has no row', () => {
    expect(toItems(createBlocks()(events, {}, future), future)).toEqual([])
  })
})

test.each([
  ['an abbreviation in small letters', 'ad', [1]],
  ['a nickname', 'cy cl', [2]],
  ['no text', '', []],
  ['a text without a match', 'zzz', []],
])('the search finds games by %s', (_, text, eids) => {
  const events = { 1: game(1, 1, 'Ada', 'Bo'), 2: game(2, 2, 'Cy', 'Di') }
  const items = toItems(createBlocks()(Object.values(events), {}, format({})), format({}))
  expect(searchItems(items, events, text).map(({ eid }) => eid)).toEqual(eids)
})
