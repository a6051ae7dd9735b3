/*
 * Checks how the game's request retries, gives up and shapes its answer, with `askOdds` mocked so
 * that each try is one counted call. The helper `request` fills in the arguments, and its first
 * one stands for the failures that went before.
 */
import { createCancelSource } from '@/platform/http'
import { askOdds } from '@/services/requests/askOdds'
import { requestEventWithRetries } from './requestEvent'

jest.mock('@/services/requests/askOdds')
const ask = jest.mocked(askOdds)

const SETTINGS = { timezone: 'US/Eastern', oddsFormat: 'american', sportsbooks: [] }
const request = (failures = 0, cancelToken = createCancelSource().token, spid?: number) =>
  requestEventWithRetries({ eid: 7, spid }, SETTINGS, cancelToken, failures)
const toAnswer = (events: unknown[]) => ({ eventsV2: { events, maxSequences: { scoresMaxSequence: 3 } } })
const event = {
  eid: 7,
  spid: 5,
  participants: [null, { eid: 7, partid: 1 }, { eid: 7, partid: 2, ih: true }],
  scores: [null],
}

beforeEach(() => {
  ask.mockReset()
  // Each failed try is logged, which would fill the test output.
  jest.spyOn(console, 'log').mockImplementation(() => {})
})
afterEach(() => jest.restoreAllMocks())

test('asks six times for a game that doesn’t come, later once, and never for a closed screen', async () => {
  ask.mockResolvedValue(toAnswer([]))
  await expect(request()).rejects.toThrow('no event 7')
  expect(ask).toHaveBeenCalledTimes(6)
  // With a failure behind it the request tries once, so the count goes from 6 to 7.
  await expect(request(1)).rejects.toThrow()
  expect(ask).toHaveBeenCalledTimes(7)

  const { token, cancel } = createCancelSource()
  ask.mockImplementation(async () => {
    // Cancelling inside the call makes the token throw its own cancel error, which must end the
    // loop at the first try: 7 becomes 8.
    cancel()
    return token.throwIfRequested() as never
  })
  await expect(request(0, token)).rejects.toBeTruthy()
  expect(ask).toHaveBeenCalledTimes(8)
})

test('takes a game with gaps in its lists, and asks for the statistics of its sport', async () => {
  ask.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(toAnswer([event]))
  const { rawEvent, formattedEvent, maxSequences } = await request(0, undefined, 3)
  expect(rawEvent.participants).toHaveLength(2)
  expect(formattedEvent.bottom.partid).toBe(2)
  // The answer numbers only the scores, so the 0 of the statistics is the default.
  expect(maxSequences).toEqual({ scores: { maxSequence: 3 }, statisticsV2: { maxSequence: 0 } })

  await request()
  const groups = ask.mock.calls.map(([, variables]) => (variables as { schemaStatsGroup: string[] }).schemaStatsGroup)
  // The first call is the one that failed offline. Left are its second try, for sport 3, and the
  // request without a sport.
  expect(groups.slice(1)).toEqual([
    ['txScoreboardBaseball', 'qvLeaguePage', 'txPitchers', 'EventSeriesStats'],
    ['qvLeaguePage', 'txScoreboard', 'EventSeriesStats'],
  ])
})
