/*
 * Shows one question and unfolds its answer. The parent owns `isOpen`: a press is merely reported
 * to it, and the changed prop then starts the animation. A single shared value, 0 when closed and
 * 1 when open, drives the panel's height, the text's opacity and the chevron, so the three can't
 * get out of step.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Icon } from '@/ui/components'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { FaqEntry } from './faqEntries'

/**
 * In milliseconds. A question that is pressed again halfway takes this long for the way back as
 * well.
 */
const DURATION = 500

type QuestionProps = FaqEntry & { isOpen: boolean; onPress: () => void }

export function Question({ question, answer, height, isOpen, onPress }: QuestionProps) {
  // Starts at the value that fits the first `isOpen`, so a question mounted open doesn't unfold.
  const openness = useSharedValue(isOpen ? 1 : 0)
  useEffect(() => openness.set(withTiming(isOpen ? 1 : 0, { duration: DURATION })), [openness, isOpen])

  // On a tablet the text is larger.
  const openHeight = Math.max(height, fs(height))
  // Halfway, a panel that opens to 200 is 100 high. The height isn't measured from the text, and
  // the panel hides what goes beyond it.
  const panel = useAnimatedStyle(() => ({ height: openness.get() * openHeight }))
  // The text stays invisible for the first half and fades in during the second: at 0.75 its
  // opacity is 0.5. On closing it is gone before the panel is half shut.
  const text = useAnimatedStyle(() => ({ opacity: interpolate(openness.get(), [0, 0.5, 1], [0, 0, 1]) }))
  // The icon points up when open. Closed, it is turned by 180 degrees and points down.
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${(1 - openness.get()) * 180}deg` }] }))

  // A closed answer stays mounted at height 0, hence `aria-hidden` to keep it from screen readers.
  // The tests go by `aria-expanded`.
  return (
    <View style={styles.entry}>
      <Touchable accessibilityLabel={undefined} aria-expanded={isOpen} style={styles.question} onPress={onPress}>
        <Text bold size={16} spacing={1} style={styles.title}>
          {question}
        </Text>
        <Animated.View style={chevron}>
          <Icon name="icon-chevron-up" size={14} />
        </Animated.View>
      </Touchable>
      <Animated.View aria-hidden={!isOpen} style={[styles.panel, panel]}>
        <Animated.View style={text}>
          <Text size={14} lineHeight={24} spacing={0.5} align="justify" style={styles.answer}>
            {answer}
          </Text>
        </Animated.View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  entry: { marginHorizontal: fs(16), borderBottomWidth: 1, borderBottomColor: palette.mercury },
  question: { height: fs(80), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, maxWidth: '90%' },
  panel: { overflow: 'hidden' },
  answer: { maxWidth: '90%' },
})
