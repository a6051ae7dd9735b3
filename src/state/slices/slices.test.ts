/*
 * Sends actions through the app's store and checks the slices that result, so the tests cover the
 * routing of action types as well as the handlers. Each call of after starts from a new store,
 * which keeps the tests independent, and a call without actions gives the starting state to
 * compare with. Where toBe is used, identity is the point: an unchanged reference tells
 * subscribers that nothing happened.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { ACTION_TYPES_BY_SUB_TAB } from '../actionTypes/subTabActionTypes'
import { PLAYER_PROPS_TAB } from '../homeTabs'
import { createAppStore, type RootState } from '../store'
import type { SliceAction } from './createReducer'

/**
 * The payload is unknown and the action is cast on dispatch, so tests may send partial rows that
 * Payloads would refuse.
 */
type Sent = [type: string, payload?: unknown]

/** The store after actions of these types and payloads. */
function after(...actions: Sent[]): RootState {
  const store = createAppStore()
  for (const [type, payload] of actions) store.dispatch({ type, payload } as SliceAction)
  return store.getState()
}

const event = (eid: number): EventRecord => ({ eid })
const numbers = { events: { maxSequence: 4 } }

describe('the odds list', () => {
  // League 16 is in lid but has no events, which shows that loaded follows lid and not the events.
  const loaded: Sent = [
    'GET_EVENTS_SUCCESS',
    { lid: [5, 16], eventsByLeague: { 5: { 1: event(1) } }, maxSequences: { 5: numbers, 16: numbers } },
  ]

  test('a failed refresh keeps the events; a load that moved to another day too', () => {
    const failed = after(loaded, ['GET_EVENTS', 5], ['GET_EVENTS_FAILURE', 5]).oddsScreen
    expect(failed.eventsByLeague).toEqual({ 5: { 1: event(1) } })
    expect(failed.loadedEventsByLeague).toEqual({ 5: true, 16: true })
    // The reply for league 5 has no events, so those held stay, but its max sequences give way to
    // the empty record. League 16 is untouched.
    const moved = after(loaded, ['GET_EVENTS_SUCCESS', { lid: 5, events: {}, maxSequences: { 5: {} } }]).oddsScreen
    expect(moved.eventsByLeague).toEqual({ 5: { 1: event(1) } })
    expect(moved.maxSequences).toEqual({ 5: {}, 16: numbers })
  })

  test('live rows of events that are not held leave the state as it is', () => {
    const store = createAppStore()
    store.dispatch({ type: loaded[0], payload: loaded[1] } as SliceAction)
    const before = store.getState()
    const update = { events: [{ eid: 9, es: 'complete' }], bestLines: [{ eid: 9 }] }
    // League 5 is held without event 9, and league 7 is not held at all; both must end in the very
    // same root state.
    for (const lid of [5, 7]) store.dispatch({ type: 'LIVE_UPDATES', payload: { lid, update } })
    expect(store.getState()).toBe(before)
  })
})

test('a sub-tab folds player lines into the entries of their players', () => {
  const types = ACTION_TYPES_BY_SUB_TAB[PLAYER_PROPS_TAB]
  const line = { eid: 1, entrid: 88, mtid: 9, partid: 15143, paid: 3, lineid: 1, tim: 10, pri: 1.9 }
  const lines = { 1: { bestLines: [{ pid: 88, lines: [line] }] } }
  const load: Sent[] = [
    [types.eventsSuccess, { events: { 1: event(1) }, maxSequences: numbers }],
    [types.linesSuccess, { lines }],
  ]
  const change = (rows: object) => [types.liveUpdateEvents, { update: rows, paids: [3], marketGroup: 'player' }] as Sent
  // The ids are those of the loaded line, so the price 2.5 takes the place of 1.9 in the entry of
  // pid 88, which is the line's entrid.
  const bestLines = [{ ...line, tim: 20, pri: 2.5 }]
  const updated = after(...load, change({ bestLines })).playerPropsScreen
  expect(updated.lines[1].bestLines[0]).toMatchObject({ pid: 88, lines: [{ pri: 2.5 }] })
  // Equal but not identical, because linesSuccess copies the record.
  expect(updated.maxSequences).toEqual(numbers)
  // Without bestLines or currentLines the lines updater is not called, so the same object remains.
  expect(after(...load, change({ events: [{ eid: 1 }] })).playerPropsScreen.lines).toBe(lines)
  expect(after(...load, [types.cleanEvents]).playerPropsScreen).toEqual(after().playerPropsScreen)
  expect(after(...load).gamePropsScreen).toEqual(after().gamePropsScreen)
})

