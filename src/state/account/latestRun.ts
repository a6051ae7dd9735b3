/** Tells the runs of an operation apart when their answers may come in another order: only the latest one counts. */
export function trackLatestRun(): () => () => boolean {
  let latest = 0
  return () => {
    const run = ++latest
    return () => run === latest
  }
}
