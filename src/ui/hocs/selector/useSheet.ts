import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'

import { isWeb } from '@/platform/build'

export const SLIDE_DURATION = 500

/** A sheet that slides from below the screen (0) to its place (1) and exists only meanwhile. */
export function useSheet() {
  const [visible, setVisible] = useState(false)
  const [position] = useState(() => new Animated.Value(0))
  const isOpening = useRef(false)
  const closing = useRef<Promise<void>>(undefined)

  const slideTo = (toValue: number) =>
    Animated.timing(position, { toValue, duration: SLIDE_DURATION, useNativeDriver: !isWeb })

  useEffect(() => {
    if (visible) {
      isOpening.current = true
      slideTo(1).start(() => (isOpening.current = false))
    }
    // The slide belongs to the change of `visible` alone.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [visible])

  /** One closing at a time: a second call waits for the first. */
  const close = () => {
    closing.current ??= new Promise((resolve) => slideTo(0).start(resolve)).then(() => {
      closing.current = undefined
      setVisible(false)
    })
    return closing.current
  }

  /** For a press beside the sheet: while it opens, that is the second tap of the two that opened it. */
  const dismiss = () => {
    if (!isOpening.current) void close()
  }

  return {
    visible,
    position,
    open: () => setVisible(true),
    close,
    dismiss,
    isClosing: () => closing.current !== undefined,
  }
}
