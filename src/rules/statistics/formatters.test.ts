/*
 * Pins down the exact texts and numbers that the formatters, record texts and group helpers
 * return. Most cases are rows of a table: values go through rowsOf, which wraps them as statistic
 * rows, and the formatter's result is compared with the first entry.
 */
import * as format from './formatters'
import * as texts from './recordTexts'
import { normalizeStatisticsGroups, replaceStatSeason } from './statisticGroups'

/**
 * Values become strings, as the formatters read them from val; undefined stays undefined and
 * stands for a row that the side lacks.
 */
const rowsOf = (...values: (string | number | undefined)[]) =>
  values.map((value) => (value === undefined ? undefined : { val: String(value) }))

/**
 * The expected result comes first because '%s' in the test name prints the first entry of each
 * case.
 */
type Case = [
  text: string | number,
  formatter: (rows: ReturnType<typeof rowsOf>) => unknown,
  values: (string | number)[],
]

// The comparison is strict, so the table also fixes the return type: yards per play is the number
// 6, the average by games played the string '22.5'. For yards per pass, 237 - 32 = 205 over 30 + 3
// = 33 plays gives 6.2.
it.each<Case>([
  ['10 - 6', format.formatTotalRecord, [10, 6]],
  ['3 (21)', format.formatAvgRecord, [3, 21.4]],
  ['3 (21.4)', format.formatAvgWithDecimal, [3, 21.4]],
  ['54.5%', format.formatPercentage, [54.45]],
  ['20 - 31 (64.5%)', format.calculateAndformatTotalRecordsPercentage, [20, 31]],
  ['0 - 0 (0%)', format.calculateAndformatTotalRecordsPercentage, [0, 0]],
  ['8 - 7 (53.3%)', format.formatTotalsRecordPercentage, [8, 7, 53.3]],
  ['22.4 (45.1%)', format.formatAvgRecordsPercentage, [22.4, 45.1]],
  ['5/12 (41.7%)', format.formatEfficiency, [5, 12, 41.7]],
  ['5/12 (41.7%)', format.formatAndCalculateEfficiency, [5, 12]],
  ['0/9 (0%)', format.formatAndCalculateEfficiency, [0, 9]],
  ['300%', format.calculateAndFormatPercentage, [3, 0]],
  ['45.5%', format.calculateAndFormatPercentage, [40, 88]],
  [0, format.calculatePercentageByStats, [30, 0]],
  [65, format.calculateSumByStats, [35, 30]],
  [245, format.calculatePassingYards, [265, 20]],
  ['245 (T5th)', format.calculatePassingYards, [265, 20, 5, 2]],
  [6, format.calculateYardsPerPlay, [30, 35, 390]],
  [6.2, format.calculateYardsPerPass, [237, 30, 3, 32]],
  ['22.5', format.calculateAverageByGamesPlayed, [45, 2]],
  [24.3, format.calculateAverageByGamesPlayedNCAAF, [2, 1, 0, 73]],
  [34.4, format.getBasketballDefensiveRebounds, [44.6, 10.2]],
  ['0:59', format.formatMinutesAndSeconds, [59.9]],
  ['60:00', format.formatMinutesAndSeconds, [3600]],
  ['00:00', format.formatMinutesAndSeconds, ['-']],
  ['245.3 (T5th)', texts.getStatWithRank, [245.3, 5, 3]],
])('%s', (text, formatter, values) => {
  expect(formatter(rowsOf(...values))).toBe(text)
})

it('writes records, units and returns', () => {
  // The row called none holds '0' and is not missing, so it tests a count of zero.
  const [five, ten, one, none] = rowsOf(5, 10, 1, 0)
  expect(texts.buildWLPValue(ten, five)).toBe('10-5')
  expect(texts.buildWLPValue(ten, five, none)).toBe('10-5')
  expect(texts.buildWLPValue(ten, five, one)).toBe('10-5-1')
  expect(['3.5', '-2', '0'].map((val) => texts.buildUnitsValue({ val }))).toEqual(['+3.5', '-2.0', '0.0'])
  expect(texts.buildRoiValue({ val: '10' }, { val: '6' }, { val: '2.4' })).toBe('15.00%')
  expect(texts.buildRoiValue(none, none, one)).toBe('0.00%')
  expect(['-1.5', '0.5', '2'].map((val) => texts.buildEstRunlineValue({ val }))).toEqual(['-1½', '+½', '+2'])
  expect(texts.buildRankAndMultiplicity(one, one)).toBe('(1st)')
  expect(texts.buildRank(undefined)).toBe('')
})

// Covers two decided sides, two pushes, one decided side and a missing code, which gives null.
it.each([
  ['1', '-1', '1'],
  ['-1', '1', '-1'],
  ['0', '0', '0'],
  ['0', '-1', '1'],
  ['1', '0', '1'],
  ['1', null, null],
])('reads the over code %s and the under code %s as %s', (over, under, code) => {
  expect(texts.normalizeOverWlp(over, under)).toBe(code)
})

// The season name 'r.g (' would be an invalid pattern if it were used unescaped; the group must
// come back unchanged. An entry without a group must pass through too.
it('names seasons in groups, whatever characters their names hold', () => {
  expect(replaceStatSeason('wlp-result-over-reg', 'REG')).toBe('wlp-result-over-season')
  expect(replaceStatSeason('wlp-result-reg', 'r.g (')).toBe('wlp-result-reg')
  expect(normalizeStatisticsGroups([{ grp: 'est-17' }, {}], /(est)-\d+/)).toEqual([{ grp: 'est' }, {}])
})
