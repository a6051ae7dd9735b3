import { AxiosError, CanceledError } from 'axios'
import { sentry } from '@/platform/crashReporter'
import { sendQueryFailure } from './queryFailure'

jest.mock('@/platform/build', () => ({ ...jest.requireActual('@/platform/build'), isProduction: true }))
jest.mock('@/platform/crashReporter', () => {
  const scope = { setTag: jest.fn(), setContext: jest.fn() }
  return { sentry: { scope, withScope: (run: (s: typeof scope) => void) => run(scope), captureException: jest.fn() } }
})

const { scope, captureException } = sentry as unknown as {
  scope: { setContext: jest.Mock }
  captureException: jest.Mock
}

beforeEach(() => jest.clearAllMocks())

test('a report tells the request without its credentials', () => {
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
  expect(JSON.stringify({ ...report })).not.toContain('secret')
})

test.each([
  ['plain text', 'plain text'],
  [undefined, 'Error calling query named: xQuery'],
])('%j still gives a message', (error, message) => {
  sendQueryFailure({}, error, 'getX', 'xQuery')
  expect(captureException).toHaveBeenCalledWith(expect.objectContaining({ message }))
})

test('a cancelled request is no failure', () => {
  sendQueryFailure({}, new CanceledError(), 'getX', 'xQuery')
  expect(captureException).not.toHaveBeenCalled()
})
