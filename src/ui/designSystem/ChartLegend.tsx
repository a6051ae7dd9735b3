/*
 * Draws a chart's legend as centred, wrapping pairs of a dot and a label. Looks are layered:
 * built-in defaults first, then the style shared by all items, then the item's own.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

/** A dot's style may also hold its diameter, in design points. */
type SymbolStyle = ViewStyle & { size?: number }

/**
 * The label's text also serves as the React key, so it must be unique within one legend.
 */
type LegendItem = { label: { text: string; style?: StyleProp<TextStyle> }; symbol?: { style?: SymbolStyle } }

type ChartLegendProps = {
  data?: readonly LegendItem[]
  columnGap?: number
  rowGap?: number
  /**
   * Zero counts as none given here too and yields the default of 3.
   */
  symbolSpacer?: number
  labelStyle?: StyleProp<TextStyle>
  symbolStyle?: SymbolStyle
}

/**
 * The diameter is split off from both styles because it is no view style. A shared size of 10 and
 * no own size give a dot of fs(10) with half of that as its radius. A width set in a style changes
 * the width alone, since the radius comes from the diameter.
 */
function toSymbol(spacer: number, shared: SymbolStyle = {}, own: SymbolStyle = {}): ViewStyle {
  const { size: sharedSize, ...sharedStyle } = shared
  const { size: ownSize, ...ownStyle } = own
  const side = fs(ownSize ?? sharedSize ?? 12)
  return {
    width: side,
    height: side,
    borderRadius: side / 2,
    marginRight: fs(spacer),
    backgroundColor: palette.silver,
    ...sharedStyle,
    ...ownStyle,
  }
}

export function ChartLegend({ data, columnGap, rowGap, symbolSpacer, labelStyle, symbolStyle }: ChartLegendProps) {
  if (!data?.length) return null
  // A gap of zero counts as none given.
  const gaps = { columnGap: fs(columnGap || 10), rowGap: fs(rowGap || 10) }
  return (
    <View style={[styles.legend, gaps]}>
      {data.map(({ label, symbol }) => (
        <View key={label.text} style={styles.item}>
          <View style={toSymbol(symbolSpacer || 3, symbolStyle, symbol?.style)} />
          <Text size={13} color="capeCode" style={[labelStyle, label.style]}>
            {label.text}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  item: { flexDirection: 'row', alignItems: 'center' },
})
