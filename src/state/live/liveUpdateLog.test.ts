/*
 * Runs the live update log against a real store under fake timers, checking how entries are keyed,
 * how many stay and how often the store changes.
 */
import { createAppStore } from '../store'
import { pushLiveUpdateLog } from './liveUpdateLog'

const NOON = new Date(2024, 0, 5, 12, 0, 3)

test('entries of one second are numbered, and the oldest makes room', () => {
  jest.useFakeTimers({ now: NOON })
  const { dispatch, getState } = createAppStore()
  const push = (count: number) => {
    for (let done = 0; done < count; done++) dispatch(pushLiveUpdateLog('Odds => ✅ Join', [{ a: 1 }]))
    jest.runAllTimers()
    return getState().logger.liveUpdateLog
  }
  const time = '2024/01/05 12:00:03 PM'
  const log = push(3)
  expect(Object.keys(log)).toEqual([time, `${time} #2`, `${time} #3`])
  expect(JSON.parse(log[time])).toEqual({ status: 'Odds => ✅ Join', args: [{ a: 1 }] })

  // Running the timers moved the clock on; setting it back keeps the new entries in the same
  // second.
  jest.setSystemTime(NOON)
  // The oldest goes when more than 50 are held before an entry is added, so the log settles at 51,
  // while numbers count on from the highest: 3 + 60 = 63.
  expect(Object.keys(push(60))).toHaveLength(51)
  expect(Object.keys(getState().logger.liveUpdateLog).at(-1)).toBe(`${time} #63`)
  jest.useRealTimers()
})

test('the store changes once for the steps of half a second, and each keeps its own time', () => {
  // Steps at 3.8, 3.9, 4.0 and 4.1 seconds fall two in each second.
  jest.useFakeTimers({ now: NOON.getTime() + 800 })
  const { dispatch, getState, subscribe } = createAppStore()
  const onChange = jest.fn()
  subscribe(onChange)
  for (let step = 0; step < 4; step++) {
    dispatch(pushLiveUpdateLog('Odds => 🔹 Update', []))
    jest.advanceTimersByTime(100)
  }
  expect(onChange).not.toHaveBeenCalled()
  jest.runAllTimers()
  expect(onChange).toHaveBeenCalledTimes(1)
  const second = (count: number) => `2024/01/05 12:00:0${count} PM`
  expect(Object.keys(getState().logger.liveUpdateLog)).toEqual([
    second(3),
    `${second(3)} #2`,
    second(4),
    `${second(4)} #2`,
  ])
  jest.useRealTimers()
})
