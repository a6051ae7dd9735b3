/*
 * Checks arrow and bubble coordinates for one anchor in each of two opposite corners of the
 * window.
 */
import { ARROW_HEIGHT, toBubble, toPlacement } from './tooltip/placement'

const WINDOW = { width: 360, height: 640 }
const CONTENT = { width: 200, height: 80 }

test('a bubble opens towards the middle of the window', () => {
  // Since 300 > 180 and 500 > 320, the bubble ends at the anchor's right edge less one: 300 - (200
  // - 20 + 1) = 119.
  const lowRight = toPlacement({ x: 300, y: 500, width: 20, height: 20 }, WINDOW)
  expect(lowRight.arrow).toMatchObject({ y: 500 - ARROW_HEIGHT - 1, rotate: '180deg' })
  expect(toBubble(lowRight, CONTENT)).toEqual({ x: 319 - CONTENT.width, y: 500 - ARROW_HEIGHT - CONTENT.height })

  const highLeft = toPlacement({ x: 20, y: 100, width: 20, height: 20 }, WINDOW)
  expect(highLeft.arrow).toMatchObject({ y: 121, rotate: '0deg' })
  expect(toBubble(highLeft, CONTENT)).toEqual({ x: 21, y: 120 + ARROW_HEIGHT })
  expect(toBubble(highLeft, CONTENT, { manualAlignmentX: '2.5%' }).x).toBe('2.5%')
})
