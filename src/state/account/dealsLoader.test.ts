/*
 * Runs the hook through opening, closing, reopening and closing again on fake timers, with the
 * product service's answers replaced.
 */
import { act, renderHook } from '@testing-library/react'
import { services } from '@/services/requests/clients'
import { useLoader } from './dealsLoader'

const ask = jest.spyOn(services.tavrixService, 'graphiqlGet')
/**
 * The null deal and the null tags must come out as no deal and an empty list.
 */
const answerWith = (title: string) =>
  ({ data: { data: { deals: { allDealsUrl: 'all', deals: [null, { title, tags: null }] } } } }) as never
const caesars = { nam: 'Caesars' }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('deals go when the modal has slid out, unless it opens again before', async () => {
  ask.mockResolvedValue(answerWith('first'))
  const { result, rerender } = renderHook(useLoader, { initialProps: { sportbook: caesars, showOffers: true } })
  expect(result.current).toEqual({ deals: [], loading: true, allDealsUrl: undefined })
  // An empty async `act` lets the mocked answer arrive and the state settle.
  await act(async () => {})
  expect(ask.mock.lastCall?.[2]).toEqual({ sportsbooks: ['CaesarsSportsbook'], limit: 10 })
  expect(result.current).toEqual({ deals: [{ title: 'first', tags: [] }], loading: false, allDealsUrl: 'all' })

  rerender({ sportbook: caesars, showOffers: false })
  // One millisecond short of the closing time of 250, so the old deals are still held when the
  // modal reopens.
  act(() => jest.advanceTimersByTime(249))
  ask.mockResolvedValue(answerWith('second'))
  rerender({ sportbook: caesars, showOffers: true })
  expect(result.current.loading).toBe(true)
  // Well past 250: a closing timer left running would have emptied the second deals.
  await act(async () => jest.advanceTimersByTime(500))
  expect(result.current.deals).toEqual([{ title: 'second', tags: [] }])

  rerender({ sportbook: caesars, showOffers: false })
  act(() => jest.advanceTimersByTime(250))
  expect(result.current).toEqual({ deals: [], loading: false, allDealsUrl: undefined })
})
