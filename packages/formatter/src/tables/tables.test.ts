/*
 * Tests the public table functions from plain arguments to finished rows, without touching the row
 * definitions directly. Small helpers turn compact keys into statistic rows, and the expectations
 * check row counts, formatted values, bar shares and underdog marks. The participants are given
 * with the away team first, so in the matchup tests left means participant 2 and right means
 * participant 1.
 */
import {
  getATSRecordsTable,
  getPredictionsTable,
  getTeamLeagueStatisticsTable,
  getTeamMatchupTable,
  getTeamMatchupTableV2,
  getTeamStaticticsTable,
} from '../exports/tables'
import type { StatisticRow } from '../wire'

const HOME = { partid: 1, isHome: true, shortName: 'HOM' }
const AWAY = { partid: 2, isHome: false, shortName: 'AWY' }
/**
 * The order matters: the first participant becomes the left side.
 */
const participants = [AWAY, HOME]

/** `partid|grp|idty|stat` with its value. */
const toRows = (values: Record<string, string>): StatisticRow[] =>
  Object.entries(values).map(([key, val]) => {
    // An empty part stays an empty string, as in "2||record.other.average|points", where the group
    // is left out because the football index doesn't use it.
    const [partid, grp, idty, stat] = key.split('|')
    return { partid: Number(partid), grp, idty, stat, val }
  })

// The columns after the league are the row counts of the first matchup table, of the second one,
// and of the game statistics, which come as a list with one count for each of their tables. Adding
// or removing a row definition means changing a number here. The cases also cover the fallbacks:
// the NBA with a group keeps its 21 rows in the first table but gets 4 in the second, and baseball
// without a group gets none in either.
test.each([
  ['NFL', { lid: 16, spid: 4 }, 14, 13, [14]],
  ['NCAAF', { lid: 6, spid: 4 }, 11, 11, [12]],
  ['another American football league', { lid: 99, spid: 4 }, 0, 0, [14]],
  ['NBA', { lid: 5, spid: 5 }, 21, 21, [21]],
  ['NBA, one of its tables', { lid: 5, spid: 5, group: 'DEFENSIVE' }, 21, 4, [21]],
  ['NCAAB', { lid: 14, spid: 5 }, 18, 18, [18]],
  ['MLB', { lid: 3, spid: 3 }, 0, 0, [16, 15, 8]],
  ['MLB, one of its tables', { lid: 3, spid: 3, group: 'PITCHING' }, 19, 19, [16, 15, 8]],
  ['MLB, a first look', { lid: 3, spid: 3, showPreviewStats: true }, 0, 0, [6, 6, 5]],
  ['hockey', { lid: 7, spid: 6 }, 18, 18, [16]],
  ['soccer', { lid: 99, spid: 2 }, 13, 13, [11]],
  ['tennis', { lid: 99, spid: 8 }, 0, 0, [16]],
])('%s gets its rows', (_, league, matchup, matchupV2, game) => {
  // No statistics are needed, because rows without values stay in the table as long as hideIfEmpty
  // isn't set.
  const given = { ...league, statistics: [], participants }
  expect(getTeamMatchupTable(given)).toHaveLength(matchup)
  expect(getTeamMatchupTableV2(given)).toHaveLength(matchupV2)
  // The league comparison is expected to have as many rows as the second matchup table.
  expect(getTeamLeagueStatisticsTable({ ...league, partid: 1, statsByTeam: [], statsByLeague: [] })).toHaveLength(
    matchupV2,
  )
  expect(getTeamStaticticsTable(given).map(({ stats }) => stats.length)).toEqual(game)
})

