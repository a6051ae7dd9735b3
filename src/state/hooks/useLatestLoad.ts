import { useEffect, useState } from 'react'
import { createCancelSource, type CancelToken } from '@/platform/http'

const doNothing = () => {}

/**
 * Runs one load of a tab at a time. A new one cancels the one that runs and starts when that has ended: a cancelled
 * load still tells its slice that loading is over, which must not be taken for the new one's end.
 */
export class LatestLoad {
  private latest = 0
  private cancelLatest = doNothing
  private running: Promise<unknown> | undefined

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

  cancel(): void {
    this.latest++
    this.cancelLatest()
    this.cancelLatest = doNothing
  }
}

/** For all the loads of one tab: first load, change of day or market, refresh. Closing the tab cancels. */
export function useLatestLoad(): LatestLoad {
  const [loads] = useState(() => new LatestLoad())
  useEffect(() => () => loads.cancel(), [loads])
  return loads
}
