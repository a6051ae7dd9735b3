/*
 * Builds the row of one event in the odds grid. The participants are resolved once, in the order
 * of the sport, and the rest hangs on that list: `findLines` indexes the lines by participant id,
 * and `getConsensus` returns an array parallel to it, read by position. `toParticipant` then joins
 * both with scores, winners and icons. Lines are found by the view's own id, but results by
 * `resultId`, which for a total is the id of the team behind the option.
 */
import { groupByPath, type Keyed } from '../core/collections'
import { TOTALS } from '../core/constants/oddsFormats'
import { getDayAndTime } from '../core/dates'
import { DEFAULT_SCORE_BY_STATUS, getFinalStatus, isLiveStatus } from '../core/eventStatus'
import { getActionIcon, type ParticipantActionIcon } from '../core/liveStatus/actionIcons'
import { getLiveStatus, type LiveStatus } from '../core/liveStatus/liveStatus'
import { makeLineCell, type GridLineCell } from '../core/marketGrid/gridRows'
import { getMergedLinePair, getMergedLinesBySportsbook } from '../core/marketGrid/mergedLines'
import { getMarketFormat, isMergedMarket, type MarketTypeLike } from '../core/markets'
import { getOrderBySpid } from '../core/participantNames'
import { getParticipants, type ParticipantView } from '../core/participants'
import { getFinalScores, type FinalScores } from '../core/scores/finalScores'
import { validateArguments } from '../core/validation'
import { list, record, recordArguments, text } from '../core/schema'
import type { ConsensusRecord, EventRecord, LineRecord, Maybe } from '../wire'
import { getLiveLineView, type LiveLineView } from './liveLine'

type MarketIds = Maybe<number | readonly number[]>

/** Its fields may all stand inside `settings`; a merged market has two market types. */
export interface GridMarket extends Omit<MarketTypeLike, 'mtid' | 'settings'> {
  mtid?: MarketIds
  name?: Maybe<string>
  settings?: Maybe<{ mtid?: MarketIds; name?: Maybe<string>; format?: Maybe<string> }>
}

type Lines = Maybe<readonly LineRecord[]>

/** An event with its lines of the market. */
export type EventWithLines = EventRecord & {
  consensus?: Maybe<readonly ConsensusRecord[]>
  bestLines?: Lines
  liveLines?: Lines
  openingLines?: Lines
  currentLines?: Lines
}

export interface EventOddsGridParticipant extends Omit<ParticipantView, 'realpartid'> {
  isWinner: boolean
  isWinning: boolean
  /**
   * Undefined when there is no score and the status has no default either.
   */
  score: number | undefined
  penalties: number | undefined
  actionIcon: ParticipantActionIcon | undefined
  liveLines: LiveLineView
  bestLine: GridLineCell
  opener: GridLineCell
  consensus: { raw: ConsensusRecord; label: string }
  /** By sportsbook account. */
  lines: Record<string, GridLineCell>
}

export interface EventOddsGridRow extends Pick<EventRecord, 'eid' | 'lid' | 'spid' | 'seid' | 'es'> {
  liveStatus: LiveStatus
  day: string
  time: string
  participants: EventOddsGridParticipant[]
}

/**
 * The first three hold a single line for a participant; `current` keeps a list for each account,
 * of which the row shows the first.
 */
interface ParticipantLines {
  best: Keyed<LineRecord>
  opening: Keyed<LineRecord>
  live: Keyed<LineRecord>
  /** By participant, then by sportsbook account. */
  current: Keyed<Keyed<LineRecord[]>>
}

/**
 * Both kinds of market end up in the same shape, so the caller need not know whether lines were
 * merged. The market ids serve the merge alone: lines of a plain market are indexed as they come,
 * so they must already belong to it.
 */
function findLines(event: EventWithLines, participants: readonly ParticipantView[], market: GridMarket) {
  const { bestLines, openingLines, liveLines, currentLines } = event
  // Brings every form to a flat list: 401 gives [401], [401, 402] stays as it is, and a missing id
  // gives [].
  const mtids = [market.mtid ?? market.settings?.mtid ?? []].flat() as number[]
  const isMerged = isMergedMarket(market.name ?? market.settings?.name)
  const format = getMarketFormat(market as MarketTypeLike)
  // The last argument asks for one line under each id instead of a list.
  const indexLines = (lines: Lines): Keyed<LineRecord> =>
    groupByPath(isMerged ? getMergedLinePair(lines, participants, format, mtids) : lines, ['partid'], true)

  const lines: ParticipantLines = {
    best: indexLines(bestLines),
    opening: indexLines(openingLines),
    live: indexLines(liveLines),
    current: isMerged
      ? getMergedLinesBySportsbook(currentLines, participants, format, mtids)
      : groupByPath(currentLines, ['partid', 'paid']),
  }
  return lines
}

