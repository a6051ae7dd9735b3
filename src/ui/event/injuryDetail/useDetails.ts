/*
 * Loads what was written about one player's injury through useLoad, with the time zone from the
 * settings, and returns the list together with a flag that turns true once loading is over.
 */
import type { InjuryDetail } from 'corvane-data-formatter'
import { useSelector } from 'react-redux'

import { useLoad } from '@/state/hooks/useLoad'
import type { RootState } from '@/state/store'

import { getDetails } from './getDetails'

/**
 * Created once, so the fallback list keeps its identity between renders.
 */
const NO_NEWS: InjuryDetail[] = []

/** What was written about a player's injury. Another player needs another `key`. */
export function useDetails({ pid, seid }: { pid: number; seid?: number | null }) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const { data, loading } = useLoad('getInjuriesDetail', NO_NEWS, (cancelToken) =>
    getDetails({ pids: [pid], seid: seid ?? undefined, timezone }, cancelToken),
  )
  return { data, loaded: !loading }
}
