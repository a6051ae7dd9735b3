/*
 * Loads one player's results in a market and turns them into table sections with press handlers.
 * The market, its league and the sportsbooks come from the market detail context, the time zone
 * and the odds format from the settings; the formatter gets them together with the loaded games.
 */
import { useSelector } from 'react-redux'
import { formatMarketResultsForBetLogTable } from '@/rules/marketResults'
import {
  getMarketResultsByEvent,
  type EventWithMarketResults,
  type MarketResultsQuery,
} from '@/services/eventData/details'
import { openSportsbookAffiliate } from '@/services/externalLinks'
import { readEvents } from '@/services/readEvents'
import { useLoad, useNavigate } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { useMarketDetail } from '../marketDetailContext'
import type { AnalysedPlayer } from './chartData'

/**
 * A module constant gives `useLoad` the same empty array on every render.
 */
const NO_RESULTS: EventWithMarketResults[] = []

/** The player's results in the market, his next game first. */
export function useGameLog(query: MarketResultsQuery, { teamRoster, nextEvent }: AnalysedPlayer) {
  const { lid, market, isProps, sportsbooks } = useMarketDetail()
  const { timezone, oddsFormatType: oddsFormat } = useSelector(({ settings }: RootState) => settings)
  const { navigate } = useNavigate()
  const { data: marketResults, loading } = useLoad('getMarketResultsByEvent', NO_RESULTS, async (cancelToken) => {
    // `eid` stands after the spread, so the next game's id replaces the one in `query`, even with
    // undefined when there is no next game.
    const answer = await getMarketResultsByEvent({ ...query, eid: nextEvent?.eid }, cancelToken)
    return readEvents(answer.marketResultsByEvent) as EventWithMarketResults[]
  })

  const tmid = teamRoster?.tmid
  // Without his team nobody can tell the opponents.
  const sections = tmid
    ? formatMarketResultsForBetLogTable({
        ...{ lid, market, timezone, oddsFormat, sportsbooks, marketResults, tmid },
        // The outer call only binds the line; navigation starts when the returned handler runs.
        onPressLine: (line) => () => navigate('line', { line, market, isProps, lid, isFutures: false }),
        onPressGoBet: (affiliate) => () => void openSportsbookAffiliate(affiliate),
      })
    : undefined
  return { sections, loading }
}
