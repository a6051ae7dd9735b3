/*
 * Checks how a ranked season, its days and its default week are chosen, and how teams become
 * numbered rows. Small builders make groups, seasons, teams and next games around one fixed day,
 * so the expected values can be worked out from day offsets and do not depend on when the tests
 * run.
 */
import { HIDDEN_TEAMS, NBA, NCAAF, NFL } from '@/rules'
import type { NextEventSummary } from '@/state/slices/nextEvents'
import type { EventGroup, Season } from '@/state/slices/seasonsReducer'
import { getDefaultWeek, getRankedDays, getRankedSeason, getWeekIdty, getYears } from './rankedSeason'
import { toRankingRows } from './rankingRows'

const DAY = 86_400_000
const UTC = 'UTC'
/**
 * Months count from 0 here, so this is 10 October 2025.
 */
const TODAY = Date.UTC(2025, 9, 10)

/**
 * `from` and `to` are days relative to TODAY. `ord` repeats `egid`, so groups sort by their id
 * unless `more` says otherwise.
 */
const group = (egid: number, egnam: string, from: number, to: number, more: Partial<EventGroup> = {}) => ({
  egid,
  egnam,
  ord: egid,
  idty: '',
  hasLines: true,
  startDate: TODAY + from * DAY,
  endDate: TODAY + to * DAY,
  ...more,
})
const season = (seid: number, ord: number, ...groups: EventGroup[]) =>
  ({ seid, ord, eventGroups: Object.fromEntries(groups.map((one) => [one.egid, one])) }) as Season

// Season 2 comes first by `ord`, but without its 'PRE' group it begins five days from now, so
// season 1 is taken. Its 'Cup' has no end date and is left out, which makes 'PST' the last group.
// The range runs from December 2024 to June 2025, hence two years.
test('a season that has not begun gives way to the last one, which ends on its last day', () => {
  const seasons = {
    2: season(2, 0, group(1, 'PRE', -10, -1), group(2, 'REG', 5, 100)),
    1: season(1, 1, group(1, 'REG', -300, -200), group(2, 'PST', -199, -120), group(3, 'Cup', 0, 0, { endDate: 0 })),
  }
  const ranked = getRankedSeason(seasons, TODAY, UTC)
  expect(ranked).toEqual({ seid: 1, start: TODAY - 300 * DAY, end: TODAY - 120 * DAY })
  expect(getYears(ranked, UTC)).toEqual([2024, 2025])
  // On the very day that 'REG' starts the newer season takes over, as the comparison includes
  // equality.
  expect(getRankedSeason(seasons, TODAY + 5 * DAY, UTC).seid).toBe(2)
})

// The season began on 5 October and runs on for 90 days, but the range is cut at today, the 10th,
// so November has no days at all.
test('only days of the season up to today can be chosen', () => {
  const ranked = { start: TODAY - 5 * DAY, end: TODAY + 90 * DAY }
  const toDates = (month: number) => getRankedDays(month, ranked, TODAY, UTC).map((day) => new Date(day).getDate())
  expect(toDates(new Date(2025, 9, 1).getTime())).toEqual([5, 6, 7, 8, 9, 10])
  expect(toDates(new Date(2025, 10, 1).getTime())).toEqual([])
})

// Week 21 lies above the college limit of 20, so college football falls back to Week 2, while the
// NFL keeps Week 21. A week that is not among the ranked ones, such as 61, gets '0'.
test('the default week is one that is ranked', () => {
  const weeks = [group(34, 'Week 2', -9, -3, { idty: '2' }), group(60, 'Week 21', -2, 4, { idty: '19' })]
  const seasons = { 1: season(1, 0, ...weeks, group(61, 'Playoffs', 5, 9)) }
  expect(getDefaultWeek(seasons, NCAAF)).toEqual({ seid: 1, egid: 34, weekName: 'Week 2' })
  expect(getDefaultWeek(seasons, NFL)).toEqual({ seid: 1, egid: 60, weekName: 'Week 21' })
  expect(getWeekIdty(seasons, { seid: 1, egid: 60 }, NFL)).toBe('19')
  expect(getWeekIdty(seasons, { seid: 1, egid: 61 }, NFL)).toBe('0')
  expect(getDefaultWeek({}, NFL)).toEqual({})
})

/**
 * `tmid` and `partid` are equal here, so both lookups of a next game find the same record.
 */
const team = (tmid: number, ranking: string | null) => ({ tmid, partid: tmid, name: '', logo: '', ranking, change: 0 })
const next = (contraryPartid: number, more: Partial<NextEventSummary> = {}) =>
  ({ eid: 1, contraryPartid, description: 'Oct 12 vs', ...more }) as NextEventSummary

// Place 3 against place 10 gives 3 - 10 = -7, and the other side gets '+7' as text with its sign.
// Without a next game the difference is false and the edge 0.
test('a row has the edge of its next game, and the places between both sides', () => {
  const rows = toRankingRows({
    lid: NBA,
    teams: [team(1, '3'), team(2, '10'), team(3, null)],
    nextEventsByPartid: { 1: next(2, { edge: 2.5, avgLine: '-3' }), 2: next(1) },
  })
  expect(rows.map((row) => [row.teamEdge, row.hasAVGLine, row.nextEventDifference])).toEqual([
    [2.5, true, -7],
    [0, false, '+7'],
    [0, false, false],
  ])
})

// In the NFL case team 2 has no next game and drops out before the count. In the NBA case `egid`
// 30 has no effect, and group 53 counts after the hidden team is gone, so the places run on
// without a gap.
test('where few teams are left their places count anew', () => {
  const teams = [team(1, '4'), team(HIDDEN_TEAMS[0], '5'), team(2, '8'), team(3, '9')]
  const nextEventsByPartid = { 1: next(3), 3: next(1), [HIDDEN_TEAMS[0]]: next(1) }
  const toPlaces = (more: { lid: number; egid?: number; groupOfDay?: number }) =>
    toRankingRows({ teams, nextEventsByPartid, ...more }).map(({ tmid, ranking }) => [tmid, ranking])
  // A hidden team keeps its place.
  expect(toPlaces({ lid: NFL, egid: 30 })).toEqual([
    [1, 1],
    [3, 3],
  ])
  expect(toPlaces({ lid: NBA, egid: 30, groupOfDay: 53 })).toEqual([
    [1, 1],
    [2, 2],
    [3, 3],
  ])
})
