/*
 * Checks when the leaderboard component requests, retries, reports and renews its listener. The
 * store is real, while the leaderboard actions and the failure report are mocks, so the tests can
 * count calls and choose the answers.
 */
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'

import { AppStateContext } from '@/platform/appState'
import { sendQueryFailure } from '@/services/queryFailure'
import { getDailyLeaderBoard, getTop10Users } from '@/state/account/leaderboards'
import { createAppStore } from '@/state/store'

import { LeaderBoardContext } from './LeaderBoardContext'

jest.mock('@/services/queryFailure', () => ({ sendQueryFailure: jest.fn() }))
jest.mock('@/state/account/leaderboards', () => ({ getTop10Users: jest.fn(), getDailyLeaderBoard: jest.fn() }))

const stop = jest.fn()

/**
 * The mocked action creators return functions, which the store's thunk middleware runs; `dispatch`
 * therefore gives back the promise of `answer` or the shared `stop`.
 */
async function show(appState: string, answer: () => Promise<{ top10users: object[] }>) {
  jest.clearAllMocks()
  jest.mocked(getTop10Users).mockReturnValue(answer as never)
  jest.mocked(getDailyLeaderBoard).mockReturnValue((() => stop) as never)
  const store = createAppStore()
  store.dispatch({ type: 'SET_USER', payload: { uid: 'ann', isAnonymous: false } })
  const tree = (state: string) => (
    <Provider store={store}>
      <AppStateContext.Provider value={state}>
        <LeaderBoardContext />
      </AppStateContext.Provider>
    </Provider>
  )
  const { rerender } = render(tree(appState))
  // Lets the pending promises settle, retries included, before anything is counted.
  await act(async () => {})
  return { setAppState: (state: string) => rerender(tree(state)) }
}

// Four requests are the first one and three retries. Of four failures just the first is reported.
test.each([
  ['rows', async () => ({ top10users: [{}] }), 1, 0],
  ['none', async () => ({ top10users: [] }), 4, 0],
  ['a failure', () => Promise.reject(new Error('down')), 4, 1],
])('an answer of %s ends the requests', async (_, answer, requests, reports) => {
  await show('active', answer)
  expect(getTop10Users).toHaveBeenCalledTimes(requests)
  expect(sendQueryFailure).toHaveBeenCalledTimes(reports)
})

test('in the background nothing is requested, and the listeners are renewed', async () => {
  const { setAppState } = await show('background', async () => ({ top10users: [{}] }))
  expect(getTop10Users).not.toHaveBeenCalled()
  setAppState('active')
  await act(async () => {})
  expect(getTop10Users).toHaveBeenCalledTimes(1)
  // Going active runs the effect's cleanup once and then subscribes a second time.
  expect(stop).toHaveBeenCalledTimes(1)
  expect(getDailyLeaderBoard).toHaveBeenCalledTimes(2)
})
