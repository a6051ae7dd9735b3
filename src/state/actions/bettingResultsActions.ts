import type { Dispatch } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { askOdds } from '@/services/requests/askOdds'
import { bettingResultsEvent } from '@/services/queries/events'
import { readEvents, type EventsAnswer } from '@/services/readEvents'
import * as types from '../actionTypes/eventScreenActionTypes'
import { buildBettingResultsTable } from '../results/buildBettingResultsTable'
import { runLoad } from './runLoad'

export const getBettingResults =
  (variables: { eid: number }, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<void> => {
    const failure = { type: types.GET_BETTING_RESULTS_FAILURE } as const
    const load = {
      start: { type: types.GET_BETTING_RESULTS },
      failure,
      report: [variables, 'getBettingResults', 'bettingResultsEvent'],
    } as const
    return runLoad<void>(dispatch, load, cancelToken, undefined, async () => {
      const { eventsV2 } = await askOdds<{ eventsV2: EventsAnswer }>(bettingResultsEvent, variables, cancelToken)
      if (!eventsV2) {
        dispatch(failure)
        return
      }
      const statistics = buildBettingResultsTable(readEvents(eventsV2.events)[0])
      dispatch({ type: types.GET_BETTING_RESULTS_SUCCESS, payload: { statistics } })
    })
  }
