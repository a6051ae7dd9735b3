import { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'

// Points of scroll offset, the same on every window.
const COLLAPSE_DISTANCE = 180
const SWAP = [0.6 * COLLAPSE_DISTANCE, 0.61 * COLLAPSE_DISTANCE]
const BODY_FADE = 0.4 * COLLAPSE_DISTANCE

/** The body shrinks to nothing over the collapse distance; one that isn't measured yet keeps its own height. */
export function useBodyStyle(position: SharedValue<number>, bodyHeight: number, fades: boolean) {
  return useAnimatedStyle(() => {
    if (bodyHeight === 0) return {}
    const offset = position.get()
    return {
      height: interpolate(offset, [0, COLLAPSE_DISTANCE], [bodyHeight, 0], Extrapolation.CLAMP),
      opacity: fades ? interpolate(offset, [0, BODY_FADE], [1, 0], Extrapolation.CLAMP) : 1,
    }
  })
}

/** `swap`: between which two scroll offsets the second title takes the first one's place. */
export function useTitleStyles(position: SharedValue<number>, swap = SWAP) {
  const first = useAnimatedStyle(() => ({ opacity: interpolate(position.get(), swap, [1, 0], Extrapolation.CLAMP) }))
  const second = useAnimatedStyle(() => ({ opacity: interpolate(position.get(), swap, [0, 1], Extrapolation.CLAMP) }))
  return { first, second }
}
