import { useEffect, useMemo, useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { createCancelSource, type CancelToken } from '@/platform/http'
import { createChannels } from '@/services/live/liveChannels'
import { SUBSCRIPTION_TYPE, type LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { useLiveSockets } from '@/state/live/useLiveSockets'
import { useStableIds } from '@/state/live/useStableIds'
import { liveGamesUpdates } from '@/state/actions'
import type { RootState } from '@/state/store'
import type { LeagueListItem, MarketType } from '../types'

const STATISTICS = ['qvLeaguePage', 'txScoreboard']

type LeagueUpdatesProps = {
  league: LeagueListItem
  eids: readonly number[]
  mtid: MarketType['mtid']
  /** Loads the league again after its socket missed too much. */
  onReconnect: (league: LeagueListItem, token: CancelToken) => Promise<unknown>
}

/**
 * The region's best lines come for every game and market. A row that isn't shown would still stamp its game, which
 * then draws again for nothing.
 */
export function keepShownLines(
  update: LiveUpdateBatch,
  eids: ReadonlySet<unknown>,
  mtids: readonly unknown[],
): LiveUpdateBatch {
  if (!update.bestLines) return update
  const bestLines = update.bestLines.filter((line) => eids.has(line.eid) && mtids.includes(line.mtid))
  return { ...update, bestLines }
}

const isEmpty = (update: LiveUpdateBatch) => Object.values(update).every((rows) => !rows?.length)

/** Keeps one league's games live while it is listed. */
export function LeagueUpdates({ league, eids, mtid, onReconnect }: LeagueUpdatesProps) {
  const { lid } = league
  const dispatch = useDispatch()
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const maxSequences = useSelector(({ oddsScreen }: RootState) => oddsScreen.maxSequences[lid])
  const ids = useStableIds(eids)
  const cancelReload = useRef(() => {})
  useEffect(() => () => cancelReload.current(), [])

  const subscriptionRequest = useMemo(
    () => ({
      [SUBSCRIPTION_TYPE.EVENT]: createChannels(ids),
      [SUBSCRIPTION_TYPE.SCORES]: createChannels(ids),
      [SUBSCRIPTION_TYPE.LIVE_LINES]: createChannels(ids, [mtid].flat()),
      [SUBSCRIPTION_TYPE.BEST_LINES]: createChannels([catid]),
      [SUBSCRIPTION_TYPE.STATISTICS]: createChannels(ids, STATISTICS),
    }),
    [ids, mtid, catid],
  )

  const reload = useRef(onReconnect)
  useEffect(() => {
    reload.current = onReconnect
  }, [onReconnect])

  // Other callbacks would mean to leave and join again.
  const callbacks = useMemo(() => {
    const shownEids = new Set<unknown>(ids)
    const shownMtids = [mtid].flat()
    return {
      onUpdate: (update: LiveUpdateBatch) => {
        const shown = keepShownLines(update, shownEids, shownMtids)
        if (!isEmpty(shown)) dispatch(liveGamesUpdates(lid, shown))
      },
      onReconnect: (hasMissedMuch: boolean) => {
        if (!hasMissedMuch) return
        cancelReload.current()
        const source = createCancelSource()
        cancelReload.current = () => source.cancel()
        void reload.current(league, source.token)
      },
    }
  }, [dispatch, lid, league, ids, mtid])

  useLiveSockets({ key: `LeaguesScreen -> League #${lid}`, subscriptionRequest, maxSequences, ...callbacks })
  return null
}
