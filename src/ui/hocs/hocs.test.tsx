/*
 * Checks the timing of `useRenderPriority` and the choosing flow of `Selector` under fake timers.
 * Time moves only through `pass`, so each test decides how far timers and slides have come before
 * it looks.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'

import { useRenderPriority } from './renderPriority'
import { Selector } from './selector'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async `act` also flushes promises and effects. A widening's successor timer is set by an
 * effect after the update, so each widening gets its own `pass`.
 */
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time))

describe('useRenderPriority', () => {
  const ready = (progress: boolean[]) => progress.flatMap((isReady, index) => (isReady ? [index] : []))

  test('readies outwards from the first item and hurries at the end', async () => {
    const items = Array.from({ length: 12 })
    const { result } = renderHook(() => useRenderPriority(items, () => 5, 500))
    const seen = [ready(result.current.progress)]
    // Windows of 1, 3 and 5 items out of 12 wait the full 500 ms; 7, 9 and 11 are past half and
    // wait 100 ms.
    for (const time of [500, 500, 500, 100, 100, 100]) {
      await pass(time)
      seen.push(ready(result.current.progress))
    }
    expect(seen.map((indexes) => [indexes[0], indexes.at(-1)])).toEqual([
      [5, 5],
      [4, 6],
      [3, 7],
      [2, 8],
      [1, 9],
      [0, 10],
      [0, 11],
    ])
  })

  test('a new list starts anew, from the top when its first item is unknown', async () => {
    const { result, rerender } = renderHook(({ items }) => useRenderPriority(items, () => items.length - 4), {
      initialProps: { items: [1, 2, 3, 4, 5, 6] },
    })
    await pass(200)
    expect(ready(result.current.progress)).toEqual([1, 2, 3])
    // Three items make the callback return 3 - 4 = -1, which is out of range and becomes index 0.
    rerender({ items: [1, 2, 3] })
    expect(result.current).toEqual({ progress: [true, false, false], initialIndex: 0 })
  })
})

describe('Selector', () => {
  // One option for each way to a label: `nam`, `name` when `nam` is empty, and the conference's
  // short name.
  const data = [
    { nam: 'Gulls' },
    { key: 7, nam: '', name: 'Foxes' },
    { isTopConference: true, conferenceShortName: 'TOP' },
  ]
  const picker = { data, selected: 'Gulls', getSelected: () => false }

  // The button shows capitals, so 'GULLS' matches it and not the row 'Gulls'. Each wait of 600 ms
  // outlasts the 500 ms slide.
  const choose = async (label: string) => {
    fireEvent.click(screen.getByText('GULLS'))
    await pass(600)
    fireEvent.click(screen.getByText(label))
    await pass(600)
  }

  test('reports the chosen element and takes its sheet away', async () => {
    const complaint = jest.spyOn(console, 'error')
    const onPress = jest.fn()
    render(<Selector {...picker} onPress={onPress} />)
    await choose('Foxes')
    expect(screen.queryByText('TOP')).toBeNull()
    await choose('TOP')
    expect(onPress.mock.calls).toEqual([[data[1]], [data[2]]])
    expect(complaint).not.toHaveBeenCalled()
  })

  test('leaves everything to a closure', async () => {
    const [onPress, onPressClosure] = [jest.fn(), jest.fn()]
    render(<Selector {...picker} onPress={onPress} onPressClosure={onPressClosure} />)
    await choose('Foxes')
    expect(screen.queryByText('TOP')).not.toBeNull()
    expect(onPress).not.toHaveBeenCalled()
    // The closure's first argument is the sheet's `close`; until it is called the rows stay.
    await act(async () => onPressClosure.mock.calls[0][0]())
    expect(screen.queryByText('TOP')).toBeNull()
  })
})
