import { act, renderHook } from '@testing-library/react'
import type { CancelToken } from '@/platform/http'
import { useLatestLoad } from './useLatestLoad'

/** A load like the tabs': it tells when it begins and, cancelled or not, when it ends. */
const makeLoad = (steps: string[]) => (name: string) => async (token: CancelToken) => {
  steps.push(`${name} starts`)
  await Promise.race([token.promise, new Promise((resolve) => setTimeout(resolve, 5))])
  await Promise.resolve()
  steps.push(`${name} ends`)
  return name
}

test('a load starts when the one that it cancels has ended, and only the newest counts', async () => {
  const steps: string[] = []
  const load = makeLoad(steps)
  const { result } = renderHook(() => useLatestLoad())
  const outcomes = ['first', 'second', 'third'].map((name) => result.current.run(load(name)))
  expect(await Promise.all(outcomes)).toEqual([undefined, undefined, 'third'])
  expect(steps).toEqual(['first starts', 'first ends', 'third starts', 'third ends'])
})

test('a failure reaches the caller, unless the load no longer counts', async () => {
  const { result, unmount } = renderHook(() => useLatestLoad())
  const fail = () => Promise.reject(new Error('down'))
  const replaced = result.current.run(fail)
  await expect(result.current.run(fail)).rejects.toThrow('down')
  expect(await replaced).toBeUndefined()
  const open = result.current.run(makeLoad([])('open'))
  act(() => unmount())
  expect(await open).toBeUndefined()
})
