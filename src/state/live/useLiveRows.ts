import type { StatisticRow } from 'corvane-data-formatter/wire'
import { startTransition, useEffect, useMemo, useRef, useState } from 'react'
import { getLiveUpdateKey } from '@/services/live/liveChannels'
import {
  SUBSCRIPTION_TYPE,
  type LiveUpdateBatch,
  type SubscriptionRequest,
  type UpdateName,
} from '@/services/live/subscriptionTypes'
import { useLiveSockets } from './useLiveSockets'
import type { MaxSequences } from '@/services/maxSequences'

interface LiveRows {
  /** Names the subscriber in the log. */
  key: string
  request: SubscriptionRequest
  /** As the last load brought them: another record is a new load, and joins anew. */
  maxSequences?: MaxSequences | null
  /** Called with batches that hold a row, and only with best lines of the markets that `request` names. */
  onRows: (batch: LiveUpdateBatch) => void
  /** After a gap too long to catch up, what is shown has to be loaded again. */
  onReconnect?: (isGapTooLong: boolean) => void
}

/**
 * The region's best lines come for every game and market. A row that isn't shown would still stamp its game, which
 * then draws again for nothing. Channels of single markets tell which ones are shown; without any, all are.
 */
function keepShownLines(batch: LiveUpdateBatch, shownMarkets: ReadonlySet<string>): LiveUpdateBatch {
  if (!batch.bestLines?.length || !shownMarkets.size) return batch
  const bestLines = batch.bestLines.filter(({ eid, mtid }) => {
    return shownMarkets.has(getLiveUpdateKey(eid ?? '', mtid ?? ''))
  })
  return { ...batch, bestLines }
}

/** Loads bring each value as a text, by their schema. The socket has none, and a number may come. */
const toTextValue = (row: StatisticRow): StatisticRow =>
  row?.val == null || typeof row.val === 'string' ? row : { ...row, val: String(row.val) }

/** Whether both join the same channels, in whatever order: a list that is sorted anew stays joined. */
function hasSameChannels(held: SubscriptionRequest, next: SubscriptionRequest): boolean {
  const types = Object.keys(next) as (keyof SubscriptionRequest)[]
  return (
    types.length === Object.keys(held).length &&
    types.every((type) => {
      const [before, now] = [held[type], next[type]]
      if (before?.length !== now?.length) return false
      if (now?.every((channel, place) => channel === before?.[place])) return true
      const joined = new Set(before)
      return now?.every((channel) => joined.has(channel))
    })
  )
}

const hasRows = (batch: LiveUpdateBatch): boolean =>
  (Object.keys(batch) as UpdateName[]).some((name) => batch[name]?.length)

/** The one way by which screens keep rows live. It joins anew for other channels or a new load, never for a redraw. */
export function useLiveRows({ key, request, maxSequences, onRows, onReconnect }: LiveRows): void {
  const [held, setHeld] = useState(request)
  if (held !== request && !hasSameChannels(held, request)) setHeld(request)

  const latest = useRef({ onRows, onReconnect })
  useEffect(() => {
    latest.current = { onRows, onReconnect }
  })

  const callbacks = useMemo(() => {
    const markets = [SUBSCRIPTION_TYPE.LIVE_LINES, SUBSCRIPTION_TYPE.LINES].flatMap((type) => held[type] ?? [])
    const shownMarkets = new Set(markets)
    return {
      onUpdate: (batch: LiveUpdateBatch) => {
        const shown = {
          ...keepShownLines(batch, shownMarkets),
          statisticsV2: batch.statisticsV2?.map(toTextValue),
        }
        // A finger comes first: what live rows change is drawn in slices, between which the screen answers.
        if (hasRows(shown)) startTransition(() => latest.current.onRows(shown))
      },
      onReconnect: (isGapTooLong: boolean) => latest.current.onReconnect?.(isGapTooLong),
    }
  }, [held])

  useLiveSockets({ key, subscriptionRequest: held, maxSequences, ...callbacks })
}
