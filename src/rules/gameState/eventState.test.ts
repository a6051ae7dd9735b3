/*
 * Checks the path from statistic rows to a live label, mostly through the two calls callers chain:
 * buildEventStatistic, then buildEventState on its result. Small helpers write rows from plain
 * objects and split a clock text into minutes and seconds. One large table covers periods and
 * clocks league by league; the tests after it cover missing rows, American football plays,
 * baseball sides, overtime and period texts.
 */
import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { buildAmericanFootBallState } from './americanFootball'
import { buildEventState, buildEventStatistic } from './eventState'
import { buildHockeyState } from './hockey'
import { isEventInOvertime } from './overtime'
import { getPeriod, getPeriodText, getPeriodsByScore } from './periodTexts'

/**
 * League ids here, sport ids on the next line. The numbers overlap, as 5 is both the NBA and
 * basketball, so swapped arguments would not stand out.
 */
const [NFL, NCAAF, NBA, NCAAB, NHL] = [16, 6, 5, 14, 7]
const [SOCCER, BASEBALL, FOOTBALL, BASKETBALL, HOCKEY, TENNIS, GOLF] = [2, 3, 4, 5, 6, 8, 10]

type Values = Record<string, string>
const rowsOf = (values: Values): StatisticRow[] => Object.entries(values).map(([stat, val]) => ({ stat, val }))

/**
 * A clock without a colon, such as '07', leaves the seconds undefined, which is how a test gets an
 * incomplete clock.
 */
const clockOf = (period: Values, clock: string): StatisticRow[] => {
  const [minutes, seconds] = clock.split(':')
  return rowsOf({ ...period, minutes, seconds })
}

/**
 * The event is in progress unless a test says otherwise, because other states may have no label at
 * all. Null rows stand for an event without statistics.
 */
const readState = (lid: number, spid: number, rows: StatisticRow[] | null, es = 'in-progress') => {
  const event: Partial<EventRecord> = { lid, spid, es, statisticsByGroups: rows }
  return buildEventState(event, buildEventStatistic({ event }))
}

// Each case holds league, sport, period rows and clock, then the expected period and time. NBA and
// NCAAB share a sport but count quarters and halves, so period 3 is '3rd' in one and 'Overtime' in
// the other. NCAAF overtime has no clock: the first gives 1 as its time, the second an empty text.
// Hockey period 20 is the shootout whatever the clock says.
it.each<[number, number, Values, string, string | undefined, string | number | undefined]>([
  [NFL, FOOTBALL, { quarter: '3' }, '07:41', '3rd', '07:41'],
  [NFL, FOOTBALL, { quarter: '2' }, '00:00', 'HALFTIME', ''],
  [NFL, FOOTBALL, { quarter: '4' }, '00:00', 'End of 4th', ''],
  [NFL, FOOTBALL, { quarter: '5' }, '10:00', 'Overtime', '10:00'],
  [NFL, FOOTBALL, { quarter: '5' }, '00:00', 'End of OT', ''],
  [NFL, FOOTBALL, { quarter: '6' }, '00:00', 'End of OT2', ''],
  [NFL, FOOTBALL, {}, '00:00', undefined, undefined],
  [NCAAF, FOOTBALL, { quarter: '2' }, '00:00', 'HALFTIME', ''],
  [NCAAF, FOOTBALL, { quarter: '5' }, '10:00', 'Overtime', 1],
  [NCAAF, FOOTBALL, { quarter: '6' }, '00:00', 'Overtime 2', ''],
  [NBA, BASKETBALL, { quarter: '3', half: '2' }, '07:12', '3rd', '07:12'],
  [NBA, BASKETBALL, { quarter: '6' }, '04:00', 'Overtime 2', '04:00'],
  [NBA, BASKETBALL, { quarter: '6' }, '00:00', 'End of OT2', ''],
  [NCAAB, BASKETBALL, { half: '1' }, '00:00', 'Halftime', ''],
  [NCAAB, BASKETBALL, { half: '2' }, '00:00', 'End of 2nd', ''],
  [NCAAB, BASKETBALL, { half: '3' }, '02:30', 'Overtime', '02:30'],
  [NCAAB, BASKETBALL, { half: '4' }, '00:00', 'End of OT2', ''],
  [NHL, HOCKEY, { period: '2' }, '12:34', '2nd', '12:34'],
  [NHL, HOCKEY, { period: '1' }, '00:00', 'End of 1st', ''],
  [NHL, HOCKEY, { period: '5' }, '03:00', 'Overtime 2', '03:00'],
  [NHL, HOCKEY, { period: '4' }, '00:00', 'End of OT ', ''],
  [NHL, HOCKEY, { period: '5' }, '00:00', 'End of OT 2', ''],
  [NHL, HOCKEY, { period: '20' }, '00:00', 'Shootout', ''],
  [NHL, HOCKEY, { period: '20' }, '01:00', 'Shootout', ''],
])('league %i, sport %i, %j at %s reads "%s" "%s"', (lid, spid, period, clock, text, time) => {
  // A label can be an empty text, so {} stands in for it and both fields read undefined.
  const state = readState(lid, spid, clockOf(period, clock)) || {}
  expect([state.period, state.time]).toEqual([text, time])
})

