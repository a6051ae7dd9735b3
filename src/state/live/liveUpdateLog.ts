import type { Dispatch } from '../slices/createReducer'
import { formatInZone } from '@/platform/zonedDates'
import { whenIdle } from '@/platform/whenIdle'
import { PUSH_LIVE_UPDATE_LOG } from '../actionTypes/loggerActionTypes'

/** What the sockets did, by time, oldest first; users can send it with a report. */
export type LiveUpdateLog = Record<string, string>

const MOST_HELD = 50
const HALF_SECOND = 500

/** The time alone, then with " #2", " #3" and so on for what follows in the same second. */
function toKey(time: string, heldKeys: readonly string[]): string {
  const sameSecond = heldKeys.filter((key) => key.startsWith(time))
  if (!sameSecond.length) return time
  return `${time} #${Math.max(...sameSecond.map((key) => Number(key.split('#')[1] ?? 1))) + 1}`
}

let waiting: { second: number; text: string }[] = []

/** Prices come ten times a second, and each change of the store runs every selector: the log changes it twice. */
export const pushLiveUpdateLog =
  (status: string, args: unknown[]) =>
  (dispatch: Dispatch, getState: () => { logger: { liveUpdateLog: LiveUpdateLog } }): void => {
    // Whole seconds: each other time would take a place among the texts that the lists keep for their dates.
    const second = Math.floor(Date.now() / 1000) * 1000
    const push = () => {
      const log = { ...getState().logger.liveUpdateLog }
      for (const entry of waiting) {
        const keys = Object.keys(log)
        if (keys.length > MOST_HELD) delete log[keys[0]]
        log[toKey(formatInZone(entry.second, 'YYYY/MM/DD LTS'), keys)] = entry.text
      }
      waiting = []
      dispatch({ type: PUSH_LIVE_UPDATE_LOG, payload: log })
    }
    // The text of a batch takes longer to write than its rows take to apply.
    whenIdle(() => {
      if (!waiting.length) setTimeout(push, HALF_SECOND)
      waiting.push({ second, text: JSON.stringify({ status, args }) })
    })
  }
