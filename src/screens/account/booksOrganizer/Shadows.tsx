/*
 * Lays out one numbered pill for each book in wrapping rows of equal cells, as a layer beneath the
 * grid. The cell height, pill height and pill width come from gridSizes, which the drawn books use
 * too, so number and book line up as long as both read the same values. The layer is positioned
 * absolutely and adds no height of its own.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { opacityColor, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { CELL_HEIGHT, PILL_HEIGHT, SIZES, type Columns } from './gridSizes'

const GRADIENT = {
  colors: [palette.silver, palette.mercury, palette.white],
  locations: [0, 0.9, 1],
  start: { x: 0, y: 0.25 },
  end: { x: 1, y: 1 },
} as const

/** The numbered places under the books; a lifted book uncovers its own. */
export function Shadows({ count, columns }: { count: number; columns: Columns }) {
  return (
    <View style={styles.places}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.cell, { width: `${100 / columns}%` }]}>
          <LinearGradient {...GRADIENT} style={[styles.place, { width: SIZES[columns].pill }]}>
            <View style={styles.inner}>
              <Text bold size={16}>
                {index + 1}
              </Text>
            </View>
          </LinearGradient>
        </View>
      ))}
    </View>
  )
}

/**
 * The inner view starts 3 below the pill's top and is 2 shorter, so it runs 1 past the bottom,
 * where overflow cuts it off.
 */
const styles = StyleSheet.create({
  places: { ...StyleSheet.absoluteFill, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  cell: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  place: { height: PILL_HEIGHT, alignItems: 'center', borderRadius: fs(24), overflow: 'hidden' },
  inner: {
    width: '99%',
    height: PILL_HEIGHT - 2,
    marginTop: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(24),
    backgroundColor: opacityColor('gallery', 0.8),
  },
})
