/*
 * Follows one board through loading, paging and a restart of its list, with the real store and a
 * mocked request whose answer the test releases by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'

import { getWeeklyLeaderBoard } from '@/state/actions'
import { GET_TOP_10_USERS } from '@/state/actionTypes/leaderBoardActionTypes'
import type { LeaderboardEntry } from '@/state/slices/leaderBoardReducer'
import appStore from '@/state/store'

import { LeaderBoard } from './LeaderBoard'

// Replaces the whole actions module, so the board can't reach the network.
jest.mock('@/state/actions', () => ({ getWeeklyLeaderBoard: jest.fn() }))

const toEntry = (rank: number) =>
  ({ userId: `u${rank}`, username: `User ${rank}`, rank, units: rank, actionPoints: 0 }) as LeaderboardEntry
/**
 * The start is left out and the end included: toEntries(10, 15) gives ranks 11 to 15.
 */
const toEntries = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, index) => toEntry(from + index + 1))

/**
 * Each call dispatches a newly built array, which the board takes for a fresh list even when the
 * users are the same.
 */
const load = (top10users: LeaderboardEntry[]) =>
  act(() => {
    appStore.dispatch({
      type: GET_TOP_10_USERS,
      payload: { top10users, lastWeekPosition: toEntry(57), lastWeekID: 'week' },
    })
  })

test("the user's own row gives way to the tenth user once more are loaded", async () => {
  // Holds the resolver of the latest request, so the test decides when the answer arrives.
  let answer: (rows: object[]) => void = () => {}
  const ask = jest.mocked(getWeeklyLeaderBoard)
  ask.mockImplementation(() => new Promise((resolve) => (answer = resolve as typeof answer)))
  load(toEntries(0, 10))
  render(
    <Provider store={appStore}>
      <LeaderBoard toRowStyle={() => ({ text: 'black', background: 'white' })} />
    </Provider>,
  )
  expect(screen.getByText('User 57')).toBeTruthy()
  expect(screen.queryByText('User 10')).toBeNull()

  // The second press comes while the first request is open and must not send another.
  fireEvent.click(screen.getByText('VIEW MORE'))
  fireEvent.click(screen.getByText('VIEW MORE'))
  expect(ask.mock.calls).toEqual([[10, 21, 'week']])
  await act(async () => answer(toEntries(10, 15)))
  expect(screen.getByText('User 10')).toBeTruthy()
  expect(screen.getByText('User 15')).toBeTruthy()
  expect(screen.queryByText('User 57')).toBeNull()
  expect(screen.queryByText('VIEW MORE')).toBeNull()

  load(toEntries(0, 10))
  fireEvent.click(screen.getByText('VIEW MORE'))
  // The list is replaced before the answer comes, so the late rows must be dropped.
  load(toEntries(0, 9))
  await act(async () => answer(toEntries(10, 21)))
  expect(screen.queryByText('User 11')).toBeNull()
})
