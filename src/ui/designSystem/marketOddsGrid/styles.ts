/*
 * Measures and colours for an odds table with a head row, a highlighted row and rows for books.
 * Lengths go through fs, so the parts scale together; the rule alone takes its width as a share of
 * its parent.
 */
import { StyleSheet, type ViewStyle } from 'react-native'

import { opacityColor, palette } from '../../palette'
import { fs } from '../../responsiveSize'
import { softShadow } from '../softShadow'

/**
 * The width a column asks for. The column style may shrink, so a laid-out column can end up
 * narrower than this.
 */
export const COLUMN_WIDTH = fs(78)

/** The shadow under the head row. */
export const GRADIENT = [opacityColor('gray', 0.4), opacityColor('gray', 0.2), opacityColor('gray', 0.1)] as const

/**
 * Spread first into head, best and book, so that a key set after it there wins over the one here.
 */
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: fs(12),
}

export const styles = StyleSheet.create({
  box: {
    borderWidth: fs(1),
    borderColor: palette.mercury,
    borderRadius: fs(12),
    backgroundColor: palette.white,
    ...softShadow,
  },
  head: { ...row, height: fs(46) },
  gradient: { height: fs(12) },
  best: { ...row, paddingVertical: fs(12), marginBottom: fs(12), backgroundColor: palette.hawkesBlue },
  book: { ...row, height: fs(60) },
  rule: { alignSelf: 'center', width: '95%', height: fs(1), backgroundColor: palette.alto },
  first: { width: fs(60), alignItems: 'center' },
  // Three columns are more than small phones have room for.
  columns: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: fs(10) },
  column: { width: COLUMN_WIDTH, flexShrink: 1 },
  logo: { width: fs(60), height: fs(24) },
})
