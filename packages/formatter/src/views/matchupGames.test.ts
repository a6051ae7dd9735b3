/*
 * Checks the game log views for past meetings, recent results and upcoming games against small
 * made-up events. One builder supplies the games, with the away side listed first and the home
 * side second, and its parameters switch off the total or change the score.
 */
import type { EventRecord } from '../wire'
import { getHeadToHeadDataTable, getRecentResults, getRecentResultsSingleTeam, getUpcomingEvents } from './matchupGames'

const HOME = 2
const AWAY = 1

/**
 * Scores are given as away, home. The start is 00:20 UTC on September 6, which the default time
 * zone shows as September 5.
 */
const makeGame = (eid: number, total: string | null = '45.5', scores = ['99', '101']): EventRecord => ({
  eid,
  spid: 5,
  dt: Date.UTC(2024, 8, 6, 0, 20),
  eventStatisticsByGroup: total
    ? [
        { stat: 'over_wlp', val: '1' },
        { stat: 'under_wlp', val: '-1' },
        { stat: 'over_adjust', val: total },
      ]
    : [],
  participants: [AWAY, HOME].map((partid, side) => ({
    partid,
    ih: partid === HOME,
    source: { nam: `Team ${partid}`, abbr: `T${partid}` },
    statisticsByGroups: [
      { idty: '401', stat: 'teamscore', val: scores[side] },
      { idty: '401', stat: 'adjust', val: side ? '-1' : '1' },
      { idty: '401', stat: 'wlp', val: scores[0] === scores[1] ? '0' : side ? '1' : '-1' },
    ],
  })),
})

test('past meetings show who won at home; games without a total are left out', () => {
  // Game 2 has no total and must vanish from the table, while the 90-90 game stays with a draw as
  // its winner.
  const events = [makeGame(1), makeGame(2, null), makeGame(3, '45.5', ['90', '90'])]
  const table = getHeadToHeadDataTable({ homePartid: HOME, events })
  expect(table).toMatchObject([
    {
      matchup: { eid: 1, date: 'Sep 5, 2024', matchupShortName: 'T1 @ T2' },
      score: { value: '99-101', winner: { partid: HOME, isHome: true } },
      ats: { winner: { isHome: true } },
      overUnder: { wlp: 'O' },
    },
    {
      matchup: { eid: 3 },
      score: { winner: { partid: 0, name: 'DRAW', isHome: false } },
      ats: { winner: { partid: 0, name: 'P', isHome: false } },
    },
  ])
})

test('recent results are told for each side', () => {
  const [home, away] = getRecentResults({
    homePartid: HOME,
    awayPartid: AWAY,
    recentResults: { homeEvents: [makeGame(1)] },
  })
  // The participant's own score stands first, so the 99-101 game reads 101-99 for the home team.
  expect(home[0].result).toEqual({ value: '101-99', wlp: 'W' })
  expect(away).toEqual([])
  expect(getRecentResultsSingleTeam({ partid: AWAY })).toEqual([])
})

test('upcoming games stand under the participant that the query named', () => {
  // The digit after the prefix is the participant's id: key 1 is the away team, so its row names
  // the opponent, Team 2, with "at".
  const upcomingEvents = { upcomingEvents1: [makeGame(1)], upcomingEvents2: null }
  expect(getUpcomingEvents({ spid: 5, upcomingEvents })).toMatchObject({
    1: [{ teamMatch: { teamName: 'Team 2', label: 'at ' } }],
    2: [],
  })
  // A record without any key is refused instead of giving an empty result.
  expect(() => getUpcomingEvents({ spid: 5, upcomingEvents: {} })).toThrow()
})
