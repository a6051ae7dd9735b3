import type { EventRecord } from 'corvane-data-formatter/wire'
import { useContext } from 'react'
import { useDispatch } from 'react-redux'
import { EVENT_SCREEN, LIDS_WITH_PREDICTIONS, type LeagueId } from '@/rules'
import { clearPicks, picksLiveUpdates } from '@/state/actions'
import { useFavorites, useNavigate } from '@/state/hooks'
import { PICKS_TAB } from '@/state/homeTabs'
import { eventTabIds } from '@/state/routes'
import type { AppDispatch } from '@/state/store'
import type { TabScreenProps } from '@/ui/scaffolds'
import { HomeTabContext } from '../HomeTabContext'
import { EmptyList } from '../leagueTabKit/EmptyList'
import { getLeagueDays } from '../leagueTabKit/getLeagueDays'
import { LeagueHeader } from '../leagueTabKit/LeagueHeader'
import type { LeagueRow } from '../leagueTabKit/leagueRows'
import { LeagueUpdates, type LeagueSlice } from '../leagueTabKit/LeagueUpdates'
import { ListScreen } from '../leagueTabKit/ListScreen'
import { useOwnScroll } from '../leagueTabKit/useOwnScroll'
import { withDisplayTab } from '../leagueTabKit/withDisplayTab'
import { PickCard, PickPlaceholder } from './PickCard'
import { PicksHeader } from './PicksHeader'
import { useArgs } from './useArgs'
import { useData } from './useData'
import { useLoader } from './useLoader'

const SLICE: LeagueSlice = {
  key: 'PicksScreen',
  readMaxSequences: ({ picksScreen }, lid) => picksScreen.maxSequencesByLeague[lid],
  toUpdate: picksLiveUpdates,
}

const toKey = ({ id }: LeagueRow) => id
const toKind = ({ kind }: LeagueRow) => kind

/** The games for which the model has a pick, league by league. */
export const LeaguePicksTab = withDisplayTab(PICKS_TAB)(PicksTab)

function PicksTab(props: TabScreenProps) {
  const { ref, onScroll, contentContainerStyle, ...page } = props
  const { tab, metadata, onFindLeague } = useContext(HomeTabContext)
  const { predominantLID, predominantSPID } = metadata
  const { navigate } = useNavigate()
  const dispatch = useDispatch<AppDispatch>()
  const scrollToTop = useOwnScroll(PICKS_TAB, page.scrollToTop)
  const onCleanPicks = () => void dispatch(clearPicks)
  const { args, moveToDate, setDate, setSeason } = useArgs({ metadata, scrollToTop, onCleanPicks })
  const { from, to, timezone, leagueDate, marketTypeByLeague, isSingleLeague, isSingleSport } = args
  const leagues = metadata.leagues.filter(({ lid }) => LIDS_WITH_PREDICTIONS.includes(lid as LeagueId))
  const loader = useLoader({ args, leagues, scrollToTop, onCleanPicks, moveToDate })
  const { rows, loading } = useData(args, leagues, loader.isIncomplete)
  useFavorites({ from, to })

  const onPressEvent = ({ dt, eid, lid, spid, seid }: EventRecord) =>
    navigate(EVENT_SCREEN, { dt, eid, lid, spid, seid, initialTabProp: eventTabIds.PredictionTab })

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
    if (item.kind === 'placeholder') return <PickPlaceholder />
    const { eid, lid } = item
    return <PickCard eid={eid} lid={lid} timezone={timezone} onPressEvent={onPressEvent} />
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
          <PicksHeader
            args={args}
            isFocused={tab === PICKS_TAB}
            predominantLID={predominantLID}
            setDate={setDate}
            setSeason={setSeason}
            getEnabledDays={getLeagueDays({ leagues, isSingleSport, timezone })}
          />
        }
        ListEmptyComponent={<EmptyList loading={loading} spid={predominantSPID} />}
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
