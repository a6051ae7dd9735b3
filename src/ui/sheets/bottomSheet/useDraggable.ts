/*
 * Turns a downward drag into a value of the shared animation while the finger moves; on release it
 * either calls onClose or animates the value back to SHOWN.
 */
import { useState } from 'react'
import { PanResponder, type GestureResponderHandlers } from 'react-native'
import { withTiming, type SharedValue } from 'react-native-reanimated'

import { SHOWN } from './useAnimation'

const CLOSING_SPEED = 0.5

type Draggable = { animation: SharedValue<number>; height: number; onClose?: () => void }

/** Lets a finger pull a panel down; let go below its middle, or thrown, it closes. */
export function useDraggable({ animation, height, onClose }: Draggable): GestureResponderHandlers {
  const [startsDrag] = useState(
    () =>
      (_: unknown, { dy }: { dy: number }) =>
        dy > 4,
  )
  return PanResponder.create({
    onMoveShouldSetPanResponder: startsDrag,
    // With height 400, a drag of 100 sets SHOWN - 0.25. Upward moves clamp to SHOWN, and a height
    // below 1 divides by 1.
    onPanResponderMove: (_, { dy }) => animation.set(SHOWN - Math.max(0, dy) / Math.max(1, height)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > height / 2 || vy > CLOSING_SPEED) onClose?.()
      else animation.set(withTiming(SHOWN))
    },
  }).panHandlers
}
