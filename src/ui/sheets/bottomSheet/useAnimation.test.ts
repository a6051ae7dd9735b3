/*
 * Steps `useAnimation` through opening and closing with fake timers, on both sides of the moment
 * it settles.
 */
import { act, renderHook } from '@testing-library/react'

import { useAnimation } from './useAnimation'

test('the second of two taps neither closes a sheet that opens nor meets what lies below one that closes', () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook(
    (visible: boolean) => useAnimation({ visible, openingDuration: 300, closingDuration: 200 }),
    { initialProps: false },
  )
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time))
  pass(500)
  rerender(true)
  pass(400)
  // The 300 ms opening is over at 400 ms, yet the sheet still counts as moving: `FINGER_STAYS`
  // sets the longer wait, here past 400 and at most 500.
  expect(result.current.isMoving).toBe(true)
  pass(100)
  expect(result.current.isMoving).toBe(false)
  rerender(false)
  pass(400)
  expect(result.current).toMatchObject({ isVisible: true, isMoving: true })
  pass(100)
  expect(result.current.isVisible).toBe(false)
  jest.useRealTimers()
})
