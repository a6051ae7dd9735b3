import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { createCancelSource, type CancelToken } from '@/platform/http'
import { getSeasons } from '@/state/actions'
import type { AppDispatch, RootState } from '@/state/store'

const NONE: readonly number[] = []

/** Loads the seasons of the shown leagues, which every tab reads from the store. */
export function useLoader(leagueSeasons = NONE) {
  const dispatch = useDispatch<AppDispatch>()
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const load = useEffectEvent((cancelToken: CancelToken) => {
    if (leagueSeasons.length) void dispatch(getSeasons({ timezone, lids: leagueSeasons }, cancelToken))
  })
  useEffect(() => {
    const source = createCancelSource()
    load(source.token)
    return () => source.cancel()
  }, [leagueSeasons])
}
