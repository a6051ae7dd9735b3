import { dayKeyInZone, formatInZone, offsetHoursInZone, resolveZone, startOfDayInZone } from './zonedDates'

const HOUR = 3_600_000
const ZONES = [
  'US/Eastern',
  'America/Los_Angeles',
  'Europe/London',
  'Australia/Lord_Howe',
  'Asia/Kolkata',
  'Africa/Cairo',
]

it.each(ZONES)('tells the clock of %s like the system does, every hour of two years', (zone) => {
  const clock = new Intl.DateTimeFormat('en-CA', {
    timeZone: zone,
    hourCycle: 'h23',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  })
  const start = Date.UTC(2025, 6, 1)
  const wrong: string[] = []
  for (let time = start; time < start + 2 * 365 * 24 * HOUR; time += HOUR) {
    const parts = Object.fromEntries(clock.formatToParts(time).map(({ type, value }) => [type, value]))
    const expected = `${parts.year}-${parts.month}-${parts.day} ${parts.hour}:${parts.minute}`
    const shown = formatInZone(time, 'YYYY-MM-DD HH:mm', zone)
    if (shown !== expected) wrong.push(`${expected} shown as ${shown}`)
  }
  expect(wrong).toEqual([])
})

it('knows a zone in any letter case, and the days on which clocks change', () => {
  expect(resolveZone('us/eastern')).toBe('US/Eastern')
  expect(resolveZone('Mars/Olympus')).toBeUndefined()
  const springForward = Date.UTC(2026, 2, 8, 18)
  expect(dayKeyInZone(springForward, 'us/EASTERN')).toBe('2026-03-08')
  expect(offsetHoursInZone(startOfDayInZone(springForward, 'US/Eastern'), 'US/Eastern')).toBe(-5)
  expect(offsetHoursInZone(springForward, 'US/Eastern')).toBe(-4)
  // Games that two teams' history shows.
  expect(formatInZone(Date.UTC(2006, 3, 2, 17), 'MMM D h:mm A', 'US/Eastern')).toBe('Apr 2 1:00 PM')
  expect(formatInZone(Date.UTC(1999, 9, 30, 17), 'MMM D h:mm A', 'US/Eastern')).toBe('Oct 30 1:00 PM')
})
