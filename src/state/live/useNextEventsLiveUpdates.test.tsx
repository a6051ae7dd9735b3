/*
 * Follows the request of the hook across renders, with `useLiveSockets` mocked and the real
 * `useLiveRows` between them, which decides whether a request is held or replaced. A second test
 * covers the helpers that build channels and rooms.
 */
import { renderHook } from '@testing-library/react'
import { createChannels, toJoin } from '@/services/live/liveChannels'
import { useLiveSockets } from './useLiveSockets'
import { useNextEventsLiveUpdates } from './useNextEventsLiveUpdates'

jest.mock('./useLiveSockets', () => ({ useLiveSockets: jest.fn() }))

const lastInput = () => (useLiveSockets as jest.Mock).mock.lastCall[0]

test('subscribes anew for other events of the same number, not for the same ones in another order', () => {
  const reconnecterAction = jest.fn()
  // `updaterAction` is a new function on each render, which mustn't lead to a new subscription
  // either.
  const { rerender } = renderHook(
    (eids: number[]) => useNextEventsLiveUpdates({ key: 'Next', eids, updaterAction: jest.fn(), reconnecterAction }),
    { initialProps: [101, 102] },
  )
  const first = lastInput().subscriptionRequest
  expect(first).toEqual({
    event: ['101', '102'],
    scores: ['101', '102'],
    statistics: ['101-qvLeaguePage', '101-txScoreboard', '102-qvLeaguePage', '102-txScoreboard'],
  })
  // The lists are built anew as 102, 101, but hold the same channels, so the first request object
  // is kept.
  rerender([102, 101])
  expect(lastInput().subscriptionRequest).toBe(first)
  // Still two events, so comparing lengths alone would miss this change.
  rerender([103, 104])
  expect(lastInput().subscriptionRequest.event).toEqual(['103', '104'])

  lastInput().onReconnect(false)
  expect(reconnecterAction).not.toHaveBeenCalled()
  lastInput().onReconnect(true)
  expect(reconnecterAction).toHaveBeenCalledTimes(1)
})

test('channels drop empty parts, and types with the same keys share an entry', () => {
  expect(createChannels([101, 0, null, 102])).toEqual(['101', '102'])
  expect(createChannels([101], [])).toEqual([])
  expect(createChannels([101], [5], ['x'])).toEqual(['101-5-x'])
  // Game 101 is named by two types and appears once under `eid`, while each of the two keeps its
  // own room.
  const { rooms, channels } = toJoin({ event: ['101'], scores: ['101', '102'], other: ['1'] } as never)
  expect(channels).toEqual({ eid: ['101', '102'] })
  expect(rooms).toHaveLength(2)
})
