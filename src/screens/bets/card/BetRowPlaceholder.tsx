/*
 * Draws grey bars in the same columns and at the same height as a real bet row, so that nothing
 * jumps when the event arrives.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { columns } from './columns'
import { HEIGHTS } from './sizes'

/**
 * Numbers are scaled by `fs`, while a percentage passes unchanged. The radius is half the height,
 * which rounds the ends fully: a height of 14 gives `fs(7)`. The margin applies above and below.
 */
export const toPlaceholder = (width: number | `${number}%`, height: number, margin = 0): ViewStyle => ({
  width: typeof width === 'number' ? fs(width) : width,
  height: fs(height),
  marginVertical: fs(margin),
  borderRadius: fs(height / 2),
  backgroundColor: palette.mercury,
})

export const BetRowPlaceholder = () => (
  <View style={[columns.row, styles.row]} testID="betRowPlaceholder">
    <View style={columns.left}>
      <View style={styles.name} />
      <View style={styles.matchup} />
    </View>
    <View style={columns.middle}>
      <View style={styles.line} />
      <View style={styles.sportsbook} />
    </View>
    <View style={columns.right}>
      <View style={styles.profit} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { height: HEIGHTS.bet },
  name: toPlaceholder(80, 14, 2),
  matchup: toPlaceholder(100, 12, 2),
  line: toPlaceholder(60, 14, 2),
  sportsbook: toPlaceholder(50, 12, 2),
  profit: toPlaceholder(40, 14),
})
