/*
 * Lets the user pick a day and confirm it. A strip of year tabs and a slider of year pages share
 * one index, so the arrows, a tab or a swipe move both. The choice is kept here as a day's text,
 * above the pages, and so outlives a change of year. GO first closes the panel, and then hands the
 * day to the screen as a moment in the user's zone.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'

import { Paginator } from '@/ui/controls/Paginator'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { BUTTON, concatIds } from '@/ui/testIds'
import { Text } from '@/ui/text'

import { ArrowStrip } from '../ArrowStrip'
import { StripTab } from '../StripTab'
import type { ClosePanel, GetEnabledDays } from '../types'
import { toDate, toSelectedDate } from './days'
import { BUTTON_HEIGHT, SHOWN_YEARS, SLIDER_HEIGHT, SLIDER_WIDTH, TAB_WIDTH } from './sizes'
import { Year } from './Year'

export type MonthCalendarProps = {
  date: number
  years: number[]
  timezone?: string
  setDate?: (date: number) => void
  getEnabledDays?: GetEnabledDays
  onDropdownBlur: ClosePanel
  /** From 0, closed, to 1, open. */
  dropdownOpacity: SharedValue<number>
}

/**
 * The colors are spread evenly, so the two opaque ones at the end make the lowest fifth solid
 * white. The cast is needed because map returns a plain array, while the gradient asks for at
 * least two colors.
 */
const GRADIENT = [0.2, 0.4, 0.6, 0.8, 1, 1].map((alpha) => `rgba(255, 255, 255, ${alpha})`) as [
  string,
  string,
  ...string[],
]

const toKey = (year: number) => `Year #${year}`

/** Chooses a day: years as pages, each with its months. */
export function MonthCalendar(props: MonthCalendarProps) {
  const { date, years, timezone, setDate, getEnabledDays, onDropdownBlur, dropdownOpacity } = props
  const current = toSelectedDate(date, timezone)
  // For "2024-10-10" and the years 2023 and 2024 this is 1. A year that isn't in the list gives
  // -1, which becomes the first page.
  const [index, setIndex] = useState(() => Math.max(0, years.indexOf(Number(current.slice(0, 4)))))
  const [selectedDate, setSelectedDate] = useState(current)
  // A ref changes at once, while state would still hold its old value for a second press that
  // comes before the next drawing.
  const isDone = useRef(false)
  // The content stays invisible for the first quarter, while the panel is low, and is half visible
  // at 0.625.
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(dropdownOpacity.get(), [0, 0.25, 1], [0, 0, 1]) }))

  // Choosing the screen's own day again disables GO once more.
  const isUnchanged = selectedDate === current
  const go = async () => {
    // The panel takes half a second to close, long enough for a second press.
    if (isDone.current) return
    // Set before the wait, or a second press during it would pass the check above.
    isDone.current = true
    await onDropdownBlur()
    // In US/Eastern "2024-10-12" becomes 04:00 UTC of that day.
    setDate?.(toDate(selectedDate, timezone))
  }

  // Year pages other than the current one are blank views of the same width, so the months of a
  // single year are mounted. Year gets its date without the user's zone, because it reads the year
  // and month on the phone's clock.
  return (
    <Animated.View style={[styles.body, fade]}>
      <ArrowStrip index={index} count={years.length} setIndex={setIndex}>
        <Paginator
          scrollDisabled
          data={years}
          index={index}
          itemWidth={TAB_WIDTH}
          keyExtractor={toKey}
          // An iPhone would begin beyond the end.
          toInitialIndex={(selected) => Math.min(selected, years.length - SHOWN_YEARS)}
          style={styles.tabs}
          contentContainerStyle={years.length < SHOWN_YEARS && styles.fewTabs}
          renderItem={({ item, index: place }) => (
            <StripTab name={item} width={TAB_WIDTH} isSelected={place === index} onPress={() => setIndex(place)} />
          )}
        />
      </ArrowStrip>
      <View style={styles.slider}>
        <Paginator
          data={years}
          index={index}
          setIndex={setIndex}
          itemWidth={SLIDER_WIDTH}
          keyExtractor={toKey}
          renderItem={({ item, index: place }) =>
            place === index ? (
              <Year
                year={item}
                date={toDate(current)}
                selectedDate={selectedDate}
                getEnabledDays={getEnabledDays}
                onPress={setSelectedDate}
              />
            ) : (
              <View style={styles.page} />
            )
          }
        />
        <LinearGradient colors={GRADIENT} style={styles.fade} pointerEvents="none" />
      </View>
      <View style={styles.footer}>
        <Touchable
          testID={concatIds(BUTTON, 'go')}
          disabled={isUnchanged}
          style={[styles.button, isUnchanged && styles.disabled]}
          onPress={go}
        >
          <Text bold size={14} color="white">
            GO
          </Text>
        </Touchable>
      </View>
    </Animated.View>
  )
}

/**
 * The strip's width holds exactly three tabs; fewer are centered.
 */
const styles = StyleSheet.create({
  body: { flex: 1, width: SLIDER_WIDTH },
  tabs: { flexGrow: 0, maxWidth: wp(50) },
  fewTabs: { flexGrow: 1, justifyContent: 'center' },
  slider: { height: SLIDER_HEIGHT },
  page: { width: SLIDER_WIDTH },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: fs(16) },
  footer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: '75%',
    height: BUTTON_HEIGHT,
    borderRadius: fs(10),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.azureRadiance,
  },
  disabled: { opacity: 0.5 },
})
