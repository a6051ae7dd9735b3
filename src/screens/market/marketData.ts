/*
 * Fetches a market's lines, folds live updates into them and reduces them to what the screen
 * shows. `loadMarket` makes the `MarketData` into which later batches are folded, and
 * `getDetailSummary` reads its `detail`. A change yields a new object and leaves the held one
 * alone, so holders can compare by identity.
 */
import { getUpdatedLines, type LinesByEntry } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { getMarketDetailByLineid } from '@/services/eventData/lines'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { readEvents } from '@/services/readEvents'

type MarketQuery = { catid: number; lineid: number; sbid: number[] }

type MarketData = {
  event: EventRecord | null
  detail: LinesByEntry
  /**
   * Comes with the loaded lines; `foldLines` carries it along unchanged.
   */
  maxSequences: MaxSequences | null
  /** The region whose best lines are held. */
  catid: number | null
}

export const NO_MARKET: MarketData = { event: null, detail: {}, maxSequences: null, catid: null }

export async function loadMarket(query: MarketQuery, cancelToken: CancelToken): Promise<MarketData> {
  const { event, marketData, maxSequences } = await getMarketDetailByLineid(query, cancelToken)
  // `readEvents` takes a list, hence the wrapping; if nothing comes back the event is null.
  return { event: readEvents([event])[0] ?? null, detail: marketData, maxSequences, catid: query.catid }
}

export function foldLines(market: MarketData, { bestLines = [], currentLines = [] }: LiveUpdateBatch): MarketData {
  const withBest = getUpdatedLines({
    oldLinesByEntry: market.detail,
    newLines: bestLines,
    lineGroupToUpdate: 'bestLine',
  })
  // Starts from the result of the first call, so a batch with both groups ends in one new
  // `detail`.
  const detail = getUpdatedLines({
    oldLinesByEntry: withBest,
    newLines: currentLines,
    lineGroupToUpdate: 'currentLines',
  })
  return detail === market.detail ? market : { ...market, detail }
}

/** What the formatter knows no names for; it refuses an empty text. */
const NO_TYPE = 'Unknown'

/** The one team, player or game of the one market that the screen shows. */
export function getDetailSummary(detail: LinesByEntry) {
  // Integer keys come in ascending order, so of markets 9 and 12 the one under 9 is taken. An
  // empty `detail` leaves `entry` and with it `shown` undefined; past the check below, `entry` is
  // sure to exist.
  const [entry] = Object.values(detail)
  const [shown] = Object.values(entry?.entities ?? {})
  if (!shown) return null
  return {
    entity: shown.entity ?? {},
    entityType: entry.entityType || NO_TYPE,
    participantType: entry.participantType || NO_TYPE,
    bettingOptions: Object.values(shown.bettingOptions ?? {}),
  }
}

export type MarketDetailSummary = NonNullable<ReturnType<typeof getDetailSummary>>
