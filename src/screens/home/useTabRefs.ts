/*
 * Calls useStickyScroll once for each home tab and returns the results as a list, together with
 * the imported tabs and the key of the tab to begin with. The calls are hooks, so they stand in a
 * fixed literal and run in the same order on each render.
 */
import * as keys from '@/state/homeTabs'
import { useStickyScroll } from '@/ui/scaffolds'
import allTabs from './menu/homeTabs'
import type { HomeTabKey } from './menu/tabLabels'

/** The home tabs with a scroll record for each. */
export function useTabRefs() {
  // `satisfies` makes a key of HomeTabKey that is absent here a type error, yet leaves the values
  // their own types.
  const tabRefs = {
    [keys.PICKS_TAB]: useStickyScroll(keys.PICKS_TAB),
    [keys.WEATHER_TAB]: useStickyScroll(keys.WEATHER_TAB),
    [keys.FUTURES_TAB]: useStickyScroll(keys.FUTURES_TAB),
    [keys.GAME_ODDS_TAB]: useStickyScroll(keys.GAME_ODDS_TAB),
    [keys.RANKINGS_TAB]: useStickyScroll(keys.RANKINGS_TAB),
    [keys.INJURIES_TAB]: useStickyScroll(keys.INJURIES_TAB),
    [keys.GAME_PROPS_TAB]: useStickyScroll(keys.GAME_PROPS_TAB),
    [keys.STANDINGS_TAB]: useStickyScroll(keys.STANDINGS_TAB),
    [keys.TEAM_FUTURES_TAB]: useStickyScroll(keys.TEAM_FUTURES_TAB),
    [keys.PLAYER_PROPS_TAB]: useStickyScroll(keys.PLAYER_PROPS_TAB),
    [keys.PLAYER_FUTURES_TAB]: useStickyScroll(keys.PLAYER_FUTURES_TAB),
  } satisfies Record<HomeTabKey, unknown>
  return { allTabsRefs: Object.values(tabRefs), allTabs, initialTab: keys.GAME_ODDS_TAB }
}
