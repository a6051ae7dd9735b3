/*
 * Checks the player tables of five sports against small hand-written sets of rows. One helper
 * expands nested objects into rows of a single side, and another reduces a table to its player
 * ids, so a test can check order and membership first and single figures after. Tables that are
 * skipped and tables that are empty are told apart throughout, as false and [].
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { buildAmericanFootballStatistics } from './americanFootballPlayers'
import { buildBaseballStatistics } from './baseballPlayers'
import { buildBasketballPlayerStatistic } from './basketball'
import { buildHockeyStatistics } from './hockeyPlayers'
import { buildFootballStatistics } from './soccer'

/**
 * The side handed to the builders. Rows of any other side must not reach a table.
 */
const SIDE = 1

/** Rows of one player, written as identity to statistics. */
const player = (entrid: number, stats: Record<string, Record<string, string>>, grp?: string): StatisticRow[] =>
  Object.entries(stats).flatMap(([idty, values]) =>
    Object.entries(values).map(([stat, val]) => ({ partid: SIDE, entrid, idty, stat, val, grp })),
  )

/**
 * False passes through unchanged, so a skipped table cannot be mistaken for an empty one.
 */
const idsOf = (rows: false | { erid: string }[]) => rows && rows.map(({ erid }) => erid)

describe('American football', () => {
  // Player 99 is on the other side and would lead the passers with 40 completions if the side were
  // ignored. Player 52 has nothing but a zero, and the empty 'extra-point' of player 3 produces no
  // rows at all.
  const rows = [
    ...player(7, { passing: { cmp: '20', att: '31', yds: '245', td: '2' }, rushing: { att: '3', yds: '9' } }),
    ...player(12, { passing: { cmp: '22', att: '30' }, fumbles: { fum: '1' } }),
    ...player(20, { rushing: { att: '18', yds: '90' }, fumbles: { fum: '2' } }),
    ...player(50, { defense: { tackle: '4', int: '1', pd: '2', int_td: '1' } }),
    ...player(51, { defense: { tackle: '6', int: '1', pd: '0' } }),
    ...player(52, { defense: { tackle: '0' } }),
    ...player(3, { 'field-goal': { made: '2', att: '3', lg: '48', jersey: '3' }, 'extra-point': {} }),
    ...player(4, { 'extra-point': { made: '1', att: '1', jersey: '4' } }),
    { partid: 2, entrid: 99, idty: 'passing', stat: 'cmp', val: '40' },
  ]

  it('builds the tables of one side, best first', () => {
    const tables = buildAmericanFootballStatistics(rows, SIDE)
    // Player 12 comes first with 22 completions to 20, although it has no yards.
    expect(idsOf(tables.passingStats)).toEqual(['12', '7'])
    expect(tables.passingStats && tables.passingStats[1]).toMatchObject({
      header: ['Passing', 'CP/ATT', 'YDS', 'TD', 'INT'],
      separator: '/',
      completions: '20',
      attempts: '31',
      yards: '245',
    })
    // Fumbles are joined in from their own identity: player 20 has 2, and player 7, without such a
    // row, gets '0'.
    expect(tables.rushingStats && tables.rushingStats.map((row) => row.fumbles)).toEqual(['2', '0'])
    // Six tackles come before four, and player 52 with none is left out.
    expect(idsOf(tables.defenseStats)).toEqual(['51', '50'])
    expect(tables.defenseStats && tables.defenseStats.map((row) => row.touchdowns)).toEqual([undefined, '1'])
    // Player 51 has an interception too but is not listed; its pd is '0'.
    expect(idsOf(tables.interceptionsStats)).toEqual(['50'])
    // Screens show them in this order.
    expect(Object.keys(tables).slice(3, 7)).toEqual(['fumblesStats', 'interceptionsStats', 'defenseStats', 'kickStats'])
    // Two field goals at 3 points make 6, one extra point makes 1. A kind of kick without rows
    // counts as the number 0, while figures read from rows stay texts.
    expect(tables.kickStats).toMatchObject([
      { erid: '3', jersey: '3', longest: '48', extraPointKickMade: 0, points: 6 },
      { erid: '4', jersey: '4', fieldGoalMade: 0, extraPointKickMade: '1', points: 1 },
    ])
  })

  it('builds only the tables that are asked for', () => {
    const { passingStats, kickStats, ...others } = buildAmericanFootballStatistics(rows, SIDE, ['passing'])
    expect(idsOf(passingStats)).toHaveLength(2)
    // The kick table is the exception: not asked for, it is empty rather than false.
    expect(kickStats).toEqual([])
    expect(new Set(Object.values(others))).toEqual(new Set([false]))
  })
})

