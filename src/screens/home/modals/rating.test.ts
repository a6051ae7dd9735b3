/*
 * Checks when a stored record makes the question due: an hour past seven days does, an hour short
 * does not, and neither does an unreadable date.
 */
import { isRatingDue } from './rating'

const HOUR = 3_600_000
const now = Date.now()
const record = (hours: number, days: string, isAppRated = false) => ({
  isAppRated,
  dateRemindLater: String(now - hours * HOUR),
  datesNextAlert: days,
})

test.each([
  [record(7 * 24 + 1, '7'), true],
  [record(7 * 24 - 1, '7'), false],
  [record(13 * 24, '14'), false],
  [record(99 * 24, '7', true), false],
  [{ ...record(99 * 24, '7'), dateRemindLater: 'soon' }, false],
])('%j asks for a rating: %s', (stored, isDue) => {
  expect(isRatingDue(stored, now)).toBe(isDue)
})
