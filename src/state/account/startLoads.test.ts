/*
 * Runs the start-up loads against a real store for the cases in which an answer fails, has gaps or
 * comes late. Each test scripts the replies of the odds client or of `getText`, moves a fake clock
 * by hand and reads the outcome from the state. Where built-in data bridges the wait, the late
 * answer has to replace it.
 */
import { getText } from '@/platform/http'
import { reportConnection } from '@/platform/connection'
import { services } from '@/services/requests/clients'
import { builtInRouting } from '@/services/routing/builtInRouting'
import { getTypes } from '../actions/typesActions'
import { createAppStore } from '../store'
import { FALLBACK_REGIONS, getCategories } from './regions'
import { getSportsbooksSettings } from './sportsbooks'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), getText: jest.fn() }))

const askOdds = jest.spyOn(services.oddsv2, 'graphiqlGet')
const toAnswer = (data: object) => ({ data: { data } }) as never
const pass = (time: number) => jest.advanceTimersByTimeAsync(time)
/**
 * Five seconds outlast the 2,500 ms that `getCategories` waits, so the built-in copy gets its turn
 * first.
 */
const late = <Value>(value: Value) => new Promise<Value>((resolve) => setTimeout(() => resolve(value), 5_000))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('books that failed to load come when the connection is back', async () => {
  const store = createAppStore()
  // Rejects the repeats as well, until the mock is given books further down.
  askOdds.mockRejectedValue(new Error('offline'))
  await store.dispatch(getSportsbooksSettings({ catid: 10 }))
  await pass(10_000)
  expect(store.getState().sportsbooks.sportsbooks).toEqual([])
  askOdds.mockResolvedValue(toAnswer({ sportsbooksByCategory: [{ sbid: 81, ord: 1 }] }))
  // The connection is reported as lost first, so that the next call counts as its return.
  reportConnection(false)
  reportConnection(true)
  await pass(1_000)
  expect(store.getState().sportsbooks.defaultOrder).toEqual([81])
})

test('an answer of errors alone is no region without books, and a gap among them costs only itself', async () => {
  const store = createAppStore()
  const errors = [{ message: 'down' }]
  // The replies are used up in order: this one by the first load, the next one by its repeat.
  askOdds.mockResolvedValueOnce({ data: { data: { sportsbooksByCategory: null }, errors } } as never)
  askOdds.mockResolvedValueOnce(toAnswer({ sportsbooksByCategory: [null, { sbid: 81, ord: 1 }] }))
  await store.dispatch(getSportsbooksSettings({ catid: 10 }))
  expect(store.getState().sportsbooks.isLoaded).toBe(false)
  await pass(2_000)
  expect(store.getState().sportsbooks.defaultOrder).toEqual([81])

  askOdds.mockResolvedValueOnce(toAnswer({ categories: [null, { nam: 'Ohio', alias: 'OH', catid: 31, ord: 1 }] }))
  expect(await store.dispatch(getCategories())).toEqual([{ name: 'Ohio', shortName: 'OH', catid: 31 }])
})

test('a region that the app does not carry gets its own books when the list comes late', async () => {
  const store = createAppStore()
  store.dispatch({ type: 'SET_REGION_SUCCESS', payload: { region: 'Ohio' } })
  // Only the request for books carries a `catid`. The reply uses it as the book's id, so
  // `defaultOrder` shows which region was asked for.
  askOdds.mockImplementation((_, __, { catid }: { catid?: number } = {}) =>
    catid
      ? Promise.resolve(toAnswer({ sportsbooksByCategory: [{ sbid: catid, ord: 1 }] }))
      : late(toAnswer({ categories: [{ nam: 'Ohio', alias: 'OH', catid: 31, ord: 1 }] })),
  )
  const regions = store.dispatch(getCategories())
  await pass(3_000)
  expect(await regions).toBe(FALLBACK_REGIONS)
  // Six seconds have now passed: the list came after five, and the books of region 31 followed it.
  await pass(3_000)
  const { categories, settings, sportsbooks } = store.getState()
  expect(categories).toEqual([{ name: 'Ohio', shortName: 'OH', catid: 31 }])
  expect(settings).toMatchObject({ region: 'Ohio', catid: 31 })
  expect(sportsbooks.defaultOrder).toEqual([31])
})

test('a routing document that comes late takes the place of the built-in one', async () => {
  const store = createAppStore()
  const { nfl } = builtInRouting
  // The document has a single league, so anything left over from the built-in routing would show
  // in the last comparison.
  jest.mocked(getText).mockImplementation(() => late(JSON.stringify({ nfl: { ...nfl, shortName: 'Football' } })))
  const leagues = store.dispatch(getTypes())
  await pass(3_000)
  expect(Object.keys(await leagues).length).toBeGreaterThan(5)
  await pass(3_000)
  expect(Object.values(store.getState().types.data).map(({ shortName }) => shortName)).toEqual(['Football'])
})
