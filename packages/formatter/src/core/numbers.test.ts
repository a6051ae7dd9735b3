/*
 * Checks the number helpers against small tables of inputs and expected results, with zero,
 * negative, text and missing values among them.
 */
import {
  convertDecimalToFraction,
  convertFractionToDecimal,
  getInchesToFeet,
  getOrdinal,
  getSymbol,
  toFixed,
} from './numbers'

test.each([
  [0, '0th'],
  [1, '1st'],
  [12, '12th'],
  [23, '23rd'],
  [111, '111th'],
  [101, '101st'],
  [-1, '-1th'],
  [1.5, '1.5th'],
  ['3', '3rd'],
  [NaN, ''],
])('ordinal of %p', (value, text) => expect(getOrdinal(value)).toBe(text))

test.each([
  [2.25, '2¼'],
  [-0.5, '½'],
  [0.75, '¾'],
  ['3.5', '3½'],
  [1.05, '1.05'],
  [-2.1, '2.1'],
  [0, '0'],
])('quarter text of %p', (value, text) => expect(convertDecimalToFraction(value)).toBe(text))

// `toBe` compares with Object.is, so the NaN expected for "PK" matches.
test.each([
  ['2½', 2.5],
  ['-1¼', -1.25],
  ['-½', -0.5],
  ['+½', 0.5],
  ['-2.1', -2.1],
  ['PK', NaN],
])('number of %p', (text, value) => expect(convertFractionToDecimal(text)).toBe(value))

test('rounding lifts values stored just below a half and keeps missing apart from zero', () => {
  // Halves go up, not away from zero, so -2.25 gives -2.2; null counts as 0, while NaN gives null.
  expect([toFixed(1.005, 2), toFixed(0.05), toFixed(-2.25), toFixed(NaN), toFixed(null)]).toEqual([
    1.01,
    0.1,
    -2.2,
    null,
    0,
  ])
})

test('signs and heights', () => {
  // "x" becomes NaN, which is neither zero nor above it, hence "-".
  expect([getSymbol(), getSymbol('0'), getSymbol('4'), getSymbol('x')]).toEqual(['', '', '+', '-'])
  expect(getInchesToFeet(74)).toBe('6’2”')
})
