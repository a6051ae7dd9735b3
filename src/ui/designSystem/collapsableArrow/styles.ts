/*
 * Computes the arrow's box and its rotation; the rotation is a worklet, so it can run on the UI
 * thread.
 */
import type { ViewStyle } from 'react-native'

import { palette } from '../../palette'
import { fs } from '../../responsiveSize'

export const toBox = (size: number, border: number): ViewStyle => ({
  width: fs(size),
  height: fs(size),
  borderRadius: fs(4),
  borderWidth: fs(border),
  borderColor: palette.azureRadiance,
  alignItems: 'center',
  justifyContent: 'center',
})

/** Half a turn, over the left side or over the right. */
export function toArrow(progress: number, rotationSide: string): ViewStyle {
  'worklet'
  // Halfway, at 0.5, left gives 90deg and right -90deg; both end upside down.
  return { transform: [{ rotate: `${progress * (rotationSide === 'left' ? 180 : -180)}deg` }] }
}
