/*
 * Lays out how a betting line moved as a table: an opener title and its columns in grey, a fading
 * band, a subtitle, then one row for each movement. All rows go through the same cell renderer
 * with the same widths, which is what keeps the columns aligned from the header down to the last
 * movement.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { opacityColor, palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text, type TextProps } from '../text'

type CellTexts = readonly (string | null | undefined)[]

type LineMovementProps = {
  header: { title: CellTexts; columns: CellTexts; subTitle: CellTexts }
  /**
   * Each inner list is one row, and its cells should follow the order of the header's. The first
   * row gets no rule above it, as it comes right after the subtitle.
   */
  data: readonly CellTexts[]
  style?: StyleProp<ViewStyle>
}

/**
 * The const assertion keeps the colours a tuple of fixed length instead of a loose array.
 */
export const GRADIENT = [opacityColor('gray', 0.3), opacityColor('gray', 0.05), opacityColor('gray', 0)] as const

// Pairs of players have long names.
const TITLE: TextProps = { bold: true, size: 16, numberOfLines: 1, adjustsFontSizeToFit: true }
const OPENER_TITLE: TextProps = { ...TITLE, color: 'dustyGray' }
const OPENER: TextProps = { size: 14, color: 'dustyGray' }
const MOVEMENT: TextProps = { size: 14 }

/** The opening line, then each movement. The page that holds the table scrolls it. */
export function LineMovement({ header, data, style }: LineMovementProps) {
  return (
    <View style={style}>
      <Cells cells={header.title} text={OPENER_TITLE} style={styles.opener} />
      <Cells cells={header.columns} text={OPENER} style={styles.opener} />
      <LinearGradient colors={GRADIENT} style={styles.band} />
      <Cells cells={header.subTitle} text={TITLE} style={styles.row} />
      {data.map((cells, index) => (
        <Cells
          key={`Movement #${index}`}
          cells={cells}
          text={MOVEMENT}
          style={index > 0 ? styles.ruledRow : styles.row}
        />
      ))}
    </View>
  )
}

/**
 * The first cell is right-aligned and wider, the others are centred. With a basis of 0 the widths
 * depend on the grow factors and not on the text: three cells share the free width as 5, 4 and 4
 * parts of 13, until a minimum or maximum applies. Keys include the index, so equal or empty cells
 * in one row don't collide.
 */
function Cells({ cells, text, style }: { cells: CellTexts; text: TextProps; style: ViewStyle }) {
  return (
    <View style={style}>
      {cells.map((cell, index) => (
        <Text
          key={`${cell}-${index}`}
          {...text}
          align={index === 0 ? 'right' : 'center'}
          style={index === 0 ? styles.first : styles.other}
        >
          {cell}
        </Text>
      ))}
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: fs(4) }

/**
 * A ruled row is one point higher than a plain one to make up for its top border, so the contents
 * of both get the same 40.
 */
const styles = StyleSheet.create({
  opener: { ...row, minHeight: fs(25) },
  row: { ...row, minHeight: fs(40) },
  ruledRow: { ...row, minHeight: fs(41), borderTopWidth: fs(1), borderTopColor: palette.seaShell },
  band: { height: fs(10), marginTop: fs(10) },
  // Room for a date with its time.
  first: { flexGrow: 5, flexShrink: 1, flexBasis: 0, minWidth: fs(100), maxWidth: fs(125) },
  other: { flexGrow: 4, flexShrink: 1, flexBasis: 0, maxWidth: fs(100) },
})
