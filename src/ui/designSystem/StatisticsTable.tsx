/*
 * Compares two sides statistic by statistic, with a value at each edge, the title between them
 * and, where shares are given, a pair of bars below. A row can carry further statistics, drawn
 * under it in smaller grey text by the same comparison. Who is at home is set once on the row and
 * passed down to these, while the underdog flags belong to each statistic.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text, type TextProps } from '../text'

type Value = string | number | null

type Statistic = {
  /**
   * Serves as the React key as well, so titles must be unique within the table and within one
   * row's subData.
   */
  title: string
  leftValue?: Value
  rightValue?: Value
  /** Each side's share in percent. */
  percentage?: { left?: Value; right?: Value } | null
  isLeftUnderDog?: boolean
  isRightUnderDog?: boolean
}

type StatisticRow = Statistic & { leftIsHome?: boolean; rightIsHome?: boolean; subData?: readonly Statistic[] | null }

type StatisticsTableProps = { data: readonly StatisticRow[]; style?: StyleProp<ViewStyle> }

const MAIN: TextProps = { size: 14 }
const SUB: TextProps = { size: 12, color: 'dustyGray' }

/** One side's bar. Half a percent stays free, so that two equal sides don't touch. */
export function toBar(value: Value | undefined, isHome?: boolean, isUnderDog?: boolean): ViewStyle {
  // '54.6%' is read as 54.6, rounded to 55 and drawn as 54.5%. Two sides of 50 take 49.5% each and
  // leave 1% between them. A missing or empty value becomes NaN and zero becomes -0.5; neither is
  // above 0, so the bar gets no width.
  const share = Math.round(Number(String(value ?? '').replaceAll('%', '') || NaN)) - 0.5
  // The underdog's colour goes before the home colour, so a home side that is the underdog is not
  // green.
  const color = isUnderDog ? 'mercury' : isHome ? 'pistachio' : 'black'
  return { height: fs(3), width: share > 0 ? `${share}%` : 0, backgroundColor: palette[color] }
}

/** Compares two teams, one statistic a row. */
export const StatisticsTable = memo(function StatisticsTable({ data, style }: StatisticsTableProps) {
  return (
    <View style={style}>
      {data.map((row) => (
        <TableRow key={row.title} {...row} />
      ))}
    </View>
  )
})

/**
 * Rows are memoised one by one, and their fields arrive as separate props. Texts and numbers
 * compare by value, but percentage and subData compare by reference, so new objects there redraw
 * the row.
 */
const TableRow = memo(function TableRow({ subData, leftIsHome, rightIsHome, ...statistic }: StatisticRow) {
  return (
    <View>
      <Comparison {...statistic} text={MAIN} leftIsHome={leftIsHome} rightIsHome={rightIsHome} />
      {subData?.map((sub) => (
        <Comparison key={sub.title} {...sub} text={SUB} leftIsHome={leftIsHome} rightIsHome={rightIsHome} />
      ))}
    </View>
  )
})

/**
 * Counted in characters: the 15 of "24-31-10 (15th)" are over the limit, while "24-31-10" with 8
 * keeps its full size.
 */
const LONG = 12

/** A record with its place, such as "24-31-10 (15th)", shrinks on small phones. Measuring every value would be slow. */
const toFit = (value: Value | undefined): Pick<TextProps, 'numberOfLines' | 'adjustsFontSizeToFit'> =>
  String(value ?? '').length > LONG ? { numberOfLines: 1, adjustsFontSizeToFit: true } : {}

type ComparisonProps = Statistic & Pick<StatisticRow, 'leftIsHome' | 'rightIsHome'> & { text: TextProps }

/**
 * Both values grow equally, which keeps the title in the middle however long either one is.
 * Without a percentage the bars are left out and the row is just its line of text.
 */
function Comparison({ text, title, leftValue, rightValue, percentage, ...sides }: ComparisonProps) {
  return (
    <>
      <View style={styles.line}>
        <Text {...text} {...toFit(leftValue)} style={styles.value}>
          {leftValue}
        </Text>
        <Text {...text} align="center">
          {title}
        </Text>
        <Text {...text} {...toFit(rightValue)} align="right" style={styles.value}>
          {rightValue}
        </Text>
      </View>
      {percentage && (
        <View style={styles.bars}>
          <View style={toBar(percentage.left, sides.leftIsHome, sides.isLeftUnderDog)} />
          <View style={toBar(percentage.right, sides.rightIsHome, sides.isRightUnderDog)} />
        </View>
      )}
    </>
  )
}

/**
 * The bars are pushed to opposite edges, so the space their widths leave free falls in the middle.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: fs(4), height: fs(24) },
  value: { flex: 1 },
  bars: { flexDirection: 'row', justifyContent: 'space-between' },
})
