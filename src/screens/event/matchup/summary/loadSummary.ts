/*
 * Loads what the summary of a past game shows: the event formatted for the grid, and the team,
 * player and ats statistics. The four requests run side by side with one cancel token. The event
 * is required and its failure goes on to the caller, while a failure of the others is handled here
 * and leaves a gap or an empty list in the result.
 */
import type { EventRecord, Maybe, ParticipantRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { isCancel, type CancelToken } from '@/platform/http'
import {
  EVENT_SUMMARY_SCREEN,
  GAME_PROJECTION_STATISTICS_GROUP_BY_LID,
  getEventGridFormat,
  getOrderedParticipants,
  getTeamStatisticsGroup,
  type EventGridRow,
} from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { summaryEvent, teamStatisticsQuery } from '@/services/queries'
import { sendQueryFailure } from '@/services/queryFailure'
import { readEvents, type EventsAnswer } from '@/services/readEvents'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import type { PlayerStatisticsRecord } from '@/ui/event/statistics/players/participantEvent'
import { requestAtsStatistics } from '../../statistics/requestAtsStatistics'
import { requestPlayerStatistics } from '../../statistics/requestPlayerStatistics'
import type { GameSummaryRecord } from '../resultRows'

type GameSummarySettings = {
  timezone: string
  oddsFormat: string
  sportsbooks: readonly Sportsbook[]
  /** Of the league's game. */
  marketIds: readonly string[]
  marketFormat?: string
}

export type LoadedSummary = {
  event: EventGridRow
  /**
   * Empty where the request failed, so it can be read without a check.
   */
  atsStatistics: readonly StatisticRow[]
  /** Absent where the request failed. */
  teamStatistics?: EventRecord
  playerStatistics?: PlayerStatisticsRecord
}

/**
 * Asks for one event with either of the two queries and takes the first that the answer holds, or
 * undefined if it holds none.
 */
async function askEvent(
  template: string,
  variables: object,
  cancelToken: CancelToken,
): Promise<EventRecord | undefined> {
  const { eventsV2 } = await askOdds<{ eventsV2: EventsAnswer }>(template, variables, cancelToken)
  return readEvents(eventsV2?.events)[0]
}

async function getEventSummary({ eid }: GameSummaryRecord, settings: GameSummarySettings, cancelToken: CancelToken) {
  const event = await askEvent(summaryEvent, { eid }, cancelToken)
  // One check covers a missing event, missing participants and an empty list. Throwing here makes
  // the whole load reject.
  if (!event?.participants?.length) throw new Error(`The answer holds no sides of event ${eid}`)
  // The ordered sides replace the event's own in the copy below, since participants comes after
  // the spread.
  const participants = getOrderedParticipants({ spid: event.spid, participants: event.participants })
  return getEventGridFormat({
    ...settings,
    mtid: 0,
    currentScreen: EVENT_SUMMARY_SCREEN,
    event: { ...event, participants },
  })
}

function getTeamStatistics({ eid, lid, spid }: GameSummaryRecord, cancelToken: CancelToken) {
  // A league without a projection group gives undefined here, and the filter keeps that out of the
  // query.
  const groups = [getTeamStatisticsGroup(lid, spid), GAME_PROJECTION_STATISTICS_GROUP_BY_LID[lid ?? '']]
  return askEvent(teamStatisticsQuery, { eid, statisticGroup: groups.filter(Boolean) }, cancelToken)
}

/**
 * Participants without a tmid drop out, since flatMap adds nothing for an empty array: tmids of 4,
 * none and 9 give [4, 9].
 */
const getTeamIds = (participants: Maybe<readonly ParticipantRecord[]>) =>
  (participants ?? []).flatMap(({ source }) => source?.tmid ?? [])

/** A past game as a whole. It rejects only without the game itself: what else is missing is left out. */
export async function loadSummary(
  game: GameSummaryRecord,
  settings: GameSummarySettings,
  cancelToken: CancelToken,
): Promise<LoadedSummary> {
  // Makes a catch handler that turns a failure into undefined. A cancelled request is no error
  // worth logging, so it passes silently.
  const orNothing = (name: string) => (error: unknown) => {
    if (!isCancel(error)) console.log(`🚀 ~ ${name} ~ error:`, error)
    return undefined
  }
  // Kept in a variable because the report of a failure sends the same query along.
  const atsQuery = {
    eid: game.eid,
    seid: game.seid,
    tmid: getTeamIds(game.participants),
    marketIds: settings.marketIds,
  }
  // The handlers sit on the single requests and not on Promise.all, which would give up all four
  // results at the first rejection. The names on the left must keep the order of the array.
  const [event, playerStatistics, teamStatistics, atsStatistics] = await Promise.all([
    getEventSummary(game, settings, cancelToken),
    requestPlayerStatistics(game, cancelToken).catch(orNothing('getPlayerStatistics')),
    getTeamStatistics(game, cancelToken).catch(orNothing('getTeamStatistics')),
    requestAtsStatistics(atsQuery, cancelToken).catch((error: unknown) => {
      sendQueryFailure(atsQuery, error, 'requestAtsStatistics', 'atsStatistics')
      return []
    }),
  ])
  return { event, playerStatistics, teamStatistics, atsStatistics }
}
