/*
 * Checks the standings from raw statistic rows to finished table rows: order, numbering, next
 * games, last results and sorting again. Small builders make teams, statistics and events from a
 * few numbers, and getTable adds default arguments that a test overrides.
 */
import type { EventRecord, StatisticRow } from '../../wire'
import { getAtsStandingsTable, sortTeamsByColumn, type AtsStandingsArguments } from './atsStandings'

/**
 * Values are turned into text, the form in which the table code reads them. The default identity
 * is numeric, which matters for the college leagues.
 */
const row = (grp: string, stat: string, val: string | number, idty = '0'): StatisticRow => ({
  grp,
  stat,
  val: String(val),
  idty,
})
/**
 * The tmid is ten times the partid, so hiding 30 hides Team 3.
 */
const makeTeam = (partid: number, ...statisticsBySeason: StatisticRow[]) => ({
  partid,
  tmid: partid * 10,
  nam: `Team ${partid}`,
  statisticsBySeason,
})
/**
 * The identity goes to the rank row alone; the wins keep the numeric default.
 */
const ranked = (partid: number, rank: number, idty?: string) =>
  makeTeam(partid, row('wlp-result-reg', 'rank', rank, idty), row('wlp-result-reg', 'win', 9))

const getTable = (args: Partial<AtsStandingsArguments>) =>
  getAtsStandingsTable({ lid: 16, teams: [ranked(1, 1)], marketType: 'spread', timezone: 'US/Eastern', ...args })
const getNames = (args: Partial<AtsStandingsArguments>) => getTable(args).rows.map(({ team }) => team.name)

/**
 * The event id doubles as the day in October 2023, since months count from 0 in Date.UTC. 17:00
 * UTC is 13:00 in US/Eastern, so the date is the same in both.
 */
const upcoming = (eid: number, home: number, away: number): EventRecord => ({
  eid,
  dt: Date.UTC(2023, 9, eid, 17),
  participants: [
    { partid: home, ih: true, source: { nam: `Team ${home}` } },
    { partid: away, ih: false, source: { nam: `Team ${away}` } },
  ],
})

test('teams go by rank, those without one last; names follow the rows that are shown', () => {
  // Team 1 has a rank row of 0 and is listed last, while Team 4 has no rank row and drops out.
  const teams = [ranked(1, 0), ranked(2, 3), ranked(3, 1), makeTeam(4), ranked(5, 2)]
  expect(getNames({ teams })).toEqual(['1. Team 3', '2. Team 5', '3. Team 2', '4. Team 1'])
  // Hidden teams go before the offset is applied, and numbering starts afresh with what remains.
  expect(getNames({ teams, hideTmIds: [30], offset: 2 })).toEqual(['1. Team 5', '2. Team 2'])
})

test('the next game tells how far the opponent stands', () => {
  const teams = [ranked(1, 1), ranked(2, 4), ranked(3, 0)]
  // The events are out of order on purpose: Team 1 plays in 9 and 5, and the earlier one must be
  // found.
  const upcomingEvents = [upcoming(9, 3, 1), upcoming(5, 1, 2), upcoming(7, 3, 2)]
  const [first, second, third] = getTable({ teams, upcomingEvents }).rows.map(({ team }) => team)
  expect(first).toMatchObject({ diff: '-3', nextEvent: { eid: 5, description: 'Oct 5 vs Team 2', date: '20231005' } })
  expect(second).toMatchObject({ diff: '+3', nextEvent: { description: 'Oct 5 at Team 1' } })
  // A team with rank 0 has no distance to its opponent but still gets its next game.
  expect(third).toMatchObject({ diff: '', nextEvent: { eid: 7 } })
  // The caller's list must keep its order.
  expect(upcomingEvents[0].eid).toBe(9)
  expect(getTable({ teams }).rows[0].team.nextEvent).toBeNull()
})

