import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'

import { isWeb } from '@/platform/build'

export const SLIDE_DURATION = 500

/** A sheet that slides from below the screen (0) to its place (1) and exists only meanwhile. */
export function useSheet() {
  const [visible, setVisible] = useState(false)
  const [position] = useState(() => new Animated.Value(0))
  const closing = useRef<Promise<void>>(undefined)

  const slideTo = (toValue: number) =>
    Animated.timing(position, { toValue, duration: SLIDE_DURATION, useNativeDriver: !isWeb })

  useEffect(() => {
    if (visible) slideTo(1).start()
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

  return { visible, position, open: () => setVisible(true), close, isClosing: () => closing.current !== undefined }
}
