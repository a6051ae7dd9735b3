/*
 * Checks how statistic rows are selected, mapped to values and worded as records or bet results.
 * The first cases share one small set of rows in which "win" occurs twice, to show filtering and
 * which duplicate counts.
 */
import {
  filterStatRows,
  getOverUnderResult,
  getRecord,
  getStatRowValue,
  getStatValuesByKey,
  getStatValuesBySelector,
  isParticipantSide,
  sumRecords,
} from './statRows'

const rows = [
  { stat: 'win', idty: '0', val: '5' },
  { stat: 'win', idty: '401', val: '3' },
  { stat: 'side', val: 'home' },
]

test.each([
  ['a name', 'win', ['5', '3']],
  ['a list of identities', { stat: 'win', idty: ['401', '7'] }, ['3']],
  ['an empty field, which accepts any value', { stat: 'win', idty: '' }, ['5', '3']],
  ['a number, which is no text', { stat: 'win', idty: 401 }, []],
])('filters rows by %s', (_title, selector, values) => {
  expect((filterStatRows(selector)(rows) || []).map(({ val }) => val)).toEqual(values)
})

// An empty list gives undefined, while null gives false.
test('tells rows without an answer from rows that are no list', () => {
  expect(getStatRowValue('win')([])).toBeUndefined()
  expect(getStatRowValue('win')(null)).toBe(false)
  expect(isParticipantSide('side')(true, rows)).toBe(true)
  expect(isParticipantSide('side')(false, rows)).toBe(false)
})

test('maps keys and selectors to the value of the last row', () => {
  expect(getStatValuesByKey(rows)).toEqual({ win: '3', side: 'home' })
  // A missing field leaves its separator, hence the key "side-".
  expect(getStatValuesByKey(rows, ['stat', 'idty'])).toEqual({ 'win-0': '5', 'win-401': '3', 'side-': 'home' })
  expect(getStatValuesBySelector({ wins: { stat: 'win' } }, rows)).toEqual({ wins: '3' })
})

test('words win-lose-push records', () => {
  // A push of "0" is kept in the record but left out of the label.
  expect(getRecord({ win: { val: '7' }, lose: { val: '4' }, push: { val: '0' } })).toEqual({
    label: '7-4',
    win: '7',
    lose: '4',
    push: '0',
  })
  expect(getRecord({ lose: '2', push: '1' }).label).toBeUndefined()
  expect(sumRecords({ win: '3', lose: '2' }, { win: '1', lose: '1', push: '1' }).label).toBe('4-3-1')
  // Sums count missing parts as 0, so they have a label even without input.
  expect(sumRecords()).toEqual({ label: '0-0', win: '0', lose: '0', push: '0' })
})

test('reads the result of a total from both bets', () => {
  const codes = ['1', '-1', '0']
  // The outer list varies the over's code, the inner one the under's.
  expect(codes.map((over) => codes.map((under) => getOverUnderResult(over, under)))).toEqual([
    ['1', '1', '1'],
    ['-1', '-1', '1'],
    ['-1', '1', '0'],
  ])
  expect(getOverUnderResult('1', '')).toBeUndefined()
})