test('equal ranks of college football are told apart, and only named ranks count', () => {
  const teams = [ranked(1, 7, 'AP'), ranked(2, 7, 'AP'), ranked(3, 1)]
  const getDiffs = (lid: number) =>
    getTable({ lid, teams, upcomingEvents: [upcoming(5, 1, 2)] }).rows.map(({ team }) => team.diff)
  // In league 6 the unnamed rank of Team 3 does not count, so two teams remain. Their equal ranks
  // become 7 and 8, which gives -1 and +1.
  expect(getDiffs(6)).toEqual(['-1', '+1'])
  // In league 16 all three ranks count, Team 3 leads without a game, and equal ranks stay equal.
  expect(getDiffs(16)).toEqual(['', '0', '0'])
})

test('the records of both season parts, and the last results with the latest last', () => {
  const team = makeTeam(
    1,
    row('wlp-result-reg', 'rank', 1),
    row('wlp-result-reg', 'win', 9),
    row('wlp-result-pst', 'win', 1),
    row('wlp-result-reg', 'lose', 6),
    row('wlp-result-reg', 'push', 1),
    row('wlp-result-reg-home', 'win', 5),
    row('wlp-result-reg', 'actionpoints', 12.5),
  )
  const played = (eid: number, wlp: string) => ({
    eid,
    participants: [{ partid: 1, statisticsByGroups: [{ stat: 'wlp', val: wlp }] }],
  })
  // Results arrive with the latest first. The empty one leaves no mark, and the win and the loss
  // come out reversed as L, W.
  const lastResults = [{ partid: 1, eventsByParticipant: [played(1, '1'), played(2, ''), played(3, '-1')] }]
  const { columns, rows } = getTable({ teams: [team], lastResults })
  // The record adds both parts of the season, 9 + 1 wins. Points get two decimals in the label but
  // stay as stored in the data.
  expect(rows[0]).toMatchObject({
    ats: { label: '10-6-1', data: { win: 10, lose: 6, push: 1 } },
    diff: { label: '12.50', data: { diff: '12.5' } },
    home: { label: '5-0' },
    team: { lastResultsStats: ['L', 'W'] },
  })
  expect(columns.map(({ label, sortable }) => [label, sortable])).toEqual([
    ['TEAM RANK', false],
    ['ATS', false],
    ['DIFF', false],
    ['AWAY', false],
    ['HOME', false],
  ])
})

const totals = (partid: number, over: number, under: number, homeUnder: number, points: number) =>
  makeTeam(
    partid,
    row('wlp-result-over-reg', 'count', over),
    row('wlp-result-under-reg', 'count', under),
    row('wlp-result-under-reg-home', 'count', homeUnder),
    row('wlp-result-over-reg', 'actionpoints', points),
  )

test('a table of totals is ordered and sorted again by its columns, in place', () => {
  const marketType = 'total'
  // Team 4 has neither overs nor unders and is left out.
  const teams = [totals(1, 5, 9, 2, 3), totals(2, 8, 4, 3, -1), totals(3, 8, 5, 3, 12.5), makeTeam(4)]
  expect(getNames({ teams, marketType })).toEqual(['1. Team 3', '2. Team 2', '3. Team 1'])
  expect(getNames({ teams, marketType, sortKey: 'overUnder', sortDesc: true })[0]).toBe('1. Team 1')

  const { rows } = getTable({ teams, marketType })
  expect(rows[0]).toMatchObject({ overUnder: { label: '8-5' }, apOverUnder: { label: '12.50/0.00' } })
  // Each call reorders rows itself, so every sort starts from the order the previous one left.
  const sort = (sortKey: string, sortDesc: boolean) =>
    sortTeamsByColumn({ teams: rows, sortKey, sortDesc, marketType }).map(({ team }) => team.tmid)
  expect(sort('home', true)).toEqual([30, 20, 10])
  expect(sort('apOverUnder', false)).toEqual([30, 10, 20])
  // Descending order goes by unders: 9, 5 and 4.
  expect(sort('overUnder', true)).toEqual([10, 30, 20])
  expect(rows[0].team.tmid).toBe(10)
})

test('a sort key needs its direction', () => {
  expect(() => getTable({ sortKey: 'home' })).toThrow()
})
