import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

type BarProps = {
  top: number
  /** Where the value 0 lies. */
  start: number
  /** To the left when negative. */
  length: number
  width: number
  fill?: string
  duration: number
  loadDuration: number
}

/** Grows to its length, quicker when the chart is first shown. */
export function Bar({ top, start, length, width, fill, duration, loadDuration }: BarProps) {
  const shown = useSharedValue(0)
  const isLoaded = useRef(false)
  useEffect(() => {
    shown.set(withTiming(length, { duration: isLoaded.current ? duration : loadDuration }))
    isLoaded.current = true
  }, [shown, length, duration, loadDuration])
  const growth = useAnimatedStyle(() => ({ left: start + Math.min(0, shown.get()), width: Math.abs(shown.get()) }))
  return <Animated.View style={[styles.bar, { top, height: width, backgroundColor: fill }, growth]} />
}

const styles = StyleSheet.create({ bar: { position: 'absolute' } })
