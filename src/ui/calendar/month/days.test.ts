/*
 * Checks the month grid and the conversion between days and moments. The first tests look at the
 * shape of single months in this process; the others run a script in a process of its own for each
 * zone and compare its printed answer with a full leap year.
 */
import { execFileSync } from 'node:child_process'

import { getMonthsOfTheYear, getStructure } from './days'

/**
 * Takes the month from 1 to 12 and leaves out the row of weekday titles.
 */
const getWeeks = (year: number, month: number) =>
  getStructure(getMonthsOfTheYear(year)[month - 1])
    .slice(1)
    .map((week) => (week.component === 'Week' ? week.children.map(({ id }) => id) : []))

// March 2024 needs six rows: five days before its Friday and its own 31 make 36 cells, one more
// than five weeks hold.
test.each([
  ['a February of four weeks', 2015, 2, 4, '2015-02-01', '2015-02-28'],
  ['31 days from a Friday', 2024, 3, 6, '2024-02-25', '2024-04-06'],
  ['a month that begins on a Sunday', 2024, 9, 5, '2024-09-01', '2024-10-05'],
])('%s', (_, year, month, count, first, last) => {
  const weeks = getWeeks(year, month)
  expect(weeks.map(({ length }) => length)).toEqual(Array(count).fill(7))
  expect([weeks[0][0], weeks[count - 1][6]]).toEqual([first, last])
})

// The phone's zone is fixed when a process starts, so each zone has one of its own.
const CHECK = `
  const { getMonthsOfTheYear, getStructure, isDaysOutMonth, toDate, toSelectedDate } = require('./src/ui/calendar/month/days')
  const days = getMonthsOfTheYear(2024).flatMap((month) =>
    getStructure(month).slice(1).flatMap((week) => week.children.map(({ id }) => id)).filter((day) => !isDaysOutMonth(day, month)))
  const returned = days.map((day) => toSelectedDate(toDate(day, 'US/eastern'), 'US/eastern'))
  console.log(JSON.stringify({ days, returned, chosen: toDate('2024-11-03', 'US/Eastern'), offset: new Date(2024, 0).getTimezoneOffset() }))
`

test.each([
  ['America/New_York', 300],
  ['Asia/Tokyo', -540],
  ['UTC', 0],
])('every day of a year, once and in order, on a phone in %s', (zone, offset) => {
  const text = execFileSync('node', ['--import', 'tsx', '--eval', CHECK], {
    env: { ...process.env, TZ: zone },
    encoding: 'utf8',
  })
  const answer = JSON.parse(text) as { days: string[]; returned: string[]; chosen: number; offset: number }
  // Built in UTC, so the expected days don't depend on the zone of this process.
  const year = Array.from({ length: 366 }, (_, day) => new Date(Date.UTC(2024, 0, 1 + day)).toISOString().slice(0, 10))
  // Proves that the child process really ran in the zone under test.
  expect(answer.offset).toBe(offset)
  expect(answer.days).toEqual(year)
  expect(answer.returned).toEqual(year)
  // Clocks go back on that day, but only after midnight, so it still begins four hours behind UTC.
  expect(answer.chosen).toBe(Date.UTC(2024, 10, 3, 4))
})
