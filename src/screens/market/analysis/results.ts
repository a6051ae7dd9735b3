import type { CancelToken } from '@/platform/http'
import {
  getMarketResultsByEvent,
  type EventWithMarketResults,
  type MarketResultsQuery,
} from '@/services/eventData/details'
import { readEvents } from '@/services/readEvents'

type ResultsPage = { data: EventWithMarketResults[]; haveMoreResults: boolean }

export const NO_RESULTS: ResultsPage = { data: [], haveMoreResults: false }

const SHOWN = 16

/** The next game and fifteen before it. One more is asked for, to tell whether there is another page. */
export async function loadResults(query: MarketResultsQuery, cancelToken: CancelToken): Promise<ResultsPage> {
  const { marketResultsByEvent: games } = await getMarketResultsByEvent({ ...query, limit: SHOWN + 1 }, cancelToken)
  const data = readEvents(games.slice(0, SHOWN)) as EventWithMarketResults[]
  return { data, haveMoreResults: games.length > SHOWN }
}

/** A page may begin with the last game of the one before. */
export function addPage(held: ResultsPage, { data, haveMoreResults }: ResultsPage): ResultsPage {
  const known = new Set(held.data.map(({ eid }) => eid))
  return { data: [...held.data, ...data.filter(({ eid }) => !known.has(eid))], haveMoreResults }
}
