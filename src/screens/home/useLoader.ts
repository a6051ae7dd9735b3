import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { getSeasons } from '@/state/actions'
import { useEffectWithoutMount, useLatestLoad, useToday, withAllRequests } from '@/state/hooks'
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

  // An app may stay in memory for weeks, and a list would stop at the last week that could be bet on when it started.
  const store = useStore<RootState>()
  const renewals = useLatestLoad()
  const today = useToday(timezone)
  useEffectWithoutMount(() => {
    const lids = Object.keys(store.getState().seasons.seasonsByLeague).map(Number)
    if (!lids.length) return
    const renew = withAllRequests((token) => dispatch(getSeasons({ timezone, lids, isRenewal: true }, token)))
    void renewals.runUntilLoaded(renew)
  }, [today])
}
