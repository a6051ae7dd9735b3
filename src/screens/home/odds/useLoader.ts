import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { CancelToken } from '@/platform/http'
import { isSameDayInZone } from '@/platform/zonedDates'
import { useLatestLoad } from '@/state/hooks'
import type { AppDispatch, RootState } from '@/state/store'
import type { LeagueListItem, LeagueMetadata } from '../types'
import { toLatestUpdate } from './args'
import { loadOdds, reloadLeague } from './loadOdds'
import type { ChosenDivision, ListTabArgs } from './types'

type LoaderInput = {
  args: ListTabArgs
  metadata: LeagueMetadata
  scrollToTop: () => Promise<void>
  onCleanEvents: () => void
  moveToDate: (date: number) => void
  keepDivision: (division: ChosenDivision) => void
}

/** Fills the odds slice whenever the arguments change. The latest load is the only one that counts. */
export function useLoader(input: LoaderInput) {
  const { args, metadata, scrollToTop, onCleanEvents, moveToDate, keepDivision } = input
  const dispatch = useDispatch<AppDispatch>()
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const loads = useLatestLoad()
  const [refreshing, setRefreshing] = useState(false)
  const [settledUpdate, setSettledUpdate] = useState(0)
  /** The menu entry's number whose first load has ended. */
  const openedMetadata = useRef(0)

  const { timezone, lastMetadataUpdate, lastPeriodUpdate } = args
  const latestUpdate = toLatestUpdate(args)
  const isReady = !args.isLeagueBySeason || args.season.egid !== undefined

  const load = async () => {
    const isFirst = openedMetadata.current !== lastMetadataUpdate
    const isNewPeriod = latestUpdate === lastPeriodUpdate
    const fastForward = isFirst && !isNewPeriod
    // What the slice holds belongs to another menu entry, and a league without events would keep it.
    if (isFirst) onCleanEvents()
    const request = { args, metadata, catid, timezone, fastForward, resetsDivision: isFirst || isNewPeriod }
    const outcome = await loads.run((token) => loadOdds(request, dispatch, token))
    if (!outcome) return
    openedMetadata.current = lastMetadataUpdate
    if (fastForward && !isSameDayInZone(outcome.date, args.date, timezone)) return moveToDate(outcome.date)
    if (request.resetsDivision && outcome.division.id !== undefined) keepDivision(outcome.division)
    setSettledUpdate(latestUpdate)
  }

  const loadLatest = useEffectEvent(() => void load())
  useEffect(() => {
    if (isReady) loadLatest()
  }, [isReady, latestUpdate])

  return {
    isLoading: settledUpdate !== latestUpdate,
    refreshing,
    onRefresh: async () => {
      setRefreshing(true)
      await load()
      setRefreshing(false)
      await scrollToTop()
    },
    onReconnect: (league: LeagueListItem, token: CancelToken) => {
      const request = { args, metadata, catid, timezone, fastForward: false, resetsDivision: false }
      return reloadLeague(request, league, dispatch, token)
    },
  }
}
