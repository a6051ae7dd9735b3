/*
 * Subscribes to live updates for the events held in a sub-tab's slice and dispatches what arrives
 * back to that sub-tab. The ids come from the store, so a changed set of events changes the
 * request, and a running load empties it.
 */
import { shallowEqual, useDispatch, useSelector } from 'react-redux'
import { createChannels } from '@/services/live/liveChannels'
import { LIST_STATISTICS, SUBSCRIPTION_TYPE } from '@/services/live/subscriptionTypes'
import { onUpdateGenericEvents } from '@/state/actions'
import { useLiveRows } from '@/state/hooks'
import type { SubTabName } from '@/state/homeTabs'
import type { AppDispatch, RootState } from '@/state/store'
import type { MarketType } from '../types'
import { isAllProps } from './marketTypes'
import { readSlice } from './readSlice'

const NO_IDS: number[] = []

type LiveProps = {
  subTab: SubTabName
  marketType: MarketType | undefined
  /** Nothing is joined meanwhile: the service gives what was missed since the load began. */
  loading: boolean
  onReconnect: (isGapTooLong: boolean) => void
}

/**
 * An all-props market, or none, needs events and scores alone. Others add lines, best lines and
 * statistics; best lines are joined by catid and not by game. An mtid of 5 becomes [5], while [5,
 * 6] stays as it is.
 */
function toRequest(ids: readonly number[], marketType: MarketType | undefined, catid: number) {
  const games = { [SUBSCRIPTION_TYPE.EVENT]: createChannels(ids), [SUBSCRIPTION_TYPE.SCORES]: createChannels(ids) }
  if (!marketType || isAllProps(marketType)) return games
  return {
    ...games,
    [SUBSCRIPTION_TYPE.LIVE_LINES]: createChannels(ids, [marketType.mtid].flat()),
    [SUBSCRIPTION_TYPE.BEST_LINES]: createChannels([catid]),
    [SUBSCRIPTION_TYPE.STATISTICS]: createChannels(ids, LIST_STATISTICS),
  }
}

/** Keeps a sub-tab's events and lines live. */
export function useLiveProps({ subTab, marketType, loading, onReconnect }: LiveProps) {
  const dispatch = useDispatch<AppDispatch>()
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  // The map returns a new array each time, so without shallowEqual every store change would render
  // again.
  const paids = useSelector((state: RootState) => state.sportsbooks.sportsbooks.map(({ paid }) => paid), shallowEqual)
  // Prices and scores change the events but not their ids, so shallowEqual keeps the same array
  // through such updates.
  const held = useSelector((state: RootState) => Object.keys(readSlice(state, subTab).events).map(Number), shallowEqual)
  const maxSequences = useSelector((state: RootState) => readSlice(state, subTab).maxSequences)

  useLiveRows({
    key: `${subTab} -> Events`,
    request: toRequest(loading ? NO_IDS : held, marketType, catid),
    maxSequences,
    onRows: (update) =>
      void dispatch(onUpdateGenericEvents(subTab, { paids, update, marketGroup: marketType?.marketGroup })),
    onReconnect,
  })
}
