/*
 * Lays out a header and any number of rows as a table of flexible columns. The header and the body
 * rows go through the same row component with the same column shares, which is what keeps the
 * columns aligned. When there are no rows, a message stands under the header instead.
 */
import { isValidElement, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

/** A cell that is an element is drawn as it is. */
type Cells = readonly ReactNode[]

type MatchupTableProps = {
  headers: Cells
  /**
   * Null, undefined and an empty array are treated alike: the header stays and the empty message
   * appears.
   */
  rows?: readonly Cells[] | null
  /** How many parts of the width each column takes. */
  flexValues: readonly number[]
  headerTextStyle?: StyleProp<TextStyle>
  rowTextStyle?: StyleProp<TextStyle>
  /**
   * Goes to body rows only and is applied after their top margin, so it can replace that margin.
   */
  rowStyle?: StyleProp<ViewStyle>
  emptyText?: string
  emptyMessageStyle?: StyleProp<TextStyle>
}

export function MatchupTable({
  headers,
  rows,
  flexValues,
  headerTextStyle,
  rowTextStyle,
  rowStyle,
  emptyText,
  emptyMessageStyle,
}: MatchupTableProps) {
  // Rows are keyed by position, so a cell element that holds state keeps it by place and not by
  // content when the rows are reordered.
  return (
    <View style={styles.table}>
      <TableRow cells={headers} flexValues={flexValues} size={14} textStyle={headerTextStyle} style={styles.header} />
      {rows?.map((cells, index) => (
        <TableRow
          key={index}
          cells={cells}
          flexValues={flexValues}
          size={13}
          textStyle={rowTextStyle}
          style={[styles.row, rowStyle]}
        />
      ))}
      {!rows?.length && (
        <Text size={13} align="center" style={[styles.empty, emptyMessageStyle]}>
          {emptyText}
        </Text>
      )}
    </View>
  )
}

type TableRowProps = {
  cells: Cells
  flexValues: readonly number[]
  size: number
  textStyle?: StyleProp<TextStyle>
  style: StyleProp<ViewStyle>
}

/**
 * Each cell gets the share at its own index: shares of 2, 1 and 1 give the first column half of
 * the width. A cell without a share gets no flex, so flexValues needs as many entries as there are
 * cells. Text and numbers take the row's size and textStyle, while an element must bring its own
 * styling. An empty cell still takes up its column.
 */
function TableRow({ cells, flexValues, size, textStyle, style }: TableRowProps) {
  return (
    <View style={[styles.cells, style]}>
      {cells.map((cell, index) => (
        <View key={index} style={{ flex: flexValues[index] }}>
          {isValidElement(cell) ? (
            cell
          ) : (
            <Text size={size} style={textStyle}>
              {cell}
            </Text>
          )}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  table: { marginTop: fs(25) },
  cells: { flexDirection: 'row', alignItems: 'center' },
  header: { paddingBottom: fs(6), borderBottomWidth: fs(1), borderBottomColor: palette.silver },
  row: { marginTop: fs(8) },
  empty: { marginTop: fs(12) },
})
