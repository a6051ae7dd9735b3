import type { EventRecord } from 'corvane-data-formatter/wire'
import pick from 'lodash/pick'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { getOddText, isSpreadMarketFormat, isTotalsMarketFormat } from '@/rules'
import type { RootState } from '@/state/store'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { getLegTexts } from '../legTexts'
import { Adjust } from './Adjust'
import type { BetLeg, LegEdit } from './editedBet'
import { PriceInput } from './PriceInput'
import { readPrice, type Price } from './priceText'

export type BetForm = {
  isParlay: boolean
  isSettled: boolean
  oddsFormat: string
  /** Told of each price or point that counts. */
  onEditBetItem: (betId: string, edit: LegEdit) => void
  /** Told whether the typed price is one. */
  onCheckBetItem: (betId: string, isValid: boolean) => void
}

const NO_EVENT: Partial<EventRecord> = {}

const getMarketFormat = ({ format, mtid }: BetLeg, event: Partial<EventRecord>): string =>
  format || event.marketTypes?.find((market) => market.mtid === mtid)?.settings?.format || ''

/** One leg. Until it is graded its price can be changed, and its point where it has one. */
export function Bet({ leg, ...form }: BetForm & { leg: BetLeg }) {
  const { isParlay, isSettled, oddsFormat } = form
  const event = useSelector(({ betCard }: RootState) => betCard.betsEvents[leg.eid]) ?? NO_EVENT
  const league = useSelector(({ types }: RootState) => types.data[event.lid ?? '']?.shortName)
  const line = { ...leg, toWinAmount: undefined }
  const texts = getLegTexts({ line, event, isParlay, isPending: !isSettled, oddsFormat })

  return (
    <View style={styles.row} testID={`editedLeg#${leg.betId}`}>
      <View style={styles.names}>
        <Text size={14} numberOfLines={2}>
          {texts.participantName.trim() || leg.participantName || leg.marketTypeName}
        </Text>
        <Text color="dustyGray" numberOfLines={2}>
          <Text bold color="dustyGray">
            {league}
          </Text>{' '}
          {texts.eventMatchup}
        </Text>
      </View>
      <View style={styles.side}>
        {leg.grade ? (
          <Text size={14}>{texts.displayLine}</Text>
        ) : (
          <LegForm leg={leg} marketFormat={getMarketFormat(leg, event)} {...form} />
        )}
        {isParlay && leg.grade ? <Text color="dustyGray">{leg.grade}</Text> : null}
      </View>
    </View>
  )
}

type LegFormProps = BetForm & { leg: BetLeg; marketFormat: string }

function LegForm({ leg, marketFormat, oddsFormat, onEditBetItem, onCheckBetItem }: LegFormProps) {
  const { betId, partid } = leg
  const ownText = getOddText({ decimal: leg.pri, american: leg.ap, oddsFormat })
  const ownPrice: Price = pick(leg, ['ap', 'pri', 'isDecimalPrice'])
  const [text, setText] = useState(ownText)
  /** The last price that counted. */
  const [price, setPrice] = useState(ownPrice)
  const [adj, setAdj] = useState(leg.adj)
  const hasPoint = isSpreadMarketFormat(marketFormat) || isTotalsMarketFormat(marketFormat)
  // The stored price can be finer than its text.
  const read = (entry: string) => (entry === ownText ? ownPrice : readPrice(entry, oddsFormat))

  const onChangePrice = (entry: string) => {
    const next = read(entry)
    setText(entry)
    onCheckBetItem(betId, next !== undefined)
    if (!next) return
    setPrice(next)
    onEditBetItem(betId, { ...next, adj })
  }
  const onChangePoint = (point: number) => {
    setAdj(point)
    onEditBetItem(betId, { ...price, adj: point })
  }

  return (
    <View style={styles.form}>
      {hasPoint && (
        <Adjust ownPoint={leg.adj} point={adj} partid={partid} marketFormat={marketFormat} onChange={onChangePoint} />
      )}
      <PriceInput
        text={text}
        isWide={!hasPoint}
        isValid={read(text) !== undefined}
        oddsFormat={oddsFormat}
        onChange={onChangePrice}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { height: fs(80), flexDirection: 'row', alignItems: 'center', gap: fs(10) },
  names: { flex: 1, gap: fs(2) },
  side: { alignItems: 'flex-end', gap: fs(2) },
  form: { flexDirection: 'row', alignItems: 'center', gap: fs(8) },
})
