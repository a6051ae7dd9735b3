/*
 * Joins the store slice of a sub-tab with the list's arguments and load state to give the rows to
 * draw. Events are sorted first, then formatted into blocks and flattened into items, narrowed to
 * the chosen matchup. The same sorted events make up the matchup choices.
 */
import { useState } from 'react'
import { useSelector } from 'react-redux'
import { getOrderedParticipants } from '@/rules'
import { PLAYER_PROPS_TAB, type SubTabName } from '@/state/homeTabs'
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'
import type { LeagueMetadata } from '../types'
import { toLeagueMark } from './GenericLogo'
import { isAllProps } from './marketTypes'
import { readSlice } from './readSlice'
import { createBlocks, sortEvents, toItems, type PropsItem } from './rows'
import type { PropsArgs } from './useArgs'

/** One game, or all of them. */
export type Matchup = { name: string; eid?: number }

export type MatchupSelector = {
  matchups: readonly Matchup[]
  selectedMatchup: Matchup
  setSelectedMatchup: (matchup: Matchup) => void
}

const ALL_MATCHUPS: Matchup = { name: 'All Matchups' }
const NO_ITEMS: PropsItem[] = []

type LoadState = {
  isLoading: boolean
  /** Nothing is listed then. What is held stays live all the same, for the prices that are opened from the list. */
  isOutdated: boolean
}

/** The rows to list, and the games to choose from where players are listed. */
export function useData(
  args: PropsArgs,
  subTab: SubTabName,
  { predominantLID }: LeagueMetadata,
  { isLoading, isOutdated }: LoadState,
) {
  const { marketType, timezone, seasons } = args
  // Passed as an initializer, createBlocks runs once, so the rows it holds for reuse last as long
  // as the component.
  const [makeBlocks] = useState(createBlocks)
  const [selectedMatchup, setSelectedMatchup] = useState(ALL_MATCHUPS)
  const { events, lines, loadedEvents, loadedLines } = useShownSelector((state: RootState) => readSlice(state, subTab))
  const favorites = useShownSelector((state: RootState) => state.favorites.events)
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  const sportsbooks = useSelector((state: RootState) => state.sportsbooks.sportsbooks)

  // All-props markets are built from events alone; other markets also wait for their lines.
  const isForEvents = !marketType || isAllProps(marketType)
  const loading = isLoading || (marketType && (!loadedEvents || (!isForEvents && !loadedLines)))
  // Rows that load again stay, and with them the reader's place.
  const hasRows = !isLoading && Object.keys(isForEvents ? events : lines).length > 0
  const ordered = sortEvents(events, favorites, predominantLID)

  let items = NO_ITEMS
  // With isLoading set, hasRows is false and nothing is listed; when just the slice's loaded flags
  // are unset, held rows stay.
  if (marketType && !isOutdated && (!loading || hasRows)) {
    // A new object on each render is harmless, as createBlocks compares it field by field. A new
    // marketType, sportsbooks or seasons object, however, formats every event again.
    const format = { subTab, marketType, timezone, oddsFormat, sportsbooks, seasons }
    const blocks = makeBlocks(ordered, lines, { ...format, leagueLogo: toLeagueMark(predominantLID) })
    // ALL_MATCHUPS has no eid, which toItems takes as no filter.
    items = toItems(blocks, { subTab, marketType, eid: selectedMatchup.eid })
  }

  const toMatchup = (event: (typeof ordered)[number]): Matchup => ({
    eid: event.eid,
    name: getOrderedParticipants(event)
      .map(({ source }) => source?.abbr)
      .join(' @ '),
  })
  const matchupSelector: MatchupSelector | undefined =
    subTab === PLAYER_PROPS_TAB
      ? { matchups: [ALL_MATCHUPS, ...ordered.map(toMatchup)], selectedMatchup, setSelectedMatchup }
      : undefined

  return { items, events, matchupSelector, loading: Boolean(loading) }
}
