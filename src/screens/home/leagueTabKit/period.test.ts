/*
 * Checks which week a league played by week opens on, with seasons of three weeks placed relative
 * to the real current time.
 */
import type { Season } from '@/state/slices/seasonsReducer'
import { getInitialWeek } from './period'

/**
 * Weeks start three days before now, so that now lies well inside a week and not on the boundary
 * that two neighbouring weeks share.
 */
const DAY = 24 * 3_600_000
/** In the middle of a week. */
const weekStart = Date.now() - 3 * DAY

/** Weeks of seven days; the first starts so many weeks from now. */
const toSeason = (seid: number, ord: number, firstWeek: number, hasLines: boolean): Season =>
  ({
    seid,
    ord,
    eventGroups: Object.fromEntries(
      [0, 1, 2].map((week) => {
        // With `firstWeek` -1 the weeks start 10 and 3 days ago and 4 days from now, so the second
        // one, `egid` 11 for season 1, is current.
        const startDate = weekStart + (firstWeek + week) * 7 * DAY
        const egid = seid * 10 + week
        return [egid, { egid, egnam: `Week ${week + 1}`, ord: week, hasLines, startDate, endDate: startDate + 7 * DAY }]
      }),
    ),
  }) as Season

test.each([
  ['the current week', [toSeason(1, 0, -1, true)], { seid: 1, egid: 11, weekName: 'Week 2' }],
  ['the next week', [toSeason(1, 0, 3, true)], { seid: 1, egid: 10, weekName: 'Week 1' }],
  ['the last week that was played', [toSeason(1, 0, -9, true)], { seid: 1, egid: 12, weekName: 'Week 3' }],
  [
    'the season with prices',
    [toSeason(1, 0, -1, false), toSeason(2, 1, 0, true)],
    { seid: 2, egid: 20, weekName: 'Week 1' },
  ],
  ['nothing without seasons', [], {}],
])('a league played by week opens on %s', (_, seasons, week) => {
  expect(getInitialWeek(Object.fromEntries(seasons.map((season) => [season.seid, season])))).toEqual(week)
})
