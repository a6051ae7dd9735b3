/*
 * Renders the sheet open, then closed, and reads the computed `pointer-events` of the panel, which
 * is still mounted while it slides out.
 */
import { render, screen } from '@testing-library/react'
import { BOTTOM_MODAL_CONTAINER } from '../../testIds'
import { BottomSheet } from '.'

test('a panel takes touches from the moment it comes until it goes', () => {
  const takesTouches = () => getComputedStyle(screen.getByTestId(BOTTOM_MODAL_CONTAINER)).pointerEvents !== 'none'
  const { rerender } = render(<BottomSheet visible />)
  expect(takesTouches()).toBe(true)
  rerender(<BottomSheet />)
  expect(takesTouches()).toBe(false)
})
