/*
 * Checks that widened spans begin and end at listed marks, and that values keep their proportion
 * between spans.
 */
import { createScale, listMarks, widenToMarks } from './linearScale'

test.each<[from: number, to: number, marks: number[]]>([
  [0, 27, [0, 5, 10, 15, 20, 25, 30]],
  [0, 0.51, [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6]],
  [-3, 118, [-20, 0, 20, 40, 60, 80, 100, 120]],
  [0, 0, [0]],
  [0, -Infinity, []],
])('the axis of values from %p to %p begins and ends at a round mark', (from, to, marks) => {
  expect(listMarks(widenToMarks([from, to], 5), 5)).toEqual(marks)
})

test('a value lies in the picture as in its span', () => {
  // The target runs backwards: 5 is a quarter of 20, so 100 falls by 25 to 75.
  expect([0, 5, 20].map(createScale([0, 20], [100, 0]))).toEqual([100, 75, 0])
  expect(createScale([0, 0], [0, 100])(0)).toBe(50)
})
