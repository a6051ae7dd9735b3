/*
 * Gives each event tab its own scroll record and returns the records beside the tab definitions.
 * All tabs get one, whether or not the game shows them, so the hook doesn't depend on the event.
 */
import { eventTabIds, type EventTabId } from '@/state/routes'
import { useStickyScroll, type TabScrollRef } from '@/ui/scaffolds'
import { eventTabs } from './eventTabs'

/** The event's tabs with a scroll record for each. */
export function useTabRefs() {
  // React needs the same hooks in the same order at each render, which these fixed calls ensure.
  // The Record type asks for another line when an id is added.
  const refs: Record<EventTabId, TabScrollRef> = {
    [eventTabIds.PlaysTab]: useStickyScroll(eventTabIds.PlaysTab),
    [eventTabIds.BetCastTab]: useStickyScroll(eventTabIds.BetCastTab),
    [eventTabIds.MatchupTab]: useStickyScroll(eventTabIds.MatchupTab),
    [eventTabIds.WeatherTab]: useStickyScroll(eventTabIds.WeatherTab),
    [eventTabIds.InjuriesTab]: useStickyScroll(eventTabIds.InjuriesTab),
    [eventTabIds.GameOddsTab]: useStickyScroll(eventTabIds.GameOddsTab),
    [eventTabIds.GamePropsTab]: useStickyScroll(eventTabIds.GamePropsTab),
    [eventTabIds.PredictionTab]: useStickyScroll(eventTabIds.PredictionTab),
    [eventTabIds.StatisticsTab]: useStickyScroll(eventTabIds.StatisticsTab),
    [eventTabIds.PlayerPropsTab]: useStickyScroll(eventTabIds.PlayerPropsTab),
  }
  return { allTabs: eventTabs, allTabsRefs: Object.values(refs) }
}
