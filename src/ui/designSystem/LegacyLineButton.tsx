/*
 * Shows a price as a small pill-shaped button and passes its line to the press handler. The label
 * feeds the highlight animation, whose value from 0 to 1 is turned into the background colour.
 */
import { memo } from 'react'
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { useHighlightAnimation } from '@/state/hooks'

import { Touchable } from '../controls/Touchable'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { ODDS_VALUE } from '../testIds'
import { Text } from '../text'

/** The button's ground, from its resting colour (0) to its highlight (1). */
export const toLine = (value: Animated.Value) => ({
  backgroundColor: value.interpolate({ inputRange: [0, 1], outputRange: [palette.linkWater, palette.inchWorm] }),
})

type LegacyLineButtonProps<Line> = {
  /** What a press hands back; without it a press does nothing. */
  line?: Line | null
  label?: string | null
  onPress?: ((line: Line) => void) | null
  style?: StyleProp<ViewStyle>
}

/**
 * memo would lose the type parameter, so the export casts back to this function's type to keep
 * line and onPress tied together. Its shallow comparison helps only while callers keep the same
 * line, handler and style objects between draws.
 */
function Button<Line>({ line, label, onPress, style }: LegacyLineButtonProps<Line>) {
  // The label is the dependency, so a new line object with the same price text is no change to the
  // hook.
  const highlight = useHighlightAnimation([label])
  return (
    <Touchable
      style={[styles.button, style]}
      disabled={!line || !onPress}
      onPress={() => line && onPress?.(line)}
      testID={ODDS_VALUE}
    >
      <Animated.View style={[styles.face, toLine(highlight)]}>
        <Text>{label}</Text>
      </Animated.View>
    </Touchable>
  )
}

/** A price that flashes when it changes. */
export const LegacyLineButton = memo(Button) as typeof Button

const styles = StyleSheet.create({
  button: { width: fs(78), height: fs(24) },
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fs(12),
    borderWidth: fs(1),
    borderColor: palette.blueRibbon,
  },
})
