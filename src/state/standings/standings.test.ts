/*
 * Checks how the current, upcoming and previous seasons are chosen, and how the standings are
 * sorted and ranks compared. Small builders make weeks, seasons and teams with just the fields
 * that the functions read. Week dates are counted in days from the present moment, so the cases
 * hold on whatever day they run.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { NBA, NFL } from '@/rules'
import type { EventGroup } from '../slices/seasonsReducer'
import { getCurrentSeason, getPrevSeid, getUpcomingSeason, sortSeasonsByOrd } from './seasons'
import { getNextEventRankDiff, sortTeamsByRank, sortTeamsByTotal } from './standingsUtils'

const DAY = 86_400_000

/**
 * `starts` and `ends` are days from now, negative for the past. The id doubles as `ord`, so weeks
 * sort by their ids.
 */
const week = (egid: number, starts: number, ends: number, egnam = 'REG'): EventGroup => ({
  egid,
  egnam,
  ord: egid,
  idty: '',
  hasLines: true,
  startDate: Date.now() + starts * DAY,
  endDate: Date.now() + ends * DAY,
})

/**
 * A lower `ord` means a newer season. The weeks become a record keyed by id, the form that needs
 * `Object.values` before sorting.
 */
const season = (seid: number, ord: number, weeks: EventGroup[], lid = NBA) => ({
  seid,
  ord,
  lid,
  isCurrent: false,
  senam: '',
  fullSenam: '',
  eventGroups: Object.fromEntries(weeks.map((own) => [own.egid, own])),
})

// The football cases use week id 10, which is the NFL's first week in the season rules; with
// another id the season would not count as begun.
test.each([
  [
    'a season that starts tomorrow is not yet current',
    [season(26, 0, [week(1, 1, 9)]), season(25, 1, [week(1, -90, -1)])],
    25,
  ],
  ['nor is one in its preseason', [season(26, 0, [week(1, -1, 9, 'PRE')]), season(25, 1, [week(1, -90, -1)])], 25],
  [
    'football begins when its first week is over',
    [season(26, 0, [week(10, -8, -1)], NFL), season(25, 1, [week(10, -99, -90)], NFL)],
    26,
  ],
  ['not while it lasts', [season(26, 0, [week(10, -6, 1)], NFL), season(25, 1, [week(10, -99, -90)], NFL)], 25],
  ['without a begun season the newest counts', [season(25, 1, [week(1, 9, 10)]), season(26, 0, [week(1, 1, 9)])], 26],
  ['no seasons', [], undefined],
])('%s', (_, seasons, seid) => {
  expect(getCurrentSeason(seasons).seid).toBe(seid)
})

test('seasons stand newest first, their weeks in order', () => {
  const seasons = { 25: season(25, 1, [week(2, -9, -8), week(1, -11, -10)]), 26: season(26, 0, [week(1, 1, 2)]) }
  expect(sortSeasonsByOrd(seasons).map(({ seid, eventGroups }) => [seid, eventGroups.map(({ egid }) => egid)])).toEqual(
    [
      [26, [1]],
      [25, [1, 2]],
    ],
  )
  expect(getUpcomingSeason(seasons)?.seid).toBe(26)
  // Season 25 is the oldest, so nothing comes before it. The unknown id 1 is found at index -1,
  // and adding one leads to index 0, the newest season.
  expect([26, 25, 1].map((seid) => getPrevSeid(seid, seasons))).toEqual([25, undefined, 26])
})

const stat = (grp: string, name: string, val: string): StatisticRow => ({ grp, stat: name, val })
const team = (tmid: number, ...statisticsBySeason: StatisticRow[]) => ({ tmid, statisticsBySeason })
const toIds = (teams: { tmid: number }[]) => teams.map(({ tmid }) => tmid)

test('standings stand by rank as a number, or by overs and then action points', () => {
  // The team ids are the indexes 0 to 3. As text '12' would stand before '3'; as numbers the ranks
  // 1, 3 and 12 give teams 2, 0 and 1. The empty rank and team 9, which has no rows, drop out.
  const ranked = ['3', '12', '1', ''].map((rank, tmid) => team(tmid, stat('wlp-result-reg', 'rank', rank)))
  expect(toIds(sortTeamsByRank([...ranked, team(9)]))).toEqual([2, 0, 1])

  const overs = (tmid: number, reg: string, pst: string, points: string) =>
    team(
      tmid,
      stat('wlp-result-over-reg', 'count', reg),
      stat('wlp-result-over-pst', 'count', pst),
      stat('wlp-result-over-reg', 'actionpoints', points),
    )
  // The overs add up to 0, 10, 10 and 11 for teams 1, 2, 3 and 5. Teams 2 and 3 tie, and -2 action
  // points come before 5.5. Team 1 stays because the text '0' is a count, while team 4 has none.
  const teams = [
    overs(1, '0', '0', '1'),
    overs(2, '9', '1', '5.5'),
    overs(3, '10', '0', '-2'),
    team(4),
    overs(5, '8', '3', '0'),
  ]
  expect(toIds(sortTeamsByTotal(teams))).toEqual([5, 3, 2, 1])
})

test('the difference to the next opponent is signed when the opponent stands above', () => {
  // Rank 12 against 5 gives the text '+7', the reverse gives the number -7, and a team against
  // itself 0. Team 3 has no ranking and team 9 isn't listed, so both give false.
  const teams = [{ tmid: 1, ranking: '5' }, { tmid: 2, ranking: '12' }, { tmid: 3 }]
  const differences = [getNextEventRankDiff(teams, '12', 1), getNextEventRankDiff(teams, '5', 2)]
  expect([...differences, getNextEventRankDiff(teams, '5', 1)]).toEqual(['+7', -7, 0])
  expect([getNextEventRankDiff(teams, '5', 3), getNextEventRankDiff(teams, '5', 9)]).toEqual([false, false])
})
