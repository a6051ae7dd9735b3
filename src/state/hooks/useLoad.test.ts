/*
 * Drives `useLoad` on a fake clock with loads that report a failed request on the token and still
 * return a value. Such a value must not reach `data`, and the retries must bring the real one
 * without another call.
 */
import { act, renderHook } from '@testing-library/react'
import { noteFailure, type CancelToken } from '@/platform/http'
import { useLoad } from './useLoad'

test('a load that answers a failed request with nothing is tried again, and isn’t taken for "there is none"', async () => {
  jest.useFakeTimers()
  let isDown = true
  const load = async (token: CancelToken) => {
    if (isDown) noteFailure(token)
    return isDown ? [] : ['game']
  }
  const { result, unmount } = renderHook(() => useLoad<string[]>('games', [], load))
  await act(() => jest.advanceTimersByTimeAsync(0))
  // The empty list here is the initial one: `loading` stays true as nothing has come, while
  // `waiting` ends with the first try.
  expect(result.current).toMatchObject({ data: [], loading: true, waiting: false })
  isDown = false
  await act(() => jest.advanceTimersByTimeAsync(2_000))
  expect(result.current).toMatchObject({ data: ['game'], loading: false })
  unmount()
  jest.useRealTimers()
})

test('after a long absence old prices stay while the service stumbles, and go when it keeps failing', async () => {
  jest.useFakeTimers()
  let price = -110
  const load = async (token: CancelToken) => {
    // A price of 0 plays the failing service.
    if (!price) noteFailure(token)
    return price
  }
  const { result, unmount } = renderHook(() => useLoad('price', 0, load))
  const show = async (after: number) => {
    await act(() => jest.advanceTimersByTimeAsync(after))
    return result.current.loading ? 'loading' : result.current.data
  }
  expect(await show(0)).toBe(-110)
  price = 0
  void result.current.renew()
  // Fewer than four failures fit into two seconds, so the old price stays.
  expect(await show(2_000)).toBe(-110)
  price = -115
  expect(await show(4_000)).toBe(-115)

  price = 0
  void result.current.renew()
  // By now the fourth failure in a row has put the initial data back.
  expect(await show(20_000)).toBe('loading')
  price = -120
  expect(await show(40_000)).toBe(-120)
  unmount()
  jest.useRealTimers()
})
