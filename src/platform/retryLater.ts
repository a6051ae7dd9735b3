import { onAppActive } from './appState'
import { onConnectionBack } from './connection'

const FIRST_PAUSE = 1_000
const LONGEST_PAUSE = 30_000

const waiting = new Set<() => void>()

/** For a user who asks for the latest: whatever failed is asked for again at once. */
export function retryNow(): void {
  for (const run of [...waiting]) run()
}

/** Calls each time that the user asks for the latest, until the result is called. */
export function onRetryNow(run: () => void): () => void {
  waiting.add(run)
  return () => void waiting.delete(run)
}

/**
 * Calls once, after a pause that grows with the failures in a row. It comes sooner when the connection is back or the
 * app is opened again. The result calls it off.
 */
export function retryLater(failures: number, run: () => void): () => void {
  const start = Date.now()
  let timer: ReturnType<typeof setTimeout>
  const wait = (pause: number) => {
    clearTimeout(timer)
    timer = setTimeout(fire, pause)
  }
  const fire = () => {
    stop()
    run()
  }
  // Never at once: where one service answers and another doesn't, each failure is followed by a "connection is back".
  const hurry = () => wait(Math.max(0, start + FIRST_PAUSE - Date.now()))
  const listeners = [onConnectionBack(hurry), onAppActive(hurry)]
  const stop = () => {
    clearTimeout(timer)
    waiting.delete(fire)
    for (const end of listeners) end()
  }

  waiting.add(fire)
  const pause = Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE)
  // Phones that lost the same service don't all come back in one moment.
  wait(pause * (0.75 + Math.random() / 2))
  return stop
}

/** For what the whole session needs: asks until it succeeds. */
export function askAgain(ask: () => Promise<unknown>, failures = 1): void {
  retryLater(failures, () => void ask().catch(() => askAgain(ask, failures + 1)))
}
