/*
 * Joins route parameters, stored settings and the live market into the props of the header and the
 * context that the tabs read. The live detail is summarised first, then turned into header texts,
 * whose dropdown options in turn decide the selection. A pick in the header sets the chosen
 * option, and the next render carries it into the texts and, through the context, to the tabs.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import type { Season } from '@/state/slices/seasonsReducer'
import type { ScreenRoute } from '@/state/routes'
import type { RootState } from '@/state/store'
import { StaticScrollTab } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { Header } from './Header'
import { getFormattedHeader, selectOption, type MarketOption } from './headerTexts'
import { getDetailSummary } from './marketData'
import { MarketDetailContext } from './marketDetailContext'
import { getOrderedTabs, OddsTab, useTabRefs } from './tabs'
import { useLiveMarket } from './useLiveMarket'

/**
 * One shared object, so a league without seasons gives the same reference on every render.
 */
const NO_SEASONS: Record<string, Season> = {}

/** The screen of one market: its best price, every sportsbook's, and a player's past against the line. */
export function MarketDetail({ route }: { route: ScreenRoute<'market'> }) {
  const { lid, lineid, market, isProps, isPlayerProps, pid, bettingOptionId, showDropdown } = route.params
  const { timezone, oddsFormatType: oddsFormat, catid } = useSelector(({ settings }: RootState) => settings)
  const league = useSelector(({ types }: RootState) => types.data[lid ?? ''])
  const seasons = useSelector(({ seasons }: RootState) => seasons.seasonsByLeague[lid ?? '']) ?? NO_SEASONS
  const sportsbooks = useSelector((state: RootState) => state.sportsbooks.sportsbooks)

  const { event, detail, loading, onRequestDetail } = useLiveMarket({ catid, lineid, sportsbooks, market })
  const detailSummary = getDetailSummary(detail)
  const [chosen, setChosen] = useState<MarketOption>()
  // The user's pick wins over the route's option, and that over the player: with a chosen key of
  // 7, a bettingOptionId of 3 and a pid of 12 it is 7, and before any pick it is 3. Only null and
  // undefined fall through, so an id of 0 counts.
  const optionId = chosen?.key ?? bettingOptionId ?? pid
  const texts = getFormattedHeader({
    ...{ event, detailSummary, market, optionId, isProps, league, seasons, timezone, oddsFormat },
  })
  // This has to follow the texts, since the options to select from are theirs; without texts it
  // selects from an empty list.
  const dropdownSelection = selectOption(texts?.dropdownOptions ?? [], { chosen, bettingOptionId, pid })

  return (
    <MarketDetailContext
      value={{
        ...{ event, market, loading, detailSummary, onRequestDetail, isProps, dropdownSelection },
        ...{ pid, catid, lid, seasons, sportsbooks },
      }}
    >
      <StaticScrollTab
        addBackButton
        tabs={getOrderedTabs(market, isPlayerProps)}
        tabRefs={useTabRefs()}
        initialTab={route.params.initialTab ?? OddsTab}
        header={
          <Header
            texts={texts}
            loading={loading}
            showDropdown={showDropdown}
            selection={dropdownSelection}
            onSelect={setChosen}
          />
        }
        firstTitle={<Title>MARKET DETAIL</Title>}
        secondTitle={<Title>{`${(market.name ?? '').trim()} - ${texts?.bettingOptionName ?? ''}`}</Title>}
      />
    </MarketDetailContext>
  )
}

const Title = ({ children }: { children: string }) => (
  <Text
    size={18}
    color="white"
    spacing={2}
    align="center"
    textTransform="uppercase"
    lineHeight={20}
    numberOfLines={2}
    style={styles.title}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({ title: { maxWidth: '85%' } })
