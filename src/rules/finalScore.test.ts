/*
 * Checks how scores, winners and finished statuses are derived from period rows in several sports.
 * A small builder turns compact maps of periods into score rows, and tables of cases run them
 * through the functions. Two sets of rows are shared between cases, so that the same scores can be
 * read under different statuses. The inputs are plain objects, and no service or mock is involved.
 */
import type { ScoreRecord } from 'corvane-data-formatter/wire'
import { getFinalScore, getWinner } from './finalScore'
import { getEventStatus } from './finalStatus'
import { AM_FOOTBALL, BASKETBALL, FOOTBALL, HOCKEY, TENNIS } from './sports'

/** Rows of participants 1 and 2 by period number. */
const scoresOf = (periods: Record<number, [number, number?]>): ScoreRecord[] =>
  Object.entries(periods).flatMap(([pn, values]) =>
    values.flatMap((val, i) => (val === undefined ? [] : { partid: i + 1, pn: Number(pn), val: String(val) })),
  )

/**
 * Two goals each, then period 20 as the shootout, which the first side takes 3 to 2. In a complete
 * game this gives 3 and 2, the goals plus one for the winner, and not 5 and 4.
 */
const shootout = scoresOf({ 1: [2, 2], 20: [3, 2] })
/**
 * Sets of 6-4, 3-6 and 2-1. While the match is in progress the highest period is left out as the
 * open set, giving one set each; once it is complete the third set counts and gives 2 and 1.
 */
const openMatch = scoresOf({ 1: [6, 4], 2: [3, 6], 3: [2, 1] })

// Columns are the case's name, the sport, the score rows, the status and the expected map. The
// tied shootout goes to the second row because the first one wins only with a strictly greater
// value.
test.each([
  ['periods add up', BASKETBALL, scoresOf({ 1: [20, 18], 2: [25, 30] }), 'complete', { 1: 45, 2: 48 }],
  ['a shootout is worth one goal', HOCKEY, shootout, 'complete', { 1: 3, 2: 2 }],
  ['a shootout in play is worth none', HOCKEY, shootout, 'in-progress', { 1: 2, 2: 2 }],
  ['a tied shootout goes to the second row', HOCKEY, scoresOf({ 1: [2, 2], 20: [2, 2] }), 'complete', { 1: 2, 2: 3 }],
  ['the set in play does not count', TENNIS, openMatch, 'in-progress', { 1: 1, 2: 1 }],
  [
    'won sets stay when only the other player has a game of the next',
    TENNIS,
    [...scoresOf({ 1: [6, 4], 2: [6, 3] }), { partid: 2, pn: 3, val: '1' }],
    'in-progress',
    { 1: 2, 2: 0 },
  ],
  ['the last set of a finished match counts', TENNIS, openMatch, 'complete', { 1: 2, 2: 1 }],
  ['a set without the other side counts', TENNIS, scoresOf({ 1: [6] }), 'complete', { 1: 1 }],
  [
    'penalties stand beside the goals',
    FOOTBALL,
    scoresOf({ 1: [1, 1], 5: [4, 3] }),
    'complete',
    { 1: '1(4)', 2: '1(3)', score: { 1: 1, 2: 1 } },
  ],
  [
    'the side that is still to kick keeps its goals',
    FOOTBALL,
    scoresOf({ 1: [1, 1], 5: [1] }),
    'in-progress',
    { 1: '1(1)', 2: '1(0)', score: { 1: 1, 2: 1 } },
  ],
  [
    'a side without a row of goals has scored none',
    FOOTBALL,
    scoresOf({ 5: [4, 3] }),
    'complete',
    { 1: '0(4)', 2: '0(3)', score: { 1: 0, 2: 0 } },
  ],
  ['no rows', FOOTBALL, [], 'complete', {}],
])('%s', (_, spid, scores, status, expected) => {
  expect(getFinalScore(spid, scores, status)).toEqual(expected)
})

// Compared as plain text, the first two pairs would come out the other way round: "1(9)" sorts
// after "1(10)", and "2(3)" after "10(1)".
test.each([
  ['1(10)', '1(9)', 'topWins'],
  ['2(3)', '10(1)', 'bottomWins'],
  [3, 2, 'topWins'],
  [0, 0, 'drawWins'],
])('%s against %s: %s', (top, bottom, flag) => {
  const flags = getWinner({ spid: FOOTBALL, top: { score: top }, bottom: { score: bottom } })
  // Keeps just the flags that are set, so a case fails on a second true flag as well as on a wrong
  // one.
  expect(Object.entries(flags).filter(([, isSet]) => isSet)).toEqual([[flag, true]])
})

// The sets favour the home player 2 to 1 while the statistic names the away player, so the two
// sources disagree. Without the statistic, the second expectation falls back to the sets.
test('the tennis service names the winner, whatever the sets say', () => {
  const sides = { spid: TENNIS, top: { score: 2, isHome: true }, bottom: { score: 1, isHome: false } }
  const statisticsByGroups = [{ stat: 'match_winner', grp: 'event-state', val: 'away' }]
  expect(getWinner({ ...sides, statisticsByGroups })).toMatchObject({ topWins: false, bottomWins: true })
  expect(getWinner(sides)).toMatchObject({ topWins: true, bottomWins: false })
})

// The first two cases carry the same third half and differ in the league id alone, which shows
// that the league decides whether a third period is overtime.
test.each([
  ['a third half', { lid: 14, spid: BASKETBALL, statisticsByGroups: [{ stat: 'half', val: '3' }] }, 'complete-ot'],
  [
    'a third period elsewhere',
    { lid: 5, spid: BASKETBALL, statisticsByGroups: [{ stat: 'half', val: '3' }] },
    'complete',
  ],
  [
    'a fifth quarter by its scores',
    { lid: 16, spid: AM_FOOTBALL, scores: scoresOf({ 4: [1, 1], 5: [3, 0] }) },
    'complete-ot',
  ],
  [
    'a shootout',
    { lid: 7, spid: HOCKEY, scores: shootout, statisticsByGroups: [{ stat: 'period', val: '4' }] },
    'complete-so',
  ],
])('a complete game with %s', (_, event, status) => {
  expect(getEventStatus({ ...event, es: 'complete' })).toBe(status)
  expect(getEventStatus({ ...event, es: 'in-progress' })).toBe('in-progress')
})
