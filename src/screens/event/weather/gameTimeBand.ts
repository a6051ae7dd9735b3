import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

export const ROW_HEIGHT = fs(40)
export const BAND_WIDTH = fs(24)

/** How many rows belong to the game. A forecast that ends with the game's first hour has no last one. */
export function countGameHours(start: number | null, end: number | null): number {
  if (start === null) return 0
  return end === null || end < start ? 1 : end - start + 1
}

export function getGameTime(count: number): string {
  if (count === 0) return ''
  return count <= 2 ? 'GT' : 'GAME TIME'
}

/** Laid out flat and then turned to stand beside its rows, so that its text reads upwards. */
export function toRotation(count: number, start: number) {
  const length = count * ROW_HEIGHT
  const shift = (length - BAND_WIDTH) / 2
  const translateY = shift + start * ROW_HEIGHT
  return [styles.band, { width: length, transform: [{ translateX: -shift }, { translateY }, { rotate: '270deg' }] }]
}

const styles = StyleSheet.create({
  band: {
    height: BAND_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: fs(12),
    borderBottomRightRadius: fs(12),
    backgroundColor: palette.inchWorm,
  },
})
