/*
 * Draws three diamonds, one per base, each filled by whether its flag is set. The drawing fills
 * its wrapping view at 100%, so the size has to come from diamondStyle or the surrounding layout.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Svg, { Polygon } from 'react-native-svg'

import { palette } from '../palette'

/**
 * In the picture third base is on the left, second at the top and first on the right. The colours
 * are colour values, not palette names.
 */
type BaseballDiamondIconProps = {
  onFirstBase?: boolean
  onSecondBase?: boolean
  onThirdBase?: boolean
  /** Gives the picture its size and place. */
  diamondStyle?: StyleProp<ViewStyle>
  baseColor?: string
  baseColorEmpty?: string
}

/** The three bases, those with a runner in colour. */
export function BaseballDiamondIcon({
  onFirstBase,
  onSecondBase,
  onThirdBase,
  diamondStyle,
  baseColor = palette.jungleGreen,
  baseColorEmpty = palette.silver,
}: BaseballDiamondIconProps) {
  // A missing flag counts as an empty base.
  const toFill = (hasRunner?: boolean) => (hasRunner ? baseColor : baseColorEmpty)
  return (
    <View style={diamondStyle}>
      <Svg width="100%" height="100%" viewBox="0 0 24.93 18.25">
        <Polygon points="5.49 18.25 0 12.63 5.49 7 10.98 12.63 5.49 18.25" fill={toFill(onThirdBase)} />
        <Polygon points="7 5.7 12.49 0 17.99 5.7 12.49 11.25 7 5.7" fill={toFill(onSecondBase)} />
        <Polygon points="19.52 18.25 13.95 12.57 19.44 6.95 24.93 12.57 19.52 18.25" fill={toFill(onFirstBase)} />
      </Svg>
    </View>
  )
}
