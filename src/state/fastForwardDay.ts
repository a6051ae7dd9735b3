/**
 * The day that a list shows when it may move to where its events are: the requested one if something starts on it, else
 * the next with events, else the last before it. All days are starts of days in the user's zone.
 */
export function getFFDate(startDate: number, days: readonly number[]): number {
  const next = days.filter((day) => day >= startDate)
  if (next.length) return Math.min(...next)
  return days.length ? Math.max(...days) : startDate
}
