/*
 * Checks the formatters through tables of cases. The helper turns plain field values into the
 * index and mapper a formatter expects, so each case states only its inputs and the result.
 * Formatters without settings are looked up by name, while those made from field names are built
 * in the case itself, with the letters a to d as fields.
 */
import * as records from './seasonRecords'
import type { StatisticsMapper, StoredValue } from './statistics'
import * as formatters from './valueFormatters'
import type { ValueFormatter } from './valueFormatters'

/**
 * The values are unknown because the modules also export constants and factories; a test casts the
 * entry it picks to a ValueFormatter.
 */
const byName: Readonly<Record<string, unknown>> = { ...formatters, ...records }

/** Gives the formatter's fields these values, or for a record the values of each season. */
function format(getValue: ValueFormatter, values: Record<string, StoredValue>, seasonType?: string) {
  // Index entries hold their value under val, so each plain value is wrapped the same way.
  const index = Object.fromEntries(Object.entries(values).map(([key, val]) => [key, { val }]))
  // Drops the season prefix, so that reg.win and pst.win both become the field win. The repeated
  // name does no harm, since the mapper below keeps one entry for each name.
  const names = Object.keys(values).map((key) => key.replace(/^(pre|reg|pst)\./, ''))
  // With a season the field win leads to the key reg.win or pst.win, and without one to win
  // itself. This lets one helper serve both the plain formatters and the records.
  const mapper: StatisticsMapper = Object.fromEntries(
    names.map((name) => [name, ({ season }) => [season ? `${season}.${name}` : name]]),
  )
  return getValue({ groupType: '', seasonType }, index, mapper)
}

// Halves round upwards, so 7.25 gives 7.3 but -7.25 gives -7.2. Whole percentages are floored
// instead: 55.8 becomes 55 and -2.5 becomes -3. A clock text has no numeric reading, hence the
// NaN, which toEqual accepts as equal to NaN.
test.each<[string, StoredValue, string | number, StoredValue]>([
  ['getNumber', '7.25', 7.3, 7.3],
  ['getNumber', '-7.25', -7.2, -7.2],
  ['getNumber', '-', '-', 0],
  ['getNumber', null, '-', 0],
  ['getNumber', 'NaN', '-', 0],
  ['getRawValue', '30:12', '30:12', NaN],
  ['getPercentageNumber', '55.8', '55%', 55],
  ['getPercentageNumber', '-2.5', '-3%', -3],
  ['getPercentageFromFraction', '0.4567', '45%', 45],
  ['getMinutes', '1845', '30:45', 1845],
  ['getMinutes', '65', '1:05', 65],
  ['getEstRunLine', '-0.5', '-½', -0.5],
  ['getEstRunLine', '1.5', '+1½', 1.5],
  ['getEstRunLine', '-', '-', 0],
])('%s of %p', (name, stored, value, percentage) => {
  expect(format(byName[name] as ValueFormatter, { value: stored })).toEqual({ value, percentage })
})

const { getComparisonWithPercentage, getDivision, getParenthesesNumber, getYardsPerPassingPlay, toRuleOfThree } =
  formatters
/**
 * The fields stand for yards, attempts, sacks and sack yards in that order, so the first case
 * below works out as (250 - 15) / (35 + 2) = 6.35, shown as 6.4.
 */
const yardsPerPass = getYardsPerPassingPlay('a', 'b', 'c', 'd')

