import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { withTiming, type SharedValue } from 'react-native-reanimated'

import { isIOS } from '@/platform/build'

import { LIFTED, SHOWN } from './useAnimation'

// Only iOS tells before the keyboard moves.
const SHOW = isIOS ? 'keyboardWillShow' : 'keyboardDidShow'
const HIDE = isIOS ? 'keyboardWillHide' : 'keyboardDidHide'

type KeyboardMotion = { animation: SharedValue<number>; isVisible: boolean }

/** Gives the height of the keyboard, above which the panel rests while it is up. */
export function useKeyboardMotion({ animation, isVisible }: KeyboardMotion): number {
  const [offset, setOffset] = useState(0)

  useEffect(() => {
    if (!isVisible) return
    const subscriptions = [
      Keyboard.addListener(SHOW, ({ endCoordinates, duration }) => {
        setOffset(endCoordinates.height)
        animation.set(withTiming(LIFTED, { duration }))
      }),
      Keyboard.addListener(HIDE, ({ duration }) => animation.set(withTiming(SHOWN, { duration }))),
    ]
    return () => subscriptions.forEach((subscription) => subscription.remove())
  }, [animation, isVisible])

  return offset
}
