/*
 * Draws a parlay as one card: a header with the shared profit or the action buttons, then a BetRow
 * for each leg. The card is the sole thing that takes the focus, as its legs are plain views whose
 * links are disabled. Its margins, paddings and header height come from HEIGHTS, which the list
 * also uses to place its rows.
 */
import { getFormattedParlay, type CustomBet } from 'corvane-data-formatter'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { removeTrailingZeros } from '@/rules'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { BetActions } from './BetActions'
import { BetCardScreenContext } from './betCardScreenContext'
import { getProfitColor, raised, toDashed } from './betColors'
import { BetRow, type BetLine } from './BetRow'
import { columns } from './columns'
import { BetTouchable, SportsbookLink } from './PressableParts'
import { HEIGHTS } from './sizes'

type ParlayCardProps = {
  line: CustomBet
  /** The number of legs. */
  hasBets: number
  isPending: boolean
  onPressSportsbook: () => void
  disabledLink: boolean
}

/** Several legs that win or lose together. */
export function ParlayCard({ line, hasBets, isPending, ...link }: ParlayCardProps) {
  // The focus is held by the parlay's own id, so choosing it leaves its legs in their usual look.
  const { focusedBet, onFocusedBet } = use(BetCardScreenContext)
  const isFocused = line.id === focusedBet
  // The grade, profit and sportsbook shown in the header belong to the parlay as a whole, not to a
  // leg.
  const { grade, displayProfit, sportsbookName } = getFormattedParlay({ line, isPending })
  // The legs are taken out so that the remaining fields can be spread into each leg's line. There
  // the leg's fields come later and win, and its betId replaces the parlay's id. With no legs, the
  // title reads "N WAY PARLAY" and a text takes their place.
  const { betItems, ...fields } = line

  return (
    <BetTouchable
      testID="parlayCard"
      isFocused={isFocused}
      style={[styles.card, isFocused && raised]}
      onPress={onFocusedBet(line.id)}
    >
      <View style={[columns.row, styles.header]}>
        <Text bold style={columns.left}>
          {`${hasBets || 'N'} WAY PARLAY`}
        </Text>
        <SportsbookLink
          disabled={link.disabledLink || !isFocused}
          style={columns.middle}
          onPress={link.onPressSportsbook}
        >
          <Text numberOfLines={1} color={isPending || isFocused ? 'blueRibbon' : 'dustyGray'}>
            {sportsbookName}
          </Text>
        </SportsbookLink>
        <View style={columns.right}>
          {isFocused ? (
            <BetActions line={line} isPending={isPending} />
          ) : (
            <Text size={14} numberOfLines={1} adjustsFontSizeToFit color={isPending ? 'black' : getProfitColor(grade)}>
              {removeTrailingZeros(displayProfit)}
            </Text>
          )}
        </View>
      </View>
      {hasBets === 0 && <Text>No parlay data available</Text>}
      {betItems.map((leg, index) => (
        <View key={leg.betId}>
          <BetRow
            {...link}
            // A press on a leg chooses the parlay.
            disabledLink
            isParlay
            isPending={isPending}
            hasBets={hasBets}
            line={{ ...fields, ...leg, id: leg.betId } as BetLine}
          />
          {index < betItems.length - 1 && <View style={[styles.dashes, toDashed(isFocused)]} />}
        </View>
      ))}
    </BetTouchable>
  )
}

/**
 * The dashes are positioned absolutely at the bottom of a leg, so they add no height. Three legs
 * get two of them, as the last has none.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: fs(4),
    marginVertical: HEIGHTS.parlayMargin,
    paddingHorizontal: fs(4),
    paddingBottom: HEIGHTS.parlayPadding,
    borderRadius: fs(8),
    backgroundColor: palette.aliceBlue,
  },
  header: { height: HEIGHTS.parlayHeader },
  dashes: { position: 'absolute', bottom: 0, left: 0, right: 0 },
})
