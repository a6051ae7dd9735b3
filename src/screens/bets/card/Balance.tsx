/*
 * Shows the three summary figures of the bet card as equal white tiles in a row of fixed height.
 */
import { StyleSheet, View } from 'react-native'
import { material, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { BalanceFigure } from './cardSections'
import { HEIGHTS, PADDING_HORIZONTAL } from './sizes'

/**
 * Value and sub-value stay on one line and shrink to fit, so a long figure cannot break the fixed
 * height of the tile. The label is also part of the test id, as in "balance#ROI".
 */
function Floating({ label, value, subValue, color }: BalanceFigure & { label: string }) {
  return (
    <View style={styles.card} testID={`balance#${label}`}>
      <Text>{label}</Text>
      <Text size={14} color={color} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text>
      <Text color="dustyGray" numberOfLines={1} adjustsFontSizeToFit>
        {subValue}
      </Text>
    </View>
  )
}

export const Balance = ({ roi, record, profit }: Record<'roi' | 'record' | 'profit', BalanceFigure>) => (
  <View style={styles.row}>
    <Floating label="Record" {...record} />
    <Floating label="ROI" {...roi} />
    <Floating label="Profit" {...profit} />
  </View>
)

/**
 * Three tiles of 30.75% take 92.25% of the row inside its padding; `space-between` splits the
 * other 7.75% into two gaps.
 */
const styles = StyleSheet.create({
  row: {
    height: HEIGHTS.balance,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: PADDING_HORIZONTAL,
  },
  card: {
    width: '30.75%',
    height: fs(75),
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: fs(12),
    borderRadius: fs(16),
    backgroundColor: palette.white,
    ...material.shadow,
  },
})
