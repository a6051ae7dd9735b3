/*
 * Compares the statistics of two sides row by row. The settings and the sides are turned into
 * comparison items, and each item is drawn either as a plain row or as one with bars. Both kinds
 * share the same line of figure, label and figure; the row with bars adds a pair whose widths are
 * worked out from the two cells.
 */
import { memo } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { Maybe } from 'corvane-data-formatter/wire'
import type { StatisticSettingRow } from '@/rules'
import { PlainView } from '@/ui/kit/PlainView'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text, type TextProps } from '@/ui/text'
import { getBarWidths, toComparisons, type ComparedSide, type Comparison, type ComparisonCell } from './comparison'

type StatsContainerProps = { stats: readonly StatisticSettingRow[]; participants?: readonly ComparedSide[] }

/**
 * A constant outside the component, so that a missing list is the same array on each render.
 */
const NOBODY: readonly ComparedSide[] = []

/** Sets two sides' figures against each other, one row for each, many with a pair of bars. */
export const StatsContainer = memo(function StatsContainer({ stats, participants = NOBODY }: StatsContainerProps) {
  return (
    <View style={styles.list}>
      <StatisticsInfo items={toComparisons(stats, participants)} />
    </View>
  )
})

export const StatisticsInfo = ({ items }: { items: readonly Comparison[] }) =>
  items.map(({ shouldShowBar, first, second, ...row }, place) => {
    // The flag only picks the component and isn't passed on. The remaining fields reach either
    // kind of row unchanged.
    const Row = shouldShowBar ? PercentageBar : PlainRow
    return <Row key={place} {...row} firstParticipant={first} secondParticipant={second} />
  })

type RowProps = Omit<Comparison, 'first' | 'second' | 'shouldShowBar'> & {
  firstParticipant: ComparisonCell
  secondParticipant: ComparisonCell
}

/**
 * An empty or missing figure reads as '0', so neither side of a row is left blank.
 */
const toValue = ({ stat }: ComparisonCell) => stat || '0'

type LineProps = RowProps & { text: TextProps; firstColor?: ColorName; secondColor?: ColorName }

/**
 * The side colours come after the spread and so win over the text's own colour; a row that gives
 * none, as the plain one does, keeps that colour.
 */
const Line = ({ label, firstParticipant, secondParticipant, text, firstColor, secondColor }: LineProps) => (
  <PlainView style={styles.line}>
    <PlainView style={styles.value}>
      <Text {...text} color={firstColor ?? text.color}>
        {toValue(firstParticipant)}
      </Text>
    </PlainView>
    <PlainView style={styles.label}>
      <Text {...text} align="center">
        {label}
      </Text>
    </PlainView>
    <PlainView style={styles.value}>
      <Text {...text} align="right" color={secondColor ?? text.color}>
        {toValue(secondParticipant)}
      </Text>
    </PlainView>
  </PlainView>
)

const PLAIN: TextProps = { color: 'dustyGray' }

/**
 * memo compares the two cells by identity, so a render is skipped only when the same cell objects
 * are handed in again.
 */
const PlainRow = memo(function PlainRow(row: RowProps) {
  return (
    <PlainView style={styles.plainRow}>
      <Line {...row} text={PLAIN} />
    </PlainView>
  )
})

/**
 * The weaker mark wins: an underdog is grey even where a custom colour is set, and black is left
 * for a side with neither.
 */
export const toValueColor = (customColor: ColorName | undefined, isUnderDog: Maybe<boolean>): ColorName =>
  isUnderDog ? 'whiteGray' : (customColor ?? 'black')

export const PercentageBar = memo(function PercentageBar(row: RowProps) {
  const { classes, customColor, isLowerAdvantage, firstParticipant: first, secondParticipant: second } = row
  const [left, right] = getBarWidths(first, second, isLowerAdvantage)
  // The classes are keys of the style sheet below. marginTop and marginBottom are reached only
  // this way, so renaming them there would silently drop the spacing.
  return (
    <PlainView style={[styles.barRow, classes?.map((name) => styles[name])]}>
      <Line
        {...row}
        text={{ size: 13, color: customColor ?? 'black' }}
        firstColor={toValueColor(customColor, first.isUnderDog)}
        secondColor={toValueColor(customColor, second.isUnderDog)}
      />
      <PlainView style={styles.bars}>
        <Bar isHome={first.isHome} percentage={left} isUnderDog={first.isUnderDog} />
        <Bar isHome={second.isHome} percentage={right} isUnderDog={second.isUnderDog} />
      </PlainView>
    </PlainView>
  )
})

type BarProps = { isHome?: Maybe<boolean>; percentage: number; isUnderDog?: Maybe<boolean> }

export const Bar = ({ isHome, percentage, isUnderDog }: BarProps) => (
  <PlainView style={toBar(isHome, percentage, isUnderDog)} />
)

/** Some of a bar is always seen, and of the other one too. */
export function toBar(isHome: Maybe<boolean>, percentage: number, isUnderDog: Maybe<boolean>): ViewStyle[] {
  // Keeps the width between 5 and 95 percent. A pair of 0 and 100 becomes 5 and 95, which still
  // adds up to the full row.
  const width = Math.min(95, Math.max(5, percentage))
  // Being the underdog outranks being at home, so a home side that trails in this figure loses its
  // green ground.
  const ground = isUnderDog ? 'mercury' : isHome ? 'pistachio' : 'black'
  // The home bar has its white border on the left and the away bar on the right. With the away
  // side first the two borders meet and part the bars by fs(3).
  return [
    styles.bar,
    isHome ? styles.homeBar : styles.awayBar,
    { width: `${width}%`, backgroundColor: palette[ground] },
  ]
}

/**
 * The figures keep at least fs(80) each, and a long label is what gives way.
 */
const styles = StyleSheet.create({
  list: { width: '100%', marginTop: fs(20) },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { minWidth: fs(80) },
  label: { flexShrink: 1 },
  plainRow: { marginBottom: fs(6) },
  barRow: { marginBottom: fs(4) },
  marginTop: { marginTop: fs(30) },
  marginBottom: { marginBottom: fs(30) },
  // Letters such as g would stand on the bar.
  bars: { flexDirection: 'row', marginTop: fs(2) },
  bar: { minHeight: fs(3), borderColor: palette.white },
  homeBar: { borderLeftWidth: fs(1.5) },
  awayBar: { borderRightWidth: fs(1.5) },
})
