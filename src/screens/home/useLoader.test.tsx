/*
 * Runs useLoader against a real store with a mocked request, and checks when seasons are asked
 * for: at the start, on a retry after an empty answer, and when the day changes. The tests read
 * the outcome from the store and count the requests.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { retryNow } from '@/platform/retryLater'
import { NFL } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { createAppStore } from '@/state/store'
import { useLoader } from './useLoader'

// Without a factory the mock returns undefined, so a test sets its answer before it opens the home
// screen.
jest.mock('@/services/requests/askOdds')

const DAY = 86_400_000
const SEASON = { seid: 7, lid: NFL, isCurrent: true, eventGroups: [{ egid: 1, sdt: 1 }] }

function openHome() {
  const store = createAppStore()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  // Made once outside the hook's callback: a new array at each render would change the effect's
  // dependency, cancel the load and start another.
  const lids = [NFL]
  renderHook(() => useLoader(lids), { wrapper })
  return {
    readSeasons: () => store.getState().seasons.seasonsByLeague[NFL],
    isLoading: () => store.getState().seasons.loading[NFL],
  }
}

beforeEach(() => jest.mocked(askOdds).mockReset())
afterEach(() => jest.useRealTimers())

// The empty answer is stored as {}, which the retry handler takes as a reason to ask again. Once
// season 7 is held, the second retry sends nothing, so the count stays at 2.
test('a league that came without any season is asked for again when the user refreshes, and then no more', async () => {
  const ask = jest.mocked(askOdds).mockResolvedValueOnce({ seasonTeams: [] })
  ask.mockResolvedValue({ seasonTeams: [SEASON] })
  const { readSeasons } = openHome()
  await waitFor(() => expect(readSeasons()).toEqual({}))
  await act(async () => retryNow())
  await waitFor(() => expect(readSeasons()).toHaveProperty('7'))
  await act(async () => retryNow())
  expect(ask).toHaveBeenCalledTimes(2)
})

test('the seasons are asked for anew, behind those held, when the day turns in an app that is never closed', async () => {
  jest.useFakeTimers()
  const ask = jest.mocked(askOdds).mockResolvedValue({ seasonTeams: [SEASON] })
  const { isLoading } = openHome()
  expect(isLoading()).toBe(true)
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(ask).toHaveBeenCalledTimes(1)
  // This answer never comes, so the renewal is still under way at the last check. That isLoading
  // is false then shows that a renewal does not bring the loading state back.
  ask.mockReturnValue(new Promise(() => {}))
  await act(() => jest.advanceTimersByTimeAsync(DAY))
  expect(ask).toHaveBeenCalledTimes(2)
  expect(isLoading()).toBe(false)
})
