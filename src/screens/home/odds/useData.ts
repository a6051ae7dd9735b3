/*
 * Decides which leagues the odds list shows and turns them into rows. It narrows the leagues to
 * candidates, reads from the store which of them hold events and are loaded, and filters again to
 * those listed. hasEvents and isLoaded follow the order of candidates while sections follows the
 * filtered leagues, so their indexes must not be mixed.
 */
import { useContext } from 'react'
import { shallowEqual } from 'react-redux'
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { AppTourContext } from '@/ui/contexts/AppTourContext'
import { useEventSections } from '../leagueTabKit/eventSections'
import { toLeagueRows } from '../leagueTabKit/leagueRows'
import type { LeagueListItem, LeagueMetadata } from '../types'
import type { ListTabArgs } from './types'

const holdsEvents = (state: RootState, lid: number): boolean => {
  // Returns at the first key, however many events there are; a league without an entry skips the
  // loop.
  for (const eid in state.oddsScreen.eventsByLeague[lid]) return Boolean(eid)
  return false
}

/** The leagues and rows to list. While one league's games are missing it stands there with placeholders. */
export function useData(args: ListTabArgs, metadata: LeagueMetadata, isIncomplete: boolean) {
  const { isSingleLeague, isLeagueBySeason, marketTypeByLeague, season } = args
  const isBlocked = useContext(AppTourContext).stepMark > 0

  // Until the season has its egid, nothing counts as loaded and no league is dropped for lack of a
  // market.
  const isInTransition = isLeagueBySeason && season.egid === undefined
  const candidates =
    isSingleLeague || isInTransition ? metadata.leagues : metadata.leagues.filter(({ lid }) => marketTypeByLeague[lid])
  // The selector makes a new array on each run, so it is compared item by item; by identity, each
  // price change would look like a new result.
  const hasEvents = useShownSelector(
    (state: RootState) => candidates.map(({ lid }) => holdsEvents(state, lid)),
    shallowEqual,
  )
  const isLoaded = useShownSelector(
    ({ oddsScreen }: RootState) => candidates.map(({ lid }) => Boolean(oddsScreen.loadedEventsByLeague[lid])),
    shallowEqual,
  )
  const loading = isIncomplete || isInTransition || isLoaded.includes(false)

  const focusedLID = candidates.find((_, index) => hasEvents[index])?.lid
  // A single league stays listed while it loads, others need events. During the tour only the
  // first league with events remains, and none if there are no events at all.
  const isListed = ({ lid }: LeagueListItem, index: number) =>
    ((loading && isSingleLeague) || hasEvents[index]) && (!isBlocked || lid === focusedLID)
  const leagues = candidates.filter(isListed)

  const sections = useEventSections(
    leagues.map(({ lid }) => lid),
    ({ oddsScreen }, lid) => oddsScreen.eventsByLeague[lid],
  )
  const rows = leagues.flatMap((league, index) => {
    // If the first of three candidates has no events, the second has index 0 among the listed
    // leagues but place 1 here.
    const place = candidates.indexOf(league)
    return toLeagueRows({
      league,
      sections: sections[index],
      isLoaded: !isInTransition && isLoaded[place] && hasEvents[place],
      hasReport: index === 0,
      isMarked: isBlocked,
    })
  })
  return { leagues, rows, loading }
}
