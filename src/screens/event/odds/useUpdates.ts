/*
 * Joins a list of market cards to the live feed. Channels are made from the event, its markets and
 * the category chosen in the settings; rows of best prices that arrive go into the card list's
 * queue.
 */
import type { LineRecord } from 'corvane-data-formatter/wire'
import { useSelector } from 'react-redux'
import { createChannels } from '@/services/live/liveChannels'
import { SUBSCRIPTION_TYPE } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import type { SingleMarketConfig } from '@/services/routing/types'
import { useLiveRows } from '@/state/hooks'
import type { RootState } from '@/state/store'

type ShownMarkets = { eid: number; markets: readonly SingleMarketConfig[]; maxSequences: MaxSequences | null }

type CardList = { setUpdatesQueue: (lines: LineRecord[]) => void; onRequestData: () => Promise<void> }

/** Keeps the best prices of a game's cards live. */
export function useUpdates({ eid, markets, maxSequences }: ShownMarkets, { setUpdatesQueue, onRequestData }: CardList) {
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const request = {
    [SUBSCRIPTION_TYPE.EVENT]: createChannels([eid]),
    [SUBSCRIPTION_TYPE.LINES]: createChannels(
      [eid],
      markets.map(({ mtid }) => mtid),
    ),
    [SUBSCRIPTION_TYPE.BEST_LINES]: createChannels([catid]),
  }
  useLiveRows({
    key: '🎯 GameOdds',
    request,
    maxSequences,
    // Only the best lines reach the cards; other rows are ignored here, and an empty batch isn't
    // queued.
    onRows: ({ bestLines }) => bestLines?.length && setUpdatesQueue(bestLines),
    // After a long break the whole list is requested again, rather than relying on the live rows
    // alone. A short one asks for nothing here.
    onReconnect: (isGapTooLong) => isGapTooLong && void onRequestData(),
  })
}
