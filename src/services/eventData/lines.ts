import type { EventRecord, LineRecord, Maybe, ParticipantSource } from 'corvane-data-formatter/wire'
import chunk from 'lodash/chunk'
import { LINES_CHUNK_SIZE } from '@/platform/featureFlags'
import type { CancelToken } from '@/platform/http'
import { formatMaxSequencesQuery, type MaxSequences, type MaxSequencesResponse } from '../maxSequences'
import { askOdds } from '../requests/askOdds'
import { getLineByLineId as lineQuery } from '../queries/lines'
import { readEvents, readRows } from '../readEvents'
import { mapAtMost } from './mapAtMost'
import { lineHistoryQuery, linesByEventQuery, marketDetailQuery, propLinesByEntryQuery } from './queries'
import { toIds } from './toIds'

export interface LinesQuery {
  lid?: number
  mtid: number | readonly number[]
  eid: readonly (number | string)[]
  paid?: readonly number[]
  groupByEntity?: boolean
  marketTypeLayout?: string
  isMobile?: boolean
}

/** An event, player, team or group with its own fields and its lines. */
interface EntityLines {
  lines: LineRecord[]
  [field: string]: unknown
}

export type EventLines = {
  bestLines: EntityLines[]
  openingLines: EntityLines[]
  currentLines: EntityLines[]
}

type EventLinesRow = { eid: number } & { [Group in keyof EventLines]?: Maybe<Maybe<EntityLines>[]> }

/** A busy day has thousands of entities: those whose lines are whole stay as they came. */
const readEntities = (rows: Maybe<Maybe<EntityLines>[]>): EntityLines[] =>
  readRows(rows).map((row) =>
    (row.lines as Maybe<unknown[]>)?.includes?.(null) ? { ...row, lines: readRows(row.lines) } : row,
  )

/** Lines by event id. */
export async function getLines(
  queries: readonly LinesQuery[],
  requestsAtOnce = 10,
  cancelToken?: CancelToken,
): Promise<{ data: Record<string, EventLines> }> {
  const requests = queries.flatMap((query) =>
    chunk(toIds(query.eid), LINES_CHUNK_SIZE).map((eid) => ({ ...query, eid })),
  )
  const answers = await mapAtMost(requestsAtOnce, requests, (request) =>
    askOdds<{ linesByEvent: Maybe<EventLinesRow>[] }>(linesByEventQuery, request, cancelToken),
  )
  const data: Record<string, EventLines> = {}
  const rows = answers.flatMap(({ linesByEvent }) => readRows(linesByEvent))
  for (const { eid, bestLines, openingLines, currentLines } of rows) {
    const held = data[eid]
    data[eid] = {
      bestLines: [...(held?.bestLines ?? []), ...readEntities(bestLines)],
      openingLines: [...(held?.openingLines ?? []), ...readEntities(openingLines)],
      currentLines: [...(held?.currentLines ?? []), ...readEntities(currentLines)],
    }
  }
  return { data }
}

/** Markets by market type id, each with its entities, their betting options and the options' lines. */
export type LinesByEntry = Record<string, Record<string, unknown>>

const readMap = <Value>(map: unknown, read: (value: Value) => Value = (value) => value): Record<string, Value> =>
  Object.fromEntries(
    Object.entries((map as Maybe<Record<string, Maybe<Value>>>) ?? {}).flatMap(([id, value]) =>
      value ? [[id, read(value)]] : [],
    ),
  )

/** Without the markets, entities and options that the service couldn't read: one of them must not cost the screen. */
const readMarkets = (markets: Maybe<LinesByEntry>): LinesByEntry =>
  readMap(markets, (market) => ({
    ...market,
    entities: readMap<Record<string, unknown>>(market.entities, (entity) => ({
      ...entity,
      bettingOptions: readMap(entity.bettingOptions),
    })),
  }))

interface PropLinesQuery {
  eid: number
  catid?: number
  pid?: number
  tmid?: number
  mtid: readonly number[]
  sbid: readonly number[]
}

export async function getPropLinesByEntry(
  query: PropLinesQuery,
  cancelToken?: CancelToken,
): Promise<{ propLinesByEntry: LinesByEntry; maxSequences: MaxSequences }> {
  type Answer = { propLinesByEntry: LinesByEntry; maxSequences: MaxSequencesResponse }
  const { propLinesByEntry, maxSequences } = await askOdds<Answer>(propLinesByEntryQuery, query, cancelToken, {
    shows: ['maxSequences'],
  })
  return { propLinesByEntry: readMarkets(propLinesByEntry), maxSequences: formatMaxSequencesQuery(maxSequences) }
}

export interface MarketDetail {
  /** Null when the line is no longer known. */
  event: EventRecord | null
  marketData: LinesByEntry
  maxSequences: MaxSequences
}

/** The whole market to which a line belongs. */
export async function getMarketDetailByLineid(
  query: { catid?: number; lineid: number; sbid: readonly number[] },
  cancelToken?: CancelToken,
): Promise<MarketDetail> {
  type Detail = Omit<MarketDetail, 'maxSequences'> & { maxSequences?: Maybe<MaxSequencesResponse> }
  const answer = await askOdds<{ marketDetailByLineid: Detail }>(marketDetailQuery, query, cancelToken)
  const detail = answer.marketDetailByLineid
  return {
    event: detail?.event ?? null,
    marketData: readMarkets(detail?.marketData),
    maxSequences: formatMaxSequencesQuery(detail?.maxSequences),
  }
}

/** One row for each change of the price, with the lines of that moment. */
export async function getLineHistory(query: {
  eid: number
  paid?: number
  mtid: number
  partid?: number | readonly number[]
  entrids?: readonly number[]
}): Promise<{ lines: LineRecord[] }[]> {
  type Answer = { lineHistory: Maybe<{ lines?: Maybe<Maybe<LineRecord>[]> }>[] }
  const { lineHistory } = await askOdds<Answer>(lineHistoryQuery, query, undefined)
  return readRows(lineHistory).map(({ lines }) => ({ lines: readRows(lines) }))
}

/** A price with its game, and with whom it is about. */
export interface LineDetails extends LineRecord {
  event: EventRecord
  team?: Maybe<ParticipantSource>
  player?: Maybe<ParticipantSource & { partid?: Maybe<number> }>
  entityReference?: Maybe<Record<string, unknown>>
}

/** Null when the line is no longer known. */
export async function getLineByLineId(
  query: { catid: number; lineId: number },
  cancelToken?: CancelToken,
): Promise<LineDetails | null> {
  const { getLineByLineId: line } = await askOdds<{ getLineByLineId: LineDetails }>(lineQuery, query, cancelToken)
  const [event] = readEvents([line?.event])
  return line && event ? { ...line, event } : null
}
