/*
 * Heads the picks list with a question mark that explains the picks and with the period picker.
 * The tooltip wrapper joins the question mark to its tips and hands both their handlers. A storage
 * key links the two ends of the explanation: the hook that may open it reads under the key, and
 * closing the tooltip notes it there.
 */
import { StyleSheet, View } from 'react-native'
import { storageKeys } from '@/services/storageKeys'
import type { GetEnabledDays, SeasonWeek } from '@/ui/calendar'
import { Touchable } from '@/ui/controls/Touchable'
import { withTooltip, type TooltipAnchorProps, type TooltipContentProps } from '@/ui/hocs'
import { Icon } from '@/ui/icons'
import { fs } from '@/ui/responsiveSize'
import { ICON_TOOLTIP_QUESTION } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { ListHeader } from '../leagueTabKit/ListHeader'
import { PeriodPicker } from '../leagueTabKit/PeriodPicker'
import { rememberExplained, useExplainOnce } from '../leagueTabKit/useExplainOnce'
import type { PicksArgs } from './useArgs'

/**
 * Titles serve as React keys and so must differ. The first entry also carries the close icon,
 * whichever it is.
 */
const TIPS = [
  {
    title: 'AI PREDICTION:',
    text: 'Our AI Sports Prediction data calculates the best possible outcome for every event.',
  },
  {
    title: 'PICKS:',
    text: 'Based off an AI prediction we calculate who is likely to cover the Spread, Money Line and Total.',
  },
  { title: 'RANKING:', text: 'Our team Rankings of each team in their league.' },
]

/**
 * Tooltip props are optional here because withTooltip supplies them; the header passes isFocused
 * alone.
 */
type QuestionMarkProps = Partial<TooltipAnchorProps> & { isFocused: boolean }

function QuestionMark({ isFocused, ...tooltip }: QuestionMarkProps) {
  const { visibleTooltip, tooltipReference, onTooltipFocus, onTooltipBlur, onTooltipReferred } = tooltip
  // Needs the same storage key as rememberExplained in PicksHeader. With two different keys,
  // closing the tooltip would not be remembered for this hook.
  useExplainOnce({ isFocused, storageKey: storageKeys.PICKS_TOOLTIP, tooltipReference, onTooltipFocus })
  return (
    <Touchable
      ref={tooltipReference}
      onLayout={onTooltipReferred}
      hitSlop={fs(12)}
      testID={ICON_TOOLTIP_QUESTION}
      onPress={visibleTooltip ? onTooltipBlur : onTooltipFocus}
    >
      <Icon name="coach-question-mark" size={16} color="dodgerBlue" />
    </Touchable>
  )
}

/**
 * Reports its layout to the wrapper through onTooltipLayout, as the question mark does through
 * onTooltipReferred.
 */
const Tips = ({ onTooltipLayout }: TooltipContentProps) => (
  <View style={styles.tips} onLayout={onTooltipLayout}>
    {TIPS.map(({ title, text }, index) => (
      <View key={title}>
        <View style={styles.title}>
          <Text bold size={14} color="white">
            {title}
          </Text>
          {index === 0 && <Icon name="icon-close" size={14} color="white" />}
        </View>
        <Text color="white" align="justify" lineHeight={16}>
          {text}
        </Text>
      </View>
    ))}
  </View>
)

const ExplainedPicks = withTooltip(QuestionMark)(Tips)

type PicksHeaderProps = {
  args: PicksArgs
  /** Whether the tab is shown. */
  isFocused: boolean
  predominantLID: number
  setDate: (date: number) => void
  setSeason: (week: SeasonWeek) => void
  getEnabledDays: GetEnabledDays
}

/**
 * Takes isFocused out and passes the rest on, so a prop added to PicksHeaderProps reaches
 * PeriodPicker without a change here.
 */
export const PicksHeader = ({ isFocused, ...period }: PicksHeaderProps) => (
  <ListHeader>
    <ExplainedPicks isFocused={isFocused} onHandleBlur={() => rememberExplained(storageKeys.PICKS_TOOLTIP)} />
    <PeriodPicker {...period} />
  </ListHeader>
)

const styles = StyleSheet.create({
  tips: { width: fs(280), padding: fs(16), gap: fs(12) },
  title: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: fs(4) },
})
