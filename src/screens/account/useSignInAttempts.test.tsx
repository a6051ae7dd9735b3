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
  jest.runAllTimers()
  ask.mockClear()
  rerender({ changingUser: true })
  await act(() => Promise.all([result.current('onCodeSignIn', ask), result.current('onCodeSignIn', ask)]))
  expect(ask).toHaveBeenCalledTimes(1)
  expect(told.onSignedIn).not.toHaveBeenCalled()
  for (const changingUser of [false, true, false]) rerender({ changingUser })
  expect(told.onSignedIn).toHaveBeenCalledTimes(1)
  expect(told.setGlobalLoading).toHaveBeenLastCalledWith(false)
})

test('a screen that goes in the middle of a sign-in takes the busy layer with it', () => {
  const told = { setGlobalLoading: jest.fn(), onSignedIn: jest.fn(), onError: jest.fn() }
  const { result, unmount } = renderHook(() => useSignInAttempts({ changingUser: false, ...told }))
  void result.current('onCodeSignIn', () => new Promise(() => {}))
  expect(told.setGlobalLoading).toHaveBeenLastCalledWith(true)
  unmount()
  expect(told.setGlobalLoading).toHaveBeenLastCalledWith(false)
})
