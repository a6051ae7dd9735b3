/*
 * Checks that a failing older load doesn't make outdated events count as loaded once reloadLeague
 * has begun. The store and its actions are real and only get is mocked, so loadOdds and
 * reloadLeague both hang on requests that the test fails in either order.
 */
import { createCancelSource, get, type CancelToken } from '@/platform/http'
import { NBA } from '@/rules'
import { createAppStore } from '@/state/store'
import { loadOdds, reloadLeague, type OddsLoad } from './loadOdds'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), get: jest.fn() }))

const league = { lid: NBA, spid: 5 }
const load = {
  args: { isSingleSport: true, marketTypeByLeague: { [NBA]: { mtid: 401 } }, season: {}, division: {}, conference: {} },
  metadata: { leagues: [league], predominantLID: NBA },
} as unknown as OddsLoad

/** Resolves, once the load waits for its answer, to what lets it fail. */
async function begin(run: (token: CancelToken) => Promise<unknown>) {
  let ended: Promise<unknown> | undefined
  // Settles only once run has called get, so the request is under way before the next begin sets
  // its own one-time answer.
  const fail = await new Promise<() => void>((resolve) => {
    jest.mocked(get).mockImplementationOnce(() => new Promise((_, reject) => resolve(() => reject(new Error('down')))))
    ended = run(createCancelSource().token)
  })
  return async () => {
    fail()
    // loadOdds catches the failure itself while reloadLeague passes it on, so a rejection is
    // swallowed here to let the test go on.
    await ended?.catch(() => {})
  }
}

test.each([
  ['before the load on return', 'refresh', 'reload'],
  ['after the load on return', 'reload', 'refresh'],
] as const)('a refresh from before a long gap that fails %s gives back no old prices', async (_, first, second) => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  const { dispatch, getState } = createAppStore()
  const isLoaded = () => getState().oddsScreen.loadedEventsByLeague[NBA]
  const payload = { lid: NBA, eventsByLeague: { [NBA]: { 1: { eid: 1 } } }, maxSequences: {} }
  const succeed = () => dispatch({ type: 'GET_EVENTS_SUCCESS', payload } as never)
  succeed()
  expect(isLoaded()).toBe(true)

  // The refresh begins first in both cases; only the order of failing differs. Beginning the
  // reload is what takes back the loaded mark.
  const fail = {
    refresh: await begin((token) => loadOdds(load, dispatch, token)),
    reload: await begin((token) => reloadLeague(load, league as never, dispatch, token)),
  }
  await fail[first]()
  expect(isLoaded()).toBeFalsy()
  await fail[second]()
  expect(isLoaded()).toBeFalsy()
  // Neither failure may block later events: a success marks the league as loaded again.
  succeed()
  expect(isLoaded()).toBe(true)
})
