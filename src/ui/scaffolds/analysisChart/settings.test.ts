/*
 * Checks what mergeSettings works out itself: the height from the number of bars, and a value axis
 * for results below 1.
 */
import { mergeSettings } from './settings'

const legendSettings = { data: [] }
const toBars = (values: (number | string | null)[]) => values.map((y, place) => ({ x: `game ${place}`, y }))
const merge = (values: (number | string | null)[], others = {}) =>
  mergeSettings({ barChartSettings: { data: toBars(values) }, legendSettings, ...others }).wrapperChartSettings

test.each([
  [9, undefined, 335],
  [10, undefined, 350],
  [20, undefined, 700],
  [20, 400, 400],
])('%i bars, height %s: %i points high', (count, height, expected) => {
  // Nine bars still get the fixed height; from ten on each bar adds 35, unless a height is given.
  expect(merge(Array(count).fill(3), { wrapperChartSettings: { height } }).height).toBe(expected)
})

// Undefined means that the chart derives the axis from its values; a single result of 1 is enough
// for that.
test.each([
  ['nothing scored', [0, 0], {}, [0, 1]],
  ['no numbers', ['-', null], {}, [0, 1]],
  ['nothing scored against a line', [0, 0], { lineChartSettings: { data: [{ x: 0, y: 1.5 }] } }, [0, 1.5]],
  ['yards lost', [0, -3], {}, [-3, 1]],
  ['one whole result', [0, 1], {}, undefined],
])('the value axis with %s', (_, values, others, expected) => {
  expect(merge(values, others).domain?.y).toEqual(expected)
})
