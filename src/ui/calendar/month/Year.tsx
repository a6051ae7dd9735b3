/*
 * Shows the twelve months of one year as a list that opens at the month of the screen's date, or
 * at January in another year. Since each month has the same fixed height, the opening offset is
 * plain arithmetic. Months appear as placeholders until their turn to render comes, and the hook
 * for focused months decides which of them count as seen.
 */
import { useRef, useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { useStartOffset } from '@/ui/controls/useStartOffset'
import { useRenderPriority, withRenderPriority } from '@/ui/hocs/renderPriority'

import type { GetEnabledDays } from '../types'
import { getMonthsOfTheYear } from './days'
import { Month, MonthPlaceholder } from './Month'
import { CALENDAR_HEIGHT, SLIDER_HEIGHT, SLIDER_WIDTH } from './sizes'
import { useFocusedMonths } from './useFocusedMonths'

type YearProps = {
  year: number
  /** The start of the screen's day on the phone's own clock. */
  date: number
  selectedDate: string
  getEnabledDays?: GetEnabledDays
  onPress: (day: string) => void
}

const STEP = 500

/**
 * The placeholder has a month's height, so the offsets hold before and after the swap.
 */
const PrioritizedMonth = withRenderPriority(Month, MonthPlaceholder)

const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: CALENDAR_HEIGHT,
  offset: CALENDAR_HEIGHT * index,
})

const toKey = (month: number) => `Month #${month}`

/** One page of the year slider: its months, from the screen's own one on. */
export function Year({ year, date, selectedDate, getEnabledDays, onPress }: YearProps) {
  // Computed on mount alone: another year needs a newly mounted page, which the slider's key for
  // each year provides.
  const [months] = useState(() => getMonthsOfTheYear(year))
  const opened = new Date(date)
  const first = opened.getFullYear() === year ? opened.getMonth() : 0
  // The last months can't be scrolled to the top: the one before them shows as well.
  const offset = Math.min(first * CALENDAR_HEIGHT, months.length * CALENDAR_HEIGHT - SLIDER_HEIGHT)
  // With months 240 high and a list of 400, December would start at 2640 but the end stops it at
  // 2480, so November, index 10, is the first in view.
  const firstShown = Math.floor(offset / CALENDAR_HEIGHT)
  const list = useRef<FlatList<number>>(null)
  const start = useStartOffset({ list, count: months.length, offset })
  const { progress } = useRenderPriority(months, () => first, STEP)
  const { getWasFocused, onViewableItemsChanged } = useFocusedMonths()

  // The list redraws its rows when its own props change, so the values that renderItem reads from
  // outside have to stand in extraData.
  return (
    <FlatList
      {...start}
      ref={list}
      style={styles.list}
      data={months}
      extraData={[progress, selectedDate, getWasFocused]}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyExtractor={toKey}
      getItemLayout={getItemLayout}
      onViewableItemsChanged={onViewableItemsChanged}
      renderItem={({ item, index }) => (
        <PrioritizedMonth
          isReadyToRender={Boolean(progress[index])}
          month={item}
          selectedDate={selectedDate}
          isFocused={getWasFocused(item, index >= firstShown && index <= first + 1)}
          getEnabledDays={getEnabledDays}
          onPress={onPress}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({ list: { width: SLIDER_WIDTH, height: SLIDER_HEIGHT } })
