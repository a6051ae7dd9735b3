/*
 * Turns the picks slice into list rows. Events, picks and load flags are read as arrays in the
 * order of the leagues, so one index fits them all. The filter then chooses the games to show and
 * remembers its choice per league, which carries a league through a reload.
 */
import { useState } from 'react'
import { shallowEqual } from 'react-redux'
import type { PicksRow } from '@/services/eventData'
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { DEFAULT_SECTION, getOneSection, useEventSections } from '../leagueTabKit/eventSections'
import { NO_SECTIONS, toLeagueRows } from '../leagueTabKit/leagueRows'
import type { LeagueListItem, MarketGroup } from '../types'
import { isValidPick } from './isValidPick'
import type { PicksArgs } from './useArgs'

type LeaguePicks = { eids: readonly number[]; picks?: Readonly<Record<string, PicksRow>>; isLoaded: boolean }

const PLACEHOLDERS = 5

/**
 * Chooses the games with picks. A league that loads again after a loss of the connection keeps its games meanwhile: the
 * list would jump to its top without them.
 */
export function createPicksFilter() {
  // Written on each call, also with an empty result. A game that drops out during a reload can
  // come back only once the league is loaded.
  const held = new Map<number, readonly number[]>()
  return (lid: number, { eids, picks, isLoaded }: LeaguePicks, marketTypes?: MarketGroup['marketTypes']) => {
    const kept = eids.filter((eid) =>
      isLoaded ? isValidPick(picks?.[eid]?.stats, marketTypes) : held.get(lid)?.includes(eid),
    )
    held.set(lid, kept)
    return kept
  }
}

const hasEvents = ({ picksScreen }: RootState, lid: number): boolean => {
  // Stops at the first key, without building a list of them; for a league that is absent the loop
  // doesn't run.
  for (const eid in picksScreen.eventsByLeague[lid]) return Boolean(eid)
  return false
}

const isLeagueLoaded = (state: RootState, lid: number): boolean => {
  const { loadedEventsByLeague, loadedPicksByLeague } = state.picksScreen
  // A league without events has no picks to wait for, so its events alone make it loaded.
  return Boolean(loadedEventsByLeague[lid] && (loadedPicksByLeague[lid] || !hasEvents(state, lid)))
}

/** The rows to list: the leagues that have come, each with the games that have a pick. */
export function useData(args: PicksArgs, leagues: readonly LeagueListItem[], isIncomplete: boolean) {
  const { isSingleLeague, isLeagueBySeason, marketGroupByLeague, season } = args
  // React calls the initialiser once, so the memory lasts as long as the component.
  const [choose] = useState(createPicksFilter)
  const lids = leagues.map(({ lid }) => lid)
  const sections = useEventSections(lids, ({ picksScreen }, lid) => picksScreen.eventsByLeague[lid], getOneSection)
  // The map builds a new array each time; shallowEqual compares the flags inside it.
  const isLoaded = useShownSelector((state: RootState) => lids.map((lid) => isLeagueLoaded(state, lid)), shallowEqual)
  const picks = useShownSelector(
    ({ picksScreen }: RootState) => lids.map((lid) => picksScreen.picksByLeague[lid]),
    shallowEqual,
  )
  // A list by season can't be shown as loaded before its week is known.
  const isInTransition = isLeagueBySeason && season.egid === undefined
  const loading = isIncomplete || isInTransition || isLoaded.includes(false)

  // A league without games is dropped, unless it is the single one and still loading: then its
  // placeholders stand in for the list.
  const rows = leagues.flatMap((league, index) => {
    const { lid } = league
    const [{ data: eids }] = sections[index]
    const own = { eids, picks: picks[index], isLoaded: isLoaded[index] }
    const data = choose(lid, own, marketGroupByLeague[lid]?.marketTypes)
    if (!data.length && !(loading && isSingleLeague)) return []
    return toLeagueRows({
      league,
      sections: data.length ? [{ title: DEFAULT_SECTION, data }] : NO_SECTIONS,
      isLoaded: data.length > 0 && isLoaded[index] && !isInTransition,
      hasReport: true,
      fewestPlaceholders: PLACEHOLDERS,
    })
  })
  return { rows, loading }
}
