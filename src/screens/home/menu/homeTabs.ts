/*
 * Joins the label of each home tab with the component that draws it, into the one table from which
 * the menu cuts its strips. The order comes from TAB_LABELS and not from the component record,
 * whose type demands a line for each key, so that a new label can't be forgotten here.
 */
import type { ComponentType } from 'react'
import {
  FUTURES_TAB,
  GAME_ODDS_TAB,
  GAME_PROPS_TAB,
  INJURIES_TAB,
  PICKS_TAB,
  PLAYER_FUTURES_TAB,
  PLAYER_PROPS_TAB,
  RANKINGS_TAB,
  STANDINGS_TAB,
  TEAM_FUTURES_TAB,
  WEATHER_TAB,
} from '@/state/homeTabs'
import type { TabDefinition, TabScreenProps } from '@/ui/scaffolds/types'
import { LeagueFuturesTab } from '../futures/LeagueFuturesTab'
import { LeagueInjuriesTab } from '../injuries/LeagueInjuriesTab'
import { LeagueOddsTab } from '../odds/LeagueOddsTab'
import { LeaguePicksTab } from '../picks/LeaguePicksTab'
import { withGenericProps } from '../props/LeagueGenericTab'
import { LeagueRankingsTab } from '../rankings/LeagueRankingsTab'
import { LeagueStandingsTab } from '../standings/LeagueStandingsTab'
import { LeagueWeatherTab } from '../weather/LeagueWeatherTab'
import { TAB_LABELS, type HomeTabKey } from './tabLabels'

/** The component of each tab. A tab without one is in no strip and no menu. */
const COMPONENTS: Record<HomeTabKey, ComponentType<TabScreenProps> | undefined> = {
  [GAME_ODDS_TAB]: LeagueOddsTab,
  [GAME_PROPS_TAB]: withGenericProps(GAME_PROPS_TAB),
  [PLAYER_PROPS_TAB]: withGenericProps(PLAYER_PROPS_TAB),
  [TEAM_FUTURES_TAB]: withGenericProps(TEAM_FUTURES_TAB),
  [PLAYER_FUTURES_TAB]: withGenericProps(PLAYER_FUTURES_TAB),
  [FUTURES_TAB]: LeagueFuturesTab,
  [PICKS_TAB]: LeaguePicksTab,
  [WEATHER_TAB]: LeagueWeatherTab,
  [INJURIES_TAB]: LeagueInjuriesTab,
  [RANKINGS_TAB]: LeagueRankingsTab,
  [STANDINGS_TAB]: LeagueStandingsTab,
}

/** Every home tab, in the order of the strips. */
const homeTabs: TabDefinition[] = Object.entries(TAB_LABELS).flatMap(([key, label]) => {
  // Object.entries widens the keys to plain strings; the cast holds because they come from
  // TAB_LABELS itself.
  const component = COMPONENTS[key as HomeTabKey]
  // flatMap drops the empty array, so a key whose component is undefined leaves no gap in the
  // table.
  return component ? [{ key, name: key, label, component }] : []
})

export default homeTabs
