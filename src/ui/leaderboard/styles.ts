/*
 * Holds the measures and grounds shared by the boards, with lengths scaled by `fs`. Rows and
 * columns are built by functions because their colour and width vary; the fixed parts sit in one
 * style sheet.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { opacityColor, palette, type ColorName } from '../palette'
import { fs } from '../responsiveSize'

/** The colours of a rank's row; rank 0 is the header. */
export type ToRowStyle = (rank: number) => { text: ColorName; background: ColorName }

/**
 * Highlighting wins over any given background; with neither, the row has no ground of its own.
 */
export const toRow = (background?: ColorName, isHighlighted = false): ViewStyle => ({
  width: '100%',
  height: fs(48),
  flexDirection: 'row',
  alignItems: 'center',
  backgroundColor: isHighlighted ? palette.azureRadiance : background && palette[background],
})

/**
 * The extra style comes last and so overrides the centring, as `styles.first` does with
 * `flex-start`.
 */
export const toColumn = (flex: number, style?: StyleProp<ViewStyle>): StyleProp<ViewStyle> => [
  { flex, alignItems: 'center', justifyContent: 'center' },
  style,
]

/**
 * Hidden overflow makes the rounded corners clip the rows inside.
 */
export const toList = (hideBorder = false): ViewStyle => ({ overflow: 'hidden', borderRadius: hideBorder ? 0 : fs(8) })

/**
 * Repeated for five of the six stops, so only the top one is translucent.
 */
const ground = palette.codGray

/** The ground of the home screen's board, top to bottom. */
export const GRADIENT = [opacityColor('codGray', 0.8), ground, ground, ground, ground, ground] as const

/**
 * The radius of `start` is half its height, which gives it fully round ends.
 */
export const styles = StyleSheet.create({
  first: { flexDirection: 'row', justifyContent: 'flex-start', paddingLeft: fs(8) },
  rank: { flex: 1 },
  name: { flex: 6 },
  viewMore: { alignItems: 'center', padding: fs(16) },
  board: { width: '100%', alignItems: 'center', paddingVertical: fs(24), gap: fs(16) },
  list: { width: '100%' },
  pitch: { width: '90%' },
  start: {
    width: fs(180),
    height: fs(42),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(21),
    backgroundColor: palette.azureRadiance,
  },
  learn: { width: fs(180), height: fs(42), alignItems: 'center', justifyContent: 'center' },
})
