/*
 * Supplies the two-column layout shared by the price and history tables. TableHead is a TableRow
 * with text in both cells, so heads and rows line up.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { formatInZone } from '@/platform/zonedDates'
import type { Maybe } from 'corvane-data-formatter/wire'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

/**
 * A missing time, and 0 as well, shows as a dash instead of a date.
 */
export const formatLineTime = (tim: Maybe<number>, timezone: string): string =>
  tim ? formatInZone(Number(tim), 'MM/DD hh:mm a', timezone) : '-'

type TableRowProps = { first: ReactNode; second: ReactNode; style?: StyleProp<ViewStyle> }

/** Two cells; the second holds the price. */
export const TableRow = ({ first, second, style }: TableRowProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.first}>{first}</View>
    <View style={styles.second}>{second}</View>
  </View>
)

type TableHeadProps = { title: string; name?: string; color?: ColorName; style?: StyleProp<ViewStyle> }

/**
 * The head's automatic height overrides the fixed one of the row, and the caller's style comes
 * after both.
 */
export const TableHead = ({ title, name, color, style }: TableHeadProps) => (
  <TableRow
    style={[styles.head, style]}
    first={
      <Text bold size={16} color={color}>
        {title}
      </Text>
    }
    second={
      <Text bold size={16} color={color} numberOfLines={1}>
        {name}
      </Text>
    }
  />
)

/**
 * The first cell takes the space the second leaves. The second's minimum width keeps the prices in
 * one column even when they are short.
 */
export const styles = StyleSheet.create({
  row: { height: fs(48), flexDirection: 'row', alignItems: 'center', paddingHorizontal: fs(16) },
  ruled: { borderBottomWidth: fs(1), borderBottomColor: palette.seaShell },
  head: { height: 'auto' },
  first: { flex: 1, alignItems: 'flex-start' },
  price: { width: 'auto', minWidth: fs(84), paddingHorizontal: fs(8) },
  second: { minWidth: fs(115), alignItems: 'center' },
})
