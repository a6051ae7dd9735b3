/*
 * Checks the month grid, the choice of enabled days, day starts across clock changes, and the
 * naming and order of season weeks. Dates are fixed UTC moments, apart from one test that fakes
 * the clock.
 */
import { getCalendarMatrix, getCalendarMatrixByDatesRange, getMonthDays } from './calendarMonth'
import { getCalendarSeasons } from './calendarSeasons'

/**
 * Date.UTC counts months from 0, so 5 is June. Noon stays on the same date in zones less than
 * twelve hours from UTC.
 */
const june = (day: number, hour = 12) => Date.UTC(2024, 5, day, hour)

const getDays = (weeks: ReturnType<typeof getCalendarMatrix>) => weeks.map((week) => week.map(({ day }) => Number(day)))

test('a month fills whole weeks with its neighbours', () => {
  const grid = getCalendarMatrix({ date: june(12) })
  // 1 June 2024 is a Saturday and 30 June a Sunday, so both outer weeks borrow six days, twelve in
  // all.
  expect(getDays(grid)).toEqual([
    [26, 27, 28, 29, 30, 31, 1],
    [2, 3, 4, 5, 6, 7, 8],
    [9, 10, 11, 12, 13, 14, 15],
    [16, 17, 18, 19, 20, 21, 22],
    [23, 24, 25, 26, 27, 28, 29],
    [30, 1, 2, 3, 4, 5, 6],
  ])
  const foreign = grid.flat().filter(({ isFromMonth }) => !isFromMonth)
  expect(foreign).toHaveLength(12)
  // September 2024 starts on a Sunday and needs no days before it.
  expect(getDays(getCalendarMatrix({ date: Date.UTC(2024, 8, 9) }))[0][0]).toBe(1)
})

test('without a date the month is that of the call', () => {
  jest.useFakeTimers({ now: Date.UTC(2021, 1, 10) })
  expect(
    getCalendarMatrix({})
      .flat()
      .filter(({ isFromMonth }) => isFromMonth),
  ).toHaveLength(28)
  // Later tests would otherwise keep running in February 2021.
  jest.useRealTimers()
})

test('enabled days', () => {
  const getEnabled = (grid: ReturnType<typeof getCalendarMatrix>) =>
    grid.flat().flatMap(({ day, enabled }) => (enabled ? Number(day) : []))
  const date = june(1)
  // The range ends at 5:00, earlier in the day than its start at noon, yet the last day must still
  // be enabled.
  const getRange = (first: number, last: number) =>
    getEnabled(getCalendarMatrixByDatesRange({ date, enabledStartDay: june(first), enabledEndDay: june(last, 5) }))
  expect(getEnabled(getCalendarMatrix({ date }))).toEqual([])
  // An empty list enables the whole grid, six weeks of seven days, neighbours included.
  expect(getEnabled(getCalendarMatrix({ date, enabledDays: [] }))).toHaveLength(42)
  expect(getEnabled(getCalendarMatrix({ date, enabledDays: [{ dt: june(12, 20) }] }))).toEqual([12])
  expect(getRange(10, 12)).toEqual([10, 11, 12])
  // A reversed range holds no days, and the resulting empty list enables everything.
  expect(getRange(12, 10)).toHaveLength(42)
})

test.each(['US/Eastern', 'Africa/Cairo', 'America/Santiago'])(
  'days start at midnight in %s, clock changes or not',
  (timezone) => {
    // Months 3, 8 and 10 are April, September and November, with 30 days each.
    const hours = [3, 8, 10].flatMap((month) =>
      getMonthDays({ date: Date.UTC(2024, month, 15), timezone }).map(({ dt }) =>
        new Date(dt).toLocaleTimeString('en-GB', { timeZone: timezone }),
      ),
    )
    expect(hours).toHaveLength(90)
    // One exception is allowed because Cairo in April and Santiago in September move their clocks
    // forward at midnight, so that day begins at 01:00.
    expect(hours.filter((hour) => hour !== '00:00:00').length).toBeLessThanOrEqual(1)
  },
)

test('weeks go by the league’s table, others by their place', () => {
  const sdt = Date.UTC(2023, 7, 3, 12)
  const day = 86_400_000
  const eventGroups = [
    { egid: 3, nam: 'REG Week 2', sdt: sdt + 40 * day, edt: sdt + 45 * day },
    { egid: 1, nam: 'PRE Week 0', sdt, edt: sdt + day },
    { egid: 2, nam: 'Week X', sdt: sdt + 50 * day },
    { egid: 4, nam: 'Unplanned' },
  ]
  const seasonTeams = [
    { seid: 9, senam: '2023-2024', eventGroups },
    { seid: 8, senam: '2022-2023', eventGroups: eventGroups.slice(0, 1) },
    { seid: 7, eventGroups: [] },
  ]
  // Season 7 has no weeks and is left out; season 8 precedes season 9, which is the one examined.
  const [, season, ...others] = getCalendarSeasons({ lid: 16, seasonTeams })
  expect(others).toEqual([])
  expect(season.name).toBe('2023')
  // 0 and 6 come from the league's table. "Week X" is third by start, hence 2, and "Unplanned" has
  // no start, sorts last and gets 3.
  expect(season.weeks.map(({ name, ord }) => [name, ord])).toEqual([
    ['HoF', 0],
    ['Week X', 2],
    ['Unplanned', 3],
    ['Week 2', 6],
  ])
  expect(season.weeks[0].description).toBe('Aug 03 - Aug 04')
  expect(season.weeks[2].description).toBe('')
})
