import { useContext } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isDraw } from '@/rules'
import { clearEvents, liveGamesUpdates } from '@/state/actions'
import { useFavorites } from '@/state/hooks'
import { FUTURES_TAB, GAME_ODDS_TAB } from '@/state/homeTabs'
import type { AppDispatch, RootState } from '@/state/store'
import type { TabScreenProps } from '@/ui/scaffolds'
import { HomeTabContext } from '../HomeTabContext'
import { LeagueList } from '../leagueTabKit/LeagueList'
import type { LeagueSlice } from '../leagueTabKit/LeagueUpdates'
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
      renderGame={(row) => {
        const marketType = marketTypeByLeague[row.lid]
        if (row.kind === 'placeholder') {
          return <EventPlaceholder isDraw={isDraw(row.spid, marketType?.format)} isLast={row.isLast} />
        }
        const Row = row.isMarked ? MarkedEventRow : EventRow
        return <Row {...display} eid={row.eid} lid={row.lid} isLast={row.isLast} marketType={marketType} />
      }}
      header={<Header {...setters} args={args} predominantLID={predominantLID} getEnabledDays={getEnabledDays} />}
      empty={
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
  )
}