// The expected result is unknown because some formatters return a bare value instead of an object
// with a percentage.
test.each<[string, ValueFormatter, StoredValue[], unknown]>([
  ['a share', toRuleOfThree('a', 'b'), ['1', '3'], { value: '33.3%', percentage: '1' }],
  ['a share of nothing', toRuleOfThree('a', 'b'), ['5', '0'], { value: '0%', percentage: 0 }],
  [
    'made of attempted',
    getComparisonWithPercentage('a', 'b', ' / '),
    ['7', '9'],
    { value: '7 / 9 (77.8%)', percentage: 16 },
  ],
  ['made of none', getComparisonWithPercentage('a', 'b', '/'), ['0', '0'], { value: '0/0 (0%)', percentage: 0 }],
  [
    'a percentage that is missing',
    formatters.getComparisonWithGivenPercentage('a', 'b', 'x', '/'),
    ['7', '9'],
    { value: '7/9 (0%)', percentage: 16 },
  ],
  ['a whole amount', getParenthesesNumber('a', 'b', 0), ['7', '55.5'], { value: '7 (56)', percentage: 62.5 }],
  ['an exact amount', getParenthesesNumber('a', 'b', 1), ['7', '55.5'], { value: '7 (55.5)', percentage: 62.5 }],
  ['a quotient', getDivision('a', 'b'), ['10', '4'], { value: '2.5', percentage: 14 }],
  ['a division by nearly nothing', getDivision('a', 'b'), ['10', '0.04'], { value: 0, percentage: 10 }],
  ['net yards for each pass', yardsPerPass, ['250', '35', '2', '15'], '6.4'],
  ['net yards without a pass', yardsPerPass, ['0', '0', '0', '0'], 0],
  ['net yards with a gap', yardsPerPass, ['250', '35', undefined, '15'], { value: '-', percentage: 0 }],
  [
    'yards for each play',
    formatters.getYardsPerPlay('a', 'b', 'c'),
    ['400', '40', '30'],
    { value: 5.7, percentage: 470 },
  ],
  [
    'a shared rank',
    formatters.getPoints('a', 'b', 'c'),
    ['112.46', '3', '2'],
    { value: '112.5 (T3rd)', percentage: '3' },
  ],
  ['a value without its rank', formatters.getPoints('a', 'b', 'c'), ['112.46', '3'], { value: '-', percentage: 0 }],
  [
    'a tie that is none',
    formatters.getPointsWithTie('a', 'b', 'c'),
    ['24.3', '5', '0'],
    { value: '24.3 (5th)', percentage: '5' },
  ],
  ['an optional rank', formatters.getPointsWithTie('a', 'b', 'c'), ['24.32'], { value: 24.3, percentage: 24.3 }],
])('%s', (_, getValue, [a, b, c, d], expected) => {
  // A case with fewer than four values leaves the other fields undefined, which the formatters
  // treat as missing.
  expect(format(getValue, { a, b, c, d })).toEqual(expected)
})

/**
 * The postseason has no losses, pushes or multiplicity and a rank of its own. In the PST case the
 * wins add up to 10 + 2 = 12, while the place shown is still the regular season's third.
 */
const season = {
  'reg.win': '10',
  'reg.lose': '5',
  'reg.push': '1',
  'reg.rank': '3',
  'reg.multiplicity': '2',
  'reg.units': '3.2',
  'pst.win': '2',
  'pst.rank': '1',
}

// The return of 21.33% is 3.2 units over 10 + 5 decided games, with the push left out, and its bar
// number is 3.2 + 15 = 18.2. Note the type of the bar number: getWLPMultiplicity passes on the
// stored '10' for REG but gives a number once it has added seasons.
test.each<[string, Record<string, StoredValue>, string, string, StoredValue]>([
  ['getWLPMultiplicity', season, 'REG', '10-5-1 (T3rd)', '10'],
  ['getWLPMultiplicity', season, 'PST', '12-5-1 (T3rd)', 12],
  ['getWLPMultiplicity', season, 'PRE', '-', undefined],
  ['getWLPMultiplicity', { 'reg.win': '10' }, 'REG', '-', '10'],
  ['getWLPMultiplicity', {}, 'PST', '-', 0],
  ['getWLPMultiplicity', { 'reg.win': '10', 'reg.lose': '5', 'reg.rank': 'NaN' }, 'REG', '10-5', '10'],
  ['getWLP', season, 'REG', '10-5-1', 10],
  ['getWLP', { 'reg.win': '7', 'pst.lose': '5', 'reg.push': '0' }, 'PST', '7-5', 7],
  ['getWLP', { 'reg.win': '7' }, 'REG', '-', 0],
  ['getWLPTotal', { 'reg.under': '4' }, 'REG', '0-4', 0],
  ['getWLPTotal', { 'reg.over': '7', 'pst.over': '1', 'reg.under': '5', 'reg.push': '1' }, '', '8-5-1', 8],
  ['getWLPTotal', { 'reg.over': '7', 'pst.over': '-', 'reg.under': '5' }, 'PST', '7-5', 7],
  ['getROI', season, 'REG', '21.33%', 18.2],
  ['getROI', { 'reg.win': '0', 'reg.lose': '0', 'reg.units': '0' }, 'REG', '0.00%', 0],
  ['getUnits', { 'reg.units': '12.345' }, 'REG', '+12.3', 12.345],
  ['getUnits', { 'reg.units': '-0.04' }, 'REG', '-0.0', -0.04],
  ['getUnits', {}, 'REG', '-', 0],
])('%s of %p in %p', (name, values, seasonType, value, percentage) => {
  expect(format(byName[name] as ValueFormatter, values, seasonType)).toEqual({ value, percentage })
})
