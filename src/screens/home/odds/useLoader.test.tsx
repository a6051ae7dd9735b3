import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { noteAnswer, noteFailure, noteGap } from '@/platform/http'
import { NBA, NHL } from '@/rules'
import { createAppStore } from '@/state/store'
import { loadOdds } from './loadOdds'
import { useLoader } from './useLoader'

jest.mock('./loadOdds', () => ({ loadOdds: jest.fn() }))

test.each([
  ['alone, when the others are whole', false, [NHL], [NHL], false],
  ['with all others, when one of these lacks its live prices', true, [NHL], [NBA, NHL], false],
  ['for the first day with games, when none has come yet', false, [NBA, NHL], [NBA, NHL], true],
])('a league that failed is asked for again %s', async (_, isGapped, failed, expected, fastForward) => {
  jest.useFakeTimers()
  const leagues = [{ lid: NBA }, { lid: NHL }]
  const load = jest.mocked(loadOdds).mockImplementation(async (_load, _dispatch, token) => {
    noteAnswer(token)
    if (isGapped) noteGap(token)
    noteFailure(token)
    return { date: 0, division: {}, failed: leagues.filter(({ lid }) => failed.includes(lid)) } as never
  })
  const input = { args: { season: {}, date: 0 }, metadata: { leagues }, scrollToTop: async () => {} }
  const callbacks = { onCleanEvents() {}, moveToDate() {}, keepDivision() {} }
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={createAppStore()}>{children}</Provider>
  const { unmount } = renderHook(() => useLoader({ ...input, ...callbacks } as never), { wrapper })
  await act(() => jest.advanceTimersByTimeAsync(2_000))
  const [next] = load.mock.lastCall!
  expect([next.metadata.leagues.map(({ lid }) => lid), next.fastForward]).toEqual([expected, fastForward])
  unmount()
  jest.useRealTimers()
})
