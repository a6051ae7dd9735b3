/*
 * Checks how seasons and weeks are ordered, dated and filtered, using weeks built by small
 * factories around one fixed moment. Two of the tests pass that moment in, while the one for
 * hidden future weeks sets the clock to it.
 */
import type { EventGroup, Season } from '@/state/slices/seasonsReducer'

import { getSeasonEntries } from './getSeasonEntries'

const DAY = 86_400_000
/**
 * Months count from 0, so this is 18 September 2024, 18:00 UTC.
 */
const NOW = Date.UTC(2024, 8, 18, 18)

/**
 * Week 1 starts on 5 September at 16:00 UTC and each further week seven days later: week 2 runs
 * from 12 to 18 September, week 3 starts on the 19th. Week 0 falls on 29 August.
 */
const toWeek = (ord: number, others: Partial<EventGroup> = {}): EventGroup => {
  const startDate = Date.UTC(2024, 8, 5, 16) + (ord - 1) * 7 * DAY
  const names = { egnam: `Week ${ord}`, idty: String(ord) }
  return { egid: ord, ord, ...names, startDate, endDate: startDate + 6 * DAY, hasLines: true, ...others }
}

const toSeason = (seid: number, ord: number, weeks: EventGroup[]): Season => ({
  seid,
  ord,
  lid: 16,
  isCurrent: false,
  senam: String(seid),
  fullSenam: String(seid),
  eventGroups: Object.fromEntries(weeks.map((week) => [week.egid, week])),
})

const preseason = toWeek(0, { egnam: 'HoF', idty: '' })
/**
 * The spread comes last in toWeek, so an explicit undefined removes the computed end date.
 */
const undated = toWeek(5, { endDate: undefined })
const seasonsByLeague = {
  16: {
    2023: toSeason(2023, 0, [toWeek(1)]),
    2024: toSeason(2024, 1, [preseason, toWeek(1), toWeek(2), toWeek(3), toWeek(4), undated]),
  },
}
const list = { seasonsByLeague, predominantLID: 16, seid: 2024, timezone: 'US/Eastern' }

test('the latest season and week come first, with their dates in the user’s zone', () => {
  const entries = getSeasonEntries(list, NOW)
  expect(entries.map(({ year }) => year)).toEqual(['2024', '2023'])
  expect(entries[0].eventGroups.map(({ nam }) => nam)).toEqual([
    'Week 5',
    'Week 4',
    'Week 3',
    'Week 2',
    'Week 1',
    'HoF',
  ])
  expect(entries[0].eventGroups[4]).toEqual({ egid: 1, nam: 'Week 1', startDate: 'Sep 05', endDate: 'Sep 11' })
  expect(entries[0].eventGroups[0].endDate).toBe('')
})

test('without future weeks only numbered weeks stay that have begun, and the current one', () => {
  // The current week is looked up without being given a time, so the clock itself is held at NOW.
  jest.useFakeTimers({ now: NOW })
  const [season, ...others] = getSeasonEntries({ ...list, hideFutureWeeks: true })
  jest.useRealTimers()
  expect(others).toEqual([])
  // Weeks 3 to 5 start after 18 September, and the preseason week has no number.
  expect(season.eventGroups.map(({ nam }) => nam)).toEqual(['Week 2', 'Week 1'])
})

test('a league without seasons gives an empty list', () => {
  expect(getSeasonEntries({ ...list, predominantLID: 5 }, NOW)).toEqual([])
})
