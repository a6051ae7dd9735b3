import { useEffect, type ReactNode } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'

const DURATION = 1000

/** Fades its children in, once. The delay is in milliseconds. */
export function AnimatedView({ delay = 0, children }: { delay?: number; children?: ReactNode }) {
  const opacity = useSharedValue(0)
  useEffect(() => {
    opacity.set(withDelay(delay, withTiming(1, { duration: DURATION })))
  }, [opacity, delay])
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  return <Animated.View style={fade}>{children}</Animated.View>
}
