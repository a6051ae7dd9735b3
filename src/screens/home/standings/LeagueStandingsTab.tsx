/*
 * Shows a league's standings as a list of teams with their record, points, last results and next
 * game. The chosen market and period come from useArgs, and useListLoad uses them to run
 * loadStandings, which fills the standings slice. The table, the results and their loaded flag are
 * then read back from that slice, so what is drawn follows the store and not the answer of the
 * request. Results arrive apart from the teams, and a row shows pulsing boxes in their place until
 * then.
 */
import isEmpty from 'lodash/isEmpty'
import { useContext } from 'react'
import { useDispatch } from 'react-redux'
import { EVENT_SCREEN } from '@/rules'
import { cleanStandings, updateStandings } from '@/state/actions'
import { useNavigate, useShownSelector } from '@/state/hooks'
import { STANDINGS_TAB } from '@/state/homeTabs'
import type { NextEventSummary } from '@/state/slices/nextEvents'
import type { StandingTeamRow } from '@/state/slices/standingsScreenReducer'
import { getCurrentSeason, getUpcomingSeason } from '@/state/standings/seasons'
import { getNextEventRankDiff } from '@/state/standings/standingsUtils'
import type { AppDispatch, RootState } from '@/state/store'
import type { TabScreenProps } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { HomeTabContext } from '../HomeTabContext'
import { EmptyList } from '../leagueTabKit/EmptyList'
import { RowSeparator, TeamRow } from '../leagueTabKit/TeamRow'
import { useListLoad } from '../leagueTabKit/useListLoad'
import { useTeamTable } from '../leagueTabKit/useTeamTable'
import { ListScreen } from '../leagueTabKit/ListScreen'
import { useOwnScroll } from '../leagueTabKit/useOwnScroll'
import { withDisplayTab } from '../leagueTabKit/withDisplayTab'
import { hasResults, loadStandings } from './loadStandings'
import { ResultPlaceholder, Results, usePulse } from './Results'
import { StandingsHeader } from './StandingsHeader'
import { useArgs } from './useArgs'

/**
 * Defined outside the component, so the hook gets the same function at each render.
 */
const readTable = ({ standingsScreen }: RootState) => standingsScreen
const toKey = ({ tmid }: StandingTeamRow) => String(tmid)
/**
 * One shared array for teams without results, so their prop does not change from render to render.
 */
const NO_LETTERS: readonly string[] = []

/** Those of totals are long: "12.33/-13.94". */
const Figure = ({ children }: { children: string }) => (
  <Text size={14} numberOfLines={1} adjustsFontSizeToFit>
    {children}
  </Text>
)

/** How the teams of a league do against the odds, with the last results and the next game of each. */
export const LeagueStandingsTab = withDisplayTab(STANDINGS_TAB)(StandingsTab)

/**
 * A function declaration is hoisted, which lets the export above wrap it before this line; a const
 * would fail there.
 */
function StandingsTab(props: TabScreenProps) {
  const { ref, onScroll, contentContainerStyle, ...page } = props
  const { tab, metadata } = useContext(HomeTabContext)
  // The default market goes along with the request for next games, whatever market the user has
  // chosen for the records.
  const { predominantLID: lid, defaultType: defaultMarket } = metadata
  const { navigate } = useNavigate()
  const dispatch = useDispatch<AppDispatch>()
  const scrollToTop = useOwnScroll(STANDINGS_TAB, page.scrollToTop)
  // Shared by useArgs and useListLoad, so both empty the slice in the same way.
  const onClean = () => void dispatch(cleanStandings)
  const { args, setMarketType, setMarketGroup } = useArgs({ metadata, scrollToTop, onClean })
  const { seasons, marketType, marketGroup, timezone } = args
  // `seid` stays undefined while no current season is found, and isReady below is false for that
  // time.
  const { seid, senam } = getCurrentSeason(seasons)

  const { isIncomplete, refreshing, onRefresh, onReload } = useListLoad({
    args,
    isReady: seid !== undefined,
    scrollToTop,
    onClean,
    // Two seasons are asked for: records belong to the current one, next games to the upcoming
    // one. Between seasons these can differ. 0 stands in where there is none.
    load: (_, token) => {
      const upcomingSeid = getUpcomingSeason(seasons)?.seid ?? 0
      const query = { lid, marketType, marketGroup, defaultMarket, seid: seid ?? 0, upcomingSeid, timezone }
      return dispatch(loadStandings(query, token))
    },
  })

  const { teams, nextEventsByPartid, isLoading, isLoadingNext } = useTeamTable(readTable, {
    key: 'Standings -> NextEvents',
    isIncomplete,
    onUpdate: (batch) => void dispatch(updateStandings(batch)),
    onReload,
  })
  const lastResults = useShownSelector(({ standingsScreen }: RootState) => standingsScreen.lastResults)
  const hasLastResults = useShownSelector(({ standingsScreen }: RootState) => standingsScreen.loadedLastResults)
  // Three things must hold: the market has results at all, they have not fully come, and none are
  // held. During a refresh the old letters therefore stay. For the total of a single period no
  // placeholder appears, as loadStandings does not ask for results there.
  const isLoadingResults =
    hasResults(marketType, marketGroup) && (isIncomplete || !hasLastResults) && isEmpty(lastResults)
  // Without teams there is no row to show the pulse, so the animation does not run.
  const pulse = usePulse(isLoadingResults && teams.length > 0)

  // The game's own league and season are passed on, under other names because `lid` and `seid`
  // here mean those of the table. A next game may belong to the upcoming season.
  const openGame = ({ dt, eid, lid: league, spid, seid: seasonOfGame }: NextEventSummary) =>
    navigate(EVENT_SCREEN, { dt, eid, lid: league, spid, seid: seasonOfGame })

  const renderRow = ({ item, index }: { item: StandingTeamRow; index: number }) => {
    // The cast adds undefined, since a team may have no next game; the row then has no onPress and
    // cannot open one.
    const nextEvent = nextEventsByPartid[item.partid ?? ''] as NextEventSummary | undefined
    // The place is the row's order in `teams`: index 0 is place 1. The same number is compared
    // with the opponent's place in that list.
    const position = index + 1
    return (
      <TeamRow
        logo={item.teamLogo}
        name={item.teamName}
        ranking={position}
        nextGame={{
          isLoading: isLoadingNext,
          description: nextEvent?.description,
          difference: getNextEventRankDiff(teams, position, nextEvent?.contraryPartid),
        }}
        center={<Figure>{item.ats}</Figure>}
        right={<Figure>{item.points}</Figure>}
        onPress={nextEvent && (() => openGame(nextEvent))}
      >
        {isLoadingResults ? (
          <ResultPlaceholder pulse={pulse} />
        ) : (
          <Results letters={lastResults[item.partid ?? ''] ?? NO_LETTERS} />
        )}
      </TeamRow>
    )
  }

  // The empty text names the season when `senam` is known, and is shorter otherwise.
  return (
    <ListScreen
      ref={ref}
      data={teams}
      renderItem={renderRow}
      keyExtractor={toKey}
      onScroll={onScroll}
      contentContainerStyle={contentContainerStyle}
      refreshing={refreshing}
      onRefresh={onRefresh}
      ItemSeparatorComponent={RowSeparator}
      ListHeaderComponent={
        <StandingsHeader
          {...args}
          isFocused={tab === STANDINGS_TAB}
          setMarketType={setMarketType}
          setMarketGroup={setMarketGroup}
        />
      }
      ListEmptyComponent={
        <EmptyList loading={isLoading} text={`No ATS Results ${senam ? `for the ${senam} season` : ''}`} />
      }
    />
  )
}
