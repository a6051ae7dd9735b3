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
  expect(result.current).toMatchObject({ data: [], loading: true, waiting: false })
  isDown = false
  await act(() => jest.advanceTimersByTimeAsync(2_000))
  expect(result.current).toMatchObject({ data: ['game'], loading: false })
  unmount()
  jest.useRealTimers()
})
