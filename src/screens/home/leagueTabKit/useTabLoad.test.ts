/*
 * Drives the hook with a load whose promise the test settles by hand, and checks that the list
 * counts as incomplete from the start of a refresh until that load has ended.
 */
import { act, renderHook } from '@testing-library/react'
import { useTabLoad } from './useTabLoad'

test('a list that is empty while the reader refreshes it may lack what fails by then', async () => {
  let finish = () => {}
  const load = () => new Promise<void>((resolve) => void (finish = resolve))
  const { result } = renderHook(() => useTabLoad({ update: 1, load, scrollToTop: async () => {} }))
  await act(async () => finish())
  expect(result.current.isIncomplete).toBe(false)
  await act(async () => void result.current.onRefresh())
  expect(result.current.isIncomplete).toBe(true)
  await act(async () => finish())
  expect(result.current.isIncomplete).toBe(false)
})
