/*
 * Draws one month of the year list, a bar with its name above the grid of its days. The hook
 * supplies the days that can be chosen, and a press on one goes straight up to the owner of the
 * choice.
 */
import { StyleSheet, View } from 'react-native'

import { formatInZone } from '@/platform/zonedDates'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

import type { GetEnabledDays } from '../types'
import { isDaysOutMonth } from './days'
import { MonthGrid } from './MonthGrid'
import { CALENDAR_HEIGHT } from './sizes'
import { useEnabledDays } from './useEnabledDays'

type MonthProps = {
  /**
   * The first moment of the month on the phone's clock.
   */
  month: number
  /**
   * The chosen day as "YYYY-MM-DD", which may lie in another month.
   */
  selectedDate: string
  isFocused: boolean
  getEnabledDays?: GetEnabledDays
  onPress: (day: string) => void
}

export function Month({ month, selectedDate, isFocused, getEnabledDays, onPress }: MonthProps) {
  const enabledDays = useEnabledDays({ month, isFocused, getEnabledDays })
  // A choice in another month changes nothing that this one draws.
  const ownDate = isDaysOutMonth(selectedDate, month) ? undefined : selectedDate
  return (
    <View style={styles.month}>
      <View style={styles.bar}>
        <Text size={14}>{formatInZone(month, 'MMMM').toUpperCase()}</Text>
      </View>
      <MonthGrid month={month} enabledDays={enabledDays} selectedDate={ownDate} onPress={onPress} />
    </View>
  )
}

/**
 * As high as a real month, since the list computes its offsets from that height and would jump if
 * the swap changed it.
 */
export const MonthPlaceholder = () => <View style={styles.month} />

const styles = StyleSheet.create({
  month: { height: CALENDAR_HEIGHT, backgroundColor: palette.white },
  bar: { height: fs(32), alignItems: 'center', justifyContent: 'center', backgroundColor: palette.seaShell },
})
