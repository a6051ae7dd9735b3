/*
 * Holds which league and tab the home screen shows, and whether the league sheet is open. The
 * first league of the menu is selected once there is one; later choices pass through `select`,
 * which looks up the tab, scrolls to the top and then swaps the selection. The handlers returned
 * at the end differ in the league and tab they pass to it.
 */
import { useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import { TODAY } from '@/rules'
import { GAME_ODDS_TAB, PICKS_TAB } from '@/state/homeTabs'
import type { RootState } from '@/state/store'
import type { StickyTabItem, StickyTabsHandle } from '@/ui/scaffolds'
import type { MenuChoice } from '@/ui/sheets'
import { getLeagueFromID, getLeagueFromOptions, isLeagueEntry } from './menu/menuLookups'
import { getMetadata } from './menu/metadata'
import type { HomeMenuEntry, LeagueEntry, LeagueMetadata } from './types'

/**
 * The metadata is built at the time of selection and kept with it, so it is not computed at each
 * render.
 */
type Selection = { league: LeagueEntry; screen: StickyTabItem; metadata: LeagueMetadata }

const CLOSED = { visible: false, fromMenu: false }

/**
 * Gives undefined for a missing entry as well as for an unknown tab, so callers need one check for
 * both.
 */
const findTab = (entry: LeagueEntry | undefined, key: string) => entry?.options.find(({ id }) => id === key)

/** What the home screen shows. Nothing is selected while no league is configured. */
export function useTabArgs(menu: readonly HomeMenuEntry[]) {
  const ref = useRef<StickyTabsHandle>(null)
  const types = useSelector((state: RootState) => state.types.data)
  const today = useSelector((state: RootState) => state.types.today)
  const [sheet, setSheet] = useState(CLOSED)

  const toSelection = (league: LeagueEntry, screen: StickyTabItem): Selection => ({
    league,
    screen,
    metadata: getMetadata(league, types, today),
  })
  const [selection, setSelection] = useState<Selection>()
  // The leagues may arrive after the screen.
  const first = menu.find(isLeagueEntry)
  // Set during render, so React renders again before it shows the children; the check on
  // `selection` keeps this from looping.
  if (!selection && first) setSelection(toSelection(first, first.options[0]))

  /** The page is at its top before another one takes its place: they share the headers. */
  const scrollToTop = async () => ref.current?.scrollToTop()
  // The tab is looked up before the scroll, so a choice that leads nowhere leaves the page where
  // it is.
  const select = async (league: LeagueEntry | undefined, tab: string, metadata?: LeagueMetadata) => {
    const screen = findTab(league, tab)
    if (!league || !screen) return
    await scrollToTop()
    setSelection(metadata ? { league, screen, metadata } : toSelection(league, screen))
  }

  // Passing the held metadata keeps the same object when just the tab changes.
  const onOpenTab = (key: string) => void select(selection?.league, key, selection?.metadata)

  const todayEntry = getLeagueFromID(TODAY, menu)
  return {
    ref,
    selection,
    ...sheet,
    hasPicks: Boolean(findTab(todayEntry, PICKS_TAB)),
    onSetScreen: ({ id }: StickyTabItem) => onOpenTab(id),
    onSetLeague: ({ selected, subSelected }: MenuChoice) => {
      // The sheet closes at once and does not wait for the scroll.
      setSheet(CLOSED)
      void select(selected as LeagueEntry, String(subSelected.id))
    },
    // Returns a handler for one league. The first menu entry is left out of the search, and the
    // current tab is kept; if the league lacks that tab, nothing changes.
    onFindLeague: (lid: number) => () => {
      void select(getLeagueFromOptions(lid, menu.slice(1)), selection?.screen.id ?? '')
    },
    onOpenTab,
    onPressToday: () => void select(todayEntry, GAME_ODDS_TAB),
    onPressPicks: () => void select(todayEntry, PICKS_TAB),
    // Opens the same sheet as the next handler; `fromMenu` tells the screen which of the two was
    // used.
    onOpenMenu: () => setSheet({ visible: true, fromMenu: false }),
    onOpenFromMenu: () => setSheet({ visible: true, fromMenu: true }),
    onCloseMenu: () => setSheet(CLOSED),
  }
}
