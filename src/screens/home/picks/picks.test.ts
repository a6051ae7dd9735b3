/*
 * Checks which games earn a card, what the filter keeps while a league reloads, and how loading
 * picks a day and reports failures. The event services are mocked, while the actions and loaders
 * run as they are. The loading tests share one league and one set of arguments; most go through a
 * bare dispatch, and the last uses a real store because it reads the state afterwards.
 */
import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { createCancelSource, noteFailure } from '@/platform/http'
import { NBA } from '@/rules'
import { getPicks } from '@/services/eventData/details'
import { getEvents } from '@/services/eventData/events'
import { createAppStore, type AppDispatch } from '@/state/store'
import { isValidPick } from './isValidPick'
import { loadPicks, reloadLeague } from './loadPicks'
import type { PicksArgs } from './useArgs'
import { createPicksFilter } from './useData'

// Jest lifts these calls above the imports, so the loaders get the mocks too.
jest.mock('@/services/eventData/events')
jest.mock('@/services/eventData/details')
jest.mock('@/services/queryFailure')

const [SPREAD, MONEY, TOTAL] = [401, 83, 402]
const toRow = (idty: number, stat: string, val: string) => ({ idty: String(idty), stat, val }) as StatisticRow
const type = (mtid: number) => ({ mtid })
const markets = { spread: type(SPREAD), money: type(MONEY), total: type(TOTAL) }
const spread = toRow(SPREAD, 'modalline', '-3.5')
const money = toRow(MONEY, 'modalline', '-150')
/**
 * Has a stat other than the plain line: for the total any row of its market will do, while spread
 * and money need a line or a push.
 */
const total = toRow(TOTAL, 'modalline-over', '44.5')

// Values are strings, and emptiness is what counts: '0' is truthy and makes a valid spread, '' is
// not and fails the card.
test.each([
  ['all three markets', [spread, money, total], markets, true],
  ['pushes', [toRow(SPREAD, 'modalline-push', '3'), money, toRow(TOTAL, 'modalline-push', '44')], markets, true],
  ['a run line', [spread, money, total], { runline: type(SPREAD), money: type(MONEY), total: type(TOTAL) }, true],
  ['an even spread', [toRow(SPREAD, 'modalline', '0'), money, total], markets, true],
  ['no total', [spread, money], markets, false],
  ['an empty money line', [spread, toRow(MONEY, 'modalline', ''), total], markets, false],
  ['only the side of the spread', [toRow(SPREAD, 'event-winner-spreadline', '-3'), money, total], markets, false],
  ['no picks', undefined, undefined, false],
])('a card needs all it tells of: %s', (_, stats, marketTypes, isValid) => {
  expect(isValidPick(stats, marketTypes)).toBe(isValid)
})

test('a league that loads again keeps its games meanwhile, and a new one has none yet', () => {
  // Remembers its last answer, so the order of the calls matters. First nothing is held; then the
  // loaded league keeps game 2, as game 1 has no pick; then 2 survives without picks; at last it
  // goes, because its eid is no longer there.
  const choose = createPicksFilter()
  const eids = [1, 2]
  const picks = { 2: { eid: 2, stats: [spread, money, total] } }
  expect(choose(NBA, { eids, isLoaded: false }, markets)).toEqual([])
  expect(choose(NBA, { eids, picks, isLoaded: true }, markets)).toEqual([2])
  expect(choose(NBA, { eids, picks: {}, isLoaded: false }, markets)).toEqual([2])
  expect(choose(NBA, { eids: [], picks: {}, isLoaded: false }, markets)).toEqual([])
})

describe('loading', () => {
  const DAY = 24 * 3_600_000
  // Five o'clock UTC is midnight in US/Eastern in winter, so this is the start of a day there, as
  // the loader expects of a date.
  const today = Date.UTC(2026, 0, 10, 5)
  const leagues = [{ lid: NBA, spid: 5, divisions: {} }]
  const args = {
    date: today,
    timezone: 'US/Eastern',
    marketTypeByLeague: { [NBA]: type(SPREAD) },
    marketGroupByLeague: { [NBA]: { name: 'Game', marketTypes: markets } },
  } as unknown as PicksArgs

  const load = (days: number[], fastForward: boolean) => {
    // The extra millisecond puts a game just after midnight. A result of exactly today + 2 × DAY
    // therefore shows that the loader went back to the start of the game's day.
    const events = days.map((day, eid) => ({ eid, dt: today + day * DAY + 1, participants: [] }) as EventRecord)
    jest.mocked(getEvents).mockResolvedValue({ events: { [NBA]: events }, maxSequences: {} })
    // Runs a thunk with this same dispatch and hands a plain action back. No state is kept, which
    // is enough where only the loader's result is checked.
    const dispatch = ((action: unknown) =>
      typeof action === 'function' ? action(dispatch, () => undefined) : action) as AppDispatch
    return loadPicks({ args, leagues, fastForward }, dispatch, createCancelSource().token)
  }

  test.each([
    ['the nearest coming day', [3, 2], 2],
    ['the latest day that passed', [-4, -2], -2],
    ['today, where it has a game', [0, 1], 0],
    ['today, where there is none at all', [], 0],
  ])('moves to %s', async (_, days, expected) => {
    // An empty page is still an answer, so the league doesn't count as failed.
    jest.mocked(getPicks).mockResolvedValue({ picksPage: [] })
    expect(await load(days, true)).toEqual({ date: today + expected * DAY, failed: [] })
    // Without fastForward the date stays, wherever the games are.
    expect(await load(days, false)).toEqual({ date: today, failed: [] })
  })

  test('names the league whose picks failed, so that it alone is asked for again', async () => {
    // Marks the token before it throws, yet loadPicks has to resolve and name the league.
    jest.mocked(getPicks).mockImplementation(async (_, __, token) => {
      noteFailure(token)
      throw new Error('500')
    })
    // Needs a game on the day: a league without events isn't asked for picks and couldn't fail.
    expect(await load([0], false)).toEqual({ date: today, failed: leagues })
  })

  test('a league whose games came again waits for its picks, also when these fail', async () => {
    const { dispatch, getState } = createAppStore()
    const reload = async () => {
      await reloadLeague(args, leagues[0], dispatch, createCancelSource().token)
      return getState().picksScreen.loadedPicksByLeague[NBA]
    }
    jest.mocked(getEvents).mockResolvedValue({ events: { [NBA]: [{ eid: 1, participants: [] }] }, maxSequences: {} })
    jest.mocked(getPicks).mockRejectedValue(new Error('500'))
    // False, and not undefined: the wait was begun and the failure didn't end it.
    expect(await reload()).toBe(false)
    jest.mocked(getPicks).mockResolvedValue({ picksPage: [] })
    expect(await reload()).toBe(true)
  })
})
