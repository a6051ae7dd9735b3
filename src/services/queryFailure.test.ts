/*
 * Tests which failures sendQueryFailure hands to the crash reporter and what the report holds. The
 * production flag and the reporter are mocked, so reports end in jest mocks whose calls are then
 * read. The module remembers each reported pair of function and query from one test to the next,
 * so a test that expects a report needs a pair not used before.
 */
import axios, { AxiosError, CanceledError } from 'axios'
import { sentry } from '@/platform/crashReporter'
import { askOddsInChunks } from './requests/askOdds'
import { sendQueryFailure } from './queryFailure'

// Outside production sendQueryFailure returns at once, and no expected report would come. The rest
// of the build module stays real.
jest.mock('@/platform/build', () => ({ ...jest.requireActual('@/platform/build'), isProduction: true }))
// Jest lifts this call above the imports, so the scope has to be made inside the factory; it is
// hung on `sentry` to let the tests reach it.
jest.mock('@/platform/crashReporter', () => {
  const scope = { setTag: jest.fn(), setContext: jest.fn() }
  return { sentry: { scope, withScope: (run: (s: typeof scope) => void) => run(scope), captureException: jest.fn() } }
})

const { scope, captureException } = sentry as unknown as {
  scope: { setContext: jest.Mock }
  captureException: jest.Mock
}

// Empties the recorded calls, so that `calls[0]` and the counts below belong to the running test.
beforeEach(() => jest.clearAllMocks())

test('a report tells the request without its credentials', () => {
  // An axios error carries its request's settings, headers included; the planted credential would
  // show if they were passed on.
  const config = { params: { query: '{ x }' }, headers: { Authorization: 'secret' } }
  const error = new AxiosError('Server said no', 'X', config as never, {}, { status: 500 } as never)
  sendQueryFailure({ eid: 1 }, error, 'getX', 'xQuery')
  expect(scope.setContext).toHaveBeenCalledWith('dev_information', {
    queryName: 'xQuery',
    functionName: 'getX',
    queryArguments: { eid: 1 },
    message: 'Server said no',
    status: 500,
    query: '{ x }',
  })
  const report = captureException.mock.calls[0][0] as Error
  expect([report.name, report.message]).toEqual(['getX', 'Server said no'])
  // Spreading copies an error's own enumerable properties, among which an axios error holds its
  // `config`.
  expect(JSON.stringify({ ...report })).not.toContain('secret')
})

test.each([
  ['plain text', 'plain text'],
  [undefined, 'Error calling query named: q2'],
])('%j still gives a message', (error, message) => {
  // The second case needs another query name: getX with q1 again would be held back as already
  // reported.
  sendQueryFailure({}, error, 'getX', error ? 'q1' : 'q2')
  expect(captureException).toHaveBeenCalledWith(expect.objectContaining({ message }))
})

test.each([
  ['a cancelled request', new CanceledError()],
  ['a lost connection', new AxiosError('Network Error', 'ERR_NETWORK')],
  ['the cloud store, which is offline', Object.assign(new Error('offline'), { code: 'unavailable' })],
])('%s is no failure', (_, error) => {
  sendQueryFailure({}, error, 'getY', 'yQuery')
  expect(captureException).not.toHaveBeenCalled()
})

test('a lost connection is told apart from a failure also where chunks are asked for', async () => {
  const getEvents = () => askOddsInChunks('{ x }', {}, [[1]], 'Chunks failed', undefined)
  // Without a status the error has no response, which is how a lost connection looks; with one,
  // the service did answer.
  const failWith = (status?: number) =>
    jest
      .spyOn(axios, 'request')
      .mockRejectedValue(new AxiosError('No', 'X', undefined, {}, status ? ({ status } as never) : undefined))
  const report = () => getEvents().catch((error: unknown) => sendQueryFailure({}, error, 'getEvents', 'events'))
  // A lost connection is turned away before the pair is remembered, so the report after it, under
  // the same names, still goes out.
  failWith()
  await report()
  expect(captureException).not.toHaveBeenCalled()
  failWith(500)
  await report()
  expect(captureException).toHaveBeenCalledWith(expect.objectContaining({ message: 'Chunks failed' }))
})

test('an outage is one report for each function and query in ten minutes', () => {
  const now = jest.spyOn(Date, 'now')
  // Gives back the number of reports so far, not whether this call made one.
  const fail = (minute: number, query: string) => {
    now.mockReturnValue(minute * 60_000)
    sendQueryFailure({}, new Error('down'), 'getZ', query)
    return captureException.mock.calls.length
  }
  // Minute 9 lies within the pause that began at 0, but query b has a pause of its own. At 10 the
  // distance equals the pause and is no longer shorter, so a is reported again; 19 is only nine
  // minutes after that.
  expect([fail(0, 'a'), fail(9, 'a'), fail(9, 'b'), fail(10, 'a'), fail(19, 'a')]).toEqual([1, 1, 2, 3, 3])
  now.mockRestore()
})
