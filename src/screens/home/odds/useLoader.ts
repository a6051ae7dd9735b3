import { useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { hasGap, isQuiet } from '@/platform/http'
import type { AppDispatch, RootState } from '@/state/store'
import { IncompleteLoad } from '@/state/hooks'
import { useListLoad } from '../leagueTabKit/useListLoad'
import type { LeagueListItem, LeagueMetadata } from '../types'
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
  const request = { args, metadata, catid, timezone: args.timezone }
  /** Those that the last load lacks; none where one of the others lacks a part. */
  const missing = useRef<readonly LeagueListItem[]>([])

  return useListLoad({
    args,
    scrollToTop,
    onClean: onCleanEvents,
    moveToDate,
    load: async ({ isNewPeriod, fastForward }, token) => {
      // The leagues that came go on as they are.
      const leagues = isQuiet(token) && missing.current.length ? [...missing.current] : metadata.leagues
      const load = { ...request, metadata: { ...metadata, leagues }, fastForward, resetsDivision: isNewPeriod }
      const { date, division, failed } = await loadOdds(load, dispatch, token)
      if (!token.reason) missing.current = hasGap(token) ? [] : failed
      if (!token.reason && division !== args.division && division.id !== undefined) keepDivision(division)
      // The conferences alone are no answer: the next try may still move to the first day with games.
      if (failed.length === leagues.length) throw new IncompleteLoad(false)
      return date
    },
    reload: (league, token) =>
      reloadLeague({ ...request, fastForward: false, resetsDivision: false }, league, dispatch, token),
  })
}
