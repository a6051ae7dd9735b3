/*
 * Taps several Touchables in one running sequence with set places and times. They share one record
 * of the latest accepted tap, so the order and the rising times matter.
 */
import { createEvent, fireEvent, render, screen } from '@testing-library/react'
import { Touchable } from './Touchable'

/** Presses as a finger does, at a place and a time in milliseconds. */
function tap(testID: string, time: number, x = 100) {
  const target = screen.getByTestId(testID)
  const event = createEvent.click(target)
  Object.defineProperties(event, { pageX: { value: x }, pageY: { value: 200 }, timeStamp: { value: time } })
  fireEvent(target, event)
}

test('the second tap of two presses nothing that the first has brought under the finger, and undoes nothing', () => {
  const pressed: string[] = []
  const button = (testID: string, props = {}) => (
    <Touchable key={testID} testID={testID} onPress={() => pressed.push(testID)} {...props} />
  )
  render(<>{[button('menu'), button('entry'), button('plus'), button('month', { 'aria-expanded': false })]}</>)
  tap('menu', 1_000)
  tap('entry', 1_150)
  expect(pressed).toEqual(['menu'])
  // 160 ms after the menu tap but 100 away from it, beyond the 40 allowed, so it counts.
  tap('entry', 1_160, 200)
  tap('plus', 1_500, 200)
  tap('plus', 1_600, 200)
  expect(pressed).toEqual(['menu', 'entry', 'plus', 'plus'])
  // The tap at 2,150 is dropped and leaves the record at 2,000; the one at 2,350 is thus 350 ms
  // later and counts.
  tap('month', 2_000)
  tap('month', 2_150)
  tap('month', 2_350)
  expect(pressed.slice(4)).toEqual(['month', 'month'])
})
