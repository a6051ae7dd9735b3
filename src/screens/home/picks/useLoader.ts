import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import { isQuiet } from '@/platform/http'
import type { AppDispatch } from '@/state/store'
import { useListLoad } from '../leagueTabKit/useListLoad'
import type { LeagueListItem } from '../types'
import { loadPicks, reloadLeague } from './loadPicks'
import type { PicksArgs } from './useArgs'

type LoaderInput = {
  args: PicksArgs
  leagues: readonly LeagueListItem[]
  scrollToTop: () => Promise<void>
  onCleanPicks: () => void
  moveToDate: (date: number) => void
}

/** Fills the picks slice whenever the arguments change. */
export function useLoader({ args, leagues, scrollToTop, onCleanPicks, moveToDate }: LoaderInput) {
  const dispatch = useDispatch<AppDispatch>()
  /** Those that the last load lacks. */
  const missing = useRef<readonly LeagueListItem[]>([])
  // A week stays the same week whatever day of it has games.
  const canMove = args.isSingleLeague && !args.isLeagueBySeason

  return useListLoad({
    args,
    scrollToTop,
    onClean: onCleanPicks,
    moveToDate,
    load: async ({ fastForward }, token) => {
      // The leagues that came go on as they are.
      const asked = isQuiet(token) && missing.current.length ? missing.current : leagues
      const { date, failed } = await loadPicks(
        { args, leagues: asked, fastForward: fastForward && canMove },
        dispatch,
        token,
      )
      if (!token.reason) missing.current = failed
      return date
    },
    reload: (league, token) => reloadLeague(args, league, dispatch, token),
  })
}
