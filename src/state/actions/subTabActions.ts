/*
 * Loads the events and lines of a home sub-tab and dispatches them with that tab's own action
 * types, looked up in ACTION_TYPES_BY_SUB_TAB. The three event thunks build a query from their
 * options and share loadEvents, which stores the keyed events and returns just their ids with the
 * day to show. The lines thunk takes finished queries and calls runLoad itself. Clearing and live
 * updates are single dispatches with no request.
 */
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import type { Dispatch } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { dayOffsetHoursInZone, startOfDayInZone } from '@/platform/zonedDates'
import { getScoreboardStatsGroup, MONEY_MTID_FOR_WLP } from '@/rules'
import {
  getEvents,
  getEventsByEventGroupV2,
  getFutureEvents,
  type EventsByLeague,
  type EventsQuery,
} from '@/services/eventData/events'
import { getLines, type EventLines, type LinesQuery } from '@/services/eventData/lines'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { ACTION_TYPES_BY_SUB_TAB } from '../actionTypes/subTabActionTypes'
import { getFFDate } from '../fastForwardDay'
import type { SubTabName } from '../homeTabs'
import { keyByLast } from './keyEvents'
import { runLoad } from './runLoad'

/** The day to show, and the loaded events in ascending order. */
interface SubTabEvents {
  /**
   * The startDate that was asked for, unless fast forwarding chose another day.
   */
  date: number
  eids: string[]
}

interface SubTabArguments {
  lid: number
  spid: number
  mtid: number | readonly number[]
  subTab: SubTabName
  startDate: number
}

interface EventsOptions extends SubTabArguments {
  es: readonly string[]
  /** Sportsbook accounts of the user's region. */
  paid: readonly number[]
  getRosterMarketCounter?: boolean
}

interface SubTabEventsByDate extends EventsOptions {
  timezone: string
  hoursRange?: number
  fastForward?: boolean
  writeInGame?: boolean
  showEmptyEvents?: boolean
}

interface SubTabEventsByWeek extends EventsOptions {
  egid: number
  seid: number
}

interface LoadedEvents {
  events?: Maybe<EventRecord[]>
  maxSequences?: Maybe<MaxSequences>
}

/** `request` is the library's function, by which failures are told apart. */
function loadEvents(
  dispatch: Dispatch,
  { subTab, startDate }: SubTabArguments,
  report: { query: unknown; functionName: string; request: string },
  cancelToken: CancelToken,
  ask: () => Promise<LoadedEvents>,
  chooseDay: (events: EventRecord[]) => number = () => startDate,
): Promise<SubTabEvents> {
  const types = ACTION_TYPES_BY_SUB_TAB[subTab]
  // runLoad gets the start and failure actions from here; the success is dispatched inside the
  // callback, where its payload is known.
  const load = {
    start: { type: types.events },
    failure: { type: types.eventsFailure },
    report: [report.query, report.functionName, `${report.request}SDK | ${subTab}`],
  } as const
  return runLoad<SubTabEvents>(dispatch, load, cancelToken, { date: startDate, eids: [] }, async () => {
    const answer = await ask()
    const events = keyByLast(answer.events)
    // The day is chosen before the dispatch, so if chooseDay throws, no success action goes out.
    const date = chooseDay(Object.values(events))
    dispatch({ type: types.eventsSuccess, payload: { events, maxSequences: answer.maxSequences ?? {} } })
    // JavaScript lists integer-like keys in ascending numeric order, whatever order they were
    // added in: the keys 12 and 7 come out as '7', '12'. The sort order of a query is therefore
    // not kept here.
    return { date, eids: Object.keys(events) }
  })
}

/**
 * The answers are maps by league. A league that is absent gives undefined for both parts, and
 * loadEvents then stores {} as its sequences.
 */
const takeLeague = ({ events, maxSequences }: EventsByLeague, lid: number): LoadedEvents => ({
  events: events[lid],
  maxSequences: maxSequences[lid],
})

/**
 * The part that the queries by date and by event group have in common; each caller spreads it
 * first and adds its own range.
 */
