/*
 * Shares the state of one market with the pages of its screen, through a React context and a hook
 * that reads it. Pages get the event, the lines' summary and the selection from here instead of
 * through props.
 */
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { createContext, useContext } from 'react'
import type { SingleMarketType } from '@/state/marketType'
import type { Season } from '@/state/slices/seasonsReducer'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import { useWhileShown } from '@/ui/scaffolds'
import type { MarketOption } from './headerTexts'
import type { MarketDetailSummary } from './marketData'

/** The one market of a market screen, for its pages. */
type MarketDetailValue = {
  event: EventRecord | null
  market: SingleMarketType
  loading: boolean
  detailSummary: MarketDetailSummary | null
  onRequestDetail: () => Promise<void>
  isProps: boolean
  dropdownSelection: MarketOption | undefined
  pid: number | undefined
  catid: number
  lid: Maybe<number>
  /** The league's, by season id. */
  seasons: Record<string, Season>
  sportsbooks: Sportsbook[]
}

/**
 * The default is an empty object behind a cast, so a provider has to stand above every reader.
 */
export const MarketDetailContext = createContext({} as MarketDetailValue)

/**
 * Passes the value through `useWhileShown`, which a bare `useContext` would skip.
 */
export const useMarketDetail = (): MarketDetailValue => useWhileShown(useContext(MarketDetailContext))
