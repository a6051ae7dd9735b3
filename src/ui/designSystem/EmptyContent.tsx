/*
 * Stacks an optional highlighted title and an optional subtitle in the centre. Each part is left
 * out when its text is missing or empty, so no coloured strip stands without words.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text, type TextProps } from '../text'

type EmptyContentProps = {
  title?: string
  subtitle?: string
  containerStyle?: StyleProp<ViewStyle>
  titleWrapperStyle?: StyleProp<ViewStyle>
  /**
   * Despite the name these are props of Text, not a style. They are spread after the defaults, so
   * { size: 16 } replaces the title's 20 and leaves it bolder.
   */
  titleTextStyle?: TextProps
  subtitleTextStyle?: TextProps
}

/** Tells that a tab has nothing to show. */
export function EmptyContent(props: EmptyContentProps) {
  const { title, subtitle, containerStyle, titleWrapperStyle, titleTextStyle, subtitleTextStyle } = props
  return (
    <View style={[styles.container, containerStyle]}>
      {title ? (
        <View style={[styles.title, titleWrapperStyle]}>
          <Text bolder size={20} {...titleTextStyle}>
            {title}
          </Text>
        </View>
      ) : null}
      {subtitle ? (
        <Text bold size={14} align="center" {...subtitleTextStyle}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', marginTop: fs(35), gap: fs(4) },
  title: { height: fs(35), justifyContent: 'center', paddingHorizontal: fs(10), backgroundColor: palette.inchWorm },
})
