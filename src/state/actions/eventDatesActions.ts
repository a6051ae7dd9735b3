import type { Maybe } from 'corvane-data-formatter/wire'
import type { Dispatch } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { eventsDatesCountQuery } from '@/services/queries/events'
import { sendQueryFailure } from '@/services/queryFailure'
import { readRows } from '@/services/readEvents'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { getMonthRange } from '../calendarMonth'
import { askOdds } from '@/services/requests/askOdds'

interface MonthOfEvents {
  lid: readonly number[]
  spid: number
  /** Any time in the month, which is one of the device's own. */
  date: number
  /** Where the month's days begin and end; the device's own zone when absent. */
  timezone?: string
}

/** The days with events of a month, each as a time in milliseconds. */
export async function getEventsDatesCount(
  { lid, spid, date, timezone }: MonthOfEvents,
  cancelToken: CancelToken,
): Promise<number[]> {
  const variables = { lid, spid, ...getMonthRange(date, timezone) }
  try {
    type Answer = { eventsDatesCount: Maybe<{ dt: number | string }>[] }
    const { eventsDatesCount } = await askOdds<Answer>(eventsDatesCountQuery, variables, cancelToken)
    return readRows(eventsDatesCount).map(({ dt }) => new Date(dt).getTime())
  } catch (error) {
    sendQueryFailure(variables, error, 'getEventsDatesCount', 'eventsDatesCountQuery')
    return []
  }
}

export const resetEvent = () => (dispatch: Dispatch) => dispatch({ type: RESET_EVENT_SCREEN })
