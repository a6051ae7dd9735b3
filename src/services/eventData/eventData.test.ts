/*
 * Runs the readers exported by `./index` with only the HTTP `get` replaced, so templates, batching
 * and the clearing of nulls all take part. Each test sets what the service answers, mostly through
 * `answer`, which sees the text of the query and can reply to what was asked. The expectations
 * then pin the shape that a screen gets, how many requests went out, and which answers count as
 * failures.
 */
import { get } from '@/platform/http'
import {
  getEvents,
  getLineHistory,
  getLines,
  getMarketDetailByLineid,
  getPlayerDetails,
  getPlayerMarkets,
  getPropLinesByEntry,
} from './index'

// The rest of the module stays real, so the code under test can still use its other exports.
jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), get: jest.fn() }))

const request = get as jest.Mock

/**
 * `running` falls back by itself as answers end; `mostAtOnce` is a peak and has to be reset before
 * each test.
 */
let running = 0
let mostAtOnce = 0

/** Answers each query with what `read` makes of its text. */
function answer(read: (query: string) => object) {
  request.mockImplementation(async (_, { params }) => {
    mostAtOnce = Math.max(mostAtOnce, ++running)
    // The pause keeps a request in flight while others start. Without it, the count would go up
    // and down in one go and the peak would never pass 1.
    await new Promise((resolve) => setTimeout(resolve, 1))
    running--
    return { data: { data: read(params.query) } }
  })
}

/**
 * Gives the first number after the name, so "lid: 16" gives 16; a query without it gives NaN.
 */
const numberAfter = (name: string, query: string) => Number(query.match(new RegExp(`${name}: (\\d+)`))?.[1])

// Clearing forgets the calls but keeps the implementations, so each test must set its own answer.
beforeEach(() => {
  jest.clearAllMocks()
  mostAtOnce = 0
})

test('leagues are asked side by side up to the limit, and empty ones are left out', async () => {
  answer((query) => {
    const lid = numberAfter('lid', query)
    const events = lid === 7 ? [] : [{ eid: lid * 10, lid }]
    return { eventsByDateNew: { events, maxSequences: { eventsMaxSequence: lid, scoresMaxSequence: 0 } } }
  })
  // The leagues are asked in the order 5, 7, 16, 3, but an object lists whole-number keys in
  // ascending order, hence 3, 5, 16 below.
  const { events, maxSequences } = await getEvents([{ lid: 5 }, { lid: 7 }, { lid: 16 }, { lid: 3 }], 2)
  expect(mostAtOnce).toBe(2)
  expect(Object.keys(events)).toEqual(['3', '5', '16'])
  expect(maxSequences[16]).toEqual({ events: { maxSequence: 16 } })
})

test('one failed league fails the whole and asks no further', async () => {
  request.mockRejectedValue(new Error('down'))
  // With a limit of 1 the second league would start only after the first, whose failure ends the
  // loop: one call.
  await expect(getEvents([{ lid: 5 }, { lid: 7 }, { lid: 16 }], 1)).rejects.toThrow('down')
  expect(request).toHaveBeenCalledTimes(1)
})

test('lines of many events come in several requests, under ids that were texts', async () => {
  answer((query) => {
    // The ids are read back as JSON from the query itself. Had they been sent as quoted texts,
    // `eid` would return as "30" and the comparison with 30 would fail.
    const eids: number[] = JSON.parse(query.match(/eid: (\[.*?\])/)?.[1] ?? '[]')
    return { linesByEvent: eids.map((eid) => ({ eid, bestLines: [{ eid, lines: [] }], currentLines: null })) }
  })
  const eid = Array.from({ length: 30 }, (_, index) => String(index + 1))
  const { data } = await getLines([{ mtid: 1, eid }])
  // Two requests for 30 ids hold for a chunk size from 15 to 29.
  expect(request).toHaveBeenCalledTimes(2)
  expect(Object.keys(data)).toEqual(eid)
  expect(data[30]).toEqual({ bestLines: [{ eid: 30, lines: [] }], openingLines: [], currentLines: [] })
  // No ids make no chunks, so nothing is asked.
  expect(await getLines([{ mtid: 1, eid: [] }])).toEqual({ data: {} })
})

test('a line that is no longer known has no market, which an error does not tell', async () => {
  const ask = () => getMarketDetailByLineid({ lineid: 1, sbid: [] })
  answer(() => ({ marketDetailByLineid: null }))
  expect(await ask()).toEqual({ event: null, marketData: {}, maxSequences: {} })
  // The same null, but with errors beside it, has to reject and name the field.
  request.mockResolvedValue({ data: { data: { marketDetailByLineid: null }, errors: [{ message: 'down' }] } })
  await expect(ask()).rejects.toThrow('marketDetailByLineid')
})

test('what the service could not read costs no more than itself', async () => {
  const seasons = [null, { seid: 1, mtids: null }, { seid: 2, mtids: [null, 5] }]
  const askMarkets = () => getPlayerMarkets({ pid: 1, lid: 16, paid: [], mtids: [5], seids: [1, 2] })
  answer(() => ({ playerMarkets: seasons }))
  expect(await askMarkets()).toEqual([
    { seid: 1, mtids: [] },
    { seid: 2, mtids: [5] },
  ])
  // A null for the whole list stays null, unlike a null inside it, which is dropped.
  answer(() => ({ playerMarkets: null }))
  expect(await askMarkets()).toBeNull()
  const line = { lineid: 1 }
  answer(() => ({ lineHistory: [null, { lines: [null, line] }, { lines: null }] }))
  expect(await getLineHistory({ eid: 1, mtid: 1 })).toEqual([{ lines: [line] }, { lines: [] }])
  answer(() => ({ linesByEvent: [null, { eid: 1, bestLines: [null, { pid: 7, lines: [null, line] }] }] }))
  const { data } = await getLines([{ mtid: 1, eid: [1] }])
  expect(data).toEqual({ 1: { bestLines: [{ pid: 7, lines: [line] }], openingLines: [], currentLines: [] } })

  const bettingOptions = { 1: null, 2: { bestLine: line } }
  // There is one null at each depth: market 80, entity 7 and option 1 go, while their neighbours
  // 81, 8 and 2 stay.
  const propLinesByEntry = { 80: null, 81: { entityType: 'Player', entities: { 7: null, 8: { bettingOptions } } } }
  answer(() => ({ propLinesByEntry }))
  const props = await getPropLinesByEntry({ eid: 1, mtid: [80, 81], sbid: [] })
  const entities = { 8: { bettingOptions: { 2: { bestLine: line } } } }
  expect(props.propLinesByEntry).toEqual({ 81: { entityType: 'Player', entities } })

  // A participant whose source is null is still a participant and is kept; only the null row goes.
  const whole = { ih: true, source: null }
  const participants = [null, whole, { source: { tmid: 2, statisticsByGroups: [null, { stat: 'win' }] } }]
  answer(() => ({ getPlayerDetails: { playerDetails: { nextEvent: { eid: 1, participants } } } }))
  const { playerDetails } = await getPlayerDetails({ pid: 1 })
  const read = [whole, { source: { tmid: 2, statisticsByGroups: [{ stat: 'win' }] } }]
  expect(playerDetails?.nextEvent).toEqual({ eid: 1, participants: read })
})
