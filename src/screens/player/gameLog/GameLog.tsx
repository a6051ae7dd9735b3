/*
 * Lets the user pick a market and a season of one player and shows his results for that pair.
 * `GameLog` loads which markets he has in which season and holds `ChosenLog` back until then.
 * `ChosenLog` keeps the two choices in state and derives the options, the default and the market
 * from them on each render.
 */
import { useMemo, useState } from 'react'
import { useSelector } from 'react-redux'
import { StyleSheet } from 'react-native'
import type { SingleMarketConfig } from '@/services/routing/types'
import type { RootState } from '@/state/store'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { EmptyContent } from '@/ui/designSystem/EmptyContent'
import { StaticPage, type StaticPageProps } from '@/ui/scaffolds'
import { usePlayerDetail } from '../playerDetailContext'
import { getDefaultMarket, getMarketOptions, getSeasonOptions, listTotals, type Option } from './options'
import { MarketPicker, SeasonPicker } from './pickers'
import { Results } from './Results'
import { useHistory } from './useHistory'

/** How the player did against the line of a market, game after game. */
export function GameLog(page: StaticPageProps) {
  const { pid, event, loading: loadingDetails } = usePlayerDetail()
  const league = useSelector(({ types }: RootState) => types.data[event?.lid ?? ''])
  // Memoised so that `useHistory` gets the same array as long as the league is the same.
  const markets = useMemo(() => listTotals(league), [league])
  const { data: history, loading } = useHistory({ pid, lid: event?.lid, markets })
  // The default market looks at the roster, so the page waits for the details too, unless the
  // league has no markets to choose from.
  return (
    <StaticPage {...page}>
      {loading || (loadingDetails && markets.length) ? (
        <LoadingContent style={styles.empty} />
      ) : (
        <ChosenLog {...history} markets={markets} />
      )}
    </StaticPage>
  )
}

type ChosenLogProps = ReturnType<typeof useHistory>['data'] & { markets: SingleMarketConfig[] }

function ChosenLog({ seasons, seasonMarkets, markets }: ChosenLogProps) {
  const { event, teamRoster } = usePlayerDetail()
  const seasonOptions = getSeasonOptions(seasonMarkets, seasons)
  // The first value is taken once, at mounting. Mounted before the history is there, this would
  // keep an undefined season.
  const [season, setSeason] = useState(seasonOptions.at(0))
  // Undefined means that nobody has picked yet; the default is then worked out on each render, not
  // stored.
  const [chosenMarket, setMarket] = useState<Option>()
  const marketOptions = getMarketOptions(seasonMarkets, season, markets)
  const chosen = chosenMarket ?? getDefaultMarket(marketOptions, markets, { spid: event?.spid, teamRoster })
  const market = markets.find(({ mtid }) => mtid === chosen?.key)

  const chooseSeason = (option: Option) => {
    // Picking the same season again must not throw away the chosen market.
    if (option.key === season?.key) return
    setSeason(option)
    // The old market may have no results in the new season, so the default takes over.
    setMarket(undefined)
  }

  // The options are checked on their own, because `getDefaultMarket` can find a market by position
  // even when the list is empty.
  if (!season || !marketOptions.length || !chosen || !market) {
    return <EmptyContent title="GAME LOG" subtitle="NOT AVAILABLE FOR THIS PLAYER" containerStyle={styles.empty} />
  }
  return (
    <>
      <MarketPicker options={marketOptions} selected={chosen} onSelect={setMarket} />
      <Results
        seid={season.key}
        market={market}
        corner={<SeasonPicker options={seasonOptions} selected={season} onSelect={chooseSeason} />}
      />
    </>
  )
}

const styles = StyleSheet.create({ empty: { marginTop: '40%' } })
