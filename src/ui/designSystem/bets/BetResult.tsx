/*
 * Turns an event's status and a bet's result number into a small coloured badge. The status picks
 * a table of marks and labels, the number picks a row in it, and the same row key picks the
 * colours, so live and final badges of one result share their colours.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { isFinal, isLive } from '@/rules'

import { palette, type ColorName } from '../../palette'
import { Loss, Push } from '../../pictures/bettingOptions'
import type { Picture } from '../../pictures/createPicture'
import { Losing, Winning, Won } from '../../pictures/marks'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'

type Result = 'won' | 'lost' | 'push'
type Badge = { Mark: Picture; label: string }

const COLORS: Record<Result, { ground: ColorName; text: ColorName }> = {
  won: { ground: 'hintOfGreen', text: 'forestGreen' },
  lost: { ground: 'pippin', text: 'redOrange' },
  push: { ground: 'pattensBlue', text: 'azureRadiance' },
}

const LIVE: Record<Result, Badge> = {
  won: { Mark: Winning, label: 'LIVE' },
  lost: { Mark: Losing, label: 'LIVE' },
  push: { Mark: Push, label: 'LIVE' },
}

const FINAL: Record<Result, Badge> = {
  won: { Mark: Won, label: 'WON' },
  lost: { Mark: Loss, label: 'LOSS' },
  push: { Mark: Push, label: 'PUSH' },
}

/**
 * Numbers other than 1 and 2 have no entry; the `undefined` in the type makes the compiler ask for
 * a fallback.
 */
const RESULTS: Readonly<Record<number, Result | undefined>> = { 1: 'won', 2: 'lost' }

type BetResultProps = { es?: string | null; betID?: number | null; style?: StyleProp<ViewStyle> }

/** How a bet stands, or ended. */
export function BetResult({ es, betID, style }: BetResultProps) {
  // Live is tested first; a status that is neither live nor final draws nothing.
  const badges = isLive(es) ? LIVE : isFinal(es) ? FINAL : undefined
  if (!badges) return null
  // A null or missing number becomes 0, which has no entry, so it reads as 'push', just as 3 does.
  const result = RESULTS[betID ?? 0] ?? 'push'
  const { Mark, label } = badges[result]
  const { ground, text } = COLORS[result]
  return (
    <View style={[styles.badge, { backgroundColor: palette[ground] }, style]}>
      <Mark width={12} height={12} />
      <Text bold size={10} color={text}>
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fs(4),
    width: fs(60),
    height: fs(20),
    borderRadius: fs(4),
  },
})
