import { useEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

export const HIDDEN = 0
export const SHOWN = 1
export const LIFTED = 2

type Durations = { visible: boolean; openingDuration: number; closingDuration: number }

/** Slides a panel in and out. It stays up until the slide out has ended, also when it is opened again meanwhile. */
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
    let isCurrent = true
    const settleOpen = () => setIsOpening(false)
    const settleClosed = () => {
      // Opened again just as the slide out ended.
      if (!isCurrent) return
      setIsUp(false)
      setHeight(0)
    }
    if (visible && isMeasured) {
      animation.set(
        // A keyboard that rises meanwhile takes the motion over: the sheet is open all the same.
        withTiming(SHOWN, { duration: openingDuration }, () => {
          'worklet'
          scheduleOnRN(settleOpen)
        }),
      )
    } else if (!visible) {
      animation.set(
        withTiming(HIDDEN, { duration: isMeasured ? closingDuration : 0 }, (isFinished) => {
          'worklet'
          if (isFinished) scheduleOnRN(settleClosed)
        }),
      )
    }
    return () => {
      isCurrent = false
    }
  }, [animation, closingDuration, isMeasured, openingDuration, visible])

  return {
    height,
    animation,
    isVisible: visible || isUp,
    /** The press that opened the sheet may be the first of two. */
    isDisabledToClose: isOpening || !visible,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight((held) => held || nativeEvent.layout.height),
  }
}
