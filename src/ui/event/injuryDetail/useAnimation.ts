import { useEffect, useState } from 'react'
import { useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const DURATION = 500
const OPENING_DELAY = 50

/** Runs from 0 to 1 for a player and back without one. `local` keeps the player until the way back has ended. */
export function useAnimation<Player extends object>(player: Partial<Player>) {
  const isOpen = Object.keys(player).length > 0
  const [local, setLocal] = useState(player)
  if (isOpen && local !== player) setLocal(player)
  const animation = useSharedValue(0)

  useEffect(() => {
    if (isOpen) {
      animation.set(withDelay(OPENING_DELAY, withTiming(1, { duration: DURATION })))
      return
    }
    let isClosing = true
    const hide = () => {
      // Opened again just as the way back ended.
      if (isClosing) setLocal({})
    }
    animation.set(
      withTiming(0, { duration: DURATION }, (isFinished) => {
        'worklet'
        if (isFinished) scheduleOnRN(hide)
      }),
    )
    return () => {
      isClosing = false
    }
  }, [isOpen, animation])

  return { local, animation }
}
