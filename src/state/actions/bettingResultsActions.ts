import type { EventRecord } from 'corvane-data-formatter/wire'
import type { Dispatch } from 'redux'
import type { CancelToken } from '@/platform/http'
import { services } from '@/services/clients'
import { readRoot } from '@/services/graphqlClient'
import { bettingResultsEvent } from '@/services/queries/events'
import { ODDS_V2 } from '@/services/serviceNames'
import * as types from '../actionTypes/eventScreenActionTypes'
import { buildBettingResultsTable } from '../results/buildBettingResultsTable'
import { runLoad } from './runLoad'

export const getBettingResults =
  (variables: { eid: number }, cancelToken?: CancelToken) =>
  (dispatch: Dispatch): Promise<void> => {
    const failure = { type: types.GET_BETTING_RESULTS_FAILURE }
    const load = {
      start: { type: types.GET_BETTING_RESULTS },
      failure,
      report: [variables, 'getBettingResults', 'bettingResultsEvent'],
    } as const
    return runLoad<void>(dispatch, load, undefined, async () => {
      const answer = await services.oddsv2.graphiqlGet(ODDS_V2, bettingResultsEvent, variables, { cancelToken })
      if (!answer?.data) {
        dispatch(failure)
        return
      }
      const { events } = readRoot<{ events?: EventRecord[] }>(answer, 'eventsV2', {})
      const statistics = buildBettingResultsTable(events?.[0])
      dispatch({ type: types.GET_BETTING_RESULTS_SUCCESS, payload: { statistics } })
    })
  }
