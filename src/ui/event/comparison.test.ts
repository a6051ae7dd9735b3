import type { StatisticSettingRow } from '@/rules'
import { getBarWidths, toComparisons } from './comparison'

const sides = [
  { partid: 11, isHome: false },
  { partid: 12, isHome: true },
]
const toRow = (first?: string, second?: string, more: Partial<StatisticSettingRow> = {}): StatisticSettingRow => ({
  label: 'Yards',
  statistics: [],
  statisticsByParticipants: {
    ...(first !== undefined && { 11: { stat: first, isHome: false } }),
    ...(second !== undefined && { 12: { stat: second, isHome: true } }),
  },
  ...more,
})

test.each([
  ['shares', 30, 10, false, [75, 25]],
  ['the lower side leads', 30, 10, true, [25, 75]],
  ['nothing against something', 0, 8, false, [0, 100]],
  ['nothing on either side', 0, 0, false, [50, 50]],
  ['one side is not known', 8, undefined, false, [50, 50]],
])('bars: %s', (_, first, second, isLower, widths) => {
  expect(getBarWidths({ barPercentage: first }, { barPercentage: second }, isLower)).toEqual(widths)
})

test('a side without a figure shows the row’s own mark, as the side that it is', () => {
  const [row] = toComparisons([toRow('7')], sides)
  expect([row.first.stat, row.second]).toEqual(['7', { stat: '-', isHome: true }])
  const [counted] = toComparisons([toRow(undefined, '3', { emptyStat: { stat: 0, barPercentage: 0 } })], sides)
  expect(counted.first).toEqual({ stat: 0, barPercentage: 0, isHome: false })
})

test('a row hides only when neither side has anything to say', () => {
  const count = (...row: Parameters<typeof toRow>) => toComparisons([toRow(...row)], sides).length
  expect(count('-', '-', { allowHide: true })).toBe(0)
  expect(count('-', '-')).toBe(1)
  expect(count('POR', '-', { allowHide: true })).toBe(1)
  expect(count('Under', 'Under', { allowHide: true, allowHideValue: 'Under' })).toBe(0)
})
