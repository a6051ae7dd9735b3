/*
 * Draws a title over a row of small label-and-value tiles that scrolls sideways. When the caller
 * gives tooltip props, a question mark follows the title. That mark is a plain button wrapped by
 * the tooltip hoc, which shares its state with it through the anchor props: a press reads whether
 * the bubble is visible and calls the matching handler. The tiles themselves hold no state.
 */
import type { ComponentProps } from 'react'
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { withMultilineTooltip, type TooltipAnchorProps } from '../hocs/tooltip'
import { Icon } from '../icons/Icon'
import { opacityColor, palette } from '../palette'
import { fs, wp } from '../responsiveSize'
import { ICON_TOOLTIP_QUESTION } from '../testIds'
import { Text } from '../text'

type QuestionMarkProps = Partial<TooltipAnchorProps>

/**
 * The anchor props are all optional, so the handlers are called with ?. and a mark without them
 * simply does nothing on a press. The press works as a toggle: blur while the tooltip is visible,
 * focus otherwise. The ref and the layout handler go to the touchable itself, so the tooltip
 * refers to the whole button and not to the icon inside it.
 */
function QuestionMark({
  tooltipReference,
  onTooltipReferred,
  onTooltipFocus,
  onTooltipBlur,
  visibleTooltip,
}: QuestionMarkProps) {
  return (
    <Touchable
      ref={tooltipReference}
      onLayout={onTooltipReferred}
      onPress={() => (visibleTooltip ? onTooltipBlur?.() : onTooltipFocus?.())}
      hitSlop={fs(8)}
      style={styles.question}
      testID={ICON_TOOLTIP_QUESTION}
    >
      <Icon name="coach-question-mark" size={16} color="azureRadiance" />
    </Touchable>
  )
}

const Explanation = withMultilineTooltip(QuestionMark)

/** Beside a mark in the middle of the window the bubble would leave it. */
const CENTERED = (wp(100) - fs(300)) / 2

type BadgeCarouselProps = {
  title?: string
  data?: readonly { label: string; value: string | number }[]
  /**
   * Spread after the centred alignment, so a manualAlignmentX given here wins over it. Leaving the
   * props out removes the question mark altogether.
   */
  tooltipProps?: ComponentProps<typeof Explanation>
  style?: StyleProp<ViewStyle>
}

/** Figures side by side under a title, with an explanation where one is given. */
export function BadgeCarousel({ title, data, tooltipProps, style }: BadgeCarouselProps) {
  // The list keys its tiles by position, so two figures may carry the same label without clashing.
  return (
    <View style={[styles.carousel, style]}>
      <View style={styles.heading}>
        <Text bold size={18} spacing={1}>
          {title}
        </Text>
        {tooltipProps && <Explanation manualAlignmentX={CENTERED} {...tooltipProps} />}
      </View>
      <FlatList
        horizontal
        data={data}
        style={style}
        contentContainerStyle={styles.badges}
        showsHorizontalScrollIndicator={false}
        keyExtractor={(_badge, index) => `Badge #${index}`}
        renderItem={({ item }) => (
          <View style={styles.badge}>
            <Text size={12}>{item.label}</Text>
            <Text size={14}>{item.value}</Text>
          </View>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  carousel: { gap: fs(24) },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  question: { paddingHorizontal: fs(8) },
  badges: { gap: fs(8), paddingHorizontal: fs(6), paddingBottom: fs(6) },
  badge: {
    width: fs(100),
    height: fs(62),
    alignItems: 'center',
    justifyContent: 'center',
    gap: fs(8),
    borderRadius: fs(16),
    backgroundColor: palette.white,
    boxShadow: `0px 3px 4.65px ${opacityColor('black', 0.27)}`,
  },
})
