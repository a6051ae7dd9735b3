import { renderHook } from '@testing-library/react'
import type { ScrollableSlot } from '../types'
import { useSteadyRows } from './useSteadyRows'

test('rows in sight stay there when the list is laid out twice before it hears of its new place', () => {
  const page = { scrollTop: 500 }
  const list = {
    props: { data: [] as string[], keyExtractor: (name: string) => name },
    heights: {} as Record<string, number>,
    getLayout: (index: number) => ({
      y: list.props.data.slice(0, index).reduce((top, name) => top + (list.heights[name] ?? 100), 0),
    }),
    getAbsoluteLastScrollOffset: () => 500,
    getWindowSize: () => ({ height: 200 }),
    getFirstItemOffset: () => 0,
    getScrollableNode: () => page,
  }
  const { result } = renderHook(() => useSteadyRows({ current: list } as unknown as ScrollableSlot, 0))
  const layOut = (names: string, heights = {}) => {
    Object.assign(list, { props: { ...list.props, data: [...names] }, heights })
    result.current.onCommitLayoutEffect?.()
  }
  layOut('abcdefghij')
  // Four games end. "f" and "g" are in sight, and "h" below them turns out to be higher than it seemed.
  layOut('efghijabcd')
  expect(page.scrollTop).toBe(100)
  layOut('efghijabcd', { h: 150 })
  expect(page.scrollTop).toBe(100)
})
