/*
 * Draws a value as a row of full, half and empty stars, and tells it to screen readers as text.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { EmptyStar, FullStar, HalfStar } from '../pictures/marks'

type RatingProps = {
  value: number
  /** Side of a star in points. */
  size?: number
  maxValue?: number
  style?: StyleProp<ViewStyle>
}

function toStars(value: number, maxValue: number) {
  // Rounds down to the nearest half and lifts negatives to 0. A value of 3.7 becomes 3.5: three
  // full stars, a half one, then one empty star to reach five.
  const rounded = Math.max(0, Math.floor(value * 2) / 2)
  const stars = Array.from({ length: Math.floor(rounded) }, () => FullStar)
  if (rounded % 1 > 0) stars.push(HalfStar)
  while (stars.length < maxValue) stars.push(EmptyStar)
  return stars
}

export function Rating({ value, size = 20, maxValue = 5, style }: RatingProps) {
  return (
    <View style={[styles.row, style]} accessibilityLabel={`${value} of ${maxValue} stars`}>
      {toStars(value, maxValue).map((Star, index) => (
        <Star key={`Star #${index}`} width={size} height={size} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
