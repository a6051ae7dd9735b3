/*
 * Covers the price, spread and line helpers together: writing a price in nine formats, reading
 * typed prices back, quarter fractions, and the order of lines. Expected values are exact,
 * including whether a result is a number or a text, because callers receive both kinds from the
 * fraction helpers.
 */
import type { LineRecord } from 'corvane-data-formatter/wire'
import { OVER_PARTID, UNDER_PARTID } from '../markets'
import { getOddGridFormat, getPartIdByLine, sortLines } from './lines'
import { convertAmericanToDecimal, convertDecimalToAmerican, convertToDecimal, getOddText } from './prices'
import { convertDecimalToFraction, convertFractionToDecimal, getSpreadValue } from './spreads'

const FORMATS = [
  'American',
  'Decimal',
  'Fraction',
  'Hong Kong',
  'Indonesian',
  'Malaysian',
  'Italian',
  'Percentage',
  'Winnings',
]

// Without an American price, 1.91 first becomes -110, and most formats follow from that: 100/110
// reduces to 10/11. Malaysian and percentage use the decimal itself, so 2.5 reads 1 / (1 - 2.5) =
// -0.67. The starting price wins over a complete fraction.
test.each([
  [{ decimal: 1.91 }, ['-110', '1.91', '10/11', '0.91', '-1.10', '0.91', '90.91', '52.36%', '91']],
  [{ decimal: 2.5, american: 150 }, ['+150', '2.50', '3/2', '1.50', '+1.50', '-0.67', '150.00', '40.00%', '150']],
  [{ decimal: -1, numerator: 5, denominator: 2 }, FORMATS.map(() => 'SP')],
])('%j reads in every format', (price, texts) => {
  expect(FORMATS.map((oddsFormat) => getOddText({ ...price, oddsFormat, winningStake: 100 }))).toEqual(texts)
})

test("the service's own fraction wins only when it is whole", () => {
  const price = { decimal: 2.5, oddsFormat: 'Fraction' }
  expect(getOddText({ ...price, numerator: 7, denominator: 2 })).toBe('7/2')
  // With no denominator the fraction comes from the derived +150, that is 150/100 reduced to 3/2.
  expect(getOddText({ ...price, numerator: 7 })).toBe('3/2')
})

test('American and decimal prices convert both ways', () => {
  // A price of 1 would divide by zero and is fixed at 100; undefined counts as 0, and -100 / (0 -
  // 1) gives 100 as well.
  expect([2.5, 1.91, 1.5, 2, 1, undefined].map(convertDecimalToAmerican)).toEqual([150, -110, -200, 100, 100, 100])
  expect([-110, -105, 150, 0].map(convertAmericanToDecimal)).toEqual([1.91, 1.95, 2.5, 1])
})

// A percentage of 0 would make 100 / 0, so the result falls back to 0.
test.each([
  ['Indonesian', -2, 1.5],
  ['Malaysian', 0.5, 1.5],
  ['Malaysian', -0.5, 3],
  ['American', -200, 1.5],
  ['American', '150', 2.5],
  ['Percentage', 40, 2.5],
  ['Percentage', 0, 0],
])('%s %s is a decimal price of %s', (oddsFormat, price, decimal) => {
  expect(convertToDecimal({ price, oddsFormat })).toBe(decimal)
})

test.each([
  [2.5, '2½'],
  [-2.5, '2½'],
  [-0.25, '¼'],
  [0.75, '¾'],
  [3, 3],
  [2.1, 2.1],
  [2.05, 2.05],
  [1.025, 1.025],
])('%s is written %s, quarters only when exact', (value, text) => {
  expect(convertDecimalToFraction(value)).toBe(text)
})

// Values with a quarter sign come back as texts, plain ones as numbers.
test.each([
  ['-2½', '-2.5'],
  ['2¼', '2.25'],
  ['½', '0.5'],
  ['-½', '-0.5'],
  ['+½', '0.5'],
  ['-3', -3],
])('%s reads back as %s', (text, value) => {
  expect(convertFractionToDecimal(text)).toBe(value)
})

// Zero means "PK" for a spread but leaves a total empty, and a format that is neither has no
// spread text.
test.each<[Parameters<typeof getSpreadValue>, string]>([
  [[-3.5, 'HANDICAP'], '-3½'],
  [[2.5, 'FRACTION'], '+2½'],
  [[0, 'HANDICAP'], 'PK'],
  [[47.5, 'TOTALS', OVER_PARTID], 'o47½'],
  [[45.5, 'TOTALS', String(OVER_PARTID)], 'u45½'],
  [[210, 'TOTALS', OVER_PARTID, true], '210'],
  [[0, 'TOTALS', OVER_PARTID], ''],
  [[-3.5, 'DEFAULT'], ''],
])('the spread of %j is "%s"', (args, text) => {
  expect(getSpreadValue(...args)).toBe(text)
})

test('a price cell follows the format of its line, and needs a price', () => {
  const line = { pri: 1.91, ap: -110, adj: 47.5, partid: 7, realpartid: OVER_PARTID, format: 'TOTALS' }
  expect(getOddGridFormat({ line, oddsFormat: 'American', marketFormat: 'HANDICAP' })).toBe('o47½ -110')
  expect(getOddGridFormat({ line: { adj: -3.5 }, marketFormat: 'HANDICAP' })).toBeUndefined()
})

test('the best price for the bettor stands first, lines without one last', () => {
  const ids = (lines: LineRecord[]) => lines.map(({ lineid }) => lineid)
  const prices = [{ lineid: 1 }, { lineid: 2, ap: -110 }, { lineid: 3, ap: 120 }, { lineid: 4, pri: 2.1 }]
  expect(ids(sortLines(prices, 'DEFAULT', 'American'))).toEqual([3, 4, 2, 1])
  expect(ids(sortLines(prices, 'DEFAULT', 'Decimal'))).toEqual([3, 4, 2, 1])
  const spreads = [
    { lineid: 1, adj: -3 },
    { lineid: 2 },
    { lineid: 3, adj: 3, pri: 1.8 },
    { lineid: 4, adj: 3, pri: 1.9 },
  ]
  expect(ids(sortLines(spreads, 'HANDICAP', 'Decimal'))).toEqual([4, 3, 1, 2])
  const totals = (partid: number) => [
    { lineid: 1, partid, adj: 45 },
    { lineid: 2, partid, adj: 44 },
  ]
  expect(ids(sortLines(totals(OVER_PARTID), 'TOTALS'))).toEqual([2, 1])
  expect(ids(sortLines(totals(UNDER_PARTID), 'TOTALS'))).toEqual([1, 2])
})

test('the favoured line is the lowest handicap, the Over or the lowest price', () => {
  // The first row has neither value and must be passed over, not counted as the lowest.
  const lines = [{ partid: 1 }, { partid: 2, adj: 3, pri: 1.5 }, { partid: OVER_PARTID, adj: -3, pri: 1.9 }]
  expect(['HANDICAP', 'TOTALS', 'DEFAULT'].map((format) => getPartIdByLine(lines, format))).toEqual([
    OVER_PARTID,
    OVER_PARTID,
    2,
  ])
})
