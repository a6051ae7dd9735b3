import * as keys from '@/state/homeTabs'
import { useStickyScroll } from '@/ui/scaffolds'
import allTabs from './menu/homeTabs'

/** The home tabs with a scroll record for each. */
export function useTabRefs() {
  const allTabsRefs = [
    useStickyScroll(keys.PICKS_TAB),
    useStickyScroll(keys.WEATHER_TAB),
    useStickyScroll(keys.FUTURES_TAB),
    useStickyScroll(keys.GAME_ODDS_TAB),
    useStickyScroll(keys.RANKINGS_TAB),
    useStickyScroll(keys.INJURIES_TAB),
    useStickyScroll(keys.GAME_PROPS_TAB),
    useStickyScroll(keys.STANDINGS_TAB),
    useStickyScroll(keys.TEAM_FUTURES_TAB),
    useStickyScroll(keys.PLAYER_PROPS_TAB),
    useStickyScroll(keys.PLAYER_FUTURES_TAB),
  ]
  return { allTabsRefs, allTabs, initialTab: keys.GAME_ODDS_TAB }
}
