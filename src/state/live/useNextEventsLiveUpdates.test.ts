/*
 * Checks, without a connection, the request that the hook hands through `useLiveRows` to the
 * mocked `useLiveSockets`, and how `createChannels` and `toJoin` turn ids into channels and rooms.
 */
import { renderHook } from '@testing-library/react'
import { createChannels, toJoin } from '@/services/live/liveChannels'
import { useLiveSockets } from './useLiveSockets'
import { useNextEventsLiveUpdates } from './useNextEventsLiveUpdates'

jest.mock('./useLiveSockets', () => ({ useLiveSockets: jest.fn() }))

test('joins the games with their statistics, and loads again only after too long a gap', () => {
  const reconnecterAction = jest.fn()
  renderHook(() =>
    useNextEventsLiveUpdates({ key: 'Next', eids: [101, 102], updaterAction: jest.fn(), reconnecterAction }),
  )
  const { subscriptionRequest, onReconnect } = (useLiveSockets as jest.Mock).mock.lastCall[0]
  expect(subscriptionRequest).toEqual({
    event: ['101', '102'],
    scores: ['101', '102'],
    statistics: ['101-qvLeaguePage', '101-txScoreboard', '102-qvLeaguePage', '102-txScoreboard'],
  })
  // False means the gap can still be caught up, so a reload would be wasted.
  onReconnect(false)
  expect(reconnecterAction).not.toHaveBeenCalled()
  onReconnect(true)
  expect(reconnecterAction).toHaveBeenCalledTimes(1)
})

test('channels drop empty parts, and types with the same keys share an entry', () => {
  expect(createChannels([101, 0, null, 102])).toEqual(['101', '102'])
  // Channels combine one value of every list, so an empty list leaves none at all.
  expect(createChannels([101], [])).toEqual([])
  expect(createChannels([101], [5], ['x'])).toEqual(['101-5-x'])
  // `other` is no known type, hence the cast; it adds neither a room nor a channel.
  const { rooms, channels } = toJoin({ event: ['101'], scores: ['101', '102'], other: ['1'] } as never)
  expect(channels).toEqual({ eid: ['101', '102'] })
  expect(rooms).toHaveLength(2)
})
