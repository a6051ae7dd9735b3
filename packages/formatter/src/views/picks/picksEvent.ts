/*
 * Turns one event and its pick statistics into the data of a pick card. The participants are put
 * in display order first, and that order decides which predicted score is the top one and which is
 * the bottom one. Those scores then go, together with the same rows, into the comparison with the
 * average spread, the total and the moneyline pick. Absent rows pass through as NaN, undefined or
 * a dash, so a card can be built without any picks.
 */
import { getDayAndTime } from '../../core/dates'
import { mainMarketsByLeague, type MarketTypeLike } from '../../core/markets'
import { getOrderBySpid } from '../../core/participantNames'
import { getParticipants, type ParticipantView } from '../../core/participants'
import type { ConsensusRecord, EventRecord, Maybe, StatisticRow } from '../../wire'
import {
  findMarketRow,
  findModalLine,
  formatSignedLine,
  formatterAverageLines,
  formatTotalLine,
  TOTAL_RESULT_LABELS,
  type AverageLines,
  type PickRows,
} from './averageLines'

/** The picks of one event as the service sends them. */
export interface PicksStats {
  eid?: Maybe<number | string>
  stats?: Maybe<readonly StatisticRow[]>
  consensus?: Maybe<readonly ConsensusRecord[]>
}

export interface PicksInformation {
  isDraw: boolean
  /**
   * Undefined without a moneyline pick, or when its participant is neither of the two on the card.
   */
  winningParticipant: string | undefined
  /** Whether the predicted score misses the average spread. */
  isNotCover: boolean
  /**
   * "-" without a spread, "PK" for a spread of 0.
   */
  avgSpreadLine: string
  totalLineResult: 'Over' | 'Under' | 'Push' | undefined
  avgTotalLine: string
}

export interface PicksEvent {
  event: {
    eid: number
    slg: EventRecord['slg']
    /** The top and the bottom one. */
    participants: ParticipantView[]
    day: string
    time: string
  }
  /** NaN for a score that isn't predicted. */
  predictedScores: { topScore: number; bottomScore: number }
  /**
   * Read from the service's own "totalScore" row, not added up from the two scores.
   */
  predictedScoresTotal: number
  averageLines: Partial<AverageLines>
  picksInformation: PicksInformation
}

export interface PicksEventArguments {
  timezone?: Maybe<string>
  marketType?: Maybe<MarketTypeLike>
  picksStats?: Maybe<PicksStats>
  sportsbooksByID?: Maybe<Readonly<Record<string, unknown>>>
  /** What stands for "over", "under" and "push". */
  totalParticipants?: Maybe<Readonly<Record<string, unknown>>>
}

/**
 * The fallback to NaN matters for null: `Number(null)` is 0, which would pass for a real score or
 * spread.
 */
const readNumber = (row: StatisticRow | undefined): number => Number(row?.val ?? NaN)

/** Some statistics carry the side in their name, such as "homescore" and "roadscore". */
export const findSideRow = (rows: PickRows, partid: Maybe<number>, stat: string): StatisticRow | undefined =>
  rows?.find((row) => row.partid === partid && row.stat?.replace('home', '').replace('road', '') === stat)

/**
 * Expects the participants and the scores in the same order, top first, since the spread's side is
 * matched to a score by position.
 */
function getPicksInformation(
  rows: PickRows,
  lid: Maybe<number>,
  [top, bottom]: readonly ParticipantView[],
  { topScore, bottomScore }: PicksEvent['predictedScores'],
): PicksInformation {
  const markets = mainMarketsByLeague(lid)
  const winner = findModalLine(rows, markets.money)
  const spread = findMarketRow(rows, markets.spread, 'event-winner-spreadline')
  const total = findMarketRow(rows, markets.total)
  // The spread belongs to one side, so that side's score must come first. With 24 to 21 and a
  // spread of +3.5 on the bottom side, the pair becomes 21 and 24, and 21 + 3.5 = 24.5 beats 24:
  // covered.
  const [ownScore, otherScore] = spread?.partid === top?.partid ? [topScore, bottomScore] : [bottomScore, topScore]
  // Without scores or a spread the sums are NaN, so both `isDraw` and `isNotCover` come out false
  // instead of claiming a result.
  return {
    isDraw: topScore === bottomScore,
    winningParticipant: winner && [top, bottom].find((side) => side?.partid === winner.partid)?.name,
    isNotCover: ownScore + readNumber(spread) <= otherScore,
    avgSpreadLine: formatSignedLine(spread?.val, true),
    totalLineResult: TOTAL_RESULT_LABELS[total?.stat ?? ''],
    avgTotalLine: formatTotalLine(total?.val),
  }
}

/** What a pick card tells of one event; an empty record without an event. */
export function formatterBasicPicksEvent(args: PicksEventArguments & { event: EventRecord }): PicksEvent
/**
 * An event that may be absent or incomplete gives a partial card, so its callers have to check the
 * fields.
 */
export function formatterBasicPicksEvent(
  args: PicksEventArguments & { event?: Maybe<Partial<EventRecord>> },
): Partial<PicksEvent>
export function formatterBasicPicksEvent({
  event,
  timezone,
  marketType,
  picksStats,
  sportsbooksByID,
  totalParticipants,
}: PicksEventArguments & { event?: Maybe<Partial<EventRecord>> }): Partial<PicksEvent> {
  if (!event || Object.keys(event).length === 0) return {}
  const { eid, slg, dt, lid, spid } = event as EventRecord
  const rows = picksStats?.stats
  // Cut to two because everything below addresses the sides as index 0 and 1.
  const participants = getParticipants(event, marketType, getOrderBySpid(spid)).slice(0, 2)
  // A side without a participant or a score row gives NaN, so the pair always has two entries.
  const [topScore, bottomScore] = [0, 1].map((side) =>
    readNumber(findSideRow(rows, participants[side]?.partid, 'score')),
  )
  const predictedScores = { topScore, bottomScore }
  return {
    event: { eid, slg, participants, ...getDayAndTime(dt, timezone) },
    predictedScores,
    predictedScoresTotal: readNumber(rows?.find(({ stat }) => stat === 'totalScore')),
    averageLines: formatterAverageLines(rows, event.participants, lid, sportsbooksByID, totalParticipants),
    picksInformation: getPicksInformation(rows, lid, participants, predictedScores),
  }
}
