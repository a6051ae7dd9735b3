/*
 * Centres a bordered pill with a text in the space its parent gives. The pill can be pressed only
 * when a handler is passed, and the text's looks go straight through to the text component.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { ODDS_VALUE } from '../testIds'
import { Text, type TextProps } from '../text'
import { Touchable } from './Touchable'

type LineBoxProps = Pick<TextProps, 'size' | 'color' | 'bold' | 'bolder'> & {
  text?: string | number | null
  onPress?: () => void
  compressed?: boolean
  lineBoxStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * The width is fixed at 78 or 84 design points and does not follow the text, so pills of one kind
 * line up in a column.
 */
const toLineBox = (compressed: boolean) => [styles.box, { width: fs(compressed ? 78 : 84) }]

/** A price in a pill that opens its detail. */
export function LineBox(props: LineBoxProps) {
  // What is left after these names is only size, colour and weight, so new props of the box must
  // be taken out here or they would reach the text.
  const { text, onPress, compressed = false, lineBoxStyle, containerStyle, ...typography } = props
  return (
    <View style={[styles.container, containerStyle]}>
      <Touchable
        testID={ODDS_VALUE}
        disabled={!onPress}
        onPress={onPress}
        style={[toLineBox(compressed), lineBoxStyle]}
      >
        <Text {...typography}>{text}</Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    height: fs(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: fs(1),
    borderColor: palette.blueRibbon,
    borderRadius: fs(26),
    backgroundColor: palette.linkWater,
  },
})
