/*
 * Checks how statistic rows become listed plays: their order, the running scores, and what
 * survives when more rows or a whole new load come in. Each play is written as an object of values
 * and spread into one row per statistic, the form in which the service sends them. The later tests
 * feed one result into the next call, since getFormattedPlays changes nothing it is given and an
 * earlier state can still be compared.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { BASKETBALL, HOCKEY, NBA, NHL } from '@/rules'
import { getFormattedPlays, reloadPlays, type FormattedPlays } from './getFormattedPlays'

/** Rows of one play from its values. */
const play = (idty: string, values: object, act?: boolean): StatisticRow[] =>
  Object.entries(values).map(([stat, val]) => ({ idty, stat, val, act }))

const formatNba = (rows: StatisticRow[]) => getFormattedPlays(NBA, BASKETBALL, undefined, rows)
const at = (clock: string, number: number | string, quarter = '1') => ({ quarter, clock, number: String(number) })

test('basketball plays come by period, clock and number, and one without a number stays where it was', () => {
  // Clocks are read without the colon and negated, so 11:42 (-1142) comes before 2:05 (-205).
  // Number 5002 is moved ahead of 3 and 4 at the same clock, and a play without a clock goes to
  // the end of its period. One without a period isn't listed, and rows that lack `stat` or `idty`
  // are skipped.
  const { ids } = formatNba([
    ...play('late', at('2:05', 9)),
    ...play('after-late', { quarter: '1' }),
    ...play('second', at('11:42', 4)),
    ...play('first', at('11:42', 3)),
    ...play('period-start', at('11:42', 5002)),
    ...play('next-period', at('12:00', 1, '2')),
    ...play('no-period', { clock: '1:00' }),
    { idty: 'late' },
    { stat: 'clock', val: '0:00' },
  ])
  expect(ids).toEqual(['period-start', 'first', 'second', 'late', 'after-late', 'next-period'])
})

test('points add up by team; a missed shot carries the score on', () => {
  const shot = (team: string, points: string, made: string) => ({
    attribution_name: team,
    fieldgoal_points: points,
    fieldgoal_made: made,
  })
  const { ids, entities } = formatNba([
    ...play('a', { ...at('9:00', 1), ...shot('Home', '3', 'true') }),
    ...play('b', { ...at('8:00', 2), attribution_name: 'Away', freethrow_points: '1', freethrow_made: 'true' }),
    ...play('c', { ...at('7:00', 3), ...shot('Home', '2', 'false') }),
  ])
  // A team enters the scores with its first play, so Away is absent from the first entry rather
  // than 0. The missed shot adds nothing although its row names 2 points.
  expect(ids.map((id) => entities[id].scores)).toEqual([{ Home: 3 }, { Home: 3, Away: 1 }, { Home: 3, Away: 1 }])
})

test('hockey plays without a score show the one before', () => {
  const { ids, entities } = getFormattedPlays(NHL, HOCKEY, undefined, [
    ...play('a', { period: '1', clock: '20:00', number: '1', score: 'N/A' }),
    ...play('b', { period: '1', clock: '10:00', number: '2', score: '1-0', event_type: 'goal' }),
    ...play('c', { period: '1', clock: '9:00', number: '3', score: 'N/A' }),
    ...play('d', { period: '1', clock: '8:00', number: '4', event_type: 'substitution' }),
  ])
  // Three entries for four plays, as hockey substitutions aren't listed. The first 'N/A' falls
  // back on the starting 0-0.
  expect(ids.map((id) => [entities[id].score, entities[id].scores])).toEqual([
    ['0-0', { home: 0, away: 0 }],
    ['1-0', { home: 1, away: 0 }],
    ['1-0', { home: 1, away: 0 }],
  ])
})

test('hockey periods come by their number: the shootout is the twentieth', () => {
  // Compared as texts, '20' would come before '3'.
  const { ids } = getFormattedPlays(NHL, HOCKEY, undefined, [
    ...play('shootout', { period: '20', clock: '0:00', number: '9' }),
    ...play('third', { period: '3', clock: '5:00', number: '8' }),
  ])
  expect(ids).toEqual(['third', 'shootout'])
})

test('a late goal also counts in the plays that had no score of their own', () => {
  const goal = play('goal', { period: '1', clock: '10:00', number: '2', score: '1-0' })
  const hit = play('hit', { period: '1', clock: '9:00', number: '3', score: 'N/A' })
  const early = getFormattedPlays(NHL, HOCKEY, undefined, hit)
  expect(early.entities.hit.score).toBe('0-0')
  // No row names the hit this time. Scores are counted anew over all listed plays, and the hit is
  // still held with its own 'N/A', so it takes over the goal's 1-0.
  expect(getFormattedPlays(NHL, HOCKEY, early, goal).entities.hit.score).toBe('1-0')
})

describe('plays that are held', () => {
  const merge = (held: FormattedPlays | undefined, rows: StatisticRow[]) =>
    getFormattedPlays(NBA, BASKETBALL, held, rows)
  const loaded = merge(undefined, [...play('a', at('9:00', 1)), ...play('b', at('8:00', 2))])

  test('a withdrawn play never comes back', () => {
    const withdrawn = merge(loaded, play('a', { number: '1' }, false))
    // The row says `act` is true, but a play that was once inactive stays so. It remains among the
    // received plays without a place in the list.
    const later = merge(withdrawn, [...play('a', { number: '7' }, true), ...play('c', at('7:00', 3))])
    expect([loaded.ids, withdrawn.ids, later.ids]).toEqual([['a', 'b'], ['b'], ['b', 'c']])
  })

  test('a play that stays the same keeps its identity, and so does the whole when nothing is new', () => {
    const later = merge(loaded, play('c', at('7:00', 3)))
    expect(later.entities.b).toBe(loaded.entities.b)
    const made = { ...at('8:30', 9), attribution_name: 'Home', freethrow_made: 'true', freethrow_points: '1' }
    // The shot at 8:30 falls between a and b: a keeps its entity, while b needs a new one because
    // the score before it has changed.
    const scored = merge(later, play('shot', made))
    expect([scored.entities.a === loaded.entities.a, scored.entities.b.scores]).toEqual([true, { Home: 1 }])
    // Rows that repeat held values change nothing, so the very same object comes back.
    expect(merge(later, play('a', at('9:00', 1)))).toBe(later)
  })

  test('a new load ends plays that went while nobody listened, but not those that are newer than it', () => {
    const rows = (id: string, clock: string, sequence: number) =>
      play(id, at(clock, 1)).map((row) => ({ ...row, sequence }))
    const held = merge(undefined, [...rows('gone', '9:00', 5), ...rows('kept', '8:00', 5), ...rows('new', '7:00', 9)])
    // The load's newest sequence is 6. 'gone' isn't named and stopped at 5, so it goes; 'new'
    // isn't named either, but its 9 is later than the load.
    const reloaded = reloadPlays(NBA, BASKETBALL, held, rows('kept', '8:00', 6))
    expect(reloaded.ids).toEqual(['kept', 'new'])
    expect(reloadPlays(NBA, BASKETBALL, held, [])).toBe(held)
  })
})
