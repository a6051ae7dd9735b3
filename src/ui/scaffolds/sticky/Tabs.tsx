/*
 * Builds the strip's entries by matching an item's `id` to a route's `name`, and leaves the
 * drawing to `TabStrip`. A press hands the whole item back through `setTab` and changes nothing
 * here. The highlight is looked up from the `tab` prop, so it moves once the parent passes another
 * tab.
 */
import { StyleSheet } from 'react-native'

import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

import type { PagerRoute } from '../pager/TabPager'
import { TabStrip } from '../TabStrip'
import type { StickyTabItem } from '../types'
import { LIST_PADDING, SEPARATOR_WIDTH, TABS_HEIGHT } from './constants'

type TabsProps = {
  tab: StickyTabItem
  tabs: StickyTabItem[]
  setTab?: (tab: StickyTabItem) => void
  routes: PagerRoute[]
}

const toTab = (isActive: boolean) => [styles.tab, isActive && styles.active]

/** The strip: the screen's entries, each with the label of its page. */
export function Tabs({ tab, tabs, setTab, routes }: TabsProps) {
  // Order comes from `tabs`, key and label from `routes`. An item with no route of its name gives
  // an empty array, which `flatMap` drops, so it gets no entry.
  const entries = tabs.flatMap((item) =>
    routes.filter(({ name }) => name === item.id).map(({ key, label }) => ({ key, label, item })),
  )
  return (
    <TabStrip
      entries={entries}
      activeKey={routes.find(({ name }) => name === tab.id)?.key}
      onPress={({ item }) => setTab?.(item)}
      gap={SEPARATOR_WIDTH}
      padding={LIST_PADDING}
      style={styles.strip}
      contentStyle={styles.content}
      toTabStyle={toTab}
      renderTab={(label, isActive) => (
        <Text bold size={14} lineHeight={20} color={isActive ? 'black' : 'white'} numberOfLines={1}>
          {label}
        </Text>
      )}
    />
  )
}

const styles = StyleSheet.create({
  strip: { flex: 1 },
  content: { height: TABS_HEIGHT, alignItems: 'center' },
  tab: { padding: fs(8), borderRadius: fs(8) },
  active: { backgroundColor: palette.inchWorm },
})
