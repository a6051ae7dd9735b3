/** The Firebase library leaves timers of up to an hour behind; with this they don't keep the test run from ending. */
export function unholdTimers(): void {
  const { setTimeout: start } = globalThis
  const startUnheld = (...given: Parameters<typeof setTimeout>) => start(...given).unref()
  // For good: the library goes on to start some after it was closed.
  globalThis.setTimeout = startUnheld as typeof setTimeout
}
