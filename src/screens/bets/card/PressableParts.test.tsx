import { act, fireEvent, render, screen } from '@testing-library/react'
import type * as React from 'react'
import { BetButton, BetTouchable } from './PressableParts'

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual<typeof React>('react').useEffect }))

test('the second tap on a trash doesn’t choose the bet that took the removed one’s place', () => {
  jest.useFakeTimers()
  const remove = jest.fn()
  const choose = jest.fn()
  render(
    <>
      <BetButton testID="trash" onPress={remove} />
      <BetTouchable testID="next" isFocused={false} onPress={choose} />
    </>,
  )
  const wait = () => act(() => jest.advanceTimersByTime(501))
  const tap = (testID: string) => fireEvent.click(screen.getByTestId(testID))
  wait()
  tap('trash')
  tap('next')
  expect([remove, choose].map(({ mock }) => mock.calls.length)).toEqual([1, 0])
  wait()
  tap('next')
  expect(choose).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
