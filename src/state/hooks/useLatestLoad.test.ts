/*
 * Checks the order and the retries of `useLatestLoad` through the hook itself. The first tests
 * call `run` with loads that write down when they begin and end, so that an overlap would show in
 * the order of the steps. The others call `runUntilLoaded` on a fake clock and count the tries
 * while the connection, the page's visibility or a newer load changes.
 */
import { act, renderHook } from '@testing-library/react'
import { createElement, type ReactNode } from 'react'
import { reportConnection } from '@/platform/connection'
import type { CancelToken } from '@/platform/http'
import { PageShownContext } from './pageShown'
import { useLatestLoad } from './useLatestLoad'

/** A load like the tabs': it tells when it begins and, cancelled or not, when it ends. */
const makeLoad = (steps: string[]) => (name: string) => async (token: CancelToken) => {
  steps.push(`${name} starts`)
  // Cancelling ends the wait early but not the load itself, which still runs to its last step.
  await Promise.race([token.promise, new Promise((resolve) => setTimeout(resolve, 5))])
  // One more turn after the cancelling: a next load that didn't wait would write its start before
  // this one's end.
  await Promise.resolve()
  steps.push(`${name} ends`)
  return name
}

test('a load starts when the one that it cancels has ended, and only the newest counts', async () => {
  const steps: string[] = []
  const load = makeLoad(steps)
  const { result } = renderHook(() => useLatestLoad())
  // All three runs begin in the same turn. The first starts at once; the second waits for it and
  // is outdated by the third before its turn comes, so its load is never called and leaves no
  // steps.
  const outcomes = ['first', 'second', 'third'].map((name) => result.current.run(load(name)))
  expect(await Promise.all(outcomes)).toEqual([undefined, undefined, 'third'])
  expect(steps).toEqual(['first starts', 'first ends', 'third starts', 'third ends'])
})

test('a failure reaches the caller, unless the load no longer counts', async () => {
  const { result, unmount } = renderHook(() => useLatestLoad())
  const fail = () => Promise.reject(new Error('down'))
  // This one fails too, but the next run has already raised the number by the time the error is
  // caught, so it resolves to nothing.
  const replaced = result.current.run(fail)
  await expect(result.current.run(fail)).rejects.toThrow('down')
  expect(await replaced).toBeUndefined()
  const open = result.current.run(makeLoad([])('open'))
  // Unmounting cancels, so the name that the load still returns is dropped.
  act(() => unmount())
  expect(await open).toBeUndefined()
})

describe('a load that has to succeed', () => {
  const offline = () => Promise.reject(new Error('offline'))
  const listener = () => ({ onLoaded: jest.fn(), onFailed: jest.fn() })
  // The async advance lets promises settle between timers; a next pause is only set once the try
  // before it has failed.
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('is tried again with growing pauses, and at once when the connection is back', async () => {
    const { result, unmount } = renderHook(() => useLatestLoad())
    const load = jest.fn<Promise<string>, unknown[]>(offline)
    const told = listener()
    await result.current.runUntilLoaded(load, told)
    expect(told.onFailed).toHaveBeenCalledTimes(1)
    await pass(20_000)
    const tries = load.mock.calls.length
    // The bounds leave the exact pauses open: four to six tries in 20 seconds, the first included.
    expect(tries).toBeGreaterThan(3)
    expect(tries).toBeLessThan(7)

    load.mockResolvedValue('games')
    reportConnection(false)
    reportConnection(true)
    await pass(1_000)
    expect(told.onLoaded).toHaveBeenCalledWith('games')
    await pass(60_000)
    expect(load).toHaveBeenCalledTimes(tries + 1)
    unmount()
  })

  test('waits while nobody sees its page, and ends with it', async () => {
    // The wrapper reads this variable at each draw, so changing it and drawing again shows the
    // page.
    let isShown = false
    const wrapper = ({ children }: { children: ReactNode }) =>
      createElement(PageShownContext.Provider, { value: isShown }, children)
    const { result, rerender, unmount } = renderHook(() => useLatestLoad(), { wrapper })
    const load = jest.fn(offline)
    await result.current.runUntilLoaded(load, listener())
    // The retry falls due in this minute but is only kept, as the page is hidden.
    await pass(60_000)
    expect(load).toHaveBeenCalledTimes(1)
    isShown = true
    rerender()
    await pass(0)
    expect(load).toHaveBeenCalledTimes(2)
    unmount()
    // The second failure had set another retry, which closing must call off.
    await pass(60_000)
    expect(load).toHaveBeenCalledTimes(2)
  })

  test('gives way to a newer one', async () => {
    const { result, unmount } = renderHook(() => useLatestLoad())
    const older = jest.fn(offline)
    await result.current.runUntilLoaded(older, listener())
    const newer = listener()
    // The older load has ended by now; what has to go is its pending retry.
    await result.current.runUntilLoaded(() => Promise.resolve('newer'), newer)
    await pass(60_000)
    expect(older).toHaveBeenCalledTimes(1)
    expect(newer.onLoaded).toHaveBeenCalledTimes(1)
    unmount()
  })
})