it('has a live label only while the event is live or interrupted', () => {
  const rows = rowsOf({ match_period: '3' })
  expect(readState(23, TENNIS, rows)).toEqual({ period: '3rd Set' })
  expect(readState(23, TENNIS, rows, 'interrupted')).toEqual({ period: '3rd Set' })
  // The same rows give no label here, so the event's status alone decides.
  expect(readState(23, TENNIS, rows, 'delayed')).toBe('')
  // Without a match_period the first set is assumed.
  expect(readState(23, TENNIS, rowsOf({ game_serving: 'home' }))).toEqual({ period: '1st Set' })
})

it('stays neutral without rows', () => {
  // Each sport has its own neutral value: tennis an empty period, hockey an empty text, basketball
  // an empty object. Golf has no builder, which gives undefined.
  expect(readState(23, TENNIS, null)).toEqual({ period: '' })
  expect(readState(NHL, HOCKEY, null)).toBe('')
  expect(readState(NBA, BASKETBALL, clockOf({ quarter: '3' }, '07'))).toEqual({})
  expect(readState(1, GOLF, [])).toBeUndefined()
  expect(buildEventStatistic({ event: null })).toEqual({})
})

it("keeps soccer's whole statistic as its label, first rows first", () => {
  // The period occurs twice, 2 and then 3, and the first row must win. The expected state includes
  // spid because soccer's label is the statistic itself.
  const rows = [
    ...rowsOf({ event_clock: '67:12', period: '2', match_status: 'halftime' }),
    { stat: 'period', val: '3' },
  ]
  const state = { spid: SOCCER, matchClock: '67:12', period: '2', matchStatus: 'halftime' }
  expect(readState(2, SOCCER, rows)).toEqual(state)
})

describe('American football plays', () => {
  // The values come last in the spread, so a test can override a default such as the down. Both
  // alias rows have the same stat and differ only by group: KC is where the ball lies, BUF who has
  // it.
  const play = (values: Values, ...more: StatisticRow[]) => [
    ...clockOf({ quarter: '3', down: '3', yfd: '7', yardline: '42', ...values }, '07:41'),
    { stat: 'alias', grp: 'event-state-location', val: 'KC' },
    { stat: 'alias', grp: 'event-state-possession', val: 'BUF' },
    ...more,
  ]

  it('shows down, distance and ball position', () => {
    expect(readState(NFL, FOOTBALL, play({ gamestate_yards_from_goal: '42' }))).toMatchObject({
      gameState: '3rd & 7',
      yard: 'KC 42',
    })
    // The goal is 7 yards away and so is the first down, so the distance reads 'Goal'. With 42
    // yards to go above, it stays 7.
    expect(readState(NFL, FOOTBALL, play({ gamestate_yards_from_goal: '7' }))).toMatchObject({
      gameState: '3rd & Goal',
    })
  })

  it('shows the last score type in their place, whichever side has the lower id', () => {
    const scoreChange = (partid: number, sequence: number, val: string) => ({
      stat: 'score_change_type',
      partid,
      sequence,
      val,
    })
    // Side 1 has an empty entry at sequence 9 and a field goal at 7. The empty one stands for that
    // side, so the old field goal does not return and side 2's touchdown is shown.
    const rows = play({}, scoreChange(1, 9, ''), scoreChange(2, 8, 'touchdown'), scoreChange(1, 7, 'fieldgoal'))
    const statistic = buildEventStatistic({ event: { spid: FOOTBALL, statisticsByGroups: rows } })
    expect(statistic.scoreChangeType).toEqual({ 1: '', 2: 'touchdown' })
    expect(readState(NFL, FOOTBALL, rows)).toMatchObject({ gameState: 'Touchdown', yard: '' })
  })

  it('writes the state in one text', () => {
    // This calls the text builder directly, past the check for a live event, so no status is
    // needed.
    const write = (rows: StatisticRow[]) =>
      buildAmericanFootBallState({
        lid: NFL,
        statistic: buildEventStatistic({ event: { spid: FOOTBALL, statisticsByGroups: rows } }),
      })
    expect(write(play({}))).toBe('3rd QTR 07:41\n3rd & 7 KC 42')
    // An ended period is written alone, without a time or a second line.
    expect(write(clockOf({ quarter: '2' }, '00:00'))).toBe('HALFTIME')
    expect(write([])).toBe('')
  })
})

