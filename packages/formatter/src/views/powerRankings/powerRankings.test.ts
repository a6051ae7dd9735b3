/*
 * Checks the power rankings table: which teams get a row, how a row describes the next opponent,
 * how lines and edges are written, and how rows are sorted again. The helpers derive ids and dates
 * from small numbers, so an expected value can be traced back to the arguments of a test.
 */
import type { EventRecord } from '../../wire'
import { getPowerRankingsTable, sortPowerRankings, type PowerRankingsArguments } from './powerRankings'

const stat = (grp: string, name: string, val: string | number) => ({ grp, stat: name, val: String(val) })

/**
 * The team id is ten times the `partid`. Without a rank the row for it is left out altogether,
 * rather than sent empty.
 */
const makeTeam = (partid: number, rank?: number, change = 0) => ({
  partid,
  tmid: partid * 10,
  divid: 1,
  imageurl: 'logo',
  nam: `Team ${partid}`,
  statisticsByGroups: [
    stat('power-ranking-week', 'changevalue', change),
    ...(rank === undefined ? [] : [stat('power-ranking-week', 'rank', rank)]),
  ],
})

/**
 * The event id is also the day in October 2023, as months count from 0, so a lower id means an
 * earlier game. Lines belong to the home team, and the 99 under another `idty` must not be picked.
 */
const makeEvent = (eid: number, home: number, away: number, lines: Record<string, number> = {}): EventRecord => ({
  eid,
  dt: Date.UTC(2023, 9, eid, 17),
  participants: [home, away].map((partid) => ({ partid, source: { tmid: partid * 10, abbr: 'OWL', nn: 'Owls' } })),
  statisticsByGroups: Object.entries(lines).flatMap(([name, val]) => [
    { ...stat('power-line', name, val), partid: home, idty: '0' },
    { ...stat('power-line', name, 99), partid: home, idty: '401' },
  ]),
})

const getRows = (args: Partial<PowerRankingsArguments>) =>
  getPowerRankingsTable({ leagueId: 16, timezone: 'US/Eastern', powerRankings: [], nextEvents: [], ...args }).rows

test('teams go by rank, then name; those left out leave no gap', () => {
  // Teams 3 and 4 share rank 1 and go by name. Team 5 has no rank and comes last, team 6 has no
  // division and drops out, and the second entry for team 3 must not add a row.
  const powerRankings = [
    makeTeam(1, 3),
    makeTeam(5),
    makeTeam(4, 1),
    makeTeam(3, 1),
    makeTeam(2, 2),
    { ...makeTeam(6, 1), divid: null },
    makeTeam(3, 9),
  ]
  const getNames = (configuration?: PowerRankingsArguments['configuration']) =>
    getRows({ powerRankings, configuration }).map(({ team }) => team.name)
  expect(getNames()).toEqual(['1. Team 3', '2. Team 4', '3. Team 2', '4. Team 1', '5. Team 5'])
  // Id 30 is team 3. The numbers are given after it is removed, so team 4 moves up to 1.
  expect(getNames({ bannedTeams: [30], maxLength: 2 })).toEqual(['1. Team 4', '2. Team 2'])
})

test('a row compares the team with its next opponent', () => {
  const powerRankings = [makeTeam(1, 1, 2), makeTeam(2, 2, -3), makeTeam(3, 3)]
  // The later game stands first in the list, so the choice must go by date and not by position.
  const nextEvents = [makeEvent(9, 1, 3), makeEvent(5, 1, 2, { modalline: -3, powerline: -4.5, edge: 1.5 })]
  const [first, second, third] = getRows({ powerRankings, nextEvents })
  // The difference is the team's own rank less the opponent's: 1 - 2 = -1.
  expect(first).toMatchObject({
    changevalue: { icon: 'up', value: 2 },
    modalline: -3,
    powerline: -4.5,
    edge: '+1.5',
    team: { diff: '-1', nextEvent: { eid: 5, description: 'Oct 05 vs Team 2', date: '20231005' } },
  })
  expect(second).toMatchObject({ changevalue: { icon: 'down', value: 3 }, modalline: '-', powerline: 'PK', edge: '-' })
  expect(third.changevalue).toEqual({ icon: '', value: '-' })
  expect(third.team.nextEvent.eid).toBe(9)
  // The caller's list must keep its order even though the earliest game was chosen.
  expect(nextEvents[0].eid).toBe(9)
  // An opponent without a ranking gives no difference, and its name comes from the event's
  // participant instead.
  const [alone] = getRows({ powerRankings: [makeTeam(2, 1)], nextEvents })
  expect(alone.team).toMatchObject({ diff: '', nextEvent: { description: 'Oct 05 vs OWL Owls' } })
  expect(getRows({ powerRankings })[0].team.nextEvent).toEqual({ description: 'N/A' })
})

test.each([
  [16, 'PK', 'PK'],
  [7, '-', 'PK'],
  [3, '-', '-'],
])('level lines in league %s', (leagueId, modalline, powerline) => {
  const nextEvents = [makeEvent(5, 1, 2, { modalline: 0, powerline: 0 })]
  expect(getRows({ leagueId, powerRankings: [makeTeam(1, 1)], nextEvents })[0]).toMatchObject({ modalline, powerline })
})

test('the edge in percent', () => {
  const getEdge = (modalline: number, powerline: number) => {
    const nextEvents = [makeEvent(5, 1, 2, { modalline, powerline })]
    return getRows({ powerRankings: [makeTeam(1, 1)], nextEvents, configuration: { usePercentageEdge: true } })[0].edge
  }
  // Read as American odds, -150 is 150 / 250 = 60% and -200 is 200 / 300 = 66.7%, which makes
  // 6.7%. Against +150, 100 / 250 = 40%, the edge is -20%. Equal lines and a line of 0 give a
  // dash.
  expect([getEdge(-150, -200), getEdge(-150, 150), getEdge(110, 110), getEdge(0, 110)]).toEqual([
    '6.7%',
    '-20.0%',
    '-',
    '-',
  ])
})

test('rows are sorted again in place, those without a value last', () => {
  const powerRankings = [makeTeam(1, 1), makeTeam(2, 2), makeTeam(3, 3)]
  // Team 1 has no game and thus no line. It has to stay last in both directions, while -10 and 2
  // change places.
  const nextEvents = [makeEvent(5, 2, 9, { powerline: -10 }), makeEvent(6, 3, 9, { powerline: 2 })]
  const rows = getRows({ powerRankings, nextEvents })
  const sort = (key: string, desc: boolean) =>
    sortPowerRankings({ key, desc, powerRankings: rows }).map(({ team }) => team.tmid)
  expect(sort('powerline', true)).toEqual([30, 20, 10])
  expect(sort('powerline', false)).toEqual([20, 30, 10])
  expect(sort('rank', true)).toEqual([30, 20, 10])
  // The array passed in was itself reordered by the last sort, so its first row is now team 3.
  expect(rows[0].team.tmid).toBe(30)
})
