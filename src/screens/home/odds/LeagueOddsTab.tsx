import { useContext } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isDraw } from '@/rules'
import { clearEvents, liveGamesUpdates } from '@/state/actions'
import { useFavorites } from '@/state/hooks'
import { FUTURES_TAB, GAME_ODDS_TAB } from '@/state/homeTabs'
import type { AppDispatch, RootState } from '@/state/store'
import type { TabScreenProps } from '@/ui/scaffolds'
import { HomeTabContext } from '../HomeTabContext'
import { LeagueHeader } from '../leagueTabKit/LeagueHeader'
import type { LeagueRow } from '../leagueTabKit/leagueRows'
import { LeagueUpdates, type LeagueSlice } from '../leagueTabKit/LeagueUpdates'
import { ListScreen } from '../leagueTabKit/ListScreen'
import { useOwnScroll } from '../leagueTabKit/useOwnScroll'
import { EventPlaceholder } from './EventPlaceholder'
import { EventRow, MarkedEventRow } from './EventRow'
import { Header } from './Header'
import { getHoursRange } from './loadOdds'
import { NoEvents } from './NoEvents'
import { useArgs } from './useArgs'
import { useCallbacks } from './useCallbacks'
import { useData } from './useData'
import { useLoader } from './useLoader'

const SLICE: LeagueSlice = {
  key: 'LeaguesScreen',
  readMaxSequences: ({ oddsScreen }, lid) => oddsScreen.maxSequences[lid],
  toUpdate: liveGamesUpdates,
}

const HOUR = 3_600_000

const toKey = ({ id }: LeagueRow) => id
const toKind = ({ kind }: LeagueRow) => kind

/** The games of a day or week with one price for each side, live. */
export function LeagueOddsTab({ ref, onScroll, contentContainerStyle, ...page }: TabScreenProps) {
  const scrollToTop = useOwnScroll(GAME_ODDS_TAB, page.scrollToTop)
  const dispatch = useDispatch<AppDispatch>()
  const { tabs, metadata, onFindLeague } = useContext(HomeTabContext)
  const onCleanEvents = () => void dispatch(clearEvents)
  const { args, moveToDate, keepDivision, ...setters } = useArgs({ metadata, scrollToTop, onCleanEvents })
  const loader = useLoader({ args, metadata, scrollToTop, onCleanEvents, moveToDate, keepDivision })
  const { leagues, rows, loading } = useData(args, metadata, loader.isIncomplete)
  const { onPressEvent, getEnabledDays } = useCallbacks(args, metadata)
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  const sportsbooks = useSelector((state: RootState) => state.sportsbooks.sportsbooks)
  const { from, to } = args
  const rangeEnd = from && from + getHoursRange(args, metadata.leagues) * HOUR
  useFavorites({ from, to: to && rangeEnd && Math.max(to, rangeEnd) })

  const { predominantLID, predominantSPID } = metadata
  const { marketTypeByLeague, isSingleSport, isSingleLeague, leagueDate } = args
  const display = { timezone: args.timezone, sportsbooks, oddsFormat, onPressEvent }

  const renderRow = ({ item }: { item: LeagueRow }) => {
    if (item.kind === 'league') {
      return (
        <LeagueHeader
          {...item}
          date={leagueDate}
          isSingleLeague={isSingleLeague}
          onPress={isSingleSport ? undefined : onFindLeague}
        />
      )
    }
    const marketType = marketTypeByLeague[item.lid]
    if (item.kind === 'placeholder') {
      return <EventPlaceholder isDraw={isDraw(item.spid, marketType?.format)} isLast={item.isLast} />
    }
    const Row = item.isMarked ? MarkedEventRow : EventRow
    return <Row {...display} eid={item.eid} lid={item.lid} isLast={item.isLast} marketType={marketType} />
  }

  return (
    <>
      <ListScreen
        ref={ref}
        data={rows}
        renderItem={renderRow}
        keyExtractor={toKey}
        getItemType={toKind}
        onScroll={onScroll}
        contentContainerStyle={contentContainerStyle}
        refreshing={loader.refreshing}
        onRefresh={loader.onRefresh}
        ListHeaderComponent={
          <Header {...setters} args={args} predominantLID={predominantLID} getEnabledDays={getEnabledDays} />
        }
        ListEmptyComponent={
          <NoEvents
            args={args}
            loading={loading}
            lid={predominantLID}
            spid={predominantSPID}
            hasFutures={tabs.includes(FUTURES_TAB)}
            setDate={setters.setDate}
            setSeason={setters.setSeason}
          />
        }
      />
      {!loader.isLoading &&
        leagues.map((league) => (
          <LeagueUpdates
            key={league.lid}
            slice={SLICE}
            league={league}
            eids={rows.flatMap((row) => (row.kind === 'event' && row.lid === league.lid ? row.eid : []))}
            mtid={marketTypeByLeague[league.lid]?.mtid ?? 0}
            onReconnect={loader.onReconnect}
          />
        ))}
    </>
  )
}
