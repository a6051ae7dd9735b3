/*
 * Shows the table of a player's games for one season and one market. `Results` gathers the query
 * from the context and the settings and mounts `Log` under a key made from it. `Log` loads the
 * games and links each line to the analysis of its market.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import type { MarketResultsQuery } from '@/services/eventData/details'
import type { SingleMarketConfig } from '@/services/routing/types'
import { useGameLog, useMarketNavigation } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { PlayerGameLog } from '@/ui/designSystem/playerGameLog'
import { fs } from '@/ui/responsiveSize'
import { usePlayerDetail } from '../playerDetailContext'

/** With the next game first, a whole season is wanted after it. */
const MOST_GAMES = 100

type ResultsProps = {
  seid: number
  market: SingleMarketConfig
  /** Stands in the table's corner. */
  corner: ReactNode
}

/** The player's games of a season in one market. */
export function Results({ seid, market, corner }: ResultsProps) {
  const { pid, nextEvent } = usePlayerDetail()
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  // Their order matters: it goes into `paid` and so into the key of `Log`, which another order
  // would mount anew.
  const books = useSelector(({ sportsbooks }: RootState) => sportsbooks.sportsbooks)
  // `eid` and `limit` belong together and are there just when a next game is known; spreading null
  // or undefined adds nothing.
  const query: MarketResultsQuery = {
    ...{ pid, seid, catid, mtid: market.mtid, paid: books.map(({ paid }) => paid) },
    ...(nextEvent && { eid: nextEvent.eid, limit: MOST_GAMES }),
  }
  // Another choice begins anew: what was asked for the one before never lands in it.
  return <Log key={JSON.stringify(query)} query={query} market={market} corner={corner} />
}

/**
 * The season is left out because the query already holds it.
 */
type LogProps = Omit<ResultsProps, 'seid'> & { query: MarketResultsQuery }

function Log({ query, market, corner }: LogProps) {
  const { pid, event, teamRoster } = usePlayerDetail()
  const openMarket = useMarketNavigation()
  const lid = event?.lid
  const { sections, loading } = useGameLog({
    ...{ query, lid, market },
    tmid: teamRoster?.tmid,
    isProps: true,
    // The line is spread after `pid`, `lid` and `market`, so its own fields win over these. The
    // flags and the tab come later and can't be replaced by it.
    onPressAnalyze: (line) => () =>
      openMarket({
        ...{ pid, lid, market, ...line },
        isProps: true,
        isPlayerProps: true,
        bettingOptions: [],
        initialTab: 'analysisTab',
      }),
  })
  // During a load the table stays without sections, so the corner remains on the screen and
  // another season can be picked.
  return (
    <View style={styles.log}>
      <PlayerGameLog sections={loading ? undefined : sections} headerComponent={corner} />
      {loading && <LoadingContent style={styles.loading} />}
    </View>
  )
}

const styles = StyleSheet.create({
  log: { width: '100%' },
  loading: { width: fs(70), height: fs(70), marginTop: fs(24) },
})
