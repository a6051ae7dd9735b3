/*
 * Makes the parts of a table from one factory. The parts are plain views that differ in their own
 * style alone; they know nothing of each other, and the caller nests them and sets the widths of
 * the columns.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { softShadow } from './softShadow'

type PieceProps = { style?: StyleProp<ViewStyle>; children?: ReactNode }

/**
 * Call it at module level. Called during a render it would give a new component type each time,
 * and React would mount the content afresh.
 */
const createPiece = (ownStyle: ViewStyle) =>
  function TablePiece({ style, children }: PieceProps) {
    // The caller's style comes last and overrides the part's own.
    return <View style={[ownStyle, style]}>{children}</View>
  }

/**
 * In the header, elevation must follow softShadow: on Android the 7 then replaces the 4 that comes
 * with the shadow. The table clips its content to its rounded border.
 */
const styles = StyleSheet.create({
  table: {
    width: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: palette.mercury,
    borderRadius: fs(12),
  },
  header: {
    flexDirection: 'row',
    flexWrap: 'nowrap',
    alignItems: 'center',
    height: fs(46),
    paddingHorizontal: fs(8),
    marginBottom: fs(15),
    backgroundColor: palette.white,
    borderTopLeftRadius: fs(9),
    borderTopRightRadius: fs(9),
    ...softShadow,
    elevation: 7,
  },
  section: { paddingBottom: fs(22) },
  sectionHeader: { paddingHorizontal: fs(8), paddingBottom: fs(16), paddingTop: fs(3.5) },
  row: { paddingHorizontal: fs(12) },
})

export const Table = createPiece(styles.table)
export const Header = createPiece(styles.header)
export const Section = createPiece(styles.section)
export const SectionHeader = createPiece(styles.sectionHeader)
export const Row = createPiece(styles.row)
