import { useEffect, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { usePanGesture } from 'react-native-gesture-handler'
import { Easing, useSharedValue, withSpring, withTiming, type SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { hp } from '@/ui/responsiveSize'

const WINDOW_HEIGHT = hp(100, true)
const SLIDE = { duration: 250, easing: Easing.linear }

/** Moves a bottom panel between its places: below the screen, and open at 0. */
export function useCheckPoints(isOpen: boolean) {
  /** How far the panel lies below its open place. */
  const panel = useSharedValue(WINDOW_HEIGHT)
  /** 0 until the panel is laid out. */
  const height = useSharedValue(0)
  const [visible, setVisible] = useState(isOpen)
  if (isOpen && !visible) setVisible(true)

  useEffect(() => {
    if (isOpen) {
      panel.set(withTiming(0, SLIDE))
      return
    }
    let isClosing = true
    const finishClosing = () => {
      // Opened again just as the slide ended.
      if (!isClosing) return
      panel.set(WINDOW_HEIGHT)
      setVisible(false)
    }
    panel.set(
      withTiming(height.get() || WINDOW_HEIGHT, SLIDE, (isFinished) => {
        'worklet'
        if (isFinished) scheduleOnRN(finishClosing)
      }),
    )
    return () => {
      isClosing = false
    }
  }, [isOpen, panel, height])

  return {
    panel,
    height,
    visible,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      if (height.get() === 0) height.set(nativeEvent.layout.height)
    },
    backToTop: () => panel.set(withSpring(0)),
  }
}

type PanelResponder = {
  panel: SharedValue<number>
  height: SharedValue<number>
  onClose: () => void
  backToTop: () => void
}

/** A drag for a `GestureDetector` around the panel: it follows the finger down and closes from half its height on. */
export function usePanelResponder({ panel, height, onClose, backToTop }: PanelResponder) {
  return usePanGesture({
    onUpdate: ({ translationY }) => {
      'worklet'
      if (translationY > 0 && translationY < height.get()) panel.set(translationY)
    },
    onDeactivate: ({ translationY }) => {
      'worklet'
      scheduleOnRN(translationY > 0 && translationY > height.get() / 2 ? onClose : backToTop)
    },
  })
}
