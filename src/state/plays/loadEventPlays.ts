import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { AM_FOOTBALL, LID_WITH_NEW_PLAYS } from '@/rules'
import { getMaxSequence, type MaxSequences } from '@/services/maxSequences'
import { getPlayByPlayStatistics, getPlaysQuery } from '@/services/queries/statistics'
import { mergeEventStatistics } from '../live/mergeEventStatistics'
import type { EventPlays } from './applyLiveUpdate'
import { NO_PLAYS, reloadPlays } from './getFormattedPlays'
import {
  EVENT_PLAY_BY_SPID,
  EVENT_PLAY_DETAILS_GRP,
  requestPlays,
  STATS_BY_SPID,
  type LoadedPlays,
} from './playRequests'

export interface LoadedEventPlays extends EventPlays {
  /** Another record with each load, and only then. */
  maxSequences: MaxSequences
}

export const NO_EVENT_PLAYS: LoadedEventPlays = { playByPlay: NO_PLAYS, plays: [], playDetails: [], maxSequences: {} }

type PlayedEvent = Pick<EventRecord, 'eid' | 'lid' | 'spid'>
type JoinPlays = (held: LoadedEventPlays) => LoadedEventPlays

/** Each play of these leagues is one record; the others keep their drives and at-bats as rows. */
export const hasPlayEntities = (lid: EventRecord['lid']): boolean => LID_WITH_NEW_PLAYS.some((league) => league === lid)

/**
 * What came after the older of two answers is missing in it, so the lower number counts: the live service then repeats
 * some rows, instead of leaving some out.
 */
const chooseLowest = (answers: readonly LoadedPlays[]): MaxSequences => ({
  statisticsV2: { maxSequence: Math.min(...answers.map(({ maxSequences }) => maxSequences.statisticsV2.maxSequence)) },
})

/** The rows of a whole load take the place of the held ones, but for those that came after it. */
function replaceRows(held: StatisticRow[], rows: readonly StatisticRow[]): StatisticRow[] {
  if (!rows.length) return held
  const newest = getMaxSequence(rows) ?? 0
  const later = held.filter(({ sequence }) => (sequence ?? 0) > newest)
  return mergeEventStatistics(later, rows)
}

async function loadEntities({ eid, lid, spid }: PlayedEvent, cancelToken?: CancelToken): Promise<JoinPlays> {
  const answer = await requestPlays(getPlayByPlayStatistics(Number(spid)), { eid }, cancelToken)
  return (held) => ({
    ...held,
    playByPlay: reloadPlays(lid, spid, held.playByPlay, answer.rows),
    maxSequences: answer.maxSequences,
  })
}

function requestBySport({ eid, spid }: PlayedEvent, cancelToken?: CancelToken): Promise<LoadedPlays> {
  const sport = String(spid)
  const variables = { eids: eid, grps: EVENT_PLAY_BY_SPID[sport] ?? [], stats: STATS_BY_SPID[sport] ?? [] }
  return requestPlays(getPlaysQuery(variables), variables, cancelToken)
}

const MOST_DETAILS = 150

function requestDetails(eid: EventRecord['eid'], entrid?: DriveKey, cancelToken?: CancelToken): Promise<LoadedPlays> {
  const variables = { eids: eid, limit: MOST_DETAILS, entrids: entrid, grps: EVENT_PLAY_DETAILS_GRP }
  return requestPlays(getPlaysQuery(variables), variables, cancelToken)
}

async function loadRows(event: PlayedEvent, cancelToken?: CancelToken): Promise<JoinPlays> {
  const requests = [requestBySport(event, cancelToken)]
  if (event.spid === AM_FOOTBALL) requests.push(requestDetails(event.eid, undefined, cancelToken))
  const answers = await Promise.all(requests)
  const [plays, details] = answers
  return (held) => ({
    ...held,
    plays: replaceRows(held.plays, plays.rows),
    playDetails: details ? mergeEventStatistics(held.playDetails, details.rows) : held.playDetails,
    maxSequences: chooseLowest(answers),
  })
}

/** Loads an event's plays in the form of its league, to be joined with what is held. */
export const loadEventPlays = (event: PlayedEvent, cancelToken?: CancelToken): Promise<JoinPlays> =>
  hasPlayEntities(event.lid) ? loadEntities(event, cancelToken) : loadRows(event, cancelToken)

/** The key under which the plays of a drive are filed. */
export type DriveKey = string | number

/**
 * The plays of one drive. The live subscription stays as it is: with this answer's number it would miss the rows of
 * other drives that are on their way.
 */
export async function loadDriveDetails(
  eid: EventRecord['eid'],
  entrid: DriveKey,
  cancelToken: CancelToken,
): Promise<JoinPlays> {
  const { rows } = await requestDetails(eid, entrid, cancelToken)
  return (held) => ({ ...held, playDetails: mergeEventStatistics(held.playDetails, rows) })
}
