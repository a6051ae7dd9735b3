/*
 * Checks how two values divide a bar, including missing, zero and negative ones.
 */
import { getPercentageBar, getPercentageValues } from './barShares'

// For 3 against -1 the larger size becomes the distance 4 and the other stays 1, giving 4 / 5 =
// 80. For -2 against -6 the sizes swap, giving 6 / 8 = 75.
test.each([
  [3, 5, false, 37.5],
  ['3', '10', true, 76.92],
  [0, 7, false, 10],
  [0, 7, true, 90],
  [0, 0, false, 50],
  [undefined, 4, false, 50],
  ['Half', 4, false, 50],
  [3, -1, false, 80],
  [-1, 3, false, 20],
  [-3, 1, false, 20],
  [-2, -6, false, 75],
  [0, -5, false, 90],
  [0.5, 0.4, false, 69.23],
])('bar of %p against %p (lower is better: %p) gives the left side %p', (left, right, isLower, share) => {
  const bar = getPercentageBar(left, right, isLower)
  expect(bar.left).toBeCloseTo(share, 2)
  expect(bar.left + bar.right).toBeCloseTo(100)
})

test('the plain shares leave fractions as they are', () => {
  expect(getPercentageValues(0.75, 0.25)).toEqual({ left: 75, right: 25 })
})
