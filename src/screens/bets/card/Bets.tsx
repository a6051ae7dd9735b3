/*
 * Turns one day of bets into a list of rows, each with a key, a height and a function that draws
 * it. WindowedRows receives that list together with the day's `top`. Pending days are rendered by
 * Bets here, while settled months take the same rows from getDayRows.
 */
import type { CustomBet } from 'corvane-data-formatter'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { isIOS } from '@/platform/build'
import { formatInZone } from '@/platform/zonedDates'
import { openSportsbookAffiliate } from '@/services/externalLinks'
import { Text } from '@/ui/text'
import { BetRow } from './BetRow'
import { columns } from './columns'
import { ParlayCard } from './ParlayCard'
import { getBetHeight, HEIGHTS, isParlay, PADDING_HORIZONTAL } from './sizes'
import { WindowedRows, type WindowedRow } from './windowedRows'

const DayHeader = memo(function DayHeader({ day, isPending }: { day: string; isPending: boolean }) {
  return (
    <View style={[columns.row, styles.header]}>
      <Text bold style={columns.left}>
        {formatInZone(day, 'MMM DD, YYYY')}
      </Text>
      <Text color="dustyGray" style={columns.middle}>
        Line
      </Text>
      <Text color="dustyGray" style={columns.right}>
        {isPending ? 'Risk' : 'Profit'}
      </Text>
    </View>
  )
})

type BetProps = { bet: CustomBet; isPending: boolean; showSeparator: boolean }

const Bet = memo(function Bet({ bet, isPending, showSeparator }: BetProps) {
  // The bet's fields are spread after the first leg, so where both have a field, such as the id,
  // the bet's wins. Without legs, `betItems[0]` spreads to nothing and `hasBets` is 0, which
  // BetRow answers with a text.
  const { betItems, ...fields } = bet
  const shared = {
    isPending,
    hasBets: betItems.length,
    disabledLink: !isIOS || !bet.sportsbookURL,
    onPressSportsbook: () => void openSportsbookAffiliate(bet.sportsbookURL),
  }
  if (isParlay(bet)) return <ParlayCard {...shared} line={bet} />
  return <BetRow {...shared} line={{ ...betItems[0], ...fields }} showSeparator={showSeparator} />
})

/** The rows of one day, the space around them included. */
export function getDayRows(day: string, bets: readonly CustomBet[], isPending: boolean): WindowedRow[] {
  // The stated heights have to match what `draw` renders. The header's padding is its top margin,
  // and the last row is bare space: three bets make five rows.
  const { dayPadding, dayHeader } = HEIGHTS
  return [
    {
      key: day,
      height: dayPadding + dayHeader,
      draw: () => <DayHeader day={day} isPending={isPending} />,
    },
    ...bets.map((bet, index) => ({
      key: bet.id,
      height: getBetHeight(bet),
      // The line is drawn if the next bet has exactly one leg. With leg counts of 1, 1 and 2, the
      // first bet gets it and the second doesn't; the last bet has no next one, so it gets none.
      draw: () => <Bet bet={bet} isPending={isPending} showSeparator={bets[index + 1]?.betItems.length === 1} />,
    })),
    { key: `after ${day}`, height: dayPadding, draw: () => null },
  ]
}

type BetsProps = { day: string; bets: readonly CustomBet[]; isPending?: boolean; top: number }

/** One day of pending bets. */
export function Bets({ day, bets, isPending = false, top }: BetsProps) {
  return (
    <View style={styles.day}>
      <WindowedRows top={top} rows={getDayRows(day, bets, isPending)} />
    </View>
  )
}

const styles = StyleSheet.create({
  day: { paddingHorizontal: PADDING_HORIZONTAL },
  header: { height: HEIGHTS.dayHeader, marginTop: HEIGHTS.dayPadding },
})