it('writes hockey in one text', () => {
  // Regular periods carry the word 'Period', overtime does not.
  const write = (period: string) => buildHockeyState({ statistic: { period, minutes: '12', seconds: '34' } })
  expect([write('2'), write('5')]).toEqual(['2nd Period 12:34', 'Overtime 2 12:34'])
})

it('reads baseball innings, runners and the side at bat', () => {
  // Side 1 is the visitor, so it bats in the top half and side 2 in the bottom half.
  const participants = [
    { partid: 1, ih: false, source: { abbr: 'NYY' } },
    { partid: 2, ih: true, source: { abbr: 'BOS' } },
  ]
  const read = (half: string, es: string) => {
    // Only side 2 has a hits row, so side 1 must come out as 0. No hitter is named either, which
    // leaves just the joining space as the name.
    const statisticsByGroups = [
      ...rowsOf({ inning_half: half, inning: '3', outs: '1', second_base_first_name: 'Aaron' }),
      { stat: 'hits', partid: 2, val: '4' },
    ]
    return buildEventStatistic({ participants, event: { spid: BASEBALL, es, statisticsByGroups } })
  }
  expect(read('T', 'in-progress')).toMatchObject({
    eventTime: 'TOP 3rd',
    battingTeam: 1,
    onSecondBase: 'Aaron',
    hits: { 1: 0, 2: 4 },
    batting: { name: ' ', teamName: 'NYY' },
    pitching: { teamName: 'BOS' },
  })
  // A delayed event keeps its inning text, but nobody is at bat.
  expect(read('B', 'delayed')).toMatchObject({ eventTime: 'BOTTOM 3rd', battingTeam: false })
})

// With period 0 the answer has to come from the scores: their highest period, 5, is past the four
// quarters, though it is not the last in the list. Baseball and tennis have no overtime, however
// high the period.
it.each([
  [NCAAB, BASKETBALL, 3, true],
  [NBA, BASKETBALL, 4, false],
  [NBA, BASKETBALL, 5, true],
  [NBA, BASKETBALL, 0, true],
  [3, BASEBALL, 12, false],
  [23, TENNIS, 5, false],
])('league %i, sport %i, period %i is in overtime: %s', (lid, spid, period, isOvertime) => {
  expect(isEventInOvertime(lid, spid, period, [{ pn: 1 }, { pn: 5 }, { pn: 2 }])).toBe(isOvertime)
})

it('writes periods', () => {
  expect(getPeriodText('', true)).toBe('Overtime')
  expect(getPeriodText('1st', false, 'HALF')).toBe('1st HALF')
  // Duplicates are dropped and the order is numeric; sorted as texts, 10 would come before 2.
  expect(getPeriodsByScore([{ pn: 10 }, { pn: 2 }, { pn: 10 }])).toEqual([2, 10])
  expect(getPeriodsByScore(null)).toBeNull()
  // For soccer, missing rows give an empty text but an empty list gives an object with empty
  // fields. Baseball needs the half as well as the inning, so an inning alone gives nothing.
  expect(getPeriod({ spid: SOCCER })).toBe('')
  expect(getPeriod({ spid: SOCCER, statisticsByGroups: [] })).toEqual({ period: '', matchClock: '' })
  expect(getPeriod({ spid: BASEBALL, statisticsByGroups: rowsOf({ inning: '7' }) })).toBe('')
})
