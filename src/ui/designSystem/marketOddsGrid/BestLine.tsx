/*
 * Draws the best price of one column, with its sportsbook's name below, as a button whose ground
 * colour follows a highlight value. The hook supplies that value and `toBestLine` maps it to a
 * colour.
 */
import { Animated, StyleSheet } from 'react-native'

import { useHighlightAnimation } from '@/state/hooks'

import { Touchable } from '../../controls/Touchable'
import { palette } from '../../palette'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'
import { COLUMN_WIDTH } from './styles'

/**
 * 0 gives deepSkyBlue, 1 gives congressBlue, and values between give a blend. The result is an
 * animated style, so it belongs on an Animated view.
 */
export const toBestLine = (value: Animated.Value) => ({
  backgroundColor: value.interpolate({ inputRange: [0, 1], outputRange: [palette.deepSkyBlue, palette.congressBlue] }),
})

type BestLineProps = { label?: string | null; sportsbookName?: string | null; onPress?: () => void }

export function BestLine({ label, sportsbookName, onPress }: BestLineProps) {
  // The label alone is handed over; a new book name at an equal price is no change here.
  const highlight = useHighlightAnimation([label])
  return (
    <Touchable style={styles.button} disabled={!onPress} onPress={onPress}>
      <Animated.View style={[styles.face, toBestLine(highlight)]}>
        <Text bold size={13} color="white" numberOfLines={1}>
          {label}
        </Text>
        <Text size={12} color="white" numberOfLines={1}>
          {sportsbookName}
        </Text>
      </Animated.View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: { width: COLUMN_WIDTH, flexShrink: 1, height: fs(38) },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: fs(1), borderRadius: fs(4) },
})
