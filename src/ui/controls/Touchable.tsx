import type { ComponentProps } from 'react'
import { Pressable, StyleSheet, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native'
import { FINGER_STAYS } from '@/platform/fingerStays'

export type TouchableProps = Omit<ComponentProps<typeof Pressable>, 'style'> & { style?: StyleProp<ViewStyle> }

let latest: { target: unknown; time: number } | undefined

function isSecondTap({ currentTarget: target }: GestureResponderEvent): boolean {
  const time = performance.now()
  const isSecond = latest?.target === target && time - latest.time < FINGER_STAYS
  if (!isSecond) latest = { target, time }
  return isSecond
}

/**
 * A button of any content that dims while pressed. The innermost one under the finger takes the press. For one that tells
 * by `aria-expanded` what it unfolds, a double tap is one: the second would fold it up again.
 */
export function Touchable({ testID, style, onPress, ...others }: TouchableProps) {
  const unfolds = others['aria-expanded'] !== undefined
  return (
    <Pressable
      role="button"
      testID={testID}
      accessibilityLabel={testID}
      {...others}
      onPress={unfolds ? (event) => isSecondTap(event) || onPress?.(event) : onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } })
