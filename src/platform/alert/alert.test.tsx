import { act, fireEvent, render, screen } from '@testing-library/react'
import { AlertHost, showAlert } from '.'

const texts = () => screen.queryAllByRole('button').map((button) => button.textContent)

test('alerts show one after another, each until a button is chosen', () => {
  const pressed: string[] = []
  const button = (text: string) => ({ text, onPress: () => void pressed.push(text) })
  render(<AlertHost />)
  act(() => {
    showAlert('First', 'Choose', [button('Update'), button('Not now')])
    showAlert('Second')
  })
  expect(texts()).toEqual(['Update', 'Not now'])
  fireEvent.click(screen.getByRole('alertdialog').previousElementSibling as Element)
  expect(texts()).toEqual(['Update', 'Not now'])

  fireEvent.click(screen.getByText('Not now'))
  expect(pressed).toEqual(['Not now'])
  expect(texts()).toEqual(['OK'])
  fireEvent.click(screen.getByText('OK'))
  expect(screen.queryByRole('alertdialog')).toBeNull()
})
