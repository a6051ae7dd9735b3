import { useEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { FINGER_STAYS } from '@/platform/fingerStays'

export const HIDDEN = 0
export const SHOWN = 1
export const LIFTED = 2

type Durations = { visible: boolean; openingDuration: number; closingDuration: number }

/** Slides a panel in and out. Unseen it stays up a little longer, and keeps a second tap from what lies below. */
export function useAnimation({ visible, openingDuration, closingDuration }: Durations) {
  const animation = useSharedValue(HIDDEN)
  const [isUp, setIsUp] = useState(visible)
  const [isOpening, setIsOpening] = useState(visible)
  const [height, setHeight] = useState(0)
  if (visible && !isUp) {
    setIsUp(true)
    setIsOpening(true)
  }
  const isMeasured = height > 0

  useEffect(() => {
    if (visible && isMeasured) animation.set(withTiming(SHOWN, { duration: openingDuration }))
    else if (!visible) animation.set(withTiming(HIDDEN, { duration: isMeasured ? closingDuration : 0 }))
    const settle = () => {
      setIsOpening(false)
      if (visible) return
      setIsUp(false)
      setHeight(0)
    }
    const timer = setTimeout(settle, Math.max(FINGER_STAYS, visible ? openingDuration : closingDuration))
    return () => clearTimeout(timer)
  }, [animation, closingDuration, isMeasured, openingDuration, visible])

  return {
    height,
    animation,
    isVisible: visible || isUp,
    /** A press around the panel doesn't close it then. */
    isMoving: isOpening || !visible,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight((held) => held || nativeEvent.layout.height),
  }
}
