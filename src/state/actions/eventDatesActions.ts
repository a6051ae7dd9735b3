import type { Maybe } from 'corvane-data-formatter/wire'
import type { Dispatch } from 'redux'
import type { CancelToken } from '@/platform/http'
import { eventsDatesCountQuery } from '@/services/queries/events'
import { sendQueryFailure } from '@/services/queryFailure'
import { RESET_EVENT_SCREEN } from '../actionTypes/resetEventActionTypes'
import { askOdds } from '@/services/askOdds'

export interface MonthOfEvents {
  lid: readonly number[]
  spid: number
  /** Any time in the month. */
  date: number
}

/** The days with events of a month, each as a time in milliseconds. The calendar's months are the device's own. */
export async function getEventsDatesCount(
  { lid, spid, date }: MonthOfEvents,
  cancelToken?: CancelToken,
): Promise<number[]> {
  const day = new Date(date)
  const monthStart = (month: number) => new Date(day.getFullYear(), month, 1).getTime()
  const variables = {
    lid,
    spid,
    startDate: monthStart(day.getMonth()),
    endDate: monthStart(day.getMonth() + 1) - 1,
  }
  try {
    type Answer = { eventsDatesCount: Maybe<{ dt: number | string }[]> }
    const { eventsDatesCount } = await askOdds<Answer>(eventsDatesCountQuery, variables, cancelToken)
    return (eventsDatesCount ?? []).map(({ dt }) => new Date(dt).getTime())
  } catch (error) {
    sendQueryFailure(variables, error, 'getEventsDatesCount', 'eventsDatesCountQuery')
    return []
  }
}

export const resetEvent = () => (dispatch: Dispatch) => dispatch({ type: RESET_EVENT_SCREEN })
