/*
 * Runs both statistics hooks on a real store with a mocked get, to pin down which open requests
 * hold up the screen. The teams' records do so for a scheduled game but not for a running one, and
 * a reload for a new player doesn't bring the waiting flag back.
 */
import { act, renderHook } from '@testing-library/react'
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { get } from '@/platform/http'
import { BASKETBALL, NBA, type EventGridRow } from '@/rules'
import { useLiveRows } from '@/state/live/useLiveRows'
import { createAppStore } from '@/state/store'
import { usePlayerStatistics } from './usePlayerStatistics'
import { useTeamStatistics } from './useTeamStatistics'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), get: jest.fn() }))
// The automatic mock subscribes to nothing but records its arguments, through which a test can
// push rows itself.
jest.mock('@/state/live/useLiveRows')

const rawEvent = { eid: 7, es: 'in-progress', lid: NBA, spid: BASKETBALL } as EventRecord
const formattedEvent = rawEvent as unknown as EventGridRow
const answer = { data: { data: { eventsV2: { events: [{ eid: 7 }] } } } } as never
/**
 * Never settles, and so stands for a request still under way.
 */
const never = new Promise<never>(() => {})

const store = createAppStore()
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

test.each([
  ['a coming game waits for its teams’ records, which its forecast shows', 'scheduled', true],
  ['a running game doesn’t', 'in-progress', false],
])('%s', async (_, es, isWaiting) => {
  // Only the query for the teams' records contains 'teams(' and stays open; the team statistics
  // are answered at once.
  jest
    .mocked(get)
    .mockImplementation((_url, { params } = {}) =>
      String(params?.query).includes('teams(') ? never : Promise.resolve(answer),
    )
  const { result } = renderHook(() => useTeamStatistics({ rawEvent: { ...rawEvent, es }, offSeason: 1 }), { wrapper })
  // Lets the answered request settle before the flags are read.
  await act(async () => {})
  expect([result.current.waitingStatistics, result.current.loadingStatistics]).toEqual([isWaiting, isWaiting])
})

test('a player who joins is asked for behind what is shown', async () => {
  jest.mocked(get).mockResolvedValue(answer)
  const { result } = renderHook(() => usePlayerStatistics({ rawEvent, formattedEvent }), { wrapper })
  await act(async () => {})
  // Clearing the calls leaves only the reload to be counted, and its open promise keeps it running
  // while the flag is checked.
  const asked = jest.mocked(get).mockClear().mockReturnValue(never)
  // The filter passes over the hook's own statistics subscription, and findLast takes the callback
  // of the latest render.
  const subscriber = jest.mocked(useLiveRows).mock.calls.findLast(([{ request }]) => request.eventRoster)?.[0]
  await act(async () => subscriber?.onRows({ eventRoster: [{ erid: 50 }] }))
  expect(asked).toHaveBeenCalledTimes(1)
  expect(result.current.waitingPlayerStats).toBe(false)
})
