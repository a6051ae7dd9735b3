/*
 * Shows a settled month as a header with its figures and a body that unfolds to the height of its
 * bets. Whether it is open comes from the context, and a press on the header calls back into it. A
 * shared value running from 0 to 1 drives both the body's height and the chevron. Local state
 * keeps the bets mounted while the month closes, and they are removed once that animation has
 * ended.
 */
import type { SettledCustomMonth } from 'corvane-data-formatter'
import { use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { getMoneyFormat } from '@/rules'
import { Icon } from '@/ui/components'
import { Touchable } from '@/ui/controls/Touchable'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { BetCardScreenContext } from './betCardScreenContext'
import { getDayRows } from './Bets'
import { getHeight, HEIGHTS, PADDING_HORIZONTAL, UNFOLDING } from './sizes'
import { WindowedRows } from './windowedRows'

type FigureProps = { label: string; value: string; color?: ColorName; share: number }

/**
 * `share` is the flex weight, so a figure with 1.2 gets more of the free width than one with 0.9.
 */
function Figure({ label, value, color = 'black', share }: FigureProps) {
  return (
    <View style={[styles.figure, { flex: share }]}>
      <Text size={10} color="dustyGray">
        {label}
      </Text>
      <Text size={14} lineHeight={18} color={color} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text>
    </View>
  )
}

const toColor = (value: number): ColorName => (value < 0 ? 'alizarinCrimson' : 'black')

/** A settled month: how it went, and its bets when it is open. */
export function Collapsible(props: SettledCustomMonth & { month: string; top: number }) {
  const { month, bets, record, roi, risked, profit, top } = props
  const { customOpenMonths, onOpenCustomMonths } = use(BetCardScreenContext)
  const isOpen = Boolean(customOpenMonths[month])
  // The full height is known from the bets alone, without measuring, so the animation can start
  // before the rows are laid out.
  const height = getHeight(bets)
  // The bets stay until the month has closed.
  const [isDrawn, setDrawn] = useState(isOpen)
  // Set during the render and not in an effect: React renders again at once, and the bets are
  // there before the body begins to open.
  if (isOpen && !isDrawn) setDrawn(true)

  const openness = useSharedValue(isOpen ? 1 : 0)
  // On the first mount the value already equals its target, so nothing visibly moves.
  useEffect(() => {
    const hide = () => setDrawn(false)
    openness.set(
      withTiming(isOpen ? 1 : 0, { duration: UNFOLDING }, (finished) => {
        // The callback runs on the UI thread, so the state change is sent over to the RN thread.
        // Opening the month again while it closes cancels that animation; `finished` is then false
        // and the bets stay.
        if (finished && !isOpen) scheduleOnRN(hide)
      }),
    )
  }, [openness, isOpen])
  // Halfway, at 0.5, a month of 400 is 200 high and its chevron is turned by 90 degrees. The
  // body's hidden overflow cuts off the rest.
  const body = useAnimatedStyle(() => ({ height: openness.get() * height }))
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${openness.get() * 180}deg` }] }))

  return (
    <View style={styles.month}>
      <Touchable
        testID={`month#${month}`}
        accessibilityLabel={month}
        aria-expanded={isOpen}
        style={styles.header}
        onPress={onOpenCustomMonths(month)}
      >
        <Animated.View style={chevron}>
          <Icon name="icon-chevron-down" size={12} />
        </Animated.View>
        <Text size={14} style={styles.name}>
          {month}
        </Text>
        <Figure share={0.9} label="Record" value={record} />
        <Figure share={1.2} label="ROI" value={`${roi}%`} color={toColor(Number(roi))} />
        <Figure share={1} label="Risked" value={`$${getMoneyFormat(risked)}`} />
        <Figure
          share={1.3}
          label="Profit"
          value={`${Number(profit) < 0 ? '-' : ''}$${getMoneyFormat(Math.abs(Number(profit)), true)}`}
          color={toColor(Number(profit))}
        />
      </Touchable>
      <Animated.View style={[styles.body, body]}>
        {isDrawn && (
          <WindowedRows
            top={top + HEIGHTS.monthHeader}
            rows={Object.entries(bets).flatMap(([day, ofDay]) => getDayRows(day, ofDay, false))}
          />
        )}
      </Animated.View>
    </View>
  )
}

/**
 * The bottom margin is what `HEIGHTS.month` has beyond the header, so header and margin together
 * make up the closed height that BetCard counts.
 */
const styles = StyleSheet.create({
  month: { paddingHorizontal: PADDING_HORIZONTAL, marginBottom: HEIGHTS.month - HEIGHTS.monthHeader },
  header: {
    height: HEIGHTS.monthHeader,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: fs(8),
    borderRadius: fs(4),
    backgroundColor: palette.aliceBlue,
  },
  name: { marginLeft: fs(6) },
  figure: { alignItems: 'flex-end', marginLeft: fs(6) },
  body: { overflow: 'hidden' },
})
