import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { getSeasons } from '@/state/actions'
import { useLatestLoad, withAllRequests } from '@/state/hooks'
import type { AppDispatch, RootState } from '@/state/store'

const NONE: readonly number[] = []

/** Loads the seasons of the shown leagues, which every tab reads from the store. */
export function useLoader(leagueSeasons = NONE) {
  const dispatch = useDispatch<AppDispatch>()
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const loads = useLatestLoad()
  const load = useEffectEvent((lids: readonly number[]) => {
    void loads.runUntilLoaded(withAllRequests((token) => dispatch(getSeasons({ timezone, lids }, token))))
  })
  useEffect(() => {
    if (leagueSeasons.length) load(leagueSeasons)
    return () => loads.cancel()
  }, [loads, leagueSeasons])
}
