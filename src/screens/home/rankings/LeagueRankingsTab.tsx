/*
 * Shows a league's ranking table and connects its period choice, loading, live updates and
 * navigation. The chosen period yields a season id, which the load needs before it can start. The
 * load fills the rankings slice, which is read back as teams and next games and merged into rows.
 * Cleaning, loading and live updates all go through the store, so the rows are derived anew on
 * render and never held here.
 */
import { useContext } from 'react'
import { useDispatch } from 'react-redux'
import { EVENT_SCREEN } from '@/rules'
import { cleanRankings, updateRankings } from '@/state/actions'
import { useNavigate, useToday } from '@/state/hooks'
import { RANKINGS_TAB } from '@/state/homeTabs'
import { eventTabIds } from '@/state/routes'
import type { AppDispatch, RootState } from '@/state/store'
import type { TabScreenProps } from '@/ui/scaffolds'
import { HomeTabContext } from '../HomeTabContext'
import { EmptyList } from '../leagueTabKit/EmptyList'
import { RowSeparator } from '../leagueTabKit/TeamRow'
import { useListArgs } from '../leagueTabKit/useListArgs'
import { useListLoad } from '../leagueTabKit/useListLoad'
import { useTeamTable } from '../leagueTabKit/useTeamTable'
import { ListScreen } from '../leagueTabKit/ListScreen'
import { useOwnScroll } from '../leagueTabKit/useOwnScroll'
import { withDisplayTab } from '../leagueTabKit/withDisplayTab'
import { loadRankings } from './loadRankings'
import { getRankedSeason, getWeekIdty, toFirstRankedPeriod } from './rankedSeason'
import { Ranking } from './Ranking'
import { findGroupOfDay, toRankingRows, type RankingRow } from './rankingRows'
import { RankingsHeader } from './RankingsHeader'

const readTable = ({ rankingsScreen }: RootState) => rankingsScreen
const toKey = ({ tmid }: RankingRow) => String(tmid)
const toNothing = () => ({})

/** The power rankings of a league on a day or in a week, with each team's next game. */
export const LeagueRankingsTab = withDisplayTab(RANKINGS_TAB)(RankingsTab)

/**
 * This has to stay a hoisted function declaration: the exported constant above uses it before this
 * point, where a const would not be initialised yet.
 */
function RankingsTab(props: TabScreenProps) {
  const { ref, onScroll, contentContainerStyle, ...page } = props
  const { tab, metadata } = useContext(HomeTabContext)
  const { predominantLID: lid, predominantSPID: spid, defaultType } = metadata
  const { navigate } = useNavigate()
  const dispatch = useDispatch<AppDispatch>()
  const scrollToTop = useOwnScroll(RANKINGS_TAB, page.scrollToTop)
  const onClean = () => void dispatch(cleanRankings)
  const toFirstPeriod = toFirstRankedPeriod(lid)
  // toNothing stands in for choices of its own, since the rankings have none beyond the period.
  const { args, setDate, setSeason } = useListArgs({ metadata, scrollToTop, onClean, toOwn: toNothing, toFirstPeriod })
  const { date, season, seasons, timezone, isLeagueBySeason } = args
  const today = useToday(timezone)
  const ranked = getRankedSeason(seasons, today, timezone)
  // A league shown by season uses the season the user chose. Any other takes the one
  // getRankedSeason finds for today, which can be missing and then holds back the load through
  // isReady.
  const seid = isLeagueBySeason ? season.seid : ranked.seid

  const { isIncomplete, refreshing, onRefresh, onReload } = useListLoad({
    args,
    isReady: seid !== undefined,
    scrollToTop,
    onClean,
    load: (_, token) => {
      // Used by the football request alone; loadRankings asks for the other sports by date or by
      // season and date.
      const idty = getWeekIdty(seasons, season, lid)
      const query = { lid, spid, seid: seid ?? 0, date, timezone, idty, format: defaultType?.format }
      return dispatch(loadRankings(query, token))
    },
  })

  // Takes isIncomplete and onReload from useListLoad, so that hook has to come first. The two
  // loading flags are separate because teams arrive before their next games: rows can be drawn
  // while the games are still awaited.
  const { teams, nextEventsByPartid, isLoading, isLoadingNext } = useTeamTable(readTable, {
    key: 'Rankings -> NextEvents',
    isIncomplete,
    onUpdate: (batch) => void dispatch(updateRankings(batch)),
    onReload,
  })
  const groupOfDay = findGroupOfDay(seasons[seid ?? ''], date)?.egid
  const rows = toRankingRows({ lid, teams, nextEventsByPartid, egid: season.egid, groupOfDay })

  const onPressEvent = ({ hasAVGLine, nextEvent }: RankingRow) => {
    if (!nextEvent) return
    // The ids come from the game itself and not from the tab's league; they are renamed to keep
    // clear of the outer lid, spid and seid.
    const { dt, eid, lid: league, spid: sport, seid: seasonOfGame } = nextEvent
    // A game with an average line opens on its odds, one without on the matchup.
    const initialTabProp = hasAVGLine ? eventTabIds.GameOddsTab : eventTabIds.MatchupTab
    navigate(EVENT_SCREEN, { dt, eid, lid: league, spid: sport, seid: seasonOfGame, initialTabProp })
  }

  return (
    <ListScreen
      ref={ref}
      data={rows}
      extraData={isLoadingNext}
      renderItem={({ item }) => <Ranking row={item} isLoading={isLoadingNext} onPressEvent={onPressEvent} />}
      keyExtractor={toKey}
      onScroll={onScroll}
      contentContainerStyle={contentContainerStyle}
      refreshing={refreshing}
      onRefresh={onRefresh}
      ItemSeparatorComponent={RowSeparator}
      ListHeaderComponent={
        <RankingsHeader
          args={args}
          ranked={ranked}
          today={today}
          isFocused={tab === RANKINGS_TAB}
          predominantLID={lid}
          setDate={setDate}
          setSeason={setSeason}
        />
      }
      ListEmptyComponent={<EmptyList loading={isLoading} text="No Ranking Results" />}
    />
  )
}
