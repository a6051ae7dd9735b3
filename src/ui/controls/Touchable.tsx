import type { ComponentProps } from 'react'
import { Pressable, StyleSheet, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native'

export type TouchableProps = Omit<ComponentProps<typeof Pressable>, 'style'> & { style?: StyleProp<ViewStyle> }

/** Within this time and distance phones take two taps for a double one. */
const DOUBLE_TAP = 300
const SLOP = 40

let latest = { target: null as unknown, x: 0, y: 0, time: 0 }

/**
 * Hurried fingers tap twice. The second tap mustn't press what the first has brought under the finger, nor undo what it
 * has unfolded or marked. Busy phones tell of both late, so the time is that of the finger.
 */
function isMeant({ nativeEvent, currentTarget: target, timeStamp }: GestureResponderEvent, toggles: boolean): boolean {
  const { pageX: x, pageY: y, timestamp: time = timeStamp } = nativeEvent
  // Keyboards and screen readers press without a place.
  if (!x && !y) return true
  const isSecond = time - latest.time < DOUBLE_TAP && Math.hypot(x - latest.x, y - latest.y) < SLOP
  if (isSecond && (toggles || target !== latest.target)) return false
  latest = { target, x, y, time }
  return true
}

/** A button of any content that dims while pressed. The innermost one under the finger takes the press. */
export function Touchable({ testID, style, onPress, ...others }: TouchableProps) {
  const toggles = 'aria-expanded' in others || 'aria-pressed' in others
  return (
    <Pressable
      role="button"
      testID={testID}
      accessibilityLabel={testID}
      {...others}
      onPress={onPress && ((event) => isMeant(event, toggles) && onPress(event))}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } })
