/*
 * Checks the state hooks by what they return and by the calls they make. Helpers without state are
 * called straight from tables of cases, hooks are mounted with `renderHook`, and those that read
 * the app's store get one from `makeStore` whose actions have run before the first render. Loading
 * functions are replaced by spies on their modules, so that each test decides when an answer comes
 * or fails. Within a test the steps build on each other: later expectations rest on what earlier
 * renders and actions have left behind.
 */
import { act, configure, renderHook, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { parseInZone } from '@/platform/zonedDates'
import { NFL } from '@/rules'
import * as eventData from '@/services/eventData/lines'
import * as favorites from '../account/favorites'
import type { SliceAction } from '../slices/createReducer'
import { createAppStore } from '../store'
import { trimRoutes } from './navigation'
import { buildBetModalRequest, type BetModalInput } from './useBetModal'
import { useFavorites } from './useFavorites'
import { useMarketCardList } from './useMarketCardList'
import { useMarkets } from './useMarkets'
import { useMaxSequences } from './useMaxSequences'
import { findOffSeason } from './useOffSeason'
import { useRepetitiveActionCanceller } from './useRepetitiveActionCanceller'
import { useRetry } from './useRetry'
import { useTimezoneUpdater } from './useTimezoneUpdater'

// An upper bound for `waitFor`, which ends as soon as its condition holds, so a passing test
// doesn't take longer for it.
configure({ asyncUtilTimeout: 20_000 })

/**
 * Each call builds a store of its own, so that no test sees what another has dispatched.
 */
function makeStore(...actions: SliceAction[]) {
  const store = createAppStore()
  for (const action of actions) store.dispatch(action)
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  return { store, wrapper }
}

test('max sequences change with a number, or with a reload after too long a gap', () => {
  // Gives a new object at each call. With `toBe` the test can then tell an object that was kept
  // from one that merely holds the same number.
  const of = (maxSequence: number) => ({ events: { maxSequence } })
  const first = of(1)
  const { result, rerender } = renderHook(
    ([value, reload]: Parameters<typeof useMaxSequences>) => useMaxSequences(value, reload),
    {
      initialProps: [first] as Parameters<typeof useMaxSequences>,
    },
  )
  // The same number in another object, null and an object without a number all leave the first
  // object in place.
  for (const same of [of(1), null, {}]) {
    rerender([same])
    expect(result.current).toBe(first)
  }
  const second = of(2)
  rerender([second])
  expect(result.current).toBe(second)

  // The reload is announced before its answer is there: an empty value must not push out the last
  // known one.
  rerender([{}, 1])
  expect(result.current).toBe(second)
  // The number is still 2, but this is the first one since the reload went from none to 1. An
  // equal copy has to come out, because only a new identity makes effects that depend on the
  // object run again.
  rerender([second, 1])
  expect(result.current).toEqual(second)
  expect(result.current).not.toBe(second)
  const reloaded = result.current
  // A reload counts once. While it stays at 1, another object with the number 2 gives back the
  // copy made before.
  rerender([of(2), 1])
  expect(result.current).toBe(reloaded)
})

describe('useMarkets', () => {
  const type = (mtid: number, name: string, format: string, isDefault = false) => ({ mtid, name, format, isDefault })
  const game = {
    name: 'Game',
    mtgid: 1,
    marketTypes: {
      a: type(1, 'Spread', 'HANDICAP', true),
      b: type(2, 'Total', 'TOTALS'),
      c: type(3, 'Merged', 'HANDICAP'),
    },
  }
  const quarter = {
    name: '2P',
    mtgid: 5,
    marketTypes: { a: type(11, 'Total', 'TOTALS'), b: type(12, 'Spread', 'HANDICAP') },
  }
  const futures = { name: 'Futures', marketTypes: { a: type(21, 'Winner', 'DEFAULT') } }
  // The lists come out shorter than this data: three groups go in and two are offered, and the
  // choice of market types has two entries as well.
  const data = { [NFL]: { lid: NFL, marketGroups: { game, quarter, futures } } }
  const { wrapper } = makeStore({ type: 'GET_TYPES_SUCCESS', payload: data })

  test('begins with the default, a given type or a period', () => {
    const choose = (choice: object) => renderHook(() => useMarkets({ lid: NFL, ...choice }), { wrapper }).result.current
    const { marketGroups, marketTypes, marketType } = choose({})
    expect([marketGroups.length, marketTypes.length, marketType.name]).toEqual([2, 2, 'Spread'])
    // The period's name wins over the group's id: `mtgid` 1 is the game, yet the type found is 12,
    // from the quarter. It stands second there, so the hook doesn't simply take a group's first
    // type.
    expect(choose({ mtgid: 1, mtName: '2Q' }).marketType.mtid).toBe(12)
    expect(choose({ mtid: 2 }).marketType.mtid).toBe(2)
    // A league without data gives an empty object and not undefined, so reading a field of the
    // market type doesn't throw.
    expect(choose({ lid: 99 }).marketType).toEqual({})
  })

  test('keeps the name of the market over a change of group, and tells only of changes', () => {
    const onChange = jest.fn()
    const { result } = renderHook(() => useMarkets({ lid: NFL, mtid: 2 }, onChange), { wrapper })
    // Type 2 and its group are what the hook began with, so choosing them again is no change and
    // the callback stays silent.
    act(() => result.current.setMarketType(game.marketTypes.b))
    act(() => result.current.setMarketGroup(game))
    expect(onChange).not.toHaveBeenCalled()
    // The ids differ between groups, so the name carries the choice over: "Total" is 2 in the game
    // and 11 in the quarter. The callback gets the new type, once.
    act(() => result.current.setMarketGroup(quarter))
    expect(onChange.mock.calls).toEqual([[quarter.marketTypes.a]])
    expect(result.current.marketType.mtid).toBe(11)
  })
})

/**
 * `days` counts from now to the event, and is negative for one that is past.
 */
type SeasonCase = { seid: number; days: number; nam?: string; lid?: number }

test.each<[string, SeasonCase, object]>([
  ['its own season', { seid: 25, days: 1 }, { offSeason: 25, usePreviousSeason: false }],
  ['the season before, until the new one begins', { seid: 26, days: 1 }, { offSeason: 25, usePreviousSeason: true }],
  ['its own once it is past', { seid: 26, days: -3 }, { offSeason: 26, usePreviousSeason: false }],
  ['the season before in the preseason', { seid: 25, days: 1, nam: 'PRE' }, { offSeason: 25, usePreviousSeason: true }],
  ['its own in other leagues', { seid: 26, days: 1, lid: 2 }, { offSeason: 26, usePreviousSeason: false }],
])('an event shows statistics of %s', (_, { seid, days, nam = 'REG', lid = NFL }, expected) => {
  const event = { lid, seid, dt: Date.now() + days * 86_400_000, eventGroup: { nam } }
  const shared = { lid: NFL, isCurrent: true, senam: '', fullSenam: '' }
  // In milliseconds since 1970 this week is long over, while 9e12 lies in the 23rd century. Season
  // 25 has therefore begun and season 26 has not, whenever the test runs. Both are marked as
  // current, so that mark alone can't decide.
  const week = { egid: 10, egnam: 'Week 1', ord: 0, idty: '', hasLines: true, startDate: 1, endDate: 2 }
  const seasons = [
    { ...shared, seid: 26, ord: 0, eventGroups: [{ ...week, startDate: 9e12, endDate: 9e12 }] },
    { ...shared, seid: 25, ord: 1, eventGroups: [week] },
  ]
  expect(findOffSeason(event, seasons, 'US/Eastern')).toEqual(expected)
})

test.each<[string, number, Partial<BetModalInput>, { betOptionName: string | false; participantName: string }]>([
  ['a team', 1, {}, { betOptionName: false, participantName: 'Boston Celtics' }],
  ['a player', 2, {}, { betOptionName: false, participantName: 'Kip Stone' }],
  [
    'the over of a player',
    15143,
    { isProps: true, teamPlayerName: 'T' },
    { betOptionName: 'T Over', participantName: 'T Over' },
  ],
  ['a named option', 15143, { isProps: true, betOptionName: 'X' }, { betOptionName: 'X', participantName: 'X' }],
])('a price of %s is offered by name', (_, partid, input, expected) => {
  // The first side has a full name and a short one, which shows that "Boston Celtics" is preferred
  // to "Boston". Neither side has the id 15143, so the name of the over can come only from
  // `participantNameByMarket`.
  const participants = [
    { partid: 1, source: { sn: 'Boston', nn: 'Celtics', nam: 'Boston' } },
    { partid: 2, source: { fn: 'Kip', lnam: 'Stone' } },
  ]
  const shared = { types: {}, event: { participants }, participantNameByMarket: { 15143: 'OVER' } }
  expect(buildBetModalRequest({ line: { partid }, book: {} }, { ...shared, ...input })).toMatchObject(expected)
})

test('opened screens are trimmed only above the home screen and only when the top one asks for it', () => {
  const route = (name: string, shouldReset = false) => ({ key: name, name, params: { shouldReset } })
  // Gives only the names of the routes that are left, or undefined where nothing is trimmed. The
  // last route is the one that asks, or doesn't.
  const names = (top: ReturnType<typeof route>, root = 'home') =>
    trimRoutes([route(root), route('a'), route('b'), top])?.map(({ name }) => name)
  // Of four routes only "a" goes: the home screen and the last two stay, which leaves room for the
  // screen about to open.
  expect(names(route('c', true))).toEqual(['home', 'b', 'c'])
  expect([names(route('c')), names(route('c', true), 'splash')]).toEqual([undefined, undefined])
})

test.each([
  [3, 'third'],
  [2, 'Error: second'],
  [0, 'Error: first'],
])('with %d attempts two failures end in %s', async (attempts, outcome) => {
  // Each call uses up one failure, so the third call is the first to succeed. With 2 attempts the
  // second error is the last word, and 0 attempts still make one call.
  const failures = ['first', 'second']
  const action = jest.fn(async () => {
    const failure = failures.shift()
    if (failure) throw new Error(failure)
    return 'third'
  })
  const { result } = renderHook(() => useRetry(action, attempts))
  // `String` turns a rejection into text such as "Error: second", so that success and failure can
  // be compared in the same way.
  expect(await result.current().catch(String)).toBe(outcome)
})

test('a new time zone keeps the calendar day', () => {
  const setDate = jest.fn()
  // The start of the same calendar day in a given zone. For US/Pacific it comes three hours after
  // the one for US/Eastern.
  const midnight = (zone: string) => parseInZone('2026-01-13', 'YYYY-MM-DD', zone)
  const { rerender } = renderHook(
    (timezone: string) => useTimezoneUpdater({ date: midnight('US/Eastern'), timezone, setDate }),
    { initialProps: 'US/Eastern' },
  )
  expect(setDate).not.toHaveBeenCalled()
  // Only the zone changes, the date stays at midnight Eastern. In the Pacific zone that moment is
  // 21:00 on 12 January, so without a correction the screen would slip back a day.
  rerender('US/Pacific')
  expect(setDate.mock.calls).toEqual([[{ date: midnight('US/Pacific'), updateTabs: true }]])
})

test('a repeated action reports its last call alone', async () => {
  const onResult = jest.fn()
  const onEnd = jest.fn()
  const action = async (value: number) => value
  const { result } = renderHook(() => useRepetitiveActionCanceller(action, onResult, undefined, onEnd))
  // The calls follow each other without waiting, so the first two are outdated before their
  // results arrive. Those of 1 and 2 are dropped, and the end is told once for all three.
  for (const value of [1, 2, 3]) result.current(value)
  await waitFor(() => expect(onEnd).toHaveBeenCalledTimes(1))
  expect(onResult.mock.calls).toEqual([[3]])
})

describe('useMarketCardList', () => {
  // Shares its ids with the option below, so the copy sent later with price 3 is taken as news of
  // this very price.
  const line = { eid: 7, mtid: 9, partid: 15143, entrid: 88, paid: 3, pri: 2 }
  const propLinesByEntry = {
    9: {
      entityType: 'Player',
      participantType: 'Totals',
      entities: {
        88: {
          entity: { id: 88, fn: 'Kip', lnam: 'Stone' },
          bettingOptions: { 15143: { option: { id: 15143, nam: 'Over', image: 'home' }, bestLine: line } },
        },
      },
    },
  }
  const answer = { propLinesByEntry, maxSequences: { currentLines: { maxSequence: 4 } } }
  // One spy serves both tests, so each sets its own answers before it mounts the hook.
  const ask = jest.spyOn(eventData, 'getPropLinesByEntry')
  const input = { eid: 7, spid: 5, markets: [{ mtid: 9, name: 'Points', format: 'TOTALS' }] }
  const start = () => renderHook(() => useMarketCardList(input), { wrapper: makeStore().wrapper })

  test('keeps the pictures of its options when a price changes', async () => {
    ask.mockResolvedValue(answer)
    const { result } = start()
    expect(result.current).toMatchObject({ data: [], loading: true, maxSequences: null })
    await waitFor(() => expect(result.current.loading).toBe(false))
    act(() => result.current.setUpdatesQueue((queue) => [...queue, { ...line, pri: 3 }]))
    const [{ marketImage, bettingOptions }] = result.current.data
    expect([bettingOptions[0].bettingOptionLine.pri, bettingOptions[0].bettingOptionImage.type]).toEqual([3, 'home'])
    // The name of an icon is no address to load a picture from.
    expect([marketImage.image, bettingOptions[0].bettingOptionImage.image]).toEqual([null, null])
    expect(result.current.maxSequences).toBe(answer.maxSequences)
  })

  test('a failed load is not a game without markets', async () => {
    ask.mockRejectedValueOnce(new Error('down')).mockResolvedValue(answer)
    const { result } = start()
    // Lets the rejected request settle. Waiting for a condition would prove nothing here, since
    // the state is expected to stay as it was.
    await act(async () => {})
    expect(result.current).toMatchObject({ data: [], loading: true })
    await act(() => result.current.onRequestData())
    expect(result.current.data).toHaveLength(1)

    // A failure after a successful load keeps the markets already there.
    ask.mockRejectedValue(new Error('down'))
    await act(() => result.current.onRequestData())
    expect(result.current.data).toHaveLength(1)
  })
})

test('favourites come anew after a change of user, and none while it lasts', () => {
  const stop = jest.fn()
  // Notes for whom a listener was opened and returns `stop` as its unsubscriber, so both ends of a
  // subscription can be counted.
  const listen = jest.fn((_: string) => stop)
  jest.spyOn(favorites, 'getFavoriteEvents').mockImplementation((uid) => {
    // `where` gives back the query itself, so the hook can chain its two date limits.
    const query = { where: () => query, onSnapshot: () => listen(uid) }
    return query as never
  })
  const { store, wrapper } = makeStore({ type: 'SET_USER', payload: { uid: 'ann' } })
  renderHook(() => useFavorites({ from: 1, to: 2 }), { wrapper })
  // The change hides the user's id from the hook, and the effect's cleanup ends ann's
  // subscription.
  act(() => void store.dispatch({ type: 'CHANGE_USER' }))
  expect(stop).toHaveBeenCalledTimes(1)
  // Bob is already set, but the change is still going on: a listener opened now could fill a store
  // that is yet to be emptied.
  act(() => void store.dispatch({ type: 'SET_USER', payload: { uid: 'bob' } }))
  expect(listen.mock.calls).toEqual([['ann']])
  act(() => void store.dispatch({ type: 'CHANGE_USER_SUCCESS' }))
  expect(listen.mock.calls).toEqual([['ann'], ['bob']])
})