test('each side of a football matchup shows the figures that it is set to', () => {
  // The left side reads "record" and the right side "opponents". Participant 1 also has 30 points
  // under "record", which must not appear on the right.
  const rows = getTeamMatchupTableV2({
    lid: 16,
    spid: 4,
    participants,
    leftSelected: { value: 'record' },
    rightSelected: { value: 'opponents' },
    statistics: toRows({
      '2||record.other.average|points': '24.31',
      '2||record.other.average.rank|points': '5',
      '2||record.other.average.rank.tie|points': '1',
      '1||record.other.average|points': '30',
      '1||opponents.other.average|points': '20',
      '1||opponents.other.average.rank|points': '15',
      '1||opponents.other.average.rank.tie|points': '0',
      '1||opponents.other.average|1half_points': '9',
    }),
  })

  // The value 24.31 is shortened to 24.3, and the tie mark "1" puts a T before the rank, where "0"
  // does not. The bar follows the ranks: 15 of 5 + 15 is 75 for the left.
  expect(rows[0]).toMatchObject({
    title: 'Points',
    leftValue: '24.3 (T5th)',
    rightValue: '20 (15th)',
    leftIsHome: false,
    rightIsHome: true,
    percentage: { left: 75, right: 25 },
  })
  // A sub-row has no bar at all, hence null, while a main row without any values gets an even one,
  // as the next expectation shows.
  expect(rows[0].subData[0]).toMatchObject({ title: 'First Half', leftValue: '-', rightValue: 9, percentage: null })
  expect(rows[1]).toMatchObject({ leftValue: '-', rightValue: '-', percentage: { left: 50, right: 50 } })
})

test('a figure that is no number is none', () => {
  // "N/A" can't be read as a number, so it has to end as the same "-" as a missing row.
  const statistics = toRows({ '1||record.other.average|points': 'N/A', '2||record.other.average|points': '20' })
  const [points] = getTeamMatchupTableV2({ lid: 16, spid: 4, participants, groupType: 'record', statistics })
  expect(points).toMatchObject({ leftValue: 20, rightValue: '-' })
})

test('a team and its league are read from totals of their own', () => {
  // The two sources name the statistic differently: "total_goals_against" for the team and
  // "goals_against" for the league. With hideIfEmpty the other 17 rows disappear, which leaves the
  // single row expected below.
  const rows = getTeamLeagueStatisticsTable({
    lid: 7,
    spid: 6,
    partid: 1,
    statsByTeam: toRows({ '1||own_record.goaltending.total|total_goals_against': '30' }),
    statsByLeague: [{ idty: 'own_record.goaltending.total', stat: 'goals_against', val: '90' }],
    hideIfEmpty: true,
  })
  // Fewer goals against is better, so the team's share is 90 of 120, or 75. The team stands on the
  // left and is not marked as home.
  expect(rows).toEqual([
    {
      title: 'Goals Against',
      leftValue: 30,
      rightValue: 90,
      leftIsHome: false,
      rightIsHome: true,
      percentage: { left: 75, right: 25 },
      subData: [],
    },
  ])
})

/**
 * Puts the shared participant, group and identity in front of each stat, in the key format that
 * toRows splits again.
 */
const wlp = (partid: number, grp: string, idty: string, values: Record<string, string>) =>
  toRows(Object.fromEntries(Object.entries(values).map(([stat, val]) => [`${partid}|${grp}|${idty}|${stat}`, val])))

test('betting records go by market, season and the place of the game', () => {
  // The two identities "83" and "0" carry different records, so the test can tell which one a
  // table has read. The home and away groups do the same for the place of the game.
  const statistics = [
    ...wlp(1, 'wlp-result-reg', '83', { win: '10', lose: '5', units: '3' }),
    ...wlp(1, 'wlp-result-reg', '0', { win: '30', lose: '9' }),
    ...wlp(1, 'wlp-result-reg-home', '83', { win: '7', lose: '1' }),
    ...wlp(1, 'wlp-result-reg-away', '83', { win: '3', lose: '4' }),
    ...wlp(2, 'wlp-result-reg-away', '83', { win: '2' }),
    ...wlp(1, 'wlp-result-over-reg', '402', { count: '8' }),
  ]
  // There is no spread market, so a row about the spread has nothing to read. The type "REG" leads
  // to the groups with "reg" in their name.
  const given = { participants, statistics, seasonType: 'REG', markets: { money: { mtid: 83 }, total: { mtid: 402 } } }

  const hockey = getATSRecordsTable({ ...given, spid: 6, useDefaultMoney: true })
  // Units of 3 over 10 + 5 games give a return of 20.00%. The over record has a count of 8 and no
  // under, which is read as 0.
  expect(hockey.map(({ title, rightValue }) => [title, rightValue])).toEqual([
    ['Against the Spread', '-'],
    ['Units', '+3.0'],
    ['ROI', '20.00%'],
    ['Win - Loss', '10-5'],
    ['Over / Under', '8-0'],
  ])
  // The away team shows its away record and the home team its home record, so the 3-4 of
  // participant 1 is not used. A win count without losses still makes a record, "2-0".
  expect(hockey[3].subData).toMatchObject([
    { title: 'Home / Away', market: 'money', leftValue: '2-0', rightValue: '7-1' },
  ])

  const football = getATSRecordsTable({ ...given, spid: 4, useDefaultMoney: true, hideIfEmpty: true })
  // Football takes its straight-up record from identity "0", hence 30-9 instead of 10-5, but its
  // units from "83". The spread row is empty and is dropped.
  expect(football.map(({ title, rightValue }) => [title, rightValue])).toEqual([
    ['Straight Up', '30-9'],
    ['Straight Up Units', '+3.0'],
    ['Over / Under', '8-0'],
  ])
  expect(football[2].hideIfEmpty).toBe(true)
})

