import { useContext, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { onClearGenericEvents } from '@/state/actions'
import { useEffectWithoutMount, useFavorites } from '@/state/hooks'
import { GAME_PROPS_TAB, type SubTabName } from '@/state/homeTabs'
import type { AppDispatch, RootState } from '@/state/store'
import { Report } from '@/ui/controls/Report'
import type { TabScreenProps } from '@/ui/scaffolds'
import { HomeTabContext } from '../HomeTabContext'
import { LEAGUE_BAND_HEIGHT, LeagueBand } from '../leagueTabKit/LeagueBand'
import { EmptyList } from '../leagueTabKit/EmptyList'
import { useListLoad } from '../leagueTabKit/useListLoad'
import { getLeagueTitle } from '../leagueTabKit/leagueTitle'
import { ListScreen } from '../leagueTabKit/ListScreen'
import { useOwnScroll } from '../leagueTabKit/useOwnScroll'
import { withDisplayTab } from '../leagueTabKit/withDisplayTab'
import { getShownPeriod } from './getShownPeriod'
import { Header } from './Header'
import { loadProps } from './loadProps'
import { isFutureCompetition, isFuturesTab } from './marketTypes'
import { PropsRow } from './PropsRow'
import type { PropsItem } from './rows'
import { Search } from './Search'
import { useArgs, type PropsArgs } from './useArgs'
import { useCallbacks } from './useCallbacks'
import { useData } from './useData'
import { useLiveProps } from './useLiveProps'

const toKind = ({ kind }: PropsItem) => kind

/** Whether the league's seasons, which the home screen loads, or the books whose prices count are on their way. */
const useIsWaiting = ({ isLeagueBySeason, season }: PropsArgs, lid: number): boolean => {
  const hasSeasons = useSelector(({ seasons }: RootState) => seasons.seasonsByLeague[lid] !== undefined)
  const hasBooks = useSelector(({ sportsbooks }: RootState) => sportsbooks.isLoaded)
  return !hasBooks || (isLeagueBySeason && season.egid === undefined && !hasSeasons)
}

type GenericTabProps = TabScreenProps & { subTab: SubTabName }

/** The props or futures of a league: games or players with all their markets, or the prices of one market. */
export function LeagueGenericTab({ subTab, ref, onScroll, contentContainerStyle, ...page }: GenericTabProps) {
  const dispatch = useDispatch<AppDispatch>()
  const { metadata } = useContext(HomeTabContext)
  const { predominantLID: lid, predominantSPID: spid, leagues } = metadata
  const paid = useSelector((state: RootState) => state.sportsbooks.sportsbooks)
  const scrollToTop = useOwnScroll(subTab, page.scrollToTop)
  const onCleanEvents = () => void dispatch(onClearGenericEvents(subTab))
  const { args, setMarketType } = useArgs({ subTab, metadata, scrollToTop, onCleanEvents })
  const { marketType, marketTypes } = args

  const isWaiting = useIsWaiting(args, lid)
  const { isLoading, isIncomplete, isOutdated, refreshing, onRefresh, onReload } = useListLoad({
    args,
    isReady: !isWaiting,
    scrollToTop,
    onClean: onCleanEvents,
    load: async (_, cancelToken) => {
      if (!marketType) return
      const accounts = paid.map((book) => book.paid)
      await loadProps({ args, marketType, metadata, subTab, paid: accounts }, dispatch, cancelToken)
    },
  })

  const { items, events, matchupSelector, loading } = useData(args, subTab, metadata, { isLoading, isOutdated })
  const isAwaited = !items.length && (loading || isIncomplete)
  const matchup = matchupSelector?.selectedMatchup.eid
  useEffectWithoutMount(() => void scrollToTop(), [matchup])
  // By new keys, since the list keeps rows that it knows where they are, and another matchup opens at its top.
  const toKey = ({ key }: PropsItem) => `${matchup} ${key}`
  // Competitions begin or end on days that say nothing of the list.
  const { from, to, leagueDate } = isFuturesTab(subTab) ? args : getShownPeriod(args, events)
  useFavorites({ from, to })
  const callbacks = useCallbacks(marketType, subTab)
  useLiveProps({ subTab, marketType, loading, onReconnect: onReload })

  const [isSearching, setIsSearching] = useState(false)
  const onToggle = () => setIsSearching(!isSearching)
  const hasSearch = subTab === GAME_PROPS_TAB

  const title = getLeagueTitle(leagues[0])
  const subtitle = isFuturesTab(subTab) ? (marketType?.name ?? '') : leagueDate
  const isFuture = isFutureCompetition(marketType)
  const renderItem = ({ item, index }: { item: PropsItem; index: number }) =>
    item.kind === 'league' ? (
      <LeagueBand lid={lid} title={title} subtitle={subtitle.toUpperCase()} color="tundora">
        <Report styles={styles.report} />
      </LeagueBand>
    ) : (
      <PropsRow {...callbacks} item={item} index={index} isFuture={isFuture} />
    )

  return (
    <>
      <ListScreen
        ref={ref}
        data={items}
        renderItem={renderItem}
        keyExtractor={toKey}
        getItemType={toKind}
        onScroll={onScroll}
        contentContainerStyle={contentContainerStyle}
        refreshing={refreshing}
        onRefresh={onRefresh}
        ListHeaderComponent={
          <Header
            marketType={marketType}
            marketTypes={marketTypes}
            setMarketType={setMarketType}
            matchupSelector={matchupSelector}
            onSearch={hasSearch ? onToggle : undefined}
          />
        }
        ListEmptyComponent={<EmptyList spid={spid} loading={isAwaited} />}
      />
      {hasSearch && (
        <Search
          items={items}
          isAwaited={isAwaited}
          events={events}
          isVisible={isSearching}
          onToggle={onToggle}
          callbacks={callbacks}
        />
      )}
    </>
  )
}

/** One tab component serves four tabs of a league. */
export const withGenericProps = (subTab: SubTabName) =>
  withDisplayTab(subTab)(function GenericTab(props: TabScreenProps) {
    return <LeagueGenericTab {...props} subTab={subTab} />
  })

const styles = StyleSheet.create({
  report: { height: LEAGUE_BAND_HEIGHT },
})
