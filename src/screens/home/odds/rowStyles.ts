import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

/** What a game's row and its placeholder have in common, so that nothing moves when the game arrives. */
export const rowStyles = StyleSheet.create({
  row: {
    width: '100%',
    paddingHorizontal: fs(16),
    paddingVertical: fs(8),
    borderBottomWidth: 1,
    borderColor: palette.silver,
    backgroundColor: palette.white,
  },
  last: { borderColor: palette.white },
  firstLine: { height: fs(24), flexDirection: 'row', alignItems: 'center' },
  participant: { height: fs(40), flexDirection: 'row', alignItems: 'center' },
})
