/*
 * Draws a straight bet or one leg of a parlay at a fixed height. The event is looked up in the
 * store by the line's eid, and what is known about it decides between the full row, a placeholder
 * and a blank. In the full row, getLegTexts supplies the words, while the focus from the context
 * switches the right column from the profit to the action buttons.
 */
import type { BetCardItem } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import { use, useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { removeTrailingZeros } from '@/rules'
import type { RootState } from '@/state/store'
import { palette } from '@/ui/palette'
import { Text } from '@/ui/text'
import { getLegTexts } from '../legTexts'
import { BetActions } from './BetActions'
import { BetCardScreenContext } from './betCardScreenContext'
import { getProfitColor, raised } from './betColors'
import { BetRowPlaceholder } from './BetRowPlaceholder'
import { columns } from './columns'
import { BetTouchable, SportsbookLink } from './PressableParts'
import { HEIGHTS } from './sizes'

/** A leg with what its bet says of the money. */
export type BetLine = BetCardItem & { league?: string; sportsbookName?: string }

type BetRowProps = {
  line: BetLine
  /** The number of legs. */
  hasBets: number
  /** A leg inside a parlay's card. */
  isParlay?: boolean
  isPending: boolean
  showSeparator?: boolean
  onPressSportsbook: () => void
  disabledLink: boolean
}

/** A straight bet, or one leg of a parlay. */
export function BetRow(props: BetRowProps) {
  const { line, hasBets, showSeparator } = props
  // Events come in hundreds, often while a month unfolds: their rows are then drawn between its frames.
  const event = useDeferredValue(useSelector(({ betCard }: RootState) => betCard.betsEvents[line.eid]))
  // Kept apart from the event, because an eid can be marked as loaded while no event is held for
  // it.
  const isLoaded = useDeferredValue(useSelector(({ betCard }: RootState) => betCard.loadedBetsEvents[line.eid]))
  const { isRetrying } = use(BetCardScreenContext)

  // The blank is what remains when the event is marked as loaded, is not held and no retry is
  // going on. It has the same height as the other outcomes, so an arriving event doesn't move the
  // list.
  let row = <View style={styles.row} />
  if (hasBets === 0) row = <Text style={styles.row}>No bet data available</Text>
  else if (event) row = <Row {...props} event={event} />
  else if (!isLoaded || isRetrying) row = <BetRowPlaceholder />
  // The separator takes up its height even when it has no colour; showing it changes no position.
  return (
    <>
      {row}
      <View style={[styles.separator, showSeparator && styles.shownSeparator]} />
    </>
  )
}

function Row({ line, event, isParlay = false, isPending, ...link }: BetRowProps & { event: EventRecord }) {
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  // Undefined while the store has no such league; the row then falls back on the league of the
  // line.
  const league = useSelector(({ types }: RootState) => types.data[event.lid ?? '']?.shortName)
  const { focusedBet, onFocusedBet } = use(BetCardScreenContext)
  // For a leg, `line.id` is the betId that ParlayCard put there, whereas a parlay is focused by
  // its own id.
  const isFocused = line.id === focusedBet
  // A pending straight bet can open its sportsbook link without being chosen, but a settled one
  // has to be focused first. Both still depend on `disabledLink`.
  const isMarked = isPending || isFocused
  const texts = getLegTexts({ line, event, isParlay, isPending, oddsFormat })

  const columnsOfBet = (
    <>
      <View style={columns.left}>
        <Text size={14} numberOfLines={1}>
          {texts.participantName}
        </Text>
        <Text color="dustyGray" numberOfLines={2}>
          <Text bold color="dustyGray">
            {league ?? line.league ?? ''}
          </Text>{' '}
          {!isParlay && isMarked ? texts.eventMatchup : texts.eventDescription}
        </Text>
      </View>
      <SportsbookLink disabled={link.disabledLink || !isMarked} style={columns.middle} onPress={link.onPressSportsbook}>
        <Text size={14} align="right" color={isMarked && !isParlay ? 'blueRibbon' : 'black'}>
          {texts.displayLine}
        </Text>
        {!isParlay && (
          <Text align="right" numberOfLines={1} color={isMarked ? 'blueRibbon' : 'dustyGray'}>
            {texts.sportsbookName}
          </Text>
        )}
      </SportsbookLink>
      <View style={columns.right}>
        {isFocused ? (
          <BetActions line={line} isPending={isPending} />
        ) : (
          <Text
            size={14}
            align="right"
            numberOfLines={1}
            adjustsFontSizeToFit
            color={isParlay ? 'dustyGray' : getProfitColor(line.grade)}
          >
            {removeTrailingZeros(texts.displayProfit)}
          </Text>
        )}
      </View>
    </>
  )
  // `raised` stands last so that its values win over those of the row.
  const style = [columns.row, styles.row, isFocused && raised]
  // A press on a leg chooses its parlay.
  if (isParlay) return <View style={style}>{columnsOfBet}</View>
  // `onFocusedBet(line.id)` runs during the render and returns the handler; the focus changes at
  // the press.
  return (
    <BetTouchable testID="betRow" isFocused={isFocused} style={style} onPress={onFocusedBet(line.id)}>
      {columnsOfBet}
    </BetTouchable>
  )
}

const styles = StyleSheet.create({
  row: { height: HEIGHTS.bet },
  separator: { height: HEIGHTS.separator },
  shownSeparator: { backgroundColor: palette.mercury },
})
