/*
 * Checks that usePagination ignores a press from a page that is no longer the current one, and
 * that the newly opened page still accepts a choice.
 */
import { act, renderHook } from '@testing-library/react'

import { usePagination } from './usePagination'

test('a double tap opens a page once', () => {
  const tabs = [{ id: 'gameOdds', label: 'ODDS' }]
  const menu = [
    { id: 16, label: 'NFL', options: tabs },
    { id: 5, label: 'NBA', options: tabs },
  ]
  // With skipSelected the first page is the whole menu, which has no label; hence the undefined
  // expected below.
  const input = { menu, selected: menu[0], setSelected: jest.fn(), skipSelected: true }
  const { result } = renderHook(() => usePagination(input))
  // The second tap still comes from place 0 while the index is already 1, so it is dropped.
  const tap = () => act(() => result.current.toActions(0).onPressAhead(menu[1]))
  tap()
  tap()
  expect(result.current.stack.map(({ label }) => label)).toEqual([undefined, 'NBA'])
  act(() => result.current.toActions(1).onPress(menu[1], tabs[0]))
  expect(input.setSelected).toHaveBeenCalledTimes(1)
})
