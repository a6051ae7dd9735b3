/*
 * Checks how rejected steps travel from tryCatch through toPromiseAll into the record that
 * loaderPipeline gathers, and when one of them stops the run.
 */
import { loaderPipeline, mapClosures } from './loaderPipeline'
import { toPromiseAll, tryCatch } from './promises'

const fail = (reason: unknown) => () => Promise.reject(reason)

test('a failed step rejects with its flags and logs its own error', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation()
  const flags = { noEvents: true }
  await expect(tryCatch(fail(new Error('down')), flags)()).rejects.toBe(flags)
  expect(log).toHaveBeenCalledTimes(1)
  log.mockRestore()
})

test.each([false, null, undefined, 'text', 0, { noTypes: true }])(
  '%j is an outcome, no fatal failure',
  async (reason) => {
    // `in` throws on null and on primitives, so these reasons show that hasKey looks at the type
    // first.
    await expect(toPromiseAll([fail(reason), () => 1], {}, ['noUser'])).resolves.toEqual([
      { error: reason },
      { result: 1 },
    ])
  },
)

test('a fatal key stops the stages whatever its value', async () => {
  const next = jest.fn()
  // The key's presence decides, so even a flag of false is fatal.
  await expect(loaderPipeline([[fail({ noUser: false })], [next]], ['noUser'])).rejects.toEqual({ noUser: false })
  expect(next).not.toHaveBeenCalled()
})

test('later stages read results and flags of earlier ones, merged in the order of the steps', async () => {
  const slowly = (value: object) => () => new Promise((resolve) => setTimeout(resolve, 5, value))
  const last = jest.fn()
  // The slow step ends last but is merged first, since Promise.all keeps the order of the steps:
  // `sum` is 3, then 'second'.
  const stage = mapClosures(1, 2)(
    (a, b) => slowly({ sum: a + b, nested: { slow: 1 } }),
    () => () => ({ sum: 'second', nested: { quick: 2 } }),
    () => fail({ noLines: true }),
  )
  const gathered = await loaderPipeline([stage, [last], []])
  // `last` got the same object that is returned, and its undefined result changes nothing because
  // merge skips undefined.
  expect(last).toHaveBeenCalledWith(gathered)
  expect(gathered).toEqual({ result: { sum: 'second', nested: { slow: 1, quick: 2 } }, error: { noLines: true } })
  await expect(loaderPipeline([])).rejects.toThrow()
})
