/*
 * Holds the styles of the delete screen and the curve that turns the progress of its fade into an
 * opacity.
 */
import { StyleSheet } from 'react-native'
import { interpolate } from 'react-native-reanimated'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

/** Away by the middle of the fade, back at its end. */
export function toBody(fade: number) {
  'worklet'
  // The opacity stays 0 from 0.4 to 0.6, so the content can change at 0.5 even if the timer fires
  // a little early or late. At 0.2 and at 0.8 it is 0.5.
  return { opacity: interpolate(fade, [0, 0.4, 0.6, 1], [1, 0, 0, 1]) }
}

/**
 * The radii below are half of these sizes, which makes circles.
 */
const PHOTO = fs(128)
const BADGE = fs(32)

export const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', paddingVertical: fs(24) },
  container: {
    width: '100%',
    maxWidth: fs(320),
    alignSelf: 'center',
    alignItems: 'center',
    gap: fs(20),
    padding: fs(24),
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2, backgroundColor: palette.mercury },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    borderWidth: 2,
    borderColor: palette.white,
    backgroundColor: palette.alizarinCrimson,
  },
  buttons: { width: '100%', gap: fs(12) },
  error: { minHeight: fs(36) },
})