it('builds basketball tables with positions from their own statistic', () => {
  const rows = [
    ...player(7, { 0: { points: '3', primary_position: 'PG', jersey_number: '11' } }),
    ...player(12, { 0: { points: '10' } }),
    ...player(13, { 0: { steals: '1' } }),
    ...player(14, { 0: { points: '0' } }),
  ]
  const { scorersStats, defendersStats } = buildBasketballPlayerStatistic(rows, SIDE, ['scorers'])
  // The order is numeric, 10 before 3, where texts would sort the other way. Zero points keep
  // player 14 in the table, but player 13 has no points row and is left out.
  expect(idsOf(scorersStats)).toEqual(['12', '7', '14'])
  expect(scorersStats && scorersStats[1]).toMatchObject({ position: 'PG', jersey: '11' })
  expect(defendersStats).toBe(false)
})

it('builds baseball tables from the groups of each trade', () => {
  const rows = [
    ...player(
      7,
      { overall: { 'ip-2': '6.0', era: '3.10' }, 'overall-outs': { ktotal: '8' } },
      'player-game-boxscore-pitching',
    ),
    ...player(
      8,
      {
        overall: { ab: '4', avg: '0.25' },
        'overall-onbase': { h: '2' },
        'overall-outcome': { ktotal: '1' },
        position_1: { position: 'SS' },
      },
      'player-game-boxscore-hitting',
    ),
  ]
  const { pitchingStats, hittingStats, fieldingStats } = buildBaseballStatistics(rows, SIDE)
  expect(pitchingStats).toMatchObject([{ erid: '7', ip: '6.0', bb: '0', ktotal: '8' }])
  // The two averages have separate sources: avg is the row's 0.25 reformatted, ba is 2 hits
  // divided by 4 at-bats.
  expect(hittingStats).toMatchObject([{ erid: '8', avg: '.250', ba: '0.500', position: 'SS', jersey: '' }])
  // No row has the identity 'overall-steal', which the fielding table needs.
  expect(fieldingStats).toEqual([])
})

it('orders hockey players by time on ice and lists skaters for it alone', () => {
  // Compared as texts, '9:05' would rank above '12:30'. Player 9 has the longest time but is a
  // goalkeeper and must appear in neither table; player 8 has time alone, enough for the offensive
  // table only.
  const rows = [
    ...player(7, { 0: { total: '9:05', goals: '1', hits: '2', position: 'C' } }),
    ...player(8, { 0: { total: '12:30', position: 'D' } }),
    ...player(9, { 0: { total: '60:00', position: 'G' } }),
  ]
  const { offensiveStats, defensiveStats } = buildHockeyStatistics(rows, SIDE)
  expect(idsOf(offensiveStats)).toEqual(['8', '7'])
  expect(idsOf(defensiveStats)).toEqual(['7'])
})

it("counts own goals among a soccer player's goals", () => {
  // Player 7 has one goal and one own goal, so 2 is expected. Player 8 has neither and still gets
  // '0'.
  const rows = [...player(7, { 0: { goals_scored: '1', own_goals: '1' } }), ...player(8, { 0: { assists: '1' } })]
  const { footballStats } = buildFootballStatistics(rows, SIDE)
  expect(footballStats && footballStats.map((row) => row.goals_scored)).toEqual(['2', '0'])
})
