/*
 * Checks which leagues and flags useLoader passes to its next load, with loadOdds mocked and the
 * store real. start renders the hook, the mock reports answers, gaps and failures on the token,
 * and fake timers carry the hook on to its next try. The tests then read the last request that
 * loadOdds received.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { noteAnswer, noteFailure, noteGap } from '@/platform/http'
import { NBA, NCAAB, NHL } from '@/rules'
import { createAppStore } from '@/state/store'
import { loadOdds } from './loadOdds'
import { useLoader } from './useLoader'

jest.mock('./loadOdds', () => ({ loadOdds: jest.fn() }))

function start(leagues: object[], args: object = {}) {
  // Made once for each start, so these objects stay the same when the hook renders again; args is
  // rebuilt each time.
  const input = { metadata: { leagues }, scrollToTop: async () => {} }
  const callbacks = { onCleanEvents() {}, moveToDate() {}, keepDivision() {} }
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={createAppStore()}>{children}</Provider>
  return renderHook(
    (changes: object) => useLoader({ args: { season: {}, date: 0, ...changes }, ...input, ...callbacks } as never),
    { wrapper, initialProps: args },
  )
}

// The fake timers must be in place before start renders the hook, or its waits would run on real
// time.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['alone, when the others are whole', false, [NHL], [NHL], false],
  ['with all others, when one of these lacks its live prices', true, [NHL], [NBA, NHL], false],
  ['for the first day with games, when none has come yet', false, [NBA, NHL], [NBA, NHL], true],
])('a league that failed is asked for again %s', async (_, isGapped, failed, expected, fastForward) => {
  const leagues = [{ lid: NBA }, { lid: NHL }]
  // The failed leagues become the hook's missing ones, unless a gap empties that list and the next
  // try asks for all. When all fail, the hook throws IncompleteLoad, and the next try may still
  // move to another day.
  const load = jest.mocked(loadOdds).mockImplementation(async (_load, _dispatch, token) => {
    noteAnswer(token)
    if (isGapped) noteGap(token)
    noteFailure(token)
    return { date: 0, division: {}, failed: leagues.filter(({ lid }) => failed.includes(lid)) } as never
  })
  const { unmount } = start(leagues)
  await act(() => jest.advanceTimersByTimeAsync(2_000))
  // The first load asks for both leagues, so a last call for NHL alone can only come from the
  // retry.
  const [next] = load.mock.lastCall!
  expect([next.metadata.leagues.map(({ lid }) => lid), next.fastForward]).toEqual([expected, fastForward])
  unmount()
})

test('a division that is chosen before any games have come stays', async () => {
  const leagues = [{ lid: NCAAB }]
  const load = jest.mocked(loadOdds).mockImplementation(async (_load, _dispatch, token) => {
    noteFailure(token)
    return { date: 0, division: {}, failed: leagues } as never
  })
  // Equal values of update and lastMetadataUpdate make this load one of a new period, which resets
  // the division.
  const { rerender, unmount } = start(leagues, { update: 1, lastMetadataUpdate: 1 })
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(load.mock.lastCall?.[0].resetsDivision).toBe(true)
  // Only update moves on, as after a choice by the user. Although no games have come yet, the load
  // must not go back to the week's own division.
  rerender({ update: 2, lastMetadataUpdate: 1 })
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(load.mock.lastCall?.[0].resetsDivision).toBe(false)
  unmount()
})