const toCommonQuery = ({ es, lid, mtid, spid, paid, getRosterMarketCounter }: EventsOptions): EventsQuery => ({
  es,
  lid,
  mtid,
  paid,
  getRosterMarketCounter,
  onlyRanked: false,
  identities: [MONEY_MTID_FOR_WLP],
  statisticGroup: getScoreboardStatsGroup(spid),
})

/** For leagues whose events are competitions rather than games. */
export const getNewFutureEvents =
  (futures: SubTabArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<SubTabEvents> => {
    const { lid, spid, mtid, startDate } = futures
    // The start date goes out as date, and since no chooseDay is passed, the same startDate comes
    // back as the day to show.
    const query = { lid, spid, mtid, date: startDate, ipc: true }
    const report = { query, functionName: 'getNewFutureEvents', request: 'getFutureEvents' }
    return loadEvents(dispatch, futures, report, cancelToken, () => getFutureEvents(query, cancelToken))
  }

export const getGenericEventsByDate =
  (options: SubTabEventsByDate, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<SubTabEvents> => {
    const { lid, startDate, hoursRange, fastForward, showEmptyEvents, writeInGame, timezone } = options
    // The offset is taken from the present moment, not from startDate, so it follows the zone's
    // clock at the time of the call.
    const queries: EventsQuery[] = [
      {
        ...toCommonQuery(options),
        startDate,
        hoursRange,
        fastForward,
        showEmptyEvents,
        fastForwardOffset: dayOffsetHoursInZone(Date.now(), timezone),
        writeingame: writeInGame,
        sort: { by: ['dt', 'lid'], order: 'ASC' },
      },
    ]
    const report = { query: queries, functionName: 'getGenericEventsByDate', request: 'getEvents' }
    // With fastForward the day comes from the events that arrived: each start time is first cut to
    // the start of its day in the given timezone, and an event without dt is left out, as it has
    // no day to offer. Without fastForward the day stays startDate, even when no event was found.
    return loadEvents(
      dispatch,
      options,
      report,
      cancelToken,
      async () => takeLeague(await getEvents(queries, 3, cancelToken), lid),
      (events) =>
        fastForward
          ? getFFDate(
              startDate,
              events.flatMap(({ dt }) => (dt ? [startOfDayInZone(dt, timezone)] : [])),
            )
          : startDate,
    )
  }

export const getGenericEventsByEventGroup =
  (options: SubTabEventsByWeek, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<SubTabEvents> => {
    const { lid, egid, seid } = options
    const queries: EventsQuery[] = [{ ...toCommonQuery(options), egid, seid }]
    const report = { query: queries, functionName: 'getGenericEventsByEventGroup', request: 'getEventsByEventGroupV2' }
    return loadEvents(dispatch, options, report, cancelToken, async () =>
      takeLeague(await getEventsByEventGroupV2(queries, cancelToken), lid),
    )
  }

export const getGenericLines =
  (queries: readonly LinesQuery[], subTab: SubTabName, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<Record<string, EventLines>> => {
    const types = ACTION_TYPES_BY_SUB_TAB[subTab]
    const load = {
      start: { type: types.lines },
      failure: { type: types.linesFailure },
      report: [queries, 'getGenericLines', `getLinesSDK | ${subTab}`],
    } as const
    return runLoad(dispatch, load, cancelToken, {}, async () => {
      const { data: lines } = await getLines(queries, 10, cancelToken)
      dispatch({ type: types.linesSuccess, payload: { lines } })
      return lines
    })
  }

export const onClearGenericEvents = (subTab: SubTabName) => (dispatch: Dispatch) =>
  dispatch({ type: ACTION_TYPES_BY_SUB_TAB[subTab].cleanEvents })

interface SubTabLiveUpdate {
  /** Sportsbook accounts whose lines count. */
  paids: readonly number[]
  update: LiveUpdateBatch
  marketGroup?: Maybe<string>
}

/**
 * The payload is passed on unfiltered: neither paids nor marketGroup is applied here.
 */
export const onUpdateGenericEvents = (subTab: SubTabName, payload: SubTabLiveUpdate) => (dispatch: Dispatch) =>
  dispatch({ type: ACTION_TYPES_BY_SUB_TAB[subTab].liveUpdateEvents, payload })
