import { useContext, useEffect, useState } from 'react'
import { createCancelSource, hasAnswer, hasFailed, hasGap, type CancelToken } from '@/platform/http'
import { retryLater } from '@/platform/retryLater'
import { PageShownContext } from './pageShown'

const doNothing = () => {}

/** `failures`: how often it has failed so far. */
export type Load<Result> = (cancelToken: CancelToken, failures: number) => Promise<Result>

type LoadListener<Result> = {
  onLoaded?: (result: Result) => void
  /** Called for each try that fails, with how many have by then. */
  onFailed?: (error: unknown, failures: number) => void
}

export class IncompleteLoad extends Error {
  constructor(readonly isPartial: boolean) {
    super('A request has failed')
  }
}

/**
 * The load, rejecting with `IncompleteLoad` when any of its requests failed: the actions that fill the store answer a
 * failure with what it holds.
 */
export const withAllRequests =
  <Result>(load: Load<Result>): Load<Result> =>
  async (cancelToken, failures) => {
    const result = await load(cancelToken, failures)
    if (hasFailed(cancelToken)) throw new IncompleteLoad(hasAnswer(cancelToken))
    return result
  }

/**
 * Runs one load of a tab at a time. A new one cancels the one that runs and starts when that has ended: a cancelled
 * load still tells its slice that loading is over, which must not be taken for the new one's end.
 */
class LatestLoad {
  private latest = 0
  private cancelLatest = doNothing
  private running: Promise<unknown> | undefined
  private callOffRetry = doNothing
  /** What fell due while nobody saw the page. */
  private due: (() => void) | undefined

  constructor(private isShown = true) {}

  /** Resolves to nothing when the load was cancelled or another took its place; its outcome no longer counts. */
  async run<Result>(load: (cancelToken: CancelToken) => Promise<Result>): Promise<Result | undefined> {
    this.cancel()
    const number = this.latest
    const source = createCancelSource()
    this.cancelLatest = () => source.cancel()

    const start = async () => (number === this.latest ? load(source.token) : undefined)
    const outcome = this.running ? this.running.then(start) : start()
    const ended = outcome.then(doNothing, doNothing)
    this.running = ended
    try {
      const result = await outcome
      return number === this.latest ? result : undefined
    } catch (error) {
      if (number !== this.latest) return undefined
      throw error
    } finally {
      if (this.running === ended) this.running = undefined
    }
  }

  /**
   * Runs the load again and again, with growing pauses, until it has brought everything or another one takes its place.
   * Resolves when the first try has ended.
   */
  async runUntilLoaded<Result>(load: Load<Result>, listener: LoadListener<Result> = {}, failures = 0): Promise<void> {
    const run = () => void this.runUntilLoaded(load, listener, failures + 1)
    const tryAgain = () => {
      this.callOffRetry = retryLater(failures + 1, () => {
        if (this.isShown) run()
        else this.due = run
      })
    }
    try {
      const loaded = await this.run(async (token) => ({ token, result: await load(token, failures) }))
      if (!loaded) return
      if (hasGap(loaded.token)) tryAgain()
      listener.onLoaded?.(loaded.result)
    } catch (error) {
      tryAgain()
      listener.onFailed?.(error, failures + 1)
    }
  }

  /** Nothing is tried again for a page that nobody sees, until it is shown. */
  setShown(isShown: boolean): void {
    this.isShown = isShown
    if (isShown) this.due?.()
  }

  cancel(): void {
    this.latest++
    this.callOffRetry()
    this.due = undefined
    this.cancelLatest()
    this.cancelLatest = doNothing
  }
}

/** For all the loads of one tab: first load, change of day or market, refresh. Closing the tab cancels. */
export function useLatestLoad(): LatestLoad {
  const [loads] = useState(() => new LatestLoad())
  useEffect(() => () => loads.cancel(), [loads])
  const isShown = useContext(PageShownContext)
  useEffect(() => loads.setShown(isShown), [loads, isShown])
  return loads
}

/** One for each key, such as a league or a drive: none holds up another. All are cancelled when `scope` is another one. */
export function useLatestLoads<Key>(scope?: unknown): (key: Key) => LatestLoad {
  const [loads] = useState(() => new Map<Key, LatestLoad>())
  useEffect(
    () => () => {
      loads.forEach((one) => one.cancel())
      loads.clear()
    },
    [loads, scope],
  )
  const isShown = useContext(PageShownContext)
  useEffect(() => loads.forEach((one) => one.setShown(isShown)), [loads, isShown])
  return (key) => {
    const load = loads.get(key) ?? new LatestLoad(isShown)
    loads.set(key, load)
    return load
  }
}
