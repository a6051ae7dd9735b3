import { act, renderHook } from '@testing-library/react'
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
