/*
 * Pins down how times are written and read in a zone, including absent start times, shortened
 * clock numbers and ages.
 */
import { formatDateInZone, getAgeInYears, getDayAndTime, getUtcDateTime } from './dates'

test('writes a time in the zone, US/Eastern by default', () => {
  // Months count from 0, so this is 6 September 00:20 UTC, still 20:20 on the 5th in US/Eastern.
  const evening = Date.UTC(2024, 8, 6, 0, 20)
  expect(formatDateInZone(evening)).toBe('2024-09-05')
  expect(formatDateInZone(evening, 'us/pacific', 'ddd MM/DD h:mm a z')).toBe('Thu 09/05 5:20 pm PDT')
})

test("reads a text as the zone's own wall time, also beside the same moment as a number", () => {
  const day = '2024-09-05'
  // Date.parse takes a bare date as UTC midnight, which is 20:00 the evening before in US/Eastern.
  expect(formatDateInZone(Date.parse(day))).toBe('2024-09-04')
  expect(formatDateInZone(day)).toBe(day)
  expect(formatDateInZone(NaN)).toBe('Invalid date')
})

test('only a start time that is known is shown', () => {
  expect(getDayAndTime(null, 'US/Eastern')).toEqual({ day: '', time: '' })
  expect(getDayAndTime(Date.UTC(2024, 8, 6, 0, 20), 'US/Eastern')).toEqual({ day: 'THU 09/05', time: '8:20 PM' })
})

test('reads forecast hours that lost their zeros', () => {
  expect(getUtcDateTime('2024-09-05', 5).toISOString()).toBe('2024-09-05T00:05:00.000Z')
  expect(getUtcDateTime('2024-09-05', '930').toISOString()).toBe('2024-09-05T09:30:00.000Z')
})

test('counts completed years', () => {
  // Ages depend on the current time, so the clock is held at 15 June 2024.
  jest.useFakeTimers({ now: new Date(2024, 5, 15, 12) })
  expect(getAgeInYears('1994-06-15')).toBe(30)
  expect(getAgeInYears('1994-06-16')).toBe(29)
  jest.useRealTimers()
})
