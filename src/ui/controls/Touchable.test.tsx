import { fireEvent, render, screen } from '@testing-library/react'
import { Touchable } from './Touchable'

test('what a tap unfolds stays open after a double tap; other buttons count each tap', () => {
  jest.useFakeTimers()
  const onPress = jest.fn()
  const press = (testID: string) => fireEvent.click(screen.getByTestId(testID))
  render(
    <>
      <Touchable testID="month" aria-expanded={false} onPress={onPress} />
      <Touchable testID="plus" onPress={onPress} />
    </>,
  )
  press('month')
  press('month')
  expect(onPress).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(600)
  press('month')
  expect(onPress).toHaveBeenCalledTimes(2)
  press('plus')
  press('plus')
  expect(onPress).toHaveBeenCalledTimes(4)
  jest.useRealTimers()
})
