/*
 * Holds the column widths and row heights of the game log. Three columns have fixed widths and the
 * first grows into the rest, so widening one of them narrows the opponent's space. Past and
 * upcoming rows differ in height and tint but share their base.
 */
import { StyleSheet, type ViewStyle } from 'react-native'

import { palette } from '../../palette'
import { fs } from '../../responsiveSize'
import type { TextProps } from '../../text'

export const TEXT_PRIMARY: TextProps = { bold: true, size: 12 }

/** A column of a fixed width, as high as its row. */
export const toTableColumns = (width: number): ViewStyle => ({
  width: fs(width),
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
})

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
/**
 * Named so that the tinted cell of past games keeps the width of the head's cell.
 */
const statistic = toTableColumns(72)

/** Of a game that is over. */
export const ROW_HEIGHT = fs(44)

/**
 * historicalRow must take its height from ROW_HEIGHT: the table multiplies the same number to keep
 * room for rows not drawn yet, and a different height would make the content below jump.
 */
export const styles = StyleSheet.create({
  grow: { flex: 1 },
  corner: { width: fs(115) },
  sectionHeader: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  sectionButton: { width: fs(78) },
  upcomingRow: { ...row, height: fs(62), backgroundColor: palette.aliceBlue },
  historicalRow: { ...row, height: ROW_HEIGHT },
  statistic,
  historicalStatistic: { ...statistic, backgroundColor: palette.linkWater },
  result: toTableColumns(46),
  line: toTableColumns(78),
  logoBox: { height: fs(23), justifyContent: 'center' },
  logo: { width: fs(55), height: fs(21) },
})
