import type { Dispatch } from 'redux'
import { formatInZone } from '@/platform/zonedDates'
import { PUSH_LIVE_UPDATE_LOG } from '@/services/actionTypes'

/** What the sockets did, by time, oldest first; users can send it with a report. */
export type LiveUpdateLog = Record<string, string>

const MOST_HELD = 50

/** The time alone, then with " #2", " #3" and so on for what follows in the same second. */
function toKey(time: string, heldKeys: readonly string[]): string {
  const sameSecond = heldKeys.filter((key) => key.startsWith(time))
  if (!sameSecond.length) return time
  return `${time} #${Math.max(...sameSecond.map((key) => Number(key.split('#')[1] ?? 1))) + 1}`
}

export const pushLiveUpdateLog =
  (status: string, args: unknown[]) =>
  (dispatch: Dispatch, getState: () => { logger: { liveUpdateLog: LiveUpdateLog } }): void => {
    const held = getState().logger.liveUpdateLog
    const keys = Object.keys(held)
    const log = { ...held }
    if (keys.length > MOST_HELD) delete log[keys[0]]
    // Whole seconds: each other time would take a place among the texts that the lists keep for their dates.
    const second = Math.floor(Date.now() / 1000) * 1000
    log[toKey(formatInZone(second, 'YYYY/MM/DD LTS'), keys)] = JSON.stringify({ status, args })
    dispatch({ type: PUSH_LIVE_UPDATE_LOG, payload: log })
  }
