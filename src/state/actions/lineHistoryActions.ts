/*
 * Loads how a price moved, together with its opening lines, and nests both the same way: by
 * `mtid`, then `paid`, then participant. The history arrives as a list of moments with lines of
 * their own, which get a common time before they are joined into one list. The result goes to the
 * store in the success action and back to the caller.
 */
import type { LineRecord, Maybe } from 'corvane-data-formatter/wire'
import type { Dispatch } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { multipleGroupBy } from '@/rules'
import { lineHistoryQuery } from '@/services/queries/lines'
import {
  GET_LINE_HISTORY,
  GET_LINE_HISTORY_FAILURE,
  GET_LINE_HISTORY_SUCCESS,
} from '../actionTypes/lineHistoryActionTypes'
import type { LinesByMarketAndBook } from '../slices/lineHistoryReducer'
import { askOdds } from '@/services/requests/askOdds'
import { readRows } from '@/services/readEvents'
import { runLoad } from './runLoad'

interface LineHistoryArguments {
  eid: number
  mtid: number
  paid: number
  partid: number | readonly number[]
  entrids?: readonly number[]
}

type Rows<Row> = Maybe<Maybe<Row>[]>

interface LineMovement {
  lineHistory: LinesByMarketAndBook
  openers: LinesByMarketAndBook
}

/** All lines of one moment show when the last of them changed. */
function stampMoment(lines: readonly LineRecord[]): LineRecord[] {
  const times = lines.flatMap(({ tim }) => (tim ? [Number(tim)] : []))
  return times.length ? lines.map((line) => ({ ...line, tim: Math.max(...times) })) : [...lines]
}

/** How the price of a sportsbook for a participant moved since the line opened. */
export const getLineHistory =
  (variables: LineHistoryArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<Partial<LineMovement>> => {
    const { mtid, paid } = variables
    // The outer two keys come from the request, not from the rows, so they exist even when no line
    // came back.
    const group = (lines: readonly LineRecord[]): LinesByMarketAndBook => ({
      [mtid]: { [paid]: multipleGroupBy(lines, ['partid']) },
    })
    const load = {
      start: { type: GET_LINE_HISTORY },
      failure: { type: GET_LINE_HISTORY_FAILURE },
      report: [variables, 'getLineHistory', 'lineHistoryQuery'],
    } as const
    return runLoad<Partial<LineMovement>>(dispatch, load, cancelToken, {}, async () => {
      type Answer = { lineHistory: Rows<{ lines?: Rows<LineRecord> }>; openingLines: Rows<LineRecord> }
      const { lineHistory, openingLines } = await askOdds<Answer>(lineHistoryQuery, variables, cancelToken, {
        shows: ['openingLines'],
      })
      // Stamping has to happen per moment, before flattening, or the latest time of the whole
      // history would land on every line. Openers are not stamped.
      const payload = {
        openers: group(readRows(openingLines)),
        lineHistory: group(readRows(lineHistory).flatMap(({ lines }) => stampMoment(readRows(lines)))),
      }
      dispatch({ type: GET_LINE_HISTORY_SUCCESS, payload })
      return payload
    })
  }
