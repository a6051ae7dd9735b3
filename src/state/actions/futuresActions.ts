/*
 * Loads futures events and their lines as two separate thunks, each of which dispatches its result
 * and also resolves to it. Events come first, because the second load builds its request from
 * their `eid`s. Both hand runLoad a start action, a failure action and a callback that asks,
 * reshapes the answer into maps and dispatches success. The types of those maps come from the
 * futures slice, so a change there changes what must be built here.
 */
import type { EventRecord, LineRecord, Maybe } from 'corvane-data-formatter/wire'
import chunk from 'lodash/chunk'
import type { Dispatch } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { multipleGroupBy } from '@/rules'
import { futureEventsQuery } from '@/services/queries/events'
import { futureOddsQuery } from '@/services/queries/lines'
import { readEvents, type EventsAnswer } from '@/services/readEvents'
import * as types from '../actionTypes/futuresActionTypes'
import type { FuturesScreenState } from '../slices/futuresScreenReducer'
import { askOdds } from '@/services/requests/askOdds'
import { keyByFirst } from './keyEvents'
import { requestLinesOfChunks } from './linesRequest'
import { runLoad } from './runLoad'

type FutureEvents = FuturesScreenState['futureEvents']
type FutureLines = FuturesScreenState['futureLines']

interface FutureEventsArguments {
  lid: number
  mtid: number | readonly number[]
  spid: number
  /** Only later events are asked for. */
  date: number
  catid?: number
  marketFormat?: Maybe<string>
}

export const getFutureEvents =
  (variables: FutureEventsArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<FutureEvents> => {
    const load = {
      start: { type: types.GET_FUTURE_EVENTS },
      failure: { type: types.GET_FUTURE_EVENTS_FAILURE },
      report: [variables, 'getFutureEvents', 'futureEventsQuery'],
    } as const
    return runLoad<FutureEvents>(dispatch, load, cancelToken, {}, async () => {
      const { eventsV2 } = await askOdds<{ eventsV2: EventsAnswer }>(futureEventsQuery, variables, cancelToken)
      // A missing `eventsV2` becomes undefined here instead of throwing. A repeated `eid` keeps
      // its first record, so the order of the answer matters.
      const payload = keyByFirst(readEvents(eventsV2?.events))
      dispatch({ type: types.GET_FUTURE_EVENTS_SUCCESS, payload })
      return payload
    })
  }

interface FutureLinesArguments {
  mtid: number | readonly number[]
  catid: number
  events: readonly Pick<EventRecord, 'eid'>[]
}

const PRICES = { needs: ['bestLines', 'currentLines'] } as const

/** A market of futures has few events with very many lines, so they are asked for in two halves. */
const toHalves = (eids: readonly number[]): number[][] => chunk(eids, Math.ceil(eids.length / 2))

export const getFutureLines =
  (futures: FutureLinesArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<FutureLines> => {
    const load = {
      start: { type: types.GET_FUTURE_LINES },
      failure: { type: types.GET_FUTURE_LINES_FAILURE },
      report: [futures, 'getFutureLines', 'futureOddsQuery'],
    } as const
    return runLoad<FutureLines>(dispatch, load, cancelToken, {}, async () => {
      const { mtid, catid, events } = futures
      const variables = { mtid, catid, marketTypeLayout: 'PARTICIPANTS' }
      // Five events make chunks of three and two, since 5 / 2 is rounded up, and one event makes a
      // single chunk. With no events the size is 0 and lodash's chunk gives an empty list.
      const halves = toHalves(events.map(({ eid }) => eid))
      const { bestLines, currentLines } = await requestLinesOfChunks(
        halves,
        futureOddsQuery,
        variables,
        PRICES,
        cancelToken,
      )
      // The order of the keys sets the nesting: event first, then participant. Best lines are
      // typed as one record per pair and current lines as a list, hence the extra `true` on the
      // first call only.
      const keys = ['eid', 'partid']
      const payload: FutureLines = {
        bestLinesByEventParticipant: multipleGroupBy<Record<string, Record<string, LineRecord>>>(bestLines, keys, true),
        currentLinesByEventParticipant: multipleGroupBy<Record<string, Record<string, LineRecord[]>>>(
          currentLines,
          keys,
        ),
      }
      dispatch({ type: types.GET_FUTURE_LINES_SUCCESS, payload })
      return payload
    })
  }

/**
 * Sends a bare action without a payload and asks for nothing.
 */
export const clearFutures = (dispatch: Dispatch) => dispatch({ type: types.GET_FUTURES })
