import { useState } from 'react'
import { Animated, Easing } from 'react-native'
import { useEffectWithoutMount } from './useEffectWithoutMount'

const RISE = 150
const REST = 900
const FALL = 450

/** A number that rises from 0 to 1 and falls back whenever one of the values changes. */
export function useHighlightAnimation(values: readonly unknown[]): Animated.Value {
  const [highlight] = useState(() => new Animated.Value(0))
  useEffectWithoutMount(() => {
    // Colours can't be drawn by the native driver.
    const toValue = (value: number, duration: number) =>
      Animated.timing(highlight, { toValue: value, duration, easing: Easing.linear, useNativeDriver: false })
    Animated.sequence([toValue(1, RISE), Animated.delay(REST), toValue(0, FALL)]).start()
  }, values)
  return highlight
}
