import { useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { CancelToken } from '@/platform/http'
import { isSameDayInZone } from '@/platform/zonedDates'
import type { AppDispatch, RootState } from '@/state/store'
import type { LeagueListItem, LeagueMetadata } from '../types'
import { useTabLoad } from '../useTabLoad'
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

/** Fills the odds slice whenever the arguments change. */
export function useLoader(input: LoaderInput) {
  const { args, metadata, scrollToTop, onCleanEvents, moveToDate, keepDivision } = input
  const dispatch = useDispatch<AppDispatch>()
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  /** The number of the menu entry whose first load has ended. */
  const openedMetadata = useRef(0)

  const { timezone, lastMetadataUpdate, lastPeriodUpdate } = args
  const update = toLatestUpdate(args)

  const load = async (token: CancelToken) => {
    const isFirst = openedMetadata.current !== lastMetadataUpdate
    const isNewPeriod = update === lastPeriodUpdate
    const fastForward = isFirst && !isNewPeriod
    // What the slice holds belongs to another menu entry, and a league without events would keep it.
    if (isFirst) onCleanEvents()
    const request = { args, metadata, catid, timezone, fastForward, resetsDivision: isFirst || isNewPeriod }
    const { date, division } = await loadOdds(request, dispatch, token)
    if (token.reason) return
    openedMetadata.current = lastMetadataUpdate
    if (fastForward && !isSameDayInZone(date, args.date, timezone)) moveToDate(date)
    else if (request.resetsDivision && division.id !== undefined) keepDivision(division)
  }

  return {
    ...useTabLoad({ update, isReady: !args.isLeagueBySeason || args.season.egid !== undefined, load, scrollToTop }),
    onReconnect: (league: LeagueListItem, token: CancelToken) => {
      const request = { args, metadata, catid, timezone, fastForward: false, resetsDivision: false }
      return reloadLeague(request, league, dispatch, token)
    },
  }
}
