/*
 * Loads the injuries of a league's current season and holds them with the chosen team and
 * position. The season id comes from the store, and league and season together form a key that is
 * saved with the loaded data. Data whose key differs from the current one counts as not loaded, so
 * initial values are returned in its place. Choosing a filter changes only the held choice; the
 * rows are worked out elsewhere.
 */
import { getSeasonInjuries as formatSeasonInjuries, type SeasonInjuries } from 'corvane-data-formatter'
import { useState } from 'react'
import { useSelector } from 'react-redux'
import type { CancelToken } from '@/platform/http'
import { isSoccer } from '@/rules'
import { getSeasonInjuries, type BasicTeam } from '@/services/eventData'
import { sendQueryFailure } from '@/services/queryFailure'
import type { RootState } from '@/state/store'
import { getSeasonWithLines } from '../leagueTabKit/period'
import type { LeagueMetadata } from '../types'
import { useTabLoad } from '../leagueTabKit/useTabLoad'
import { ALL_POSITIONS, getAllTeams, hasTopTeamsOnly, type PositionOption, type TeamOption } from './filters'

type InjuriesQuery = { lid: number; spid?: number; seid: number }

export function toInjuriesArguments({ lid, spid, seid }: InjuriesQuery) {
  // Soccer is tested first, so a soccer league gets these arguments whatever its `lid` says about
  // top teams.
  if (isSoccer(spid)) return { seid, useTeams: true, virtual: false }
  return hasTopTeamsOnly(lid) ? { seid, topLimit: 25, istmlhrchy: true } : { seid }
}

async function loadInjuries(query: InjuriesQuery, timezone: string, cancelToken: CancelToken) {
  const asked = toInjuriesArguments(query)
  try {
    const answer = await getSeasonInjuries(asked, cancelToken)
    return formatSeasonInjuries({ timezone, lid: query.lid, ...answer })
  } catch (error) {
    // The failure is reported with the arguments that were sent, then thrown again so that the
    // caller still learns of it.
    sendQueryFailure(asked, error, 'getSeasonInjuries', 'SDK Season Injuries')
    throw error
  }
}

type Chosen = { team: TeamOption; position: PositionOption }

type Held = Chosen &
  Pick<SeasonInjuries, 'injuriesByTeam' | 'teamOptions' | 'positionOptions'> & {
    /** The league and season that it is of: another league never shows these players. */
    of: string
    teams: BasicTeam[]
  }

/**
 * Both option lists open with the entry for everything, so a filter can be undone and the
 * selectors have an option before any data arrives.
 */
const toInitial = (of: string, lid: number): Held => ({
  of,
  teams: [],
  injuriesByTeam: {},
  team: getAllTeams(lid),
  teamOptions: [getAllTeams(lid)],
  position: ALL_POSITIONS,
  positionOptions: [ALL_POSITIONS],
})

/** Who is hurt in a league's current season, and which team and position of it are shown. */
export function useInjuries(metadata: LeagueMetadata, scrollToTop: () => Promise<void>) {
  const { id, predominantLID: lid, predominantSPID: spid } = metadata
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const seasons = useSelector((state: RootState) => state.seasons.seasonsByLeague[lid])
  const seid = getSeasonWithLines(seasons ?? {})?.seid
  const shown = `${id} ${seid}`
  const [held, setHeld] = useState<Held>()

  const { refreshing, onRefresh } = useTabLoad({
    update: shown,
    isReady: seid !== undefined,
    scrollToTop,
    load: async (cancelToken) => {
      const loaded = await loadInjuries({ lid, spid, seid: seid ?? 0 }, timezone, cancelToken)
      // A cancelled load must not store its answer, or a late one could replace newer data.
      if (cancelToken.reason) return
      // Each finished load starts from the initial values, which also sets both filters back to
      // everything.
      const initial = toInitial(shown, lid)
      setHeld({
        ...initial,
        teams: loaded.teams as BasicTeam[],
        injuriesByTeam: loaded.injuriesByTeam,
        teamOptions: [...initial.teamOptions, ...loaded.teamOptions],
        positionOptions: [...initial.positionOptions, ...loaded.positionOptions],
      })
    },
  })

  const choose = async (chosen: Partial<Chosen>) => {
    await scrollToTop()
    // The updater form reads the state as it is after the scroll, which may have changed
    // meanwhile. With nothing held yet, the choice is dropped.
    setHeld((before) => before && { ...before, ...chosen })
  }
  // Derived during render, so the very render in which the league changes already hides the old
  // players. Before the first load `held` is undefined, which also counts as loading.
  const loading = held?.of !== shown
  return {
    ...(loading ? toInitial(shown, lid) : held),
    seid,
    loading,
    refreshing,
    onRefresh,
    setTeam: (team: TeamOption) => void choose({ team }),
    setPosition: (position: PositionOption) => void choose({ position }),
  }
}
