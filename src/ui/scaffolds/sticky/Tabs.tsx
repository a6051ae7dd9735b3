import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, type LayoutChangeEvent, type ScrollViewInstance } from 'react-native'

import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, TAB } from '@/ui/testIds'
import { Text } from '@/ui/text'

import { toCentreOffset } from '../centreOffset'
import type { PagerRoute } from '../pager/TabPager'
import type { StickyTabItem } from '../types'
import { LIST_PADDING, SEPARATOR_WIDTH, TABS_HEIGHT } from './constants'

type TabsProps = {
  tab: StickyTabItem
  tabs: StickyTabItem[]
  setTab?: (tab: StickyTabItem) => void
  routes: PagerRoute[]
}

const toTab = (isActive: boolean) => [styles.tab, isActive && styles.active]

/** The strip. It keeps the active entry in its middle. */
export function Tabs({ tab, tabs, setTab, routes }: TabsProps) {
  const strip = useRef<ScrollViewInstance>(null)
  const [stripWidth, setStripWidth] = useState(0)
  const [widthByName, setWidthByName] = useState<Record<string, number>>({})

  const widths = tabs.map(({ id }) => widthByName[id])
  const index = tabs.findIndex(({ id }) => id === tab.id)
  const isMeasured = stripWidth > 0 && index >= 0 && widths.every(Boolean)
  const centre = isMeasured
    ? toCentreOffset({ widths, index, stripWidth, gap: SEPARATOR_WIDTH, padding: LIST_PADDING })
    : undefined

  useEffect(() => {
    if (centre !== undefined) strip.current?.scrollTo({ x: Math.max(0, centre), animated: true })
  }, [centre])

  const keepWidth = (name: string, width: number) =>
    setWidthByName((held) => (held[name] === width ? held : { ...held, [name]: width }))

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setStripWidth(nativeEvent.layout.width)}
    >
      {tabs.map((item) => {
        const route = routes.find(({ name }) => name === item.id)
        if (!route) return null
        const isActive = item.id === tab.id
        return (
          <Touchable
            key={route.key}
            role="tab"
            aria-selected={isActive}
            testID={concatIds(TAB, route.label)}
            disabled={isActive}
            style={toTab(isActive)}
            onPress={() => setTab?.(item)}
            onLayout={({ nativeEvent }) => keepWidth(item.id, nativeEvent.layout.width)}
          >
            <Text bold size={14} lineHeight={20} color={isActive ? 'black' : 'white'} numberOfLines={1}>
              {route.label}
            </Text>
          </Touchable>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { flex: 1 },
  content: {
    height: TABS_HEIGHT,
    alignItems: 'center',
    gap: SEPARATOR_WIDTH,
    paddingHorizontal: LIST_PADDING,
  },
  tab: { padding: fs(8), borderRadius: fs(8) },
  active: { backgroundColor: palette.inchWorm },
})
