import { fireEvent, render, screen } from '@testing-library/react'

import { reportConnection } from '@/platform/connection'

import { RemoteImage } from './index'

test('a picture that didn’t come is asked for again when the connection is back', () => {
  render(<RemoteImage uri="https://x/lost.png" testID="lost" />)
  const picture = screen.getByTestId<HTMLImageElement>('lost')
  const ask = jest.spyOn(picture, 'src', 'set')
  fireEvent.error(picture)
  reportConnection(false)
  expect(ask).not.toHaveBeenCalled()
  reportConnection(true)
  expect(ask).toHaveBeenCalledWith('https://x/lost.png')

  fireEvent.load(picture)
  expect(picture.style.visibility).toBe('')
})
