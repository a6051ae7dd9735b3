import { renderHook } from '@testing-library/react'
import type { ScrollableSlot } from '../types'
import { useSteadyRows } from './useSteadyRows'

const WINDOW = 300

/** A page of ten rows. Like an iPhone's, it is pulled to its end when it gets shorter, and can be moved beyond both. */
function openPage(offset: number) {
  const page = { scrollTop: offset }
  const list = {
    props: { data: [] as string[], keyExtractor: (name: string) => name },
    heights: {} as Record<string, number>,
    getLayout: (index: number) => ({
      y: list.props.data.slice(0, index).reduce((top, name) => top + (list.heights[name] ?? 100), 0),
    }),
    getChildContainerDimensions: () => ({ height: list.getLayout(list.props.data.length).y }),
    getAbsoluteLastScrollOffset: () => offset,
    getWindowSize: () => ({ height: WINDOW }),
    getFirstItemOffset: () => 0,
    getScrollableNode: () => page,
  }
  const { result } = renderHook(() => useSteadyRows({ current: list } as unknown as ScrollableSlot, 0))
  const layOut = (names: string, heights = {}) => {
    Object.assign(list, { props: { ...list.props, data: [...names] }, heights })
    page.scrollTop = Math.min(page.scrollTop, Math.max(0, list.getChildContainerDimensions().height - WINDOW))
    result.current.onCommitLayoutEffect?.()
  }
  layOut('abcdefghij')
  return { page, layOut }
}

test('rows in sight stay there when the list is laid out twice before it hears of its new place', () => {
  const { page, layOut } = openPage(500)
  // Four games end. "f" to "h" are in sight, and "h" turns out to be higher than it seemed.
  layOut('efghijabcd')
  expect(page.scrollTop).toBe(100)
  layOut('efghijabcd', { h: 150 })
  expect(page.scrollTop).toBe(100)
})

test.each([
  ['games end above a reader near the start', 150, 'defghijabc', 0],
  ['the last game gets a star', 700, 'jabcdefghi', 700],
  ['only the games in sight are left', 500, 'fg', 0],
  ['games go, and the page ends above the place where the reader was', 600, 'efghij', 200],
])('a page stays within its ends when %s', (_, offset, names, place) => {
  const { page, layOut } = openPage(offset)
  layOut(names)
  expect(page.scrollTop).toBe(place)
})
