import { useCallback, useMemo } from 'react'
import type { MaxSequences } from '@/services/maxSequences'
import { createChannels } from '@/services/live/liveChannels'
import { SUBSCRIPTION_TYPE, type LiveUpdateBatch, type SubscriptionRequest } from '@/services/live/subscriptionTypes'
import { useLiveSockets } from './useLiveSockets'
import { useStableIds } from './useStableIds'

const LIST_STATISTICS = ['qvLeaguePage', 'txScoreboard']

interface NextEvents {
  key: string
  eids: readonly number[]
  maxSequences?: MaxSequences | null
  updaterAction: (batch: LiveUpdateBatch) => void
  /** Loads again after a gap too long to catch up. */
  reconnecterAction: () => void
}

export function useNextEventsLiveUpdates({
  key,
  eids,
  maxSequences,
  updaterAction,
  reconnecterAction,
}: NextEvents): void {
  const heldIds = useStableIds(eids)
  const subscriptionRequest = useMemo<SubscriptionRequest>(() => {
    const events = createChannels(heldIds)
    return {
      [SUBSCRIPTION_TYPE.EVENT]: events,
      [SUBSCRIPTION_TYPE.SCORES]: events,
      [SUBSCRIPTION_TYPE.STATISTICS]: createChannels(heldIds, LIST_STATISTICS),
    }
  }, [heldIds])

  const onReconnect = useCallback(
    (isGapTooLong: boolean) => {
      if (isGapTooLong) reconnecterAction()
    },
    [reconnecterAction],
  )

  useLiveSockets({ key, subscriptionRequest, maxSequences, onUpdate: updaterAction, onReconnect })
}
