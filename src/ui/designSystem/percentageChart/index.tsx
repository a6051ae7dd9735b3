/*
 * Draws a half-disc gauge from overlapping discs: coloured half circles are turned inside a
 * clipping track, and a white inner disc covers their middle so that a band remains. useRanges
 * turns the range props into segments and a rounded value, and useRotation turns that rounded
 * value into the needle's angle. Paint order matters, since a later segment covers the tail of the
 * ones before it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { Circle, Path } from 'react-native-svg'

import { createPicture } from '../../pictures/createPicture'
import { Text } from '../../text'
import {
  OUTER_CIRCLE_BG,
  toContainer,
  toHalfCircle,
  toInnerCircle,
  toLabelSize,
  toOuterCircle,
  toSVG,
  toSVGWrapper,
} from './styles'
import { useRanges, type Range } from './useRanges'
import { useRotation } from './useRotation'

type PercentageChartProps = Range & {
  /** One colour for the whole arc. */
  barColor?: string
  /** A needle in place of the value's text. */
  showArrow?: boolean
  /**
   * A width or height given here loses to the gauge's size.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * Points straight up with its hub at the middle of the picture, so that turning the view about its
 * own centre swings the tip around the hub.
 */
const Needle = createPicture(48, 48, 'tundora', (fill) => (
  <>
    <Path d="M24 2L27.5 24H20.5z" fill={fill} />
    <Circle cx={24} cy={24} r={5} fill={fill} />
    <Circle cx={24} cy={24} r={2} fill="white" />
  </>
))

/** A gauge in the shape of a half disc. */
export function PercentageChart({ barColor, showArrow = true, style, ...range }: PercentageChartProps) {
  // Defaults are not filled into range itself: both hooks and isFull apply their own, and the two
  // defaults for maxValue in the hooks must stay equal to the 100 below.
  const { labels, getDegree, currentSize, currentLabel, currentValue } = useRanges(range)
  const rotation = useRotation(currentValue, { labels, ...range })
  // The shared value is read inside the worklet, so the needle moves without a new render of the
  // gauge.
  const needleStyle = useAnimatedStyle(() => toSVGWrapper(currentSize, rotation.get()))
  const isFull = currentValue === (range.maxValue ?? 100)
  return (
    <View style={toContainer(currentSize, style)}>
      <View style={toOuterCircle(currentSize)}>
        {labels.map(({ name, activeBarColor }, index) => {
          // With two colours and a value of 75 the segments start at 0, 0.5 and 0.75; the third is
          // current and paints the rest of the track grey. At 99.6 without decimals the value
          // shows as 100, and isFull colours the last sliver too.
          const isFilled = isFull || index < currentLabel.index
          const color = isFilled ? (barColor ?? activeBarColor) : OUTER_CIRCLE_BG
          return <View key={name} style={toHalfCircle(currentSize, getDegree(index), color)} />
        })}
        <View style={toInnerCircle(currentSize)} />
      </View>
      {showArrow ? (
        <Animated.View style={needleStyle}>
          <Needle {...toSVG(currentSize)} />
        </Animated.View>
      ) : (
        <View style={styles.label}>
          <Text bolder color="waikawaGray" size={toLabelSize(currentSize)}>
            {`${currentValue}%`}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  label: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'center', zIndex: 12 },
})
