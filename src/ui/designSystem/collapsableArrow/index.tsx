/*
 * Draws a boxed arrow that turns half a circle when `collapsed` changes. The parent owns that flag
 * and a press merely calls `onPress`; an effect then moves a shared value, from which the rotation
 * follows.
 */
import { useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { Touchable } from '../../controls/Touchable'
import { Arrow } from '../../pictures/marks'
import { ARROW_DIRECTION } from '../../testIds'
import { toArrow, toBox } from './styles'

type CollapsableArrowProps = {
  onPress?: () => void
  collapsed?: boolean
  style?: StyleProp<ViewStyle>
  size?: number
  rotationSide?: 'left' | 'right'
}

const DURATION = 500
const DESIGN_SIZE = 20

export function CollapsableArrow({
  onPress,
  collapsed = false,
  style,
  size = DESIGN_SIZE,
  rotationSide = 'left',
}: CollapsableArrowProps) {
  // Starts at 0 even when first drawn collapsed, so such an arrow turns into place after mounting.
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withTiming(collapsed ? 1 : 0, { duration: DURATION }))
  }, [collapsed, progress])
  const arrowStyle = useAnimatedStyle(() => toArrow(progress.get(), rotationSide))

  // Keeps the design's 12 to 20: size 32 gives an arrow of 19.2 and a border of 1.6, which stops
  // growing at 5.
  const arrowSize = (size * 12) / DESIGN_SIZE
  return (
    <Touchable
      onPress={() => onPress?.()}
      testID={ARROW_DIRECTION}
      style={[style, toBox(size, Math.min(size / DESIGN_SIZE, 5))]}
    >
      <Animated.View style={arrowStyle}>
        <Arrow width={arrowSize} height={arrowSize} />
      </Animated.View>
    </Touchable>
  )
}
