import { pushLiveUpdateLog, type LiveUpdateLog } from './liveUpdateLog'

const NOON = new Date(2024, 0, 5, 12, 0, 3)

function push(held: LiveUpdateLog): LiveUpdateLog {
  const dispatch = jest.fn()
  pushLiveUpdateLog('Odds => ✅ Join', [{ a: 1 }])(dispatch, () => ({ logger: { liveUpdateLog: held } }))
  return dispatch.mock.calls[0][0].payload
}

test('entries of one second are numbered, and the oldest makes room', () => {
  jest.useFakeTimers({ now: NOON })
  let log: LiveUpdateLog = {}
  for (let count = 0; count < 3; count++) log = push(log)
  const time = '2024/01/05 12:00:03 PM'
  expect(Object.keys(log)).toEqual([time, `${time} #2`, `${time} #3`])
  expect(JSON.parse(log[time])).toEqual({ status: 'Odds => ✅ Join', args: [{ a: 1 }] })

  for (let count = 0; count < 60; count++) log = push(log)
  expect(Object.keys(log)).toHaveLength(51)
  expect(Object.keys(log).at(-1)).toBe(`${time} #63`)
  jest.useRealTimers()
})
