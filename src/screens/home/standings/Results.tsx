/*
 * Draws a team's last results as small coloured boxes, and grey boxes that pulse in their place
 * while they load. A parent calls usePulse once and hands the value to its placeholders, so one
 * animation drives them. Both kinds of row share their sizes, so a row does not jump when the
 * letters come.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { isWeb } from '@/platform/build'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

/**
 * A letter that is missing here gets silverChalice, the same colour as U.
 */
const COLORS: Readonly<Record<string, ColorName | undefined>> = {
  W: 'jungleGreen',
  L: 'vermilion',
  P: 'azureRadiance',
  O: 'smalt',
  U: 'silverChalice',
}

/** A team's last games, the newest at the right. */
export function Results({ letters }: { letters: readonly string[] }) {
  if (!letters.length) return null
  return (
    <View style={styles.row}>
      {letters.map((letter, index) => (
        <View key={index} style={[styles.box, { backgroundColor: palette[COLORS[letter] ?? 'silverChalice'] }]}>
          <Text bold size={10} color="white">
            {letter}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * In milliseconds for one direction, so a full round takes two seconds.
 */
const STEP = 1000
const BOXES = [0, 1, 2, 3, 4]

/** Runs from 0 to 1 and back while results load; the rows share it, and light up together. */
export function usePulse(isRunning: boolean): Animated.Value {
  // The initializer runs once, so the same value lives through later renders and a restarted
  // animation.
  const [pulse] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // The loop has no end of its own; the cleanup stops it when loading is over or the component
    // goes. With isInteraction off, it does not hold back work that waits for interactions to
    // finish.
    if (!isRunning) return
    const move = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: STEP, useNativeDriver: !isWeb, isInteraction: false })
    const animation = Animated.loop(Animated.sequence([move(1), move(0)]))
    animation.start()
    return () => animation.stop()
  }, [isRunning, pulse])
  return pulse
}

/** Boxes that light up from left to right and fade the other way. */
export const ResultPlaceholder = ({ pulse }: { pulse: Animated.Value }) => (
  <View style={styles.row}>
    {BOXES.map((box) => {
      // Each of the five boxes has a fifth of the way: box 2 goes from 0 to 1 while the pulse
      // moves from 0.4 to 0.6. Clamping keeps it dark before and lit after.
      const inputRange = [box / BOXES.length, (box + 1) / BOXES.length]
      const opacity = pulse.interpolate({ inputRange, outputRange: [0, 1], extrapolate: 'clamp' })
      return <Animated.View key={box} style={[styles.box, styles.grey, { opacity }]} />
    })}
  </View>
)

const styles = StyleSheet.create({
  row: { height: fs(20), flexDirection: 'row', alignItems: 'center' },
  box: {
    width: fs(14),
    height: fs(14),
    marginRight: fs(4),
    borderRadius: fs(4),
    alignItems: 'center',
    justifyContent: 'center',
  },
  grey: { backgroundColor: palette.mercury },
})
