/*
 * Checks how the routing document is requested, replaced by the built-in copy and turned into
 * leagues for the store. getText is mocked so that a test decides what the network gives, and
 * sendQueryFailure so that reports can be counted; the fallback and the formatting run for real.
 */
import { appConfig } from '@/platform/config'
import { getText } from '@/platform/http'
import { sendQueryFailure } from '@/services/queryFailure'
import { builtInRouting } from '@/services/routing/builtInRouting'
import { getTypes, requestRouting } from './typesActions'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), getText: jest.fn() }))
jest.mock('@/services/queryFailure', () => ({ sendQueryFailure: jest.fn() }))

const answer = (body: unknown) =>
  (getText as jest.Mock).mockResolvedValue(typeof body === 'string' ? body : JSON.stringify(body))

// This clears the recorded calls but keeps the implementations, so a test has to set its own
// answer.
beforeEach(() => jest.clearAllMocks())

// The last column counts reports. Valid JSON without nfl.marketPages quietly gives the built-in
// copy, while '<html>' makes JSON.parse throw and is reported.
test.each([
  ['nfl with empty pages', { nfl: { marketPages: {} } }, false, 0],
  ['no nfl', { nba: {} }, true, 0],
  ['null', null, true, 0],
  ['a list', [], true, 0],
  ['an error page', '<html>', true, 1],
])('a routing document that is %s', async (_, body, takesBuiltIn, reports) => {
  answer(body)
  const routing = await requestRouting()
  expect(routing === builtInRouting).toBe(takesBuiltIn)
  expect(sendQueryFailure).toHaveBeenCalledTimes(reports)
})

test('an environment without a site is reported and takes the built-in copy', async () => {
  const { ENV } = appConfig
  // ENV is lowercased before the lookup, so 'PROD' finds the site of prod.
  appConfig.ENV = 'PROD'
  answer({ nfl: { marketPages: {} } })
  expect(await requestRouting()).not.toBe(builtInRouting)
  appConfig.ENV = 'staging'
  expect(await requestRouting()).toBe(builtInRouting)
  expect(sendQueryFailure).toHaveBeenCalledTimes(1)
  appConfig.ENV = ENV
})

test('the built-in copy gives every league with its merged markets', async () => {
  ;(getText as jest.Mock).mockRejectedValue(new Error('offline'))
  const dispatch = jest.fn()
  const leagues = await getTypes()(dispatch)
  expect(dispatch).toHaveBeenLastCalledWith({ type: 'GET_TYPES_SUCCESS', payload: leagues })
  expect(leagues).not.toHaveProperty('today')
  expect(leagues).not.toHaveProperty('617')

  const merged = (lid: number) =>
    Object.values(leagues[lid].marketGroups ?? {}).map(({ marketTypes }) => marketTypes.merged?.mtid)
  // One entry for each period, as [default market, total]. The last is undefined because that
  // period lacks one of the two.
  expect(merged(5)).toEqual([
    [401, 402],
    [397, 398],
    [399, 400],
    [403, 407],
    [404, 408],
    [405, 409],
    [406, 410],
    undefined,
  ])
  expect(merged(3)).toEqual([[83, 402], [91, 398], undefined])
  expect(merged(16)).toEqual(merged(5).slice(0, 7))
})

/**
 * The empty marketPages is enough to pass as a routing document, but the group has no marketTypes,
 * so Object.keys throws in findDefaultKey.
 */
const UNREADABLE = { nfl: { lid: 16, marketPages: {}, marketGroups: { game: { name: 'Game' } } } }

test('one unreadable league fails the step and nothing is stored', async () => {
  answer(UNREADABLE)
  const dispatch = jest.fn()
  expect(await getTypes()(dispatch)).toEqual({})
  expect(dispatch.mock.calls.map(([action]) => action.type)).toEqual(['GET_TYPES', 'GET_TYPES_FAILURE'])
  expect(sendQueryFailure).toHaveBeenCalledWith({}, expect.any(Error), 'getTypes', 'Formatting the types')
})

test('an unreadable document that comes late is reported once, and the leagues that are held stay', async () => {
  jest.useFakeTimers()
  // The one-time rejection is used up first: the first call fails and the built-in leagues are
  // stored, and the second call gets the unreadable document.
  answer(UNREADABLE)
  ;(getText as jest.Mock).mockRejectedValueOnce(new Error('offline'))
  const dispatch = jest.fn()
  await getTypes()(dispatch)
  await jest.advanceTimersByTimeAsync(600_000)
  jest.useRealTimers()
  expect(getText).toHaveBeenCalledTimes(2)
  expect(dispatch.mock.calls.map(([action]) => action.type)).toEqual(['GET_TYPES', 'GET_TYPES_SUCCESS'])
  expect(sendQueryFailure).toHaveBeenLastCalledWith({}, expect.any(Error), 'getTypes', 'Formatting the types')
})
