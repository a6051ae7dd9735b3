import type { ReactNode } from 'react'
import { StyleSheet, View, type DimensionValue } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'

import { useTitleStyles } from './collapse'

type TitlesProps = {
  position: SharedValue<number>
  firstTitle?: ReactNode
  /** Takes the first one's place once the body has gone. Without it the first one stays. */
  secondTitle?: ReactNode
  height: number
  width?: DimensionValue
  /** Between which two scroll offsets they change places. */
  swap?: number[]
}

export function Titles({ position, firstTitle, secondTitle, height, width = '100%', swap }: TitlesProps) {
  const { first, second } = useTitleStyles(position, swap)
  return (
    <View style={[styles.titles, { height, width }]}>
      <Animated.View style={[styles.title, styles.first, secondTitle ? first : null]}>{firstTitle}</Animated.View>
      {secondTitle && (
        <Animated.View style={[styles.title, styles.second, second]} pointerEvents="box-none">
          {secondTitle}
        </Animated.View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  titles: { alignSelf: 'center' },
  title: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  first: { zIndex: 3 },
  second: { zIndex: 4 },
})
