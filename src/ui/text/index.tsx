/*
 * Turns typography props into a shared look and hands the rest to the platform's text element,
 * with the caller's own style last so that it wins.
 */
import type { TextProps as PlatformTextProps } from 'react-native'

import { PlatformText } from './PlatformText'
import { toLook, type Typography } from './style'

export type TextProps = Omit<PlatformTextProps, keyof Typography> & Typography

/** The app's one text element. Sizes follow the window, never the phone's own font setting. */
export function Text(props: TextProps) {
  // Typography is taken out here so that it doesn't reach PlatformText, whose web version treats a
  // prop it doesn't list as a reason for the heavier element.
  const {
    bold,
    bolder,
    light,
    thin,
    italic,
    size,
    color,
    align,
    family,
    spacing,
    lineHeight,
    textTransform,
    style,
    testID,
    ...others
  } = props
  const look = toLook(props)
  return (
    <PlatformText
      testID={testID}
      accessibilityLabel={testID}
      allowFontScaling={false}
      {...others}
      style={style ? [look, style] : look}
    />
  )
}

export default Text
export { default as toStyle, FONT_LATO, type Typography } from './style'
