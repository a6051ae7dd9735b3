import type { ReactNode } from 'react'
import Animated, { css } from 'react-native-reanimated'

const DURATION = 1000

// Left to the platform: a page may fade some eighty rows in, each of which would else run a script for every frame.
const fadeIn = css.keyframes({ from: { opacity: 0 }, to: { opacity: 1 } })

/** Fades its children in, once. The delay is in milliseconds. */
export const AnimatedView = ({ delay = 0, children }: { delay?: number; children?: ReactNode }) => (
  <Animated.View
    style={{
      animationName: fadeIn,
      animationDuration: DURATION,
      animationDelay: delay,
      animationFillMode: 'backwards',
    }}
  >
    {children}
  </Animated.View>
)
