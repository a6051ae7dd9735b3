/*
 * Holds the sheet's fixed styles and the worklet that places its panel.
 */
import { StyleSheet, type ViewStyle } from 'react-native'
import { interpolate } from 'react-native-reanimated'

import { opacityColor, palette } from '../../palette'
import { fs } from '../../responsiveSize'
import { HIDDEN, LIFTED, SHOWN } from './useAnimation'

/** The panel's place: below the screen, on its edge, or above the keyboard. Unseen until its height is known. */
export function toModal(animation: number, height: number, keyboardOffset: number): ViewStyle {
  'worklet'
  // With height 400 and keyboard offset 250, progress 0 puts the panel 400 below its resting
  // place, 0.5 puts it 200 below, and 2 raises it by 250.
  const lift = interpolate(animation, [HIDDEN, SHOWN, LIFTED], [-height, 0, keyboardOffset])
  // At height 0 no `height` is set, so the content takes its natural size and can be measured.
  return height > 0 ? { height, opacity: 1, transform: [{ translateY: -lift }] } : { opacity: 0 }
}

export const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: opacityColor('black', 0.75) },
  fill: { flex: 1 },
  panel: {
    position: 'absolute',
    bottom: 0,
    zIndex: 2,
    width: '100%',
    overflow: 'hidden',
    backgroundColor: palette.white,
    borderTopLeftRadius: fs(8),
    borderTopRightRadius: fs(8),
  },
  handle: { width: '100%', alignItems: 'center', paddingVertical: fs(8) },
  bar: { width: fs(64), height: fs(4), borderRadius: fs(2), backgroundColor: palette.silver },
})
