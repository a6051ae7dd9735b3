import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

export const tabContainerStyles = StyleSheet.create({
  content: { paddingBottom: fs(24), paddingHorizontal: fs(16) },
  loading: { marginTop: '50%' },
})

/** What a page that scrolls as a whole gives to `ScrollTab`. */
export const toContainer = (style: StyleProp<ViewStyle>): ViewStyle =>
  Object.assign({}, tabContainerStyles.content, StyleSheet.flatten(style))

/** The content begins below the screen's headers and fills the page, however little it is. */
export function toContentStyle(style: StyleProp<ViewStyle>): ViewStyle {
  const { paddingTop = 0, ...given } = StyleSheet.flatten(style) ?? {}
  return {
    minHeight: '100%',
    alignItems: 'center',
    paddingBottom: fs(16),
    backgroundColor: palette.white,
    ...given,
    paddingTop: Number(paddingTop) + fs(16),
  }
}
