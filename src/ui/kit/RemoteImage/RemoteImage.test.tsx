/*
 * Checks in the DOM how a picture recovers from failed loads, by counting how often its src is set
 * again.
 */
import { fireEvent, render, screen } from '@testing-library/react'

import { reportConnection } from '@/platform/connection'

import { RemoteImage } from './index'

test('a picture that didn’t come is asked for again, some times soon and then when the connection is back', () => {
  jest.useFakeTimers()
  render(<RemoteImage uri="https://x/lost.png" testID="lost" />)
  const picture = screen.getByTestId<HTMLImageElement>('lost')
  const ask = jest.spyOn(picture, 'src', 'set')
  // Three failures each bring one new request within the minute; the fourth brings none, so the
  // count stays at 3.
  for (const times of [1, 2, 3, 3]) {
    fireEvent.error(picture)
    jest.advanceTimersByTime(60_000)
    expect(ask).toHaveBeenCalledTimes(times)
  }
  // Clears the earlier calls, so that what follows counts only requests made by the change of
  // connection.
  ask.mockClear()
  reportConnection(false)
  expect(ask).not.toHaveBeenCalled()
  reportConnection(true)
  expect(ask).toHaveBeenCalledWith('https://x/lost.png')

  fireEvent.load(picture)
  expect(picture.style.visibility).toBe('')
})
