/*
 * Checks how statistic rows are found, grouped and merged. The finders are curried, so each case
 * builds a finder from a matcher and then applies it to a list. `toBe` is used where the very same
 * row or list must come back, `toEqual` where equal content is enough.
 */
import {
  findStatistic,
  findStatisticList,
  findStatistics,
  findStatisticValue,
  getStatVal,
  groupStatisticsByIdty,
  isStatistic,
  mergeOldAndNewStats,
} from './statRows'

describe('finding rows', () => {
  // The order matters: a search by 'rank' alone must stop at the first row and give '3'.
  const rows = [
    { stat: 'rank', idty: '401', val: '3' },
    { stat: 'rank', idty: '0', val: '9' },
    { stat: 'points', idty: '0', entrid: 7, val: '12.5' },
  ]

  it('accepts lists of values and takes empty fields as any value', () => {
    expect(findStatistics({ stat: 'rank', idty: ['401', '83'] })(rows)).toEqual([rows[0]])
    // The 0 is ignored as an empty field, so the row with entity 7 still fits.
    expect(findStatistic({ stat: 'points', entrid: 0 })(rows)).toBe(rows[2])
    expect(findStatisticValue('rank')(rows)).toBe('3')
  })

  it('tells a missing list from a missing row', () => {
    // False stands for no list at all, undefined for a list without the row.
    expect(findStatisticValue('match_winner')(null)).toBe(false)
    expect(findStatisticValue('match_winner')([])).toBeUndefined()
    expect(findStatisticList({ a: { stat: 'a' } }, undefined)).toEqual({})
    expect(getStatVal(undefined)).toBe(0)
    expect(getStatVal(rows[2])).toBe(12.5)
  })

  it('reads named values: first fitting name, last fitting row, exact types', () => {
    const periods = [
      { stat: 'period', val: '1', idty: '0' },
      { stat: 'period', val: '2', idty: '0' },
    ]
    // `again` stays unfilled because `period` takes each fitting row first, and `typed` fails
    // because the number 0 is not the text '0'.
    const matchers = { period: { stat: 'period' }, again: { stat: 'period' }, typed: { idty: 0 as never } }
    expect(findStatisticList(matchers, periods)).toEqual({ period: '2' })
  })

  it('names a side only by a row that says so', () => {
    const isOnOffense = isStatistic('team_side')
    expect(isOnOffense(true, [{ stat: 'team_side', val: 'home' }])).toBe(true)
    expect(isOnOffense(true, [{ stat: 'team_side', val: 'away' }])).toBe(false)
    // Without a row the answer is false even for the away side, not a guess from `isHome`.
    expect(isOnOffense(false, [])).toBe(false)
  })
})

it('groups rows by identity and entity, whatever their names', () => {
  const rows = [
    { idty: 'passing', entrid: 7, stat: 'yds', val: '1' },
    { idty: '__proto__', entrid: 7, stat: 'x', val: '2' },
    { idty: 'passing', entrid: 8, stat: 'yds', val: '3' },
  ]
  const groups = groupStatisticsByIdty(rows, (row) => row.entrid === 7, { yds: 'yards' })
  expect(groups.passing).toEqual({ 7: [{ ...rows[0], stat: 'yards' }] })
  // Writing through a plain object's '__proto__' key would have put '7' on every object.
  expect(({} as Record<string, unknown>)['7']).toBeUndefined()
  expect(groupStatisticsByIdty(null)).toEqual({})
})

describe('mergeOldAndNewStats', () => {
  const row = (idty: string, entrid: number, sequence: number, val = '') => ({
    grp: 'g',
    stat: 's',
    idty,
    entrid,
    sequence,
    val,
  })

  it('puts the newest received row of a key first and lets it replace the held one', () => {
    const held = [row('0', 1, 5, 'old'), row('0', 2, 1)]
    // Both sequences are below the held row's 5, yet sequence 3 wins: it is the newest received,
    // and held sequences are not compared.
    const received = [row('0', 1, 2), row('0', 1, 3, 'new')]
    expect(mergeOldAndNewStats(held, received)).toEqual([received[1], held[1]])
  })

  it('keeps rows apart whose key fields only look alike when written together', () => {
    // Both pairs would read '112' if simply joined.
    expect(mergeOldAndNewStats([row('1', 12, 1)], [row('11', 2, 1)])).toHaveLength(2)
  })

  it('without received rows keeps each key once, and the very list when it had no doubles', () => {
    const held = [row('0', 1, 5), row('0', 2, 1)]
    expect(mergeOldAndNewStats(held, undefined)).toBe(held)
    // The first held row of a key stays, although its double has the higher sequence 9.
    expect(mergeOldAndNewStats([...held, row('0', 1, 9)], [])).toEqual(held)
    expect(mergeOldAndNewStats(null, null)).toEqual([])
  })
})
