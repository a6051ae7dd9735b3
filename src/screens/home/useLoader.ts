import isEmpty from 'lodash/isEmpty'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { onRetryNow } from '@/platform/retryLater'
import { getSeasons } from '@/state/actions'
import { useEffectWithoutMount, useLatestLoad, useToday, withAllRequests } from '@/state/hooks'
import type { AppDispatch, RootState } from '@/state/store'

const NONE: readonly number[] = []

/** Loads the seasons of the shown leagues, which every tab reads from the store. */
export function useLoader(leagueSeasons = NONE) {
  const dispatch = useDispatch<AppDispatch>()
  const store = useStore<RootState>()
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const loads = useLatestLoad()
  const load = useEffectEvent((lids: readonly number[]) => {
    void loads.runUntilLoaded(withAllRequests((token) => dispatch(getSeasons({ timezone, lids }, token))))
  })
  useEffect(() => {
    if (leagueSeasons.length) load(leagueSeasons)
    // An answer without any season is no failure that is tried again by itself, and the tabs would wait for ever.
    const callOff = onRetryNow(() => {
      const { seasonsByLeague } = store.getState().seasons
      if (leagueSeasons.some((lid) => seasonsByLeague[lid] && isEmpty(seasonsByLeague[lid]))) load(leagueSeasons)
    })
    return () => {
      callOff()
      loads.cancel()
    }
  }, [loads, leagueSeasons, store])

  // An app may stay in memory for weeks, and a list would stop at the last week that could be bet on when it started.
  const renewals = useLatestLoad()
  const today = useToday(timezone)
  useEffectWithoutMount(() => {
    const lids = Object.keys(store.getState().seasons.seasonsByLeague).map(Number)
    if (!lids.length) return
    const renew = withAllRequests((token) => dispatch(getSeasons({ timezone, lids, isRenewal: true }, token)))
    void renewals.runUntilLoaded(renew)
  }, [today])
}
