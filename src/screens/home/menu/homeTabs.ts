import type { ComponentType } from 'react'
import { GAME_ODDS_TAB } from '@/state/homeTabs'
import type { TabDefinition, TabScreenProps } from '@/ui/scaffolds/types'
import { LeagueOddsTab } from '../odds/LeagueOddsTab'
import { TAB_LABELS, type HomeTabKey } from './tabLabels'

/** The component of each tab. A tab without one is in no strip and no menu. */
const COMPONENTS: Partial<Record<HomeTabKey, ComponentType<TabScreenProps>>> = {
  [GAME_ODDS_TAB]: LeagueOddsTab,
}

/** Every home tab, in the order of the strips. */
const homeTabs: TabDefinition[] = Object.entries(TAB_LABELS).flatMap(([key, label]) => {
  const component = COMPONENTS[key as HomeTabKey]
  return component ? [{ key, name: key, label, component }] : []
})

export default homeTabs
