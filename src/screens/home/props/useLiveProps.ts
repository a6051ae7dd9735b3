import { useEffect, useMemo, useRef } from 'react'
import { shallowEqual, useDispatch, useSelector } from 'react-redux'
import { createChannels } from '@/services/live/liveChannels'
import { SUBSCRIPTION_TYPE, type LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { useLiveSockets } from '@/state/live/useLiveSockets'
import { useStableIds } from '@/state/live/useStableIds'
import { onUpdateGenericEvents } from '@/state/actions'
import type { SubTabName } from '@/state/homeTabs'
import type { AppDispatch, RootState } from '@/state/store'
import type { MarketType } from '../types'
import { isAllProps } from './marketTypes'
import { readSlice } from './readSlice'

const STATISTICS = ['qvLeaguePage', 'txScoreboard']
const NO_IDS: number[] = []

type LiveProps = {
  subTab: SubTabName
  marketType: MarketType | undefined
  /** Nothing is joined meanwhile: the service gives what was missed since the load began. */
  loading: boolean
  onReconnect: () => Promise<void>
}

/** Keeps a sub-tab's events and lines live. */
export function useLiveProps({ subTab, marketType, loading, onReconnect }: LiveProps) {
  const dispatch = useDispatch<AppDispatch>()
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const paids = useSelector((state: RootState) => state.sportsbooks.sportsbooks.map(({ paid }) => paid), shallowEqual)
  const held = useSelector((state: RootState) => Object.keys(readSlice(state, subTab).events).map(Number), shallowEqual)
  const maxSequences = useSelector((state: RootState) => readSlice(state, subTab).maxSequences)
  const ids = useStableIds(loading ? NO_IDS : held)

  const subscriptionRequest = useMemo(() => {
    const games = { [SUBSCRIPTION_TYPE.EVENT]: createChannels(ids), [SUBSCRIPTION_TYPE.SCORES]: createChannels(ids) }
    if (!marketType || isAllProps(marketType)) return games
    return {
      ...games,
      [SUBSCRIPTION_TYPE.LIVE_LINES]: createChannels(ids, [marketType.mtid].flat()),
      [SUBSCRIPTION_TYPE.BEST_LINES]: createChannels([catid]),
      [SUBSCRIPTION_TYPE.STATISTICS]: createChannels(ids, STATISTICS),
    }
  }, [ids, marketType, catid])

  const reload = useRef(onReconnect)
  useEffect(() => {
    reload.current = onReconnect
  }, [onReconnect])

  // Other callbacks would mean to leave and join again.
  const marketGroup = marketType?.marketGroup
  const callbacks = useMemo(
    () => ({
      onUpdate: (update: LiveUpdateBatch) =>
        void dispatch(onUpdateGenericEvents(subTab, { paids, update, marketGroup })),
      onReconnect: () => void reload.current(),
    }),
    [dispatch, subTab, paids, marketGroup],
  )

  useLiveSockets({ key: `${subTab} -> Events`, subscriptionRequest, maxSequences, ...callbacks })
}
