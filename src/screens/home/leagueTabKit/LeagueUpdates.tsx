import { useDispatch, useSelector } from 'react-redux'
import type { Action } from 'redux'
import { createChannels } from '@/services/live/liveChannels'
import { LIST_STATISTICS, SUBSCRIPTION_TYPE, type LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { useLiveRows } from '@/state/hooks'
import type { RootState } from '@/state/store'
import type { LeagueListItem, MarketType } from '../types'

/** The part of the store that a tab fills with games by league. */
export type LeagueSlice = {
  /** Names the tab's subscriptions in the log. */
  key: string
  readMaxSequences: (state: RootState, lid: number) => MaxSequences | undefined
  toUpdate: (lid: number, update: LiveUpdateBatch) => Action
}

type LeagueUpdatesProps = {
  slice: LeagueSlice
  league: LeagueListItem
  eids: readonly number[]
  mtid: MarketType['mtid']
  /** Loads the league again after its socket missed too much. */
  onReconnect: (league: LeagueListItem) => void
}

/** Keeps one league's games live while it is listed. */
export function LeagueUpdates({ slice, league, eids, mtid, onReconnect }: LeagueUpdatesProps) {
  const { lid } = league
  const dispatch = useDispatch()
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const maxSequences = useSelector((state: RootState) => slice.readMaxSequences(state, lid))
  const events = createChannels(eids)

  useLiveRows({
    key: `${slice.key} -> League #${lid}`,
    request: {
      [SUBSCRIPTION_TYPE.EVENT]: events,
      [SUBSCRIPTION_TYPE.SCORES]: events,
      [SUBSCRIPTION_TYPE.LIVE_LINES]: createChannels(eids, [mtid].flat()),
      [SUBSCRIPTION_TYPE.BEST_LINES]: createChannels([catid]),
      [SUBSCRIPTION_TYPE.STATISTICS]: createChannels(eids, LIST_STATISTICS),
    },
    maxSequences,
    onRows: (update) => void dispatch(slice.toUpdate(lid, update)),
    onReconnect: (isGapTooLong) => {
      if (isGapTooLong) onReconnect(league)
    },
  })
  return null
}
