/*
 * Lists the games with a pick, league by league, inside the home tab. The context's metadata goes
 * through useArgs to become the period and markets to show. The same args then feed useLoader,
 * which fills the picks slice, and useData, which reads that slice back as rows. LeagueList draws
 * the rows and gets the loader too, so loading and drawing meet in the store rather than in props.
 */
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
import { LeagueList } from '../leagueTabKit/LeagueList'
import type { LeagueSlice } from '../leagueTabKit/LeagueUpdates'
import { useOwnScroll } from '../leagueTabKit/useOwnScroll'
import { withDisplayTab } from '../leagueTabKit/withDisplayTab'
import { PickCard, PickPlaceholder } from './PickCard'
import { PicksHeader } from './PicksHeader'
import { useArgs } from './useArgs'
import { useData } from './useData'
import { useLoader } from './useLoader'

const SLICE: LeagueSlice = {
  key: 'PicksScreen',
  // Live updates are followed per league, so the sequence is read by lid from the same slice that
  // the loader fills.
  readMaxSequences: ({ picksScreen }, lid) => picksScreen.maxSequencesByLeague[lid],
  toUpdate: picksLiveUpdates,
}

/** The games for which the model has a pick, league by league. */
export const LeaguePicksTab = withDisplayTab(PICKS_TAB)(PicksTab)

/**
 * Has to stay a function declaration: the export above uses it before this line, and a const would
 * not be initialised yet.
 */
function PicksTab(props: TabScreenProps) {
  const { ref, onScroll, contentContainerStyle, ...page } = props
  const { tab, metadata, onFindLeague } = useContext(HomeTabContext)
  const { predominantLID, predominantSPID } = metadata
  const { navigate } = useNavigate()
  const dispatch = useDispatch<AppDispatch>()
  const scrollToTop = useOwnScroll(PICKS_TAB, page.scrollToTop)
  // One callback for both useArgs and useLoader, so a change of arguments and a load empty the
  // slice in the same way.
  const onCleanPicks = () => void dispatch(clearPicks)
  const { args, moveToDate, setDate, setSeason } = useArgs({ metadata, scrollToTop, onCleanPicks })
  // With isSingleSport the list gets no handler for a press on a league. A league without a
  // default market type counts as market 0.
  const { from, to, timezone, leagueDate, marketTypeByLeague, isSingleLeague, isSingleSport } = args
  // Narrows what is loaded and listed, but not what useArgs sees: an entry of two leagues, one of
  // them with predictions, lists one league while isSingleLeague stays false.
  const leagues = metadata.leagues.filter(({ lid }) => LIDS_WITH_PREDICTIONS.includes(lid as LeagueId))
  const loader = useLoader({ args, leagues, scrollToTop, onCleanPicks, moveToDate })
  const { rows, loading } = useData(args, leagues, loader.isIncomplete)
  useFavorites({ from, to })

  const onPressEvent = ({ dt, eid, lid, spid, seid }: EventRecord) =>
    navigate(EVENT_SCREEN, { dt, eid, lid, spid, seid, initialTabProp: eventTabIds.PredictionTab })

  return (
    <LeagueList
      ref={ref}
      onScroll={onScroll}
      contentContainerStyle={contentContainerStyle}
      slice={SLICE}
      leagues={leagues}
      rows={rows}
      loader={loader}
      date={leagueDate}
      isSingleLeague={isSingleLeague}
      onPressLeague={isSingleSport ? undefined : onFindLeague}
      toMarketId={(lid) => marketTypeByLeague[lid]?.mtid ?? 0}
      renderGame={(row) =>
        row.kind === 'placeholder' ? (
          <PickPlaceholder />
        ) : (
          <PickCard eid={row.eid} lid={row.lid} timezone={timezone} onPressEvent={onPressEvent} />
        )
      }
      header={
        <PicksHeader
          args={args}
          isFocused={tab === PICKS_TAB}
          predominantLID={predominantLID}
          setDate={setDate}
          setSeason={setSeason}
          getEnabledDays={getLeagueDays({ leagues, isSingleSport, timezone })}
        />
      }
      empty={<EmptyList loading={loading} spid={predominantSPID} />}
    />
  )
}