test('predictions mark the underdog and drop an edge that is none', () => {
  // The rows carry "road" or "home" in both the group and the stat, though the row definitions
  // name neither; the table has to bring the two together.
  const estimate = (partid: number, side: string, stat: string, val: string): StatisticRow => ({
    partid,
    grp: `participant-est-${side}`,
    ent: 'eventparticipant',
    idty: '0',
    stat: side + stat,
    val,
  })
  // The last team row has no group or stat and must not disturb the others. The betting record
  // comes in a list of its own.
  const rows = getPredictionsTable({
    lid: 3,
    seasonType: 'REG',
    participants,
    hideIfEmpty: true,
    teamStatistics: [
      estimate(2, 'road', 'moneylineestimate', '130'),
      estimate(1, 'home', 'moneylineestimate', '-150'),
      estimate(2, 'road', 'line', '1.5'),
      estimate(1, 'home', 'mledge', '4'),
      estimate(1, 'home', 'totaledge', 'Under'),
      { partid: 1, val: 'a row without names' },
    ],
    atsStatistics: [
      { partid: 1, grp: 'wlp-result-over-reg', ent: 'teambyleague', idty: '402', stat: 'count', val: '7' },
    ],
  })
  // An edge shows the short name of the team that has it, not its figure: "4" becomes "HOM", and
  // the side without it is marked as the underdog. The over/under edge holds nothing but "Under",
  // which counts as empty, so its row is gone along with the rows that have no data.
  expect(
    rows.map((row) => [row.title, row.leftValue, row.rightValue, row.isLeftUnderDog, row.isRightUnderDog]),
  ).toEqual([
    ['Away/Home Est. ML.', 130, -150, true, false],
    ['Away/Home Est. RL.', '+1½', '-', true, false],
    ['Money Line Edge', '-', 'HOM', true, false],
    ['Over / Under', '-', '7-0', false, false],
  ])
  // A league without prediction rows gives an empty table and doesn't throw.
  expect(getPredictionsTable({ lid: 15, seasonType: 'REG', participants })).toEqual([])
})

test('the first of two equal box score rows counts', () => {
  const statistics = toRows({
    '1|participant-game-boxscore|0|turnovers': '1',
    '2|participant-game-boxscore|0|turnovers': '3',
  })
  // The copy with the value 9 comes last and must lose to the earlier row with the same keys.
  const [{ title, stats }] = getTeamStaticticsTable({
    lid: 16,
    spid: 4,
    participants,
    statistics: [...statistics, { ...statistics[0], val: '9' }],
  })
  expect(title).toBe('Team Statistics')
  // Fewer turnovers are better, so 3 against 1 gives the left side 1 of 4, or 25.
  expect(stats.find((row) => row.title === 'Turnovers')).toMatchObject({
    leftValue: 3,
    rightValue: 1,
    percentage: { left: 25, right: 75 },
  })
})

test('arguments that break the schema throw', () => {
  const given = { lid: 16, spid: 4, statistics: [] }
  // A text given to toThrow has to be part of the message, so these cases pin down which rule was
  // broken: too few participants, a missing isHome, and one participant too many.
  expect(() => getTeamMatchupTableV2({ ...given, participants: [HOME] })).toThrow('participants must have at least 2')
  expect(() => getTeamMatchupTable({ ...given, participants: [{ partid: 1 }, AWAY] })).toThrow('isHome')
  expect(() => getTeamStaticticsTable({ ...given, participants: [HOME, AWAY, AWAY] })).toThrow('exactly 2')
})
