const LONGEST_WAIT = 1_000

/** Runs work that nobody waits for in a moment without any other, in the order of the calls. */
export function whenIdle(work: () => void): void {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work, { timeout: LONGEST_WAIT })
  else setTimeout(work, 0)
}
