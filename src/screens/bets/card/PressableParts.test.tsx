/*
 * Checks with a fake clock that a bet ignores a press right after `noteRemoval` and accepts one
 * 501 milliseconds later.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { BetTouchable, noteRemoval } from './PressableParts'

test('the second tap on a trash doesn’t choose the bet that took the removed one’s place', () => {
  jest.useFakeTimers()
  const choose = jest.fn()
  render(<BetTouchable testID="next" isFocused={false} onPress={choose} />)
  const tap = () => fireEvent.click(screen.getByTestId('next'))
  noteRemoval()
  tap()
  expect(choose).not.toHaveBeenCalled()
  // The guard compares `performance.now()`, which the fake timers move along too.
  act(() => jest.advanceTimersByTime(501))
  tap()
  expect(choose).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
