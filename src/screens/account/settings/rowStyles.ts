import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

/** The rows of the settings: a glyph, a label, and at the right what is chosen. */
export const rowStyles = StyleSheet.create({
  row: { minHeight: fs(48), flexDirection: 'row', alignItems: 'center', gap: fs(12), paddingHorizontal: fs(20) },
  label: { flex: 1 },
  divided: { borderBottomWidth: 1, borderBottomColor: palette.gallery },
})
