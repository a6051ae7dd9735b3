import { act, render, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { EventDetail, useEventDetail, useGameLoad, type EventDetailValue } from './eventScreenContexts'

test('what a tab shows of a game comes anew when the game begins at another time', async () => {
  const detail = { longGaps: 0, formattedEvent: { dt: 100 } } as EventDetailValue
  let value = detail
  const wrapper = ({ children }: { children: ReactNode }) => <EventDetail value={value}>{children}</EventDetail>
  const useForecast = () => {
    const { formattedEvent } = useEventDetail()
    return useGameLoad('forecast', '', async () => `for ${formattedEvent?.dt}`)
  }
  const { result, rerender } = renderHook(useForecast, { wrapper })
  await act(async () => {})
  expect(result.current.data).toBe('for 100')

  value = { ...detail, formattedEvent: { dt: 200 } } as EventDetailValue
  await act(async () => rerender())
  expect(result.current.data).toBe('for 200')
})

test('a live row of the game draws nothing that only loads bring', async () => {
  let draws = 0
  function Tab() {
    draws++
    useGameLoad('forecast', '', async () => 'sunny')
    return null
  }
  const tab = <Tab />
  const detail = { longGaps: 0, formattedEvent: { dt: 100 } } as EventDetailValue
  const { rerender } = render(<EventDetail value={detail}>{tab}</EventDetail>)
  await act(async () => {})
  const drawn = draws
  rerender(<EventDetail value={{ ...detail }}>{tab}</EventDetail>)
  expect(draws).toBe(drawn)
})
