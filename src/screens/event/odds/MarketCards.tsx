import type { MarketCardModel } from 'corvane-data-formatter'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { findPressedLine } from '@/rules/findPressedLine'
import type { SingleMarketConfig } from '@/services/routing/types'
import { useMarketCardList, useMarketNavigation } from '@/state/hooks'
import { MarketCard } from '@/ui/designSystem/MarketCard'
import { fs, wp } from '@/ui/responsiveSize'
import { useWhileShown, type TabScreenProps } from '@/ui/scaffolds'
import { useEventDetail } from '../eventScreenContexts'
import { ListTab } from '../pages/ListTab'
import { NoOdds } from './NoOdds'
import { useUpdates } from './useUpdates'

type MarketCardsProps = Pick<TabScreenProps, 'ref' | 'onScroll' | 'contentContainerStyle'> & {
  markets: SingleMarketConfig[]
  isProps: boolean
  emptyTitle: string
  /** The name under which the market's own screen shows it. */
  toName?: (name?: string) => string
}

const toKey = ({ marketTitle }: MarketCardModel) => marketTitle

const Gap = () => <View style={styles.gap} />

/** A card for each market of the game with the best prices, kept live. A press opens the market. */
export function MarketCards({ markets, isProps, emptyTitle, toName, ...page }: MarketCardsProps) {
  const { navProps, rawEvent } = useEventDetail()
  const { eid, lid } = navProps
  const spid = navProps.spid ?? rawEvent?.spid ?? 0
  const { data, loading, ...lines } = useMarketCardList({ eid, spid, markets })
  useUpdates({ eid, markets, maxSequences: lines.maxSequences }, lines)
  const cards = useWhileShown(data)

  // A card keeps the record and the handler with which it was last drawn, while its line may be another one by now.
  const latest = useRef({ data, markets })
  useEffect(() => {
    latest.current = { data, markets }
  })
  const openMarket = useMarketNavigation()
  const onPress = ({ marketTitle }: Partial<MarketCardModel>) => {
    const card = latest.current.data.find((one) => one.marketTitle === marketTitle)
    const line = card && findPressedLine(card)
    if (!card || !line?.lineid) return
    const market = latest.current.markets.find(({ mtid }) => mtid === line.mtid)
    if (!market) return
    openMarket({
      lid,
      lineid: line.lineid,
      isProps,
      bettingOptions: card.bettingOptions,
      market: toName ? { ...market, name: toName(market.name) } : market,
    })
  }

  return (
    <ListTab
      {...page}
      data={cards}
      keyExtractor={toKey}
      renderItem={({ item }) => <MarketCard {...item} style={styles.card} onPress={onPress} />}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={<NoOdds loading={loading} title={emptyTitle} />}
    />
  )
}

const styles = StyleSheet.create({
  gap: { height: fs(24) },
  // Small phones have less room than a card is wide.
  card: { maxWidth: wp(100) - fs(24) },
})
