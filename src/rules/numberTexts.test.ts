/*
 * Pins down the texts and roundings of the number helpers, mostly at their edges: teens in
 * ordinals, missing values, halves, negative zero and the limits of a stake.
 */
import {
  formatRotation,
  getCleanNumber,
  getMoneyFormat,
  getOrdinal,
  getSymbol,
  isValidNumber,
  numberWithCommasAndDecimal,
  toFixed,
} from './numberTexts'

// 11 to 13 and 111 take "th" although they end in 1, 2 or 3, and missing values give empty texts,
// which leaves just the two joining spaces.
test.each([
  [[0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 101, 111], '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 101st 111th'],
  [['3', '12', -1, 1.5], '3rd 12th -1th 1.5th'],
  [[null, undefined, NaN], '  '],
])('ordinals of %j', (values, texts) => {
  expect(values.map((value) => getOrdinal(value)).join(' ')).toBe(texts)
})

test('a sign stands only before what is not zero', () => {
  expect([0, '', null, undefined, 0.5, -3, 'abc'].map((value) => getSymbol(value))).toEqual([
    '',
    '',
    '',
    '',
    '+',
    '-',
    '-',
  ])
})

test('halves that are stored just below round up', () => {
  expect([toFixed(1.005, 2), toFixed(1.45), toFixed(2.345, 2), toFixed(-2.5, 0)]).toEqual([1.01, 1.5, 2.35, -2])
  // NaN becomes null, but undefined passes the NaN check and turns into NaN in the conversion.
  expect([toFixed(NaN), toFixed(undefined)]).toEqual([null, NaN])
})

test('money and thousands', () => {
  expect([1234, 1234.5, 0.5, -1234567.891].map((value) => numberWithCommasAndDecimal(value))).toEqual([
    '1,234',
    '1,234.50',
    '0.50',
    '-1,234,567.89',
  ])
  expect(numberWithCommasAndDecimal(1234, true)).toBe('1,234.00')
  // Rounding -0.2 to whole units yields "-0", whose sign has to go.
  expect([getMoneyFormat(1234567.5), getMoneyFormat(1234.5, true), getMoneyFormat(-0.2)]).toEqual([
    '1,234,568',
    '1,234.50',
    '0',
  ])
})

test('stake entries', () => {
  expect(['', '12.5', '99999.99'].every(isValidNumber)).toBe(true)
  // The limit itself is already too high, and "abc" fails because NaN is not below it.
  expect(['0', '-5', '100000', 'abc'].some(isValidNumber)).toBe(false)
  expect(getCleanNumber('$1,234')).toBe('1234')
})

test('rotation numbers have three digits', () => {
  expect([5, '1234', '', undefined].map((value) => formatRotation(value))).toEqual(['005', '234', '000', '000'])
})
