/*
 * Runs getBetsEvents against a real store with the odds service's request replaced, so that
 * chunking, duplicates, failures and cancellation show in the state of the bet card. The store is
 * new in each test, but the replaced request is shared, so a test sets the answers it needs before
 * it dispatches. What the dispatch gives back tells success, an empty text, from failure, an empty
 * object.
 */
import range from 'lodash/range'
import { createCancelSource } from '@/platform/http'
import { services } from '@/services/requests/clients'
import { createAppStore } from '../store'
import { getBetsEvents } from './betCardData'

const { token } = createCancelSource()
const ask = jest.spyOn(services.oddsv2, 'graphiqlGet')
const answerWith = (events: object[]) => ({ data: { data: { eventsV2: { events } } } }) as never

test('51 events take two requests, and the first of two equal ids stays', async () => {
  const store = createAppStore()
  // The size of the request goes into des, so the result shows which answer an event came from: 7
  // is in both and keeps 50.
  ask.mockImplementation(async (_, __, { eid }: { eid?: number[] } = {}) =>
    answerWith([
      { eid: eid![0], des: eid!.length },
      { eid: 7, des: eid!.length },
    ]),
  )
  await store.dispatch(getBetsEvents({ eid: range(1, 52) }, token))
  const { betsEvents, loadedBetsEvents } = store.getState().betCard
  expect(betsEvents).toEqual({ 1: { eid: 1, des: 50 }, 7: { eid: 7, des: 50 }, 51: { eid: 51, des: 1 } })
  expect(Object.keys(loadedBetsEvents)).toHaveLength(51)
})

test.each([3, 60])('%i events count as loaded after a failure, but not after a cancellation', async (count) => {
  const store = createAppStore()
  const wanted = { eid: range(count) }
  const source = createCancelSource()
  source.cancel()
  ask.mockRejectedValue(source.token.reason)
  await store.dispatch(getBetsEvents(wanted, source.token))
  expect(store.getState().betCard.loadedBetsEvents).toEqual({})

  ask.mockRejectedValue(new Error('Network Error'))
  await store.dispatch(getBetsEvents(wanted, token))
  expect(Object.keys(store.getState().betCard.loadedBetsEvents)).toHaveLength(count)
})

test('an answer of errors alone fails all parts of the request, so that the card asks again', async () => {
  const store = createAppStore()
  // Sixty events take two requests: the first is answered well, the second has an error and no
  // events, and the good half is given up too.
  ask.mockResolvedValueOnce(answerWith([{ eid: 7 }]))
  ask.mockResolvedValueOnce({ data: { data: { eventsV2: null }, errors: [{ message: 'down' }] } } as never)
  expect(await store.dispatch(getBetsEvents({ eid: range(60) }, token))).toEqual({})
  ask.mockResolvedValueOnce(answerWith([{ eid: 7 }]))
  expect(await store.dispatch(getBetsEvents({ eid: [7] }, token))).toBe('')
})
