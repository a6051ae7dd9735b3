/*
 * Shows a horizontally scrolling row of tabs and brings the active one to the middle. Layout
 * events report the width of the strip and of each tab; once all are known, the offset is worked
 * out during render and an effect scrolls to it. The parent owns the active key and hears of
 * presses through `onPress`.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { ScrollView, type ScrollViewInstance, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '@/ui/controls/Touchable'
import { concatIds, TAB } from '@/ui/testIds'

type Strip = { widths: number[]; index: number; stripWidth: number; gap: number; padding: number }

/** How far a strip scrolls for the middle of one entry to stand in its middle; the strip's own limits apply. */
function toCentreOffset({ widths, index, stripWidth, gap, padding }: Strip) {
  // Widths 80, 100 and 60 with a gap of 8 put 196 before index 2. With a strip of 300 and a
  // padding of 16, the offset is 196 + 30 - 134 = 92.
  const before = widths.slice(0, index).reduce((sum, width) => sum + width + gap, 0)
  return before + widths[index] / 2 - (stripWidth / 2 - padding)
}

type TabStripProps<Entry> = {
  entries: readonly Entry[]
  activeKey?: string
  onPress: (entry: Entry) => void
  /** Between the entries, and before the first and after the last one. */
  gap?: number
  padding?: number
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  toTabStyle: (isActive: boolean) => StyleProp<ViewStyle>
  renderTab: (label: string, isActive: boolean) => ReactNode
}

/** A row of tabs that keeps the active one in its middle. */
export function TabStrip<Entry extends { key: string; label: string }>(props: TabStripProps<Entry>) {
  const { entries, activeKey, onPress, gap = 0, padding = 0, style, contentStyle, toTabStyle, renderTab } = props
  const strip = useRef<ScrollViewInstance>(null)
  const [stripWidth, setStripWidth] = useState(0)
  // Held by key rather than by position, so widths stay right when entries are reordered.
  const [widthByKey, setWidthByKey] = useState<Record<string, number>>({})

  const widths = entries.map(({ key }) => widthByKey[key])
  const index = entries.findIndex(({ key }) => key === activeKey)
  // An unmeasured tab, or an active key that matches no entry, leaves the strip where it is.
  const isMeasured = stripWidth > 0 && index >= 0 && widths.every(Boolean)
  const centre = isMeasured ? toCentreOffset({ widths, index, stripWidth, gap, padding }) : undefined

  useEffect(() => {
    // Early tabs give a negative offset, which is raised to 0. The effect depends on a plain
    // number, so renders that leave it unchanged do not scroll.
    if (centre !== undefined) strip.current?.scrollTo({ x: Math.max(0, centre), animated: true })
  }, [centre])

  // Returning the held object for an unchanged width avoids a needless update, and the updater
  // form keeps widths that several tabs report together.
  const keepWidth = (key: string, width: number) =>
    setWidthByKey((held) => (held[key] === width ? held : { ...held, [key]: width }))

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={[contentStyle, { gap, paddingHorizontal: padding }]}
      onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
    >
      {entries.map((entry) => {
        const isActive = entry.key === activeKey
        return (
          <Touchable
            key={entry.key}
            role="tab"
            aria-selected={isActive}
            testID={concatIds(TAB, entry.label)}
            disabled={isActive}
            style={toTabStyle(isActive)}
            onPress={() => onPress(entry)}
            onLayout={({ nativeEvent }) => keepWidth(entry.key, nativeEvent.layout.width)}
          >
            {renderTab(entry.label, isActive)}
          </Touchable>
        )
      })}
    </ScrollView>
  )
}
