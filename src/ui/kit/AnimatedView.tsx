import { useEffect, type ReactNode } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

const DURATION = 1000

/** Fades its children in, once. */
export function AnimatedView({ children }: { children?: ReactNode }) {
  const opacity = useSharedValue(0)
  useEffect(() => {
    opacity.set(withTiming(1, { duration: DURATION }))
  }, [opacity])
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  return <Animated.View style={fade}>{children}</Animated.View>
}
