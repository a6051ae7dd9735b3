/*
 * Loads one market and folds live rows into it as they arrive. The loaded event, region and
 * sequences shape the live request, and each batch goes through `foldLines` back into the held
 * data.
 */
import { createChannels } from '@/services/live/liveChannels'
import { SUBSCRIPTION_TYPE } from '@/services/live/subscriptionTypes'
import { useLiveRows, useLoad } from '@/state/hooks'
import type { SingleMarketType } from '@/state/marketType'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import { foldLines, loadMarket, NO_MARKET } from './marketData'

type ShownMarket = { catid: number; lineid: number; sportsbooks: readonly Sportsbook[]; market: SingleMarketType }

/** Loads the market to which a line belongs, and keeps its prices live. */
export function useLiveMarket({ catid, lineid, sportsbooks, market }: ShownMarket) {
  const { data, loading, renew, change } = useLoad('getMarketDetailByLineid', NO_MARKET, (cancelToken) =>
    loadMarket({ catid, lineid, sbid: sportsbooks.map(({ sbid }) => sbid) }, cancelToken),
  )

  // The channels follow the loaded `data`, not the arguments, so the best lines listened to are
  // those of the region held. Before the first load there is no event id and `catid` is null.
  useLiveRows({
    key: 'Market Detail 🍀',
    request: {
      [SUBSCRIPTION_TYPE.EVENT]: createChannels([data.event?.eid]),
      [SUBSCRIPTION_TYPE.LINES]: createChannels([data.event?.eid], [market.mtid]),
      [SUBSCRIPTION_TYPE.BEST_LINES]: createChannels([data.catid]),
    },
    maxSequences: data.maxSequences,
    // The function form folds into what is held at that moment, not into the `data` of an older
    // render.
    onRows: (batch) => change((held) => foldLines(held, batch)),
    onReconnect: (isGapTooLong) => isGapTooLong && void renew(),
  })
  return { ...data, loading, onRequestDetail: renew }
}
