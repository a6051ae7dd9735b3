/*
 * Builds the gauge's styles from one number, its full width; the visible height is half of that.
 * The track clips discs that are twice as high as itself, and the needle's box and picture share
 * one proportion so that they stay concentric.
 */
import { Dimensions, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { palette } from '../../palette'

export const OUTER_CIRCLE_BG = palette.mercury

export const { width } = Dimensions.get('window')

/**
 * Shares of the gauge's width. At 200 the needle's box is 70 wide and the inner disc 120, which
 * leaves a band 40 wide on either side.
 */
const NEEDLE_SHARE = 0.35
const INNER_SHARE = 0.6

/**
 * The size comes after the caller's style and therefore wins; the discs inside are placed by the
 * same number.
 */
export const toContainer = (size: number, style?: StyleProp<ViewStyle>): ViewStyle => ({
  ...StyleSheet.flatten(style),
  width: size,
  height: size / 2,
})

/**
 * Hides the lower half of the turned discs. The alignment sets the inner disc in the middle of the
 * base line; the half circles are placed absolutely.
 */
export const toOuterCircle = (size: number): ViewStyle => ({
  width: size,
  height: size / 2,
  borderTopLeftRadius: size / 2,
  borderTopRightRadius: size / 2,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'flex-end',
  backgroundColor: OUTER_CIRCLE_BG,
})

/**
 * The left half of the whole disc, turned about the disc's centre. A little larger than the track that clips it:
 * where the edges of two halves meet, the lower one would shine through.
 */
export const toHalfCircle = (size: number, degrees: number, color: string): ViewStyle => ({
  position: 'absolute',
  top: 0,
  left: 0,
  width: size / 2,
  height: size,
  borderTopLeftRadius: size / 2,
  borderBottomLeftRadius: size / 2,
  backgroundColor: color,
  transform: [{ translateX: size / 4 }, { rotate: `${degrees}deg` }, { scale: 1.02 }, { translateX: -size / 4 }],
})

/**
 * Runs within an animated style on the UI thread, hence the worklet directive.
 */
export function toSVGWrapper(size: number, rotation: number): ViewStyle {
  'worklet'
  // At size 200 the side is 70, left is 65 and bottom is -17.5, so the hub, at the box's centre,
  // sits 17.5 above the base line.
  const side = size * NEEDLE_SHARE
  return {
    position: 'absolute',
    zIndex: 2,
    left: (size - side) / 2,
    bottom: -side / 4,
    transform: [{ rotate: `${rotation}deg` }],
  }
}

export const toSVG = (size: number) => ({ width: size * NEEDLE_SHARE, height: size * NEEDLE_SHARE })

export const toInnerCircle = (size: number): ViewStyle => ({
  width: size * INNER_SHARE,
  height: (size / 2) * INNER_SHARE,
  borderTopLeftRadius: size / 2,
  borderTopRightRadius: size / 2,
  backgroundColor: palette.white,
})

/**
 * Gives 32 at the default width of 200 and 16 at 100.
 */
export const toLabelSize = (size: number) => (size * 32) / 200
