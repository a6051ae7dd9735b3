/*
 * Lists a game's markets as cards. The league's configuration is read from the store,
 * listGameMarkets turns it into markets in order, and MarketCards loads their prices and draws
 * them.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import type { SingleMarketConfig } from '@/services/routing/types'
import type { RootState } from '@/state/store'
import type { TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail } from '../eventScreenContexts'
import { listGameMarkets, withoutParentheses } from './gameMarkets'
import { MarketCards } from './MarketCards'

export function useMarkets(lid: Maybe<number>, spid: Maybe<number>): SingleMarketConfig[] {
  const league = useSelector(({ types }: RootState) => types.data[lid ?? ''])
  // listGameMarkets builds new objects at each call; the memo keeps one list until the league or
  // the sport changes.
  return useMemo(() => listGameMarkets(league, spid), [league, spid])
}

export function GameOdds(page: TabScreenProps) {
  const { navProps, rawEvent } = useEventDetail()
  // The sport given in navigation wins; the event's own is used when that is null or undefined.
  const markets = useMarkets(navProps.lid, navProps.spid ?? rawEvent?.spid)
  return (
    <MarketCards {...page} markets={markets} isProps={false} emptyTitle="NO GAME ODDS" toName={withoutParentheses} />
  )
}
