/*
 * Renders the questions, clicks some of them and compares which ones are marked as expanded.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { FAQ } from './FAQ'

test('one answer at a time is open', () => {
  render(<FAQ />)
  const rows = screen.getAllByRole('button')
  const listOpen = () => rows.flatMap((row, index) => (row.getAttribute('aria-expanded') === 'true' ? [index] : []))
  expect([rows.length, listOpen()]).toEqual([9, []])
  // The clicks cover opening a question, moving to another and closing it again.
  const states = [2, 4, 4].map((index) => {
    fireEvent.click(rows[index])
    return listOpen()
  })
  expect(states).toEqual([[2], [4], []])
})
