import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type LayoutChangeEvent, type ScrollViewInstance } from 'react-native'

import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, TAB } from '@/ui/testIds'
import { Text } from '@/ui/text'

import { toCentreOffset } from '../centreOffset'
import type { PagerControls } from '../pager/TabPager'

type TabsProps = PagerControls & { setActiveTab: (name: string) => void }

/** The strip. It keeps the focused entry in its middle and tells the scaffold which one that is. */
export function Tabs({ routes, focusedName, open, setActiveTab }: TabsProps) {
  const strip = useRef<ScrollViewInstance>(null)
  const [stripWidth, setStripWidth] = useState(0)
  const [widthByKey, setWidthByKey] = useState<Record<string, number>>({})

  useEffect(() => setActiveTab(focusedName), [focusedName, setActiveTab])

  const widths = routes.map(({ key }) => widthByKey[key])
  const index = routes.findIndex(({ name }) => name === focusedName)
  const isMeasured = stripWidth > 0 && widths.every(Boolean)
  const centre = isMeasured ? toCentreOffset({ widths, index, stripWidth }) : undefined
  useEffect(() => {
    if (centre !== undefined) strip.current?.scrollTo({ x: Math.max(0, centre), animated: true })
  }, [centre])

  const keepWidth = (key: string, width: number) =>
    setWidthByKey((held) => (held[key] === width ? held : { ...held, [key]: width }))

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setStripWidth(nativeEvent.layout.width)}
    >
      {routes.map(({ key, name, label }) => {
        const isActive = name === focusedName
        return (
          <Touchable
            key={key}
            role="tab"
            aria-selected={isActive}
            testID={concatIds(TAB, label)}
            disabled={isActive}
            style={styles.tab}
            onPress={() => open(name)}
            onLayout={({ nativeEvent }) => keepWidth(key, nativeEvent.layout.width)}
          >
            <Text bold size={16}>
              {label}
            </Text>
            <View style={[styles.marker, isActive && styles.active]} />
          </Touchable>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, paddingHorizontal: fs(8), backgroundColor: palette.inchWorm },
  tab: { height: fs(45), alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: fs(8) },
  marker: {
    width: fs(45),
    height: fs(6),
    marginTop: fs(8),
    borderTopLeftRadius: fs(3),
    borderTopRightRadius: fs(3),
  },
  active: { backgroundColor: palette.black },
})
