import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

/** The list takes heights that differ by less than a point for equal, and rows would drift over each other. */
const whole = (size: number) => Math.round(fs(size))

/** What a game's row and its placeholder have in common, so that nothing moves when the game arrives. */
export const rowStyles = StyleSheet.create({
  // Without a ground of its own: it would cover the line under the row before.
  row: {
    width: '100%',
    paddingHorizontal: fs(16),
    paddingVertical: whole(8),
    borderBottomWidth: 1,
    borderColor: palette.silver,
  },
  last: { borderColor: palette.white },
  firstLine: { height: whole(24), flexDirection: 'row', alignItems: 'center' },
  series: { height: whole(18) },
  participant: { height: whole(40), flexDirection: 'row', alignItems: 'center' },
})
