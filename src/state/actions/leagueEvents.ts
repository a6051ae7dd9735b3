// What the loads of a league's odds list have in common: which events count, their max sequences and their lines.
import type { ConsensusRecord, EventRecord, Maybe } from 'corvane-data-formatter/wire'
import chunk from 'lodash/chunk'
import { LINES_CHUNK_SIZE } from '@/platform/featureFlags'
import type { CancelToken } from '@/platform/http'
import {
  getMergedLines,
  LINE_KINDS,
  isDisabled,
  isDraw,
  isFinal,
  isTotalsMarketFormat,
  multipleGroupBy,
  type LineSet,
  type RowsByEventId,
} from '@/rules'
import {
  chooseMaxSequence,
  formatMaxSequencesQuery,
  getMaxSequence,
  type MaxSequences,
  type MaxSequencesResponse,
} from '@/services/maxSequences'
import { getAllLinesQuery } from '@/services/queries/lines'
import type { Reading } from '@/services/requests/askOdds'
import { DEFAULT_DIVISION_ID } from '../collegeDivisions'
import { validateConsensus } from '../live/validateConsensus'
import { requestLinesOfChunks } from './linesRequest'

const hasRows = (rows: Maybe<readonly unknown[]>): boolean => Boolean(rows?.length)

/** A day's list leaves out final games without a score and games with a team that the service marks as invalid. */
export const isKeptByDate = ({ es, participants, scores }: EventRecord): boolean =>
  !isDisabled(es) &&
  hasRows(participants) &&
  (!isFinal(es) || hasRows(scores)) &&
  !participants!.some(({ source }) => source?.iv)

/** A week's list also keeps final games whose scores were not asked for. */
export const isKeptByWeek = ({ es, participants, scores }: EventRecord): boolean =>
  !isDisabled(es) && hasRows(participants) && !(isFinal(es) && scores?.length === 0)

/** The rows received count before the server's own figures, which may run ahead of them. */
export function _getEventPayload(events: EventRecord[], response?: Maybe<MaxSequencesResponse>) {
  const received: MaxSequences = {
    events: { maxSequence: getMaxSequence(events) },
    scores: { maxSequence: getMaxSequence(events.flatMap(({ scores }) => scores ?? [])) },
    statisticsV2: {
      maxSequence: getMaxSequence(events.flatMap(({ statisticsByGroups }) => statisticsByGroups ?? [])),
    },
  }
  return { events, maxSequences: chooseMaxSequence(received, formatMaxSequencesQuery(response)) }
}

export interface CollegeFilter {
  /** Two ids for a division made of two. */
  divisionId?: Maybe<number | readonly number[]>
  conferenceId?: Maybe<number>
}

export function _getCollageArguments(
  conferenceId: CollegeFilter['conferenceId'],
  divisionId: CollegeFilter['divisionId'],
) {
  if (conferenceId) return { onlyRanked: false, conferenceIds: conferenceId }
  if (divisionId === DEFAULT_DIVISION_ID) return { onlyRanked: true }
  return { onlyRanked: false, divisionIds: divisionId }
}

export const _getLinesByChunks = (
  eids: readonly number[],
  template: string,
  variables: object,
  cancelToken: CancelToken,
  needsLiveLines = false,
): Promise<LineSet> => {
  const reading: Reading<LineSet> = needsLiveLines
    ? { needs: ['bestLines', 'liveLines'] }
    : { needs: ['bestLines'], shows: ['liveLines'] }
  return requestLinesOfChunks(chunk(eids, LINES_CHUNK_SIZE), template, variables, reading, cancelToken)
}

interface LinesParameters {
  spid: number
  mtid: number | readonly number[]
  catid: number
  events: readonly EventRecord[]
  marketFormat?: Maybe<string>
  isMergedMarket: boolean
  /** Else a list shows its games without them, and asks again. */
  needsLiveLines?: boolean
}

const byEventAndParticipant = <Row>(rows: readonly Row[]) =>
  multipleGroupBy<RowsByEventId<Row>, Row>(rows, ['eid', 'partid'])

export async function _getLinesForEvents(
  { spid, mtid, catid, events, marketFormat, isMergedMarket, needsLiveLines }: LinesParameters,
  cancelToken: CancelToken,
) {
  const template = getAllLinesQuery(false)
  const variables = { mtid, catid, marketTypeLayout: 'PARTICIPANTS' }
  const eids = events.map(({ eid }) => eid)
  const lists = await _getLinesByChunks(eids, template, variables, cancelToken, needsLiveLines)
  const lines = isMergedMarket
    ? getMergedLines(lists, LINE_KINDS, [], { marketFormat, mtid: mtid as readonly number[], events })
    : lists
  const consensus = validateConsensus(lines.consensus, events, isDraw(spid, marketFormat)) as ConsensusRecord[]
  return {
    isTotals: isTotalsMarketFormat(marketFormat),
    bestLinesByEventId: byEventAndParticipant(lines.bestLines),
    liveLinesByEventId: byEventAndParticipant(lines.liveLines),
    currentLinesByEventId: byEventAndParticipant(lines.currentLines),
    consensusByEventId: byEventAndParticipant(consensus),
  }
}
