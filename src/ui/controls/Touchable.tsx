import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'

export type TouchableProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> }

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
