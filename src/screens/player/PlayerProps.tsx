/*
 * Lists a player's prop markets in one game as cards and opens a market when its card is pressed.
 * The context names the player and the game, and the league's prop markets shape the request for
 * the cards. The same markets serve a press again, to turn a card's line back into a market.
 */
import type { MarketCardModel } from 'corvane-data-formatter'
import { StyleSheet, View } from 'react-native'
import { findPressedLine } from '@/rules/findPressedLine'
import { useMarketCardList, useMarketNavigation, usePropMarkets } from '@/state/hooks'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { EmptyContent } from '@/ui/designSystem/EmptyContent'
import { EventStatusLabel } from '@/ui/designSystem/EventStatusLabel'
import { MarketCard } from '@/ui/designSystem/MarketCard'
import { fs } from '@/ui/responsiveSize'
import { StaticPage, type StaticPageProps } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { usePlayerDetail } from './playerDetailContext'

/** The markets about the player in the game in which he was picked. */
export function PlayerProps(page: StaticPageProps) {
  const { pid, event } = usePlayerDetail()
  const markets = usePropMarkets(event?.lid)
  // Without an event `eid` is undefined and the sport is 0; the hook still runs, since hooks may
  // not be skipped.
  const { data, loading } = useMarketCardList({ eid: event?.eid, spid: event?.spid ?? 0, pid, markets })
  const openMarket = useMarketNavigation()
  // Goes from the card to its line and from there to the market with the same `mtid`, because
  // `openMarket` wants the market itself.
  const open = (card: MarketCardModel) => {
    const line = findPressedLine(card)
    const market = markets.find(({ mtid }) => mtid === line?.mtid)
    // A card without a line, a line whose id is missing or 0, or a market outside the list makes
    // the press do nothing.
    if (!line?.lineid || !market) return
    const { bettingOptions } = card
    openMarket({
      pid,
      lid: event?.lid,
      lineid: line.lineid,
      market,
      isProps: true,
      isPlayerProps: true,
      bettingOptions,
    })
  }

  // `loading` is asked first, so cards already held are hidden during a load and the empty notice
  // can't flash up before the answer.
  return (
    <StaticPage {...page}>
      {loading ? (
        <LoadingContent style={styles.empty} />
      ) : data.length ? (
        <>
          <PropsTitle />
          <View style={styles.cards}>
            {data.map((card) => (
              <MarketCard key={card.marketTitle} {...card} onPress={() => open(card)} />
            ))}
          </View>
        </>
      ) : (
        <EmptyContent title="NO PLAYER PROPS" subtitle="AVAILABLE FOR THIS GAME" containerStyle={styles.empty} />
      )}
    </StaticPage>
  )
}

/**
 * The title depends on the player's name, the cards don't, so they may appear before it.
 */
function PropsTitle() {
  const { header, event } = usePlayerDetail()
  if (!header) return null
  // The texts are their own keys, so title and subtitle have to differ.
  return (
    <View style={styles.title}>
      {[header.title, header.subtitle].map((text) => (
        <Text key={text} bold size={18} spacing={1} lineHeight={24} align="center" textTransform="uppercase">
          {text}
        </Text>
      ))}
      <EventStatusLabel es={event?.es} wrapperStyle={styles.status} />
    </View>
  )
}

const styles = StyleSheet.create({
  empty: { marginTop: '40%' },
  title: { alignItems: 'center', marginVertical: fs(16) },
  status: { alignSelf: 'center', marginTop: fs(8) },
  cards: { width: '100%', gap: fs(24) },
})
