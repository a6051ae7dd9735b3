import type { ComponentProps } from 'react'
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

export type TouchableProps = Omit<ComponentProps<typeof Pressable>, 'style'> & { style?: StyleProp<ViewStyle> }

/** A button of any content that dims while pressed. The innermost one under the finger takes the press. */
export function Touchable({ testID, style, ...others }: TouchableProps) {
  return (
    <Pressable
      role="button"
      testID={testID}
      accessibilityLabel={testID}
      {...others}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } })
