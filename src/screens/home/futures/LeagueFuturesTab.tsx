/*
 * Loads the events of the chosen league and market, then their best lines, and lists them as bands
 * with participants beneath. The requests fill the futures slice; useItems reads it back and turns
 * it into list items once both parts are there. The header's choices come from useArgs and are the
 * arguments of the load, and pressing a participant opens the odds screen for that event and
 * market.
 */
import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { hasFailed } from '@/platform/http'
import { tomorrowInZone } from '@/platform/zonedDates'
import { clearFutures, getFutureEvents, getFutureLines } from '@/state/actions'
import { useNavigate, useShownSelector } from '@/state/hooks'
import { FUTURES_TAB } from '@/state/homeTabs'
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
import { Header } from './Header'
import { Participant } from './Participant'
import { getSections, toItems, type FutureChoice, type FuturesItem } from './sections'
import { useArgs } from './useArgs'

type Args = ReturnType<typeof useArgs>['args']

/**
 * One shared array, so that the list gets the same data on each render while there is nothing to
 * show.
 */
const NO_ITEMS: FuturesItem[] = []

/**
 * An event's key is its eid, as "1", and a participant's adds the partid, as "1 10". One
 * participant can thus stand under several events.
 */
const toKey = ({ key }: FuturesItem) => key
const toKind = ({ kind }: FuturesItem) => kind

function useItems({ marketType }: Args, isLoading: boolean) {
  const futures = useShownSelector((state: RootState) => state.futuresScreen)
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  const sportsbooks = useSelector((state: RootState) => state.sportsbooks.sortedSportsbooks)
  const { futureEvents, futureLines, futuresEventsLoaded, futureLinesLoaded } = futures
  // Without a market there is nothing to wait for, so this counts as empty and not as loading.
  if (!marketType) return { items: NO_ITEMS, loading: false }
  // Both parts must have arrived. Events alone would give an empty list, since getSections leaves
  // out participants without a line.
  if (isLoading || !futuresEventsLoaded || !futureLinesLoaded) return { items: NO_ITEMS, loading: true }
  return {
    items: toItems(getSections({ futureEvents, futureLines, marketType, oddsFormat, sportsbooks })),
    loading: false,
  }
}

/** The season-long markets of a league, such as its championship, with everyone's best price. */
function FuturesTab({ ref, onScroll, contentContainerStyle, ...page }: TabScreenProps) {
  const dispatch = useDispatch<AppDispatch>()
  const { navigate } = useNavigate()
  const { metadata } = useContext(HomeTabContext)
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)

  const scrollToTop = useOwnScroll(FUTURES_TAB, page.scrollToTop)
  // clearFutures is dispatched as it is, not called first. The same function serves useArgs and
  // useListLoad, so both clear the slice in the same way.
  const onCleanFutures = () => void dispatch(clearFutures)
  const { args, ...setters } = useArgs({ metadata, scrollToTop, onCleanFutures })
  const { league, marketType, marketTypes } = args

  const { isLoading, isIncomplete, refreshing, onRefresh } = useListLoad({
    args,
    isReady: true,
    scrollToTop,
    onClean: onCleanFutures,
    // Leaves without a request while the league or the market is undefined. Otherwise the order is
    // fixed, because the second request takes the events that the first one returns.
    load: async (_, cancelToken) => {
      if (!league || !marketType) return
      // A league without a spid is asked for with 0.
      const { lid, spid = 0 } = league
      const { mtid, format } = marketType
      // Tomorrow is reckoned in the time zone of the user's settings, so around midnight the date
      // can differ from the device's own.
      const date = tomorrowInZone(Date.now(), timezone)
      const variables = { lid, mtid, spid, date, catid, marketFormat: format }
      const events = await dispatch(getFutureEvents(variables, cancelToken))
      // Events that didn't come aren't events without lines.
      if (hasFailed(cancelToken)) return
      // Repeats the variables of the first request, so the lines belong to the same league, market
      // and date as the events.
      await dispatch(getFutureLines({ ...variables, events: Object.values(events) }, cancelToken))
    },
  })
  const { items, loading } = useItems(args, isLoading)
  // Only prices of the user's books are listed.
  const hasBooks = useSelector((state: RootState) => state.sportsbooks.isLoaded)

  // The row already carries what the odds screen needs to begin with: the event, the market's name
  // and the pressed participant. The market type is added here, and without one the press does
  // nothing.
  const onPressParticipant = (event: FutureChoice) => {
    if (marketType) navigate('FutureOdds', { event, marketType })
  }

  // The title comes from the first league of the entry and is the same on every band; the subtitle
  // names the event.
  const title = getLeagueTitle(metadata.leagues[0])
  // Only the first band holds the report button, so it appears once however many events follow.
  const renderItem = ({ item }: { item: FuturesItem }) =>
    item.kind === 'event' ? (
      <LeagueBand lid={metadata.predominantLID} title={title} subtitle={item.title}>
        {item.isFirst && <Report styles={styles.report} />}
      </LeagueBand>
    ) : (
      <Participant
        key={item.key}
        row={item.row}
        isLast={item.isLast}
        onPress={() => onPressParticipant(item.row.navigationParams)}
      />
    )

  // The empty list shows as loading in three cases: the items aren't ready, the load is
  // incomplete, or the sportsbooks haven't been loaded. Only when none of them holds does it say
  // that there are no events.
  return (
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
          {...setters}
          league={league}
          leagues={metadata.leagues}
          marketType={marketType}
          marketTypes={marketTypes}
        />
      }
      ListEmptyComponent={<EmptyList loading={loading || isIncomplete || !hasBooks} text="No Future Events" />}
    />
  )
}

export const LeagueFuturesTab = withDisplayTab(FUTURES_TAB)(FuturesTab)

/**
 * As high as the band, so the button fits within it.
 */
const styles = StyleSheet.create({
  report: { height: LEAGUE_BAND_HEIGHT },
})
