/*
 * Fetches the statistics of events for teams and for players and passes them to the store as
 * start, success and failure actions. Both requests go through askEvents, report their own errors
 * and then give an empty payload, so the thunks judge by the payload rather than by a throw. The
 * team thunk accepts an empty payload as a success, while the player thunk needs at least one
 * event. Live updates involve no request and become plain actions.
 */
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import type { Dispatch, SliceAction } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { getPlayerStatisticsGroup } from '@/rules'
import * as types from '../actionTypes/statsActionTypes'
import { askOdds } from '@/services/requests/askOdds'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { formatMaxSequencesQuery, getMaxSequence, type MaxSequences } from '@/services/maxSequences'
import { playerStatistics, teamStatisticsQuery } from '@/services/queries/statistics'
import { sendQueryFailure } from '@/services/queryFailure'
import { readEvents, readRows, type EventsAnswer } from '@/services/readEvents'

interface StatisticsPayload {
  maxSequences?: MaxSequences
  events?: EventRecord[]
}

interface StatisticsVariables {
  eid?: number | readonly number[]
  spid?: number | null
  statisticGroup?: readonly string[]
  identities?: readonly string[]
}

/**
 * A missing eventsV2 gives neither events nor sequences. The events stay undefined when the answer
 * has none, which lets the callers tell a missing list from an empty one.
 */
async function askEvents(template: string, variables: object, cancelToken: CancelToken) {
  type Answer = { eventsV2: EventsAnswer }
  const { events, maxSequences } = (await askOdds<Answer>(template, variables, cancelToken)).eventsV2 ?? {}
  return { events: events && readEvents(events), maxSequences }
}

export async function requestTeamStatistics(
  variables: StatisticsVariables,
  cancelToken: CancelToken,
): Promise<StatisticsPayload> {
  try {
    const { events, maxSequences } = await askEvents(teamStatisticsQuery, variables, cancelToken)
    // A missing list becomes an empty one, so a team answer without events is no failure.
    return { maxSequences: formatMaxSequencesQuery(maxSequences), events: events ?? [] }
  } catch (error) {
    sendQueryFailure(variables, error, 'requestTeamStatistics', 'teamStatisticsQuery')
    return {}
  }
}

export async function requestPlayerStatistics(
  event: StatisticsVariables,
  cancelToken: CancelToken,
): Promise<StatisticsPayload> {
  // The group comes after the spread so that it replaces a statisticGroup given by the caller;
  // spid 99, for example, asks for ['txPlayer'].
  const variables = { ...event, statisticGroup: [getPlayerStatisticsGroup(event.spid)] }
  try {
    const { events, maxSequences } = await askEvents(playerStatistics, variables, cancelToken)
    // The throw lands in the catch below, so a missing list is reported, whereas an empty one
    // passes.
    if (!events) throw new Error('The answer holds no events')
    const rosters = events.flatMap(({ participants }) =>
      (participants ?? []).flatMap(({ eventrosters }) =>
        readRows(eventrosters as Maybe<Maybe<{ sequence?: number }>[]>),
      ),
    )
    // The highest roster sequence is added beside the formatted ones: rosters with 5 and 9 and a
    // statistics sequence of 3 give statisticsV2 3 and eventRoster 9.
    return {
      maxSequences: {
        ...formatMaxSequencesQuery(maxSequences),
        eventRoster: { maxSequence: getMaxSequence(rosters) },
      },
      events,
    }
  } catch (error) {
    sendQueryFailure(variables, error, 'requestPlayerStatistics', 'playerStatistics')
    return {}
  }
}

/** After a failed request the success action carries an empty payload, which the tab shows as "no statistics". */
export const getTeamStatistics =
  (variables: StatisticsVariables, cancelToken: CancelToken) =>
  async (dispatch: Dispatch): Promise<StatisticsPayload> => {
    dispatch({ type: types.GET_TEAM_STATISTICS })
    try {
      const payload = await requestTeamStatistics(variables, cancelToken)
      dispatch({ type: types.GET_TEAM_STATISTICS_SUCCESS, payload })
      return payload
    } catch (error) {
      // A failed query doesn't lead here, since requestTeamStatistics turns it into {}; a throw
      // while the success is dispatched does.
      dispatch({ type: types.GET_TEAM_STATISTICS_FAILURE })
      sendQueryFailure(variables, error, 'getTeamStatistics', 'requestTeamStatistics()')
      return {}
    }
  }

export const getPlayerStatistics =
  (variables: StatisticsVariables, cancelToken: CancelToken) =>
  async (dispatch: Dispatch): Promise<StatisticsPayload> => {
    dispatch({ type: types.GET_PLAYER_STATISTICS })
    try {
      const payload = await requestPlayerStatistics(variables, cancelToken)
      // Both the {} after a caught error and a payload with an empty list fail this check, and the
      // caller then gets {} without the sequences.
      if (payload.events?.length) {
        dispatch({ type: types.GET_PLAYER_STATISTICS_SUCCESS, payload })
        return payload
      }
      dispatch({ type: types.GET_PLAYER_STATISTICS_FAILURE })
      return {}
    } catch (error) {
      dispatch({ type: types.GET_PLAYER_STATISTICS_FAILURE })
      sendQueryFailure(variables, error, 'getPlayerStatistics', 'playerStatistics')
      return {}
    }
  }

export const liveUpdatesTeamStatistics = (updates: LiveUpdateBatch): SliceAction => ({
  type: types.TEAM_STATISTICS_LIVE_UPDATES,
  payload: { updates },
})

export const liveUpdatesPlayerStatistics = (updates: LiveUpdateBatch): SliceAction => ({
  type: types.PLAYER_STATISTICS_LIVE_UPDATES,
  payload: { updates },
})
