/*
 * Runs the hook against a real store, to check what the reducer's own tests can't: that the
 * passing of time and a change of settings reach the arguments and the clean-up.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { NFL } from '@/rules'
import { GET_SEASONS_SUCCESS } from '@/state/actionTypes/seasonsActionTypes'
import { SET_REGION_SUCCESS, SET_SETTINGS_SUCCESS } from '@/state/actionTypes/settingsActionTypes'
import type { Season } from '@/state/slices/seasonsReducer'
import { createAppStore } from '@/state/store'
import type { LeagueMetadata } from '../types'
import { useListArgs } from './useListArgs'

const HOUR = 3_600_000
/**
 * Midnight in the zone of the machine that runs the tests, which stands for the phone's.
 */
const midnight = new Date(2026, 11, 15).getTime()

afterEach(() => jest.useRealTimers())

const metadata = { id: NFL, predominantLID: NFL, leagues: [{ lid: NFL }] } as LeagueMetadata

function open(store: ReturnType<typeof createAppStore>, onClean = () => {}) {
  // Made once outside the rendered callback, so every render gets the same `metadata` and
  // functions.
  const input = { metadata, scrollToTop: async () => {}, onClean, toOwn: () => ({}) }
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  return renderHook(() => useListArgs(input), { wrapper }).result
}

test('the week turns at the midnight of the phone, where the one of the user’s zone has passed', () => {
  // Has to come before the store and the hook are made, so that they start at 23:00 on the phone.
  jest.useFakeTimers({ now: midnight - HOUR })
  const toWeek = (egid: number, startDate: number) => {
    const endDate = startDate + 7 * 24 * HOUR - 1
    return { egid, egnam: `Week ${egid}`, ord: egid, idty: '', hasLines: true, startDate, endDate }
  }
  // Week 1 ends a millisecond before 21:00 and week 2 starts at 21:00. At 23:00 week 2 has thus
  // begun, yet week 1 is expected until the phone's day turns; two hours later it is 01:00 and
  // week 2 shows.
  const eventGroups = { 1: toWeek(1, midnight - 171 * HOUR), 2: toWeek(2, midnight - 3 * HOUR) }
  const store = createAppStore()
  store.dispatch({ type: SET_SETTINGS_SUCCESS, payload: { timezone: 'Asia/Tokyo' } })
  const season = { seid: 7, lid: NFL, ord: 0, eventGroups } as unknown as Season
  store.dispatch({ type: GET_SEASONS_SUCCESS, payload: { [NFL]: { 7: season } } })

  const result = open(store)
  expect(result.current.args.calendarDate).toBe('Week 1')
  act(() => jest.advanceTimersByTime(2 * HOUR))
  expect(result.current.args.calendarDate).toBe('Week 2')
})

test('the prices of another region go at once, since the new ones may be long in coming', () => {
  const store = createAppStore()
  const onClean = jest.fn()
  open(store, onClean)
  // The new `catid` reaches the held state during rendering, and the effect that depends on it
  // then runs its clean-up. The hook is still mounted, so the one call can't come from closing the
  // tab.
  act(() => void store.dispatch({ type: SET_REGION_SUCCESS, payload: { catid: 99 } }))
  expect(onClean).toHaveBeenCalledTimes(1)
})
