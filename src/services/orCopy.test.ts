/*
 * Runs orCopy on fake timers, once with an answer that is slower than the caller's patience and
 * once with a service that fails first.
 */
import { orCopy } from './orCopy'

const settings = () => ({ copy: 'copy', patience: 1_000, onLate: jest.fn(), onFailed: jest.fn() })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a start goes on with the copy, and takes the answer that comes late', async () => {
  // Patience ends at 1,000 ms and the answer comes at 5,000, so the second advance of 4,000 lands
  // exactly on it.
  const late = settings()
  const start = orCopy(() => new Promise<string>((resolve) => setTimeout(resolve, 5_000, 'answer')), late)
  await jest.advanceTimersByTimeAsync(1_000)
  expect(await start).toBe('copy')
  await jest.advanceTimersByTimeAsync(4_000)
  expect(late.onLate).toHaveBeenCalledWith('answer')
})

test('what failed is asked for until it comes', async () => {
  const failed = settings()
  // The first rejection meets orCopy's own call, the second the repeat from askAgain, and the
  // third call brings the answer.
  const ask = jest.fn(() => Promise.resolve('answer')).mockRejectedValueOnce(new Error('down'))
  ask.mockRejectedValueOnce(new Error('still down'))
  expect(await orCopy(ask, failed)).toBe('copy')
  await jest.advanceTimersByTimeAsync(10_000)
  expect(failed.onLate.mock.calls).toEqual([['answer']])
})
