/*
 * Checks that a failure lifts the busy layer at once, while a success waits for `changingUser` to
 * fall.
 */
import { act, renderHook } from '@testing-library/react'
import { useSignInCompletion } from './useSignInCompletion'

test('a success completes once, when the store holds the new user', () => {
  const onSignedIn = jest.fn()
  const setGlobalLoading = jest.fn()
  const { result, rerender } = renderHook(
    ({ changingUser }) => useSignInCompletion({ changingUser, setGlobalLoading, onSignedIn }),
    { initialProps: { changingUser: false } },
  )
  act(() => result.current(false))
  expect([setGlobalLoading.mock.calls.length, onSignedIn.mock.calls.length]).toEqual([1, 0])

  rerender({ changingUser: true })
  act(() => result.current(true))
  expect(onSignedIn).not.toHaveBeenCalled()
  // The first `false` ends the wait; going round again brings the same attempt object, which is
  // already completed.
  for (const changingUser of [false, true, false]) rerender({ changingUser })
  expect(onSignedIn).toHaveBeenCalledTimes(1)
})
