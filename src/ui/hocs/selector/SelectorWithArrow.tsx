/*
 * Supplies a pill button with a turning arrow and joins it with `Option` rows through
 * `withSelector`. The sheet's `visible` flag drives the arrow, while the text comes from the
 * caller's `selected`.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { isWeb } from '@/platform/build'

import { Touchable } from '../../controls/Touchable'
import { Icon } from '../../icons/Icon'
import { palette, type ColorName } from '../../palette'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'
import { Option } from './Option'
import { SLIDE_DURATION } from './useSheet'
import { withSelector, type SelectorButtonProps } from './withSelector'

type ButtonWithArrowProps = SelectorButtonProps & {
  bold?: boolean
  bolder?: boolean
  selected?: unknown
  textStyle?: StyleProp<TextStyle>
  iconSize?: number
  textSize?: number
  fontColor?: ColorName
  style?: StyleProp<ViewStyle>
}

/** Points down while closed, up while open. */
function useArrowRotation(visible: boolean) {
  // The lazy initial state keeps one animated value for the component's life. It starts at the end
  // that matches `visible`, so the first render shows no turn.
  const [turn] = useState(() => new Animated.Value(visible ? 1 : 0))
  useEffect(() => {
    // Lasts as long as the sheet's slide. On opening both run together; on closing `visible` turns
    // false after the slide, so the arrow turns back once the sheet has gone.
    const animation = Animated.timing(turn, {
      toValue: visible ? 1 : 0,
      duration: SLIDE_DURATION,
      useNativeDriver: !isWeb,
    })
    animation.start()
    // Stops a turn that is still running before the next begins or the button unmounts. The next
    // one goes on from the angle reached.
    return () => animation.stop()
  }, [turn, visible])
  // Maps the value evenly to an angle, so 0.5 gives -90deg.
  return turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] })
}

function ButtonWithArrow({
  bold,
  bolder,
  onOpen,
  visible,
  selected,
  textStyle,
  iconSize = 10,
  textSize = 12,
  fontColor = 'white',
  style,
}: ButtonWithArrowProps) {
  const rotate = useArrowRotation(visible)
  return (
    <Touchable onPress={onOpen} style={[styles.pill, style]}>
      <Text
        bold={bold}
        bolder={bolder}
        size={textSize}
        color={fontColor}
        numberOfLines={1}
        style={[styles.label, textStyle]}
      >
        {typeof selected === 'string' ? selected : ''}
      </Text>
      <Animated.View style={[styles.arrow, { transform: [{ rotate }] }]}>
        <Icon name="icon-chevron-down" size={iconSize} color={fontColor} />
      </Animated.View>
    </Touchable>
  )
}

/** A black pill with an arrow that turns while the sheet is open. */
export const SelectorWithArrow = withSelector(ButtonWithArrow, Option)

/**
 * `flexShrink` lets a long label give way, so that its single line is cut before the arrow is
 * pushed out of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: fs(65),
    height: fs(30),
    paddingHorizontal: fs(10),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: fs(1),
    borderColor: palette.tundora,
    borderRadius: fs(10),
    backgroundColor: palette.black,
  },
  label: { flexShrink: 1 },
  arrow: { marginLeft: fs(8) },
})
