/*
 * Runs turnPage on one swipe per row: opposite speeds turn the same way on the two platforms,
 * while the list's ends and a zero speed keep the index.
 */
import { turnPage } from './turnPage'

test.each([
  ['forward on Android', { index: 1, count: 3, velocity: -0.5, isIOS: false }, 2],
  ['back on Android', { index: 1, count: 3, velocity: 0.5, isIOS: false }, 0],
  ['forward on iOS', { index: 1, count: 3, velocity: 0.5, isIOS: true }, 2],
  ['forward on the last page', { index: 2, count: 3, velocity: 0.5, isIOS: true }, 2],
  ['back on the first page', { index: 0, count: 3, velocity: -0.5, isIOS: true }, 0],
  ['let go without speed', { index: 1, count: 3, velocity: 0, isIOS: true }, 1],
])('%s', (_, swipe, page) => {
  expect(turnPage(swipe)).toBe(page)
})
