/*
 * Draws a thin bar that fills up to a percentage, with an optional caption below. The raw value is
 * first brought into 0 to 100, an effect then animates a shared value towards it, and the fill's
 * width follows that shared value without a new render.
 */
import { useEffect } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

type ProgressBarProps = {
  percentage?: number | null
  showPercentage?: boolean
  label?: string
  showLabel?: boolean
  style?: StyleProp<ViewStyle>
}

/** A whole number from 0 to 100; 0 for what is no number. */
export const getPercentage = (value: unknown) => {
  // Null and undefined become 0, 99.6 becomes 100, and text such as "abc" gives NaN, which the
  // next line turns into 0.
  const percentage = Math.round(Number(value ?? 0))
  return Number.isNaN(percentage) ? 0 : Math.min(100, Math.max(0, percentage))
}

/** The nearer to the end, the faster the fill arrives. */
const toDuration = (target: number) => 500 - 5 * target

export function ProgressBar({ percentage, showPercentage, label, showLabel, style }: ProgressBarProps) {
  const fill = useSharedValue(0)
  const target = getPercentage(percentage)
  // A target of 60 takes 500 - 5 * 60 = 200 ms; 100 takes 0 ms, so a finished bar is full at once.
  useEffect(() => {
    fill.set(withTiming(target, { duration: toDuration(target), easing: Easing.linear }))
  }, [fill, target])
  const fillStyle = useAnimatedStyle(() => ({ width: `${fill.get()}%` }))

  // A percentage of 0 still draws an empty track; null or undefined draws none.
  return (
    <View style={[styles.frame, style]}>
      {showPercentage && percentage != null && (
        <View role="progressbar" aria-valuemin={0} aria-valuemax={100} aria-valuenow={target} style={styles.track}>
          <Animated.View style={[styles.fill, fillStyle]} />
        </View>
      )}
      {showLabel && (
        <Text bold align="center" color="white">
          {label}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%' },
  track: { height: fs(3), borderRadius: fs(1.5), marginBottom: fs(8), overflow: 'hidden' },
  fill: { height: '100%', backgroundColor: palette.pistachio },
})