test('picks of one league are replaced whole, and loaded even when there are none', () => {
  const { picksScreen } = after(
    ['GET_PICKS_EVENTS', [5, 16]],
    ['GET_PICKS_EVENTS_SUCCESS', { lids: [5, 16], eventsByLeague: { 5: { 1: event(1) } }, maxSequencesByLeague: {} }],
    ['GET_PICKS_SUCCESS', { lid: 5, picksByLeague: { 5: { 1: 'old' } } }],
    ['GET_PICKS_SUCCESS', { lid: 5, picksByLeague: { 5: { 2: 'new' } } }],
    ['GET_PICKS_SUCCESS', { lid: 16, picksByLeague: {} }],
  )
  // League 16 has {} from the request, since the reply left it out, and its picks count as loaded
  // although picksByLeague got no entry for it.
  expect(picksScreen).toMatchObject({
    eventsByLeague: { 5: { 1: event(1) }, 16: {} },
    loadedEventsByLeague: { 5: true, 16: true },
    picksByLeague: { 5: { 2: 'new' } },
    loadedPicksByLeague: { 5: true, 16: true },
  })
})

test('the forecast of one event joins those of its league; none counts as loaded', () => {
  const { weatherScreen } = after(
    ['GET_FORECASTS_SUCCESS', { lid: 16, weather: { 1: 'rain' } }],
    ['GET_WEATHER', 16],
    ['GET_WEATHER_SUCCESS', { lid: 16, weather: { 2: null } }],
  )
  // A null forecast is kept under its event id, beside the one already held.
  expect(weatherScreen.weatherByLeague).toEqual({ 16: { 1: 'rain', 2: null } })
  expect(weatherScreen.loadedWeatherByLeague).toEqual({ 16: true })
})

test('line history grows by sportsbook, and a closed event screen empties what it held', () => {
  const history = (paid: number, price: number) => ({ 401: { [paid]: { 1: [{ pri: price }] } } })
  const loads = [history(1, 2), history(2, 3), history(1, 4)].map((lineHistory): Sent => [
    'GET_LINE_HISTORY_SUCCESS',
    { lineHistory, openers: {} },
  ])
  // Book 1 loads twice and ends with its later price, 4 and not 2; book 2 keeps its 3 through the
  // load that comes after it.
  expect(after(...loads).lineHistory.lineHistory).toEqual({ 401: { 1: { 1: [{ pri: 4 }] }, 2: { 1: [{ pri: 3 }] } } })
  const opened: Sent[] = [
    ['TEAM_STATISTICS_LIVE_UPDATES', { updates: { statisticsV2: [{ stat: 'a', val: '1' }] } }],
    ['GET_BETTING_RESULTS_SUCCESS', { statistics: {} }],
    ['GET_TWITTER_SUCCESS', { first: [] }],
    ['GET_PLAYS'],
  ]
  // No statistics were loaded before, so the live rows have to create the event.
  expect(after(...opened).stats.teamStatistics.events).toEqual([{ statisticsByGroups: [{ stat: 'a', val: '1' }] }])
  // Compares the whole root state, so anything that these actions left behind would fail here.
  expect(after(...loads, ...opened, ['RESET_EVENT_SCREEN'])).toEqual(after())
})

test('a new user keeps the region, and nothing that the former one chose', () => {
  const former: Sent[] = [
    ['SET_USER', { uid: 'a' }],
    ['GET_SETTINGS_SUCCESS', { region: 'Nevada', catid: 3, oddsFormatType: 'Decimal', sportsbooksOrder: { 3: [1] } }],
  ]
  const { settings } = after(...former, ['SET_USER', { uid: 'b' }])
  expect(settings).toMatchObject({ region: 'Nevada', catid: 10, oddsFormatType: 'American', user: { uid: 'b' } })
  expect(settings.sportsbooksOrder).toBeUndefined()
  // With the same uid the order of the books survives, though the defaults are put back.
  expect(after(...former, ['SET_USER', { uid: 'a' }]).settings.sportsbooksOrder).toEqual({ 3: [1] })
})

test('books keep their order when a write did not change it', () => {
  const sortedSportsbooks = [{ sbid: 2 }, { sbid: 1 }]
  const loaded: Sent = ['GET_SPORTSBOOKS_SETTINGS_SUCCESS', { sortedSportsbooks }]
  const { sportsbooks } = after(loaded, ['SET_SETTINGS_SUCCESS', { sortedSportsbooks: false }])
  expect(sportsbooks.sortedSportsbooks).toBe(sortedSportsbooks)
})

test('a favourite that is removed and listed in one snapshot stays one', () => {
  const { favorites } = after(
    ['SAVE_FAVORITE_EVENTS', { removedItems: [], events: { 1: true, 2: true } }],
    ['SAVE_FAVORITE_EVENTS', { removedItems: ['1', '2'], events: { 2: true } }],
  )
  // Event 2 is in both lists and the listing has to win; if removals were applied last, nothing
  // would be left.
  expect(favorites.events).toEqual({ 2: true })
})

test('the daily place joins the held record until there is none', () => {
  const row: Sent = ['GET_USER_POSITION', { rank: 4, units: 2 }]
  expect(after(row, ['GET_USER_POSITION', { rank: 3 }]).leaderBoard.userPosition).toEqual({ rank: 3, units: 2 })
  expect(after(row, ['GET_USER_POSITION', null]).leaderBoard.userPosition).toBeNull()
  // The list has ten ranked entries before anything is loaded.
  expect(after().leaderBoard.top10users.map(({ rank }) => rank)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])
})
