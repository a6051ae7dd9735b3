/*
 * Checks the days and the range of a month in a separate Node process for each phone zone, which
 * TZ sets, and compares the JSON that the script prints.
 */
import { execFileSync } from 'node:child_process'

// The phone's zone is fixed when a process starts, so each zone has one of its own.
const CHECK = `
  const { getMonthDays, getMonthRange, toCalendarDay } = require('./src/state/calendarMonth')
  const { dayKeyInZone } = require('./src/platform/zonedDates')
  const month = new Date(2026, 11, 1).getTime()
  const lastGame = Date.UTC(2027, 0, 1, 3, 30)
  console.log(JSON.stringify({
    days: getMonthDays(month).map((day) => dayKeyInZone(day)),
    range: getMonthRange(month, 'US/Eastern'),
    lastGame: dayKeyInZone(toCalendarDay(lastGame, 'US/Eastern')),
  }))
`

test.each(['Asia/Tokyo', 'Europe/London', 'America/Los_Angeles'])(
  'December for a user of the east coast whose phone is in %s',
  (zone) => {
    const env = { ...process.env, TZ: zone }
    const text = execFileSync('node', ['--import', 'tsx', '--eval', CHECK], { env, encoding: 'utf8' })
    // US/Eastern is five hours behind UTC in winter, so December runs from 5:00 UTC to a
    // millisecond before 5:00 on 1 January, and the game at 3:30 UTC on that day still belongs to
    // 31 December.
    expect(JSON.parse(text)).toEqual({
      days: Array.from({ length: 31 }, (_, day) => `2026-12-${String(day + 1).padStart(2, '0')}`),
      range: { startDate: Date.UTC(2026, 11, 1, 5), endDate: Date.UTC(2027, 0, 1, 5) - 1 },
      lastGame: '2026-12-31',
    })
  },
)
