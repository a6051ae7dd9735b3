/*
 * Loads one player's results in a market and shapes them into the sections of a bet log table. The
 * query goes through `useLoad`, which tries again after failures, while the time zone, odds format
 * and sportsbooks come from the store, so a change of settings formats the held results anew
 * without another request. A missing or zero `tmid` leaves `sections` undefined, though the
 * results are loaded all the same.
 */
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { useSelector } from 'react-redux'
import { formatMarketResultsForBetLogTable, type BetLogInput } from '@/rules/marketResults'
import {
  getMarketResultsByEvent,
  type EventWithMarketResults,
  type MarketResultsQuery,
} from '@/services/eventData/details'
import { openSportsbookAffiliate } from '@/services/externalLinks'
import { readEvents } from '@/services/readEvents'
import type { SingleMarketType } from '../marketType'
import type { RootState } from '../store'
import { useNavigate } from './navigation'
import { useLoad } from './useLoad'

/**
 * Held until the first answer, so that the formatter gets a list from the first draw on.
 */
const NO_RESULTS: EventWithMarketResults[] = []

type GameLogInput = {
  query: MarketResultsQuery
  /** The player's team. */
  tmid: Maybe<number>
  lid: EventRecord['lid']
  market: SingleMarketType
  isProps: boolean
  /** Analyses the next game's line in place of opening the sportsbook. */
  onPressAnalyze?: BetLogInput['onPressAnalyze']
}

/** A player's results in a market, his next game first. Another query needs another `key`. */
export function useGameLog({ query, tmid, lid, market, isProps, onPressAnalyze }: GameLogInput) {
  const { timezone, oddsFormatType: oddsFormat } = useSelector(({ settings }: RootState) => settings)
  const sportsbooks = useSelector((state: RootState) => state.sportsbooks.sportsbooks)
  const { navigate } = useNavigate()
  const { data: marketResults, loading } = useLoad('getMarketResultsByEvent', NO_RESULTS, async (cancelToken) => {
    // The token has to be passed on: `useLoad` reads from it whether a request has failed.
    const answer = await getMarketResultsByEvent(query, cancelToken)
    return readEvents(answer.marketResultsByEvent) as EventWithMarketResults[]
  })

  // Without his team nobody can tell the opponents.
  const sections = tmid
    ? formatMarketResultsForBetLogTable({
        ...{ lid, market, timezone, oddsFormat, sportsbooks, marketResults, tmid, onPressAnalyze },
        usingAnalyzeLink: Boolean(onPressAnalyze),
        // The outer call only binds the row's line; the function that it returns does the
        // navigating.
        onPressLine: (line) => () => navigate('line', { line, market, isProps, lid, isFutures: false }),
        onPressGoBet: (affiliate) => () => void openSportsbookAffiliate(affiliate),
      })
    : undefined
  return { sections, loading }
}
