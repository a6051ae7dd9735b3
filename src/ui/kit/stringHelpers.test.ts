/*
 * Checks the text helpers and the digest beneath the badge colours. Expected colours are fixed
 * values, while digests are compared with Node's own.
 */
import { createHash } from 'node:crypto'

import { sha256 } from './sha256'
import { getInitials, stringToHslColor, stringToObject, toFirstCharUpperCase } from './stringHelpers'

// Digits and accents go before initials are taken: "Philadelphia 76ers" becomes "Philadelphia
// ers", hence "Pe". Without any letter the result is "TX".
test.each([
  ['New York Jets', 'NY'],
  ['new york', 'ny'],
  ['St. Louis Blues', 'SL'],
  ['Jean-Pierre', 'JP'],
  ['San Francisco 49ers', 'SF'],
  ['49ers', 'e'],
  ['Philadelphia 76ers', 'Pe'],
  ["O'Brien", 'O'],
  ['Atlético Madrid', 'AM'],
  ['123', 'TX'],
  ['', 'TX'],
  [null, 'TX'],
])('the initials of %j are %s', (name, initials) => expect(getInitials(name)).toBe(initials))

// "NY" falls in bucket 1: (1 + 31) * 5.625 is 180 at home, and (1 + 5) * 5.625 is 33.75, rounded
// to 34, away.
test('a badge keeps its colour, one for each side', () => {
  expect(stringToHslColor('NY', true)).toBe('hsl(180, 81%, 53%)')
  expect(stringToHslColor('NY')).toBe('hsl(34, 81%, 53%)')
  expect(stringToHslColor('LA', true)).toBe('hsl(174, 81%, 53%)')
  expect(stringToHslColor('LA', false)).toBe('hsl(28, 81%, 53%)')
})

// Padding spills into a second block from 56 bytes on.
test('digests agree with the standard at every length around a block', () => {
  for (const length of [0, 2, 55, 56, 63, 64, 65, 200]) {
    const bytes = Array.from({ length }, (_, index) => (index * 7) % 256)
    expect(sha256(bytes)).toBe(createHash('sha256').update(Buffer.from(bytes)).digest('hex'))
  }
})

test('a stored text that cannot be read gives the fallback', () => {
  expect(stringToObject('[1,2]')).toEqual([1, 2])
  expect(stringToObject('{oops')).toEqual([])
  expect(stringToObject('', 5)).toBe(5)
  expect(stringToObject(null, false)).toBe(false)
})

test('names get one capital', () => {
  expect(toFirstCharUpperCase('hELLO')).toBe('Hello')
  expect([toFirstCharUpperCase(''), toFirstCharUpperCase(7)]).toEqual(['', ''])
})
