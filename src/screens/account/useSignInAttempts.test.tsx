/*
 * Drives the hook with mocked callbacks and checks when the busy layer goes up and down and when a
 * sign-in counts as complete. The first test leads one hook instance through a failure, a resent
 * code and a double tap, so each step starts from the guard the last one left. The second unmounts
 * while a request is still open.
 */
import { act, renderHook } from '@testing-library/react'
import { useSignInAttempts } from './useSignInAttempts'

test('a sign-in completes once, when the store holds the new user, and a double tap is one', async () => {
  jest.useFakeTimers()
  const told = { setGlobalLoading: jest.fn(), onSignedIn: jest.fn(), onError: jest.fn() }
  const { result, rerender } = renderHook(({ changingUser }) => useSignInAttempts({ changingUser, ...told }), {
    initialProps: { changingUser: false },
  })
  await act(() => result.current('onCodeSignIn', () => Promise.reject(new Error('auth/wrong-password'))))
  expect(told.onError).toHaveBeenCalledWith('Invalid login code.')
  expect(told.setGlobalLoading.mock.calls).toEqual([[true], [false]])

  const ask = jest.fn(() => Promise.resolve())
  await act(() => result.current('onResendCode', ask, () => {}))
  await act(() => result.current('onResendCode', ask, () => {}))
  expect(ask).toHaveBeenCalledTimes(1)
  // The resend keeps the guard closed until its timer fires; without this the sign-in below would
  // be dropped.
  jest.runAllTimers()
  ask.mockClear()
  rerender({ changingUser: true })
  await act(() => Promise.all([result.current('onCodeSignIn', ask), result.current('onCodeSignIn', ask)]))
  expect(ask).toHaveBeenCalledTimes(1)
  expect(told.onSignedIn).not.toHaveBeenCalled()
  // The first `false` completes the sign-in; the second finds the same attempt already marked as
  // completed.
  for (const changingUser of [false, true, false]) rerender({ changingUser })
  expect(told.onSignedIn).toHaveBeenCalledTimes(1)
  expect(told.setGlobalLoading).toHaveBeenLastCalledWith(false)
})

test.each(['answer', 'failure'])(
  'a screen that goes takes its busy layer with it, and a late %s no other one',
  async (end) => {
    const told = { setGlobalLoading: jest.fn(), onSignedIn: jest.fn(), onError: jest.fn() }
    const { result, unmount } = renderHook(() => useSignInAttempts({ changingUser: false, ...told }))
    let settle = () => {}
    const ask = () => new Promise<void>((resolve, reject) => (settle = end === 'answer' ? resolve : reject))
    // Not awaited, so the request is still open at the unmount.
    const asked = result.current('onResendCode', ask, () => {})
    unmount()
    expect(told.setGlobalLoading.mock.calls).toEqual([[true], [false]])
    settle()
    await asked
    expect(told.setGlobalLoading).toHaveBeenCalledTimes(2)
  },
)
