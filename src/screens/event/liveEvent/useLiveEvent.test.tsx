/*
 * Runs `useLiveEvent` against a mocked `get`, so the request code between the hook and the network
 * is the real one. `useLiveRows` is mocked as well, and the tests play the live service by calling
 * the callbacks that the hook last passed to it. Both tests share one store.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { get } from '@/platform/http'
import { BASKETBALL, NBA } from '@/rules'
import { useLiveRows } from '@/state/live/useLiveRows'
import { createAppStore } from '@/state/store'
import { useLiveEvent } from './useLiveEvent'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), get: jest.fn() }))
jest.mock('@/state/live/useLiveRows')

const store = createAppStore()
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

test('after a long gap the game is loaded behind what is shown', async () => {
  const event = { eid: 7, es: 'in-progress', lid: NBA, spid: BASKETBALL, participants: [] }
  jest.mocked(get).mockResolvedValue({ data: { data: { eventsV2: { events: [event] } } } } as never)
  const { result } = renderHook(() => useLiveEvent({ eid: 7, lid: null }), { wrapper })
  // Lets the promises of the first load settle before anything is checked.
  await act(async () => {})
  expect(result.current.detail).toMatchObject({ loadingCore: false, rawEvent: event })
  // From here the count starts at zero and answers never come, so a load that hid the screen would
  // leave `loadingCore` true.
  const asked = jest
    .mocked(get)
    .mockClear()
    .mockReturnValue(new Promise(() => {}))
  await act(async () => jest.mocked(useLiveRows).mock.lastCall?.[0].onReconnect?.(true))
  // One call and not two: without a `lid` no seasons are asked for.
  expect(asked).toHaveBeenCalledTimes(1)
  expect(result.current.detail.loadingCore).toBe(false)
})

test('a game that has ended stays so until an answer knows of it', async () => {
  jest.useFakeTimers()
  const answerWith = (fields: object) => {
    const event = { eid: 7, lid: NBA, spid: BASKETBALL, participants: [], ...fields }
    jest.mocked(get).mockResolvedValue({ data: { data: { eventsV2: { events: [event] } } } } as never)
  }
  // Long enough for a refused load to be tried again.
  const pass = () => act(() => jest.advanceTimersByTimeAsync(2_000))

  answerWith({ es: 'in-progress', sequence: 5 })
  const { result, unmount } = renderHook(() => useLiveEvent({ eid: 7, lid: null }), { wrapper })
  await pass()
  // The next answer comes before the end is drawn.
  await act(async () => {
    // The row raises the newest sequence to 6 and starts a load, whose answer still says 5 and is
    // refused as older.
    jest.mocked(useLiveRows).mock.lastCall?.[0].onRows({ events: [{ eid: 7, es: 'complete', sequence: 6 }] })
    await jest.advanceTimersByTimeAsync(100)
  })
  expect(result.current.detail.rawEvent?.es).toBe('complete')
  await pass()
  expect(result.current.detail.rawEvent?.es).toBe('complete')

  // Sequence 6 is no longer behind the newest one seen, so this answer is taken, with the field
  // that the live row lacked.
  answerWith({ es: 'complete', sequence: 6, sta: 'with the final records' })
  await pass()
  expect(result.current.detail.rawEvent?.sta).toBe('with the final records')
  unmount()
  jest.useRealTimers()
})
