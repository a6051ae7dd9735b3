import type { ComponentType } from 'react'
import type { TabDefinition, TabScreenProps } from '@/ui/scaffolds/types'
import { TAB_LABELS, type HomeTabKey } from './tabLabels'

/** The component of each tab. A tab without one is in no strip and no menu. */
const COMPONENTS: Partial<Record<HomeTabKey, ComponentType<TabScreenProps>>> = {}

/** Every home tab, in the order of the strips. */
const homeTabs: TabDefinition[] = Object.entries(TAB_LABELS).flatMap(([key, label]) => {
  const component = COMPONENTS[key as HomeTabKey]
  return component ? [{ key, name: key, label, component }] : []
})

export default homeTabs
