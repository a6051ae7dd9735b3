/*
 * Lists the game props of a league as cards: the markets come from the store's league
 * configuration and go to MarketCards with isProps set, which is passed on when a card opens its
 * market.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import type { SingleMarketConfig } from '@/services/routing/types'
import type { RootState } from '@/state/store'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail } from '../eventScreenContexts'
import { listGameProps } from './gameMarkets'
import { MarketCards } from './MarketCards'

export function useMarkets(lid: Maybe<number>): SingleMarketConfig[] {
  const league = useSelector(({ types }: RootState) => types.data[lid ?? ''])
  // Object.values gives a new array at each call, so the memo keeps the list the same while the
  // league is.
  return useMemo(() => listGameProps(league), [league])
}

export function GameProps(page: TabScreenProps) {
  const markets = useMarkets(useEventDetail().navProps.lid)
  return <MarketCards {...page} markets={markets} isProps emptyTitle="NO GAME PROPS" />
}
