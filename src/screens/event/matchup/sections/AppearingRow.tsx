import { useEffect, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import { ROW_HEIGHT } from './gameTable'

const DURATION = 250

type AppearingRowProps = {
  /** In milliseconds. */
  delay: number
  /** Its place stands open before it shows; else the list grows by it. */
  hasPlace: boolean
  children: ReactNode
}

/** Shows a row once, the way it was first asked for. */
export function AppearingRow({ children, ...props }: AppearingRowProps) {
  const [{ delay, hasPlace }] = useState(props)
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withDelay(delay, withTiming(1, { duration: DURATION })))
  }, [progress, delay])
  const appearance = useAnimatedStyle(() => ({
    opacity: progress.get(),
    height: hasPlace ? ROW_HEIGHT : interpolate(progress.get(), [0, 0.5, 1], [0, 0, ROW_HEIGHT]),
  }))
  return <Animated.View style={[styles.row, appearance]}>{children}</Animated.View>
}

const styles = StyleSheet.create({ row: { alignSelf: 'stretch', overflow: 'hidden' } })
