import { createChannels } from '@/services/live/liveChannels'
import { LIST_STATISTICS, SUBSCRIPTION_TYPE, type LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { useLiveRows } from './useLiveRows'

interface NextEvents {
  key: string
  eids: readonly number[]
  maxSequences?: MaxSequences | null
  updaterAction: (batch: LiveUpdateBatch) => void
  /** Loads again after a gap too long to catch up. */
  reconnecterAction: () => void
}

/** Keeps the next games of a list of teams live. */
export function useNextEventsLiveUpdates({
  key,
  eids,
  maxSequences,
  updaterAction,
  reconnecterAction,
}: NextEvents): void {
  const events = createChannels(eids)
  useLiveRows({
    key,
    request: {
      [SUBSCRIPTION_TYPE.EVENT]: events,
      [SUBSCRIPTION_TYPE.SCORES]: events,
      [SUBSCRIPTION_TYPE.STATISTICS]: createChannels(eids, LIST_STATISTICS),
    },
    maxSequences,
    onRows: updaterAction,
    onReconnect: (isGapTooLong) => {
      if (isGapTooLong) reconnecterAction()
    },
  })
}