/** The last percentage completes the others to 100, so that rounding never shows. */
function getConsensus(
  rows: EventWithLines['consensus'],
  participants: readonly ParticipantView[],
): EventOddsGridParticipant['consensus'][] {
  // What is left after the participants so far. Shares of 33.4, 33.3 and 33.3 give 33 and 33, and
  // the last gets 34.
  let rest = 100
  return participants.map(({ partid, realpartid }, position) => {
    // Without the null check, a participant that lacks an id would match a row that lacks one too.
    const find = (id: Maybe<number>) => rows?.find((row) => id != null && row.partid === id)
    // A row for the option itself goes before one for the team behind it. The empty object counts
    // as 0 percent below.
    const raw = find(partid) ?? find(realpartid) ?? {}
    // Without this exit, an event with no consensus at all would show 0% and 100% for its two
    // sides.
    if (!rows?.length) return { raw, label: '-' }
    // The share of the last participant is not read, so a lone participant shows 100%.
    const percentage = position === participants.length - 1 ? rest : Math.round(Number(raw.perc) || 0)
    rest -= percentage
    return { raw, label: `${percentage}%` }
  })
}

/**
 * The null check matters because `includes` finds undefined in a list: with no winner yet, a side
 * without an id would otherwise count as the winner.
 */
const isSide = (id: Maybe<number>, ...ids: Maybe<number>[]): boolean => id != null && ids.includes(id)

/** One event's row in the odds grid of a market. */
export const getEventGridFormat = validateArguments(
  recordArguments({
    oddsFormat: text().required(),
    market: record({}, { notEmpty: true }).required(),
    event: record({
      participants: list().required(),
      consensus: list().default([]),
      bestLines: list().default([]),
      openingLines: list().default([]),
      currentLines: list().default([]),
    }).required(),
  }),
)(({
  oddsFormat,
  market,
  event,
  timezone,
}: {
  oddsFormat: string
  market: GridMarket
  event: EventWithLines
  timezone?: Maybe<string>
}): EventOddsGridRow => {
  const marketFormat = getMarketFormat(market as MarketTypeLike)
  const formats = { oddsFormat, marketFormat }
  const views = getParticipants(event, market as MarketTypeLike, getOrderBySpid(event.spid))
  const lines = findLines(event, views, market)
  const consensus = getConsensus(event.consensus, views)

  // The live check, the default score and the row's own `es` all go by this status rather than by
  // `event.es`.
  const es = getFinalStatus(event)
  const isLive = isLiveStatus(es)
  const liveStatus = getLiveStatus(event)
  const icons = getActionIcon(event)
  const { scores, winner, winning, penalties }: FinalScores = getFinalScores(event)

  // Taking `realpartid` out here keeps it from reaching the row through the spread of `view`.
  const toParticipant = ({ realpartid, ...view }: ParticipantView, position: number): EventOddsGridParticipant => {
    const key = String(view.partid)
    // Over and Under have lines of their own; everything else belongs to the team behind them.
    const resultId = marketFormat === TOTALS ? realpartid : view.partid
    // A participant without current lines has no entry and ends up with an empty `lines` object.
    const books = Object.entries(lines.current[key] ?? {})
    // `matchWinner` of the live status can mark a side as winner and as winning, next to the ids
    // from the final scores. The score falls back with `??`, so a real 0 stands. A missing
    // `resultId` becomes NaN, a key under which no result is filed.
    return {
      ...view,
      isWinner: isSide(resultId, winner, liveStatus.matchWinner),
      isWinning: isSide(resultId, winning, liveStatus.matchWinner),
      score: scores[resultId ?? NaN] ?? DEFAULT_SCORE_BY_STATUS[es ?? ''],
      penalties: penalties?.[resultId ?? NaN],
      actionIcon: icons[resultId ?? NaN],
      liveLines: getLiveLineView(lines.live[key], isLive, formats),
      bestLine: makeLineCell(lines.best[key] ?? {}, formats),
      opener: makeLineCell(lines.opening[key] ?? {}, formats),
      consensus: consensus[position],
      lines: Object.fromEntries(books.map(([paid, [line]]) => [paid, makeLineCell(line, formats)])),
    }
  }

  return {
    eid: event.eid,
    lid: event.lid,
    spid: event.spid,
    seid: event.seid,
    es,
    liveStatus,
    ...getDayAndTime(event.dt, timezone),
    participants: views.map(toParticipant),
  }
})
