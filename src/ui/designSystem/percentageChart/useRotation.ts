/*
 * Maps a value to an angle and eases a shared value towards it. A new run starts when the angle or
 * the duration changes, not on every render.
 */
import { useEffect } from 'react'
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated'

import type { Range, Segment } from './useRanges'

type Rotation = Range & { labels: readonly Segment[] }

/** The needle's angle in degrees, 0 upright; it runs to each new value. */
export function useRotation(
  value: number,
  { minValue = 0, maxValue = 100, easeDuration = 500 }: Rotation,
): SharedValue<number> {
  // For 75 between 0 and 100 the share is 0.75 and the angle 45. An empty or reversed range gives
  // 0 instead of a division by zero, and the next line holds values outside the range at the ends.
  const share = maxValue > minValue ? (value - minValue) / (maxValue - minValue) : 0
  const degrees = -90 + 180 * Math.min(1, Math.max(0, share))
  // Starts at the left end, so the first value also sweeps in from there.
  const rotation = useSharedValue(-90)
  useEffect(() => {
    rotation.set(withTiming(degrees, { duration: easeDuration }))
  }, [degrees, easeDuration, rotation])
  return rotation
}
