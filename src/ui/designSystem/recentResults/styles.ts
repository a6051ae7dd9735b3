/*
 * Text defaults, column widths and the fade's style for the results table. The game column grows
 * into what the three fixed ones leave.
 */
import { StyleSheet, type ViewStyle } from 'react-native'

import { fs } from '../../responsiveSize'
import type { TextProps } from '../../text'

export const TEXT_PRIMARY: TextProps = { bold: true, size: 12, lineHeight: 16 }
/**
 * Differs from the primary text in colour alone, so the opponent's separator and name sit on one
 * line at one size.
 */
export const TEXT_SECONDARY: TextProps = { ...TEXT_PRIMARY, color: 'doveGray' }

/**
 * Sets no cross alignment, so the content begins at the column's left edge. The full height
 * centres it within the row.
 */
export const toTableColumns = (width: number): ViewStyle => ({
  width: fs(width),
  height: '100%',
  justifyContent: 'center',
})

/**
 * A worklet because an animated style calls it on the UI thread.
 */
export function toOpacity(value: number): ViewStyle {
  'worklet'
  return { opacity: value }
}

export const styles = StyleSheet.create({
  header: { marginBottom: fs(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: fs(40),
    marginTop: fs(8),
    paddingHorizontal: fs(8),
  },
  game: { flex: 1 },
  score: toTableColumns(76),
  ats: toTableColumns(60),
  overUnder: toTableColumns(58),
  value: { flexDirection: 'row', alignItems: 'center' },
  spaced: { marginRight: fs(4) },
  empty: { paddingVertical: fs(16) },
})
