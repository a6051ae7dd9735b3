/*
 * Renders the hook with `useLiveSockets` mocked, so no connection is opened. The tests read what
 * the hook passes down from the mock's last call, and play the server by calling the `onUpdate`
 * and `onReconnect` found there. `start` renders with two shown markets, 1-401 and 2-401, and
 * returns a way to change the props.
 */
import { renderHook } from '@testing-library/react'
import type { LiveUpdateBatch, SubscriptionRequest } from '@/services/live/subscriptionTypes'
import { useLiveRows } from './useLiveRows'
import { useLiveSockets } from './useLiveSockets'

jest.mock('./useLiveSockets', () => ({ useLiveSockets: jest.fn() }))

type Input = Parameters<typeof useLiveRows>[0]

const lines = (...channels: string[]): SubscriptionRequest => ({ liveLines: channels, bestLines: ['10'] })
const joined = () => (useLiveSockets as jest.Mock).mock.lastCall[0]

function start(initial: Partial<Input> = {}) {
  const onRows = jest.fn<void, [LiveUpdateBatch]>()
  const props: Input = { key: 'Test', request: lines('1-401', '2-401'), onRows, ...initial }
  const { rerender } = renderHook((input: Input) => useLiveRows(input), { initialProps: props })
  return { onRows, update: (changes: Partial<Input>) => rerender({ ...props, ...changes }) }
}

test('a redraw, or the same rows in another order, joins nothing anew', () => {
  const { update } = start()
  const first = joined()
  update({ request: lines('2-401', '1-401'), onRows: jest.fn(), onReconnect: jest.fn() })
  expect(joined()).toEqual(first)
  // Identity counts here: the socket hook leaves and joins again for another object, even an equal
  // one.
  expect(joined().subscriptionRequest).toBe(first.subscriptionRequest)
  expect(joined().onUpdate).toBe(first.onUpdate)

  // One case for each way to differ from the request before it: another channel in a list of the
  // same length, a shorter list, and one type more.
  for (const request of [lines('1-401', '3-401'), lines('1-401'), { ...lines('1-401', '2-401'), event: ['1'] }]) {
    update({ request })
    expect(joined().subscriptionRequest).toBe(request)
  }
})

test('the newest callbacks are the ones that count', () => {
  const { onRows, update } = start()
  const newest = { onRows: jest.fn(), onReconnect: jest.fn() }
  // Taken before the rerender on purpose: these older functions must still reach the callbacks
  // given later. `startTransition` runs its function at once, so no waiting is needed.
  const { onUpdate, onReconnect } = joined()
  update(newest)
  onUpdate({ scores: [{ eid: 1 }] })
  onReconnect(true)
  expect(onRows).not.toHaveBeenCalled()
  expect(newest.onRows).toHaveBeenCalledTimes(1)
  expect(newest.onReconnect).toHaveBeenCalledWith(true)
})

test('a statistic that comes as a number reaches the screen as the text that a load brings', () => {
  const { onRows } = start()
  // The number 7 must become '7', while null has to stay null and not turn into the text 'null'.
  const vals = [7, '7', null].map((val) => ({ stat: 'minutes', val }))
  joined().onUpdate({ statisticsV2: vals })
  expect(onRows.mock.lastCall?.[0].statisticsV2?.map(({ val }) => val)).toEqual(['7', '7', null])
})

test('best lines of other games and markets, which the whole region gets, never reach the screen', () => {
  const line = (eid: number, mtid: number) => ({ eid, mtid, partid: 1, pri: 1.9 })
  const { onRows } = start()
  // 1-402 shares only its game with the request and 3-401 only its market. Both are dropped, and a
  // batch left without rows isn't handed over.
  joined().onUpdate({ scores: [], bestLines: [line(1, 402), line(3, 401)] })
  joined().onUpdate({ scores: [], bestLines: [] })
  expect(onRows).not.toHaveBeenCalled()
  joined().onUpdate({ scores: [], bestLines: [line(1, 401), line(1, 402)] })
  expect(onRows).toHaveBeenCalledWith({ scores: [], bestLines: [line(1, 401)] })
})
