/*
 * Plays the cloud by hand to check which snapshots reach `getCustomBets`, and for which user. The
 * counts add up over the whole test, across three users in turn.
 */
import { act, render } from '@testing-library/react'
import type * as Actions from '@/state/actions'
import { BetCardItemsListener } from './BetCardItemsListener'

const mockBets = { onSnapshot: jest.fn((_next: (snapshot: object) => void) => () => {}), get: jest.fn() }
jest.mock('@/state/actions', () => ({
  ...jest.requireActual<typeof Actions>('@/state/actions'),
  // Any query gives the same mock, so listeners of all users register on it, and `tell` has to
  // look up the last one at the moment it is called.
  getCustomBetsSettings: () => ({ where: () => mockBets }),
}))

const none = { empty: true }

test('only the cloud may say that there are no bets, and only to a user who is still here', async () => {
  jest.useFakeTimers()
  const getCustomBets = jest.fn(async () => {})
  const rest = { isDataLoaded: true, timezone: 'UTC', sportsbooks: [], regroupCustomBets: async () => {} }
  const listenFor = (userId: string) => <BetCardItemsListener {...rest} userId={userId} getCustomBets={getCustomBets} />

  // The first read is set to fail and the second to find no bets.
  mockBets.get.mockRejectedValueOnce(new Error('unavailable')).mockResolvedValueOnce(none)
  const { rerender } = render(listenFor('jo'))
  const tell = (snapshot: object) => mockBets.onSnapshot.mock.lastCall![0](snapshot)
  await act(async () => tell(none))
  expect(getCustomBets).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(2_000)
  expect(getCustomBets).toHaveBeenCalledTimes(1)

  // Holds back the answer for ann until bob has taken her place; the count must then still be 1.
  let answer = (_found: object) => {}
  mockBets.get.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  rerender(listenFor('ann'))
  await act(async () => tell(none))
  rerender(listenFor('bob'))
  await act(async () => answer(none))
  expect(getCustomBets).toHaveBeenCalledTimes(1)
  await act(async () => tell({ empty: false }))
  await act(async () => tell(none))
  // One call from jo and two from bob.
  expect(getCustomBets).toHaveBeenCalledTimes(3)
})
