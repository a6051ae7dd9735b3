/*
 * Shows the weather of one league as a list of cards. useListArgs turns the entry's metadata into
 * the date, season and time zone to ask for, and useListLoad runs loadWeather with them. The
 * results travel through the store: loadWeather dispatches into the weather slice, and useData
 * reads the rows back from there. The loader itself adds the state of the load. Each row is then
 * drawn as a Forecast or as its placeholder.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { useContext } from 'react'
import { useDispatch } from 'react-redux'
import { EVENT_SCREEN } from '@/rules'
import { clearWeather, updateWeather } from '@/state/actions'
import { useFavorites, useNavigate } from '@/state/hooks'
import { WEATHER_TAB } from '@/state/homeTabs'
import { eventTabIds } from '@/state/routes'
import type { AppDispatch } from '@/state/store'
import type { TabScreenProps } from '@/ui/scaffolds'
import { HomeTabContext } from '../HomeTabContext'
import { getLeagueDays } from '../leagueTabKit/getLeagueDays'
import { LeagueList } from '../leagueTabKit/LeagueList'
import type { LeagueSlice } from '../leagueTabKit/LeagueUpdates'
import { useListArgs } from '../leagueTabKit/useListArgs'
import { useListLoad } from '../leagueTabKit/useListLoad'
import { useOwnScroll } from '../leagueTabKit/useOwnScroll'
import { withDisplayTab } from '../leagueTabKit/withDisplayTab'
import { Forecast, ForecastPlaceholder } from './Forecast'
import { loadWeather } from './loadWeather'
import { NoForecasts } from './NoForecasts'
import { useData } from './useData'
import { WeatherHeader } from './WeatherHeader'

/**
 * Declared outside the component, so that each render hands LeagueList the same object.
 */
const SLICE: LeagueSlice = {
  key: 'Weather',
  readMaxSequences: ({ weatherScreen }, lid) => weatherScreen.maxSequencesByLeague[lid],
  toUpdate: updateWeather,
}

/**
 * This tab adds no arguments of its own to those that useListArgs builds.
 */
const toNothing = () => ({})

/** The weather in which a league's games begin. Only entries of one outdoor league have this tab. */
export const LeagueWeatherTab = withDisplayTab(WEATHER_TAB)(WeatherTab)

/**
 * The export above wraps this function before its declaration is reached. That works because
 * function declarations are hoisted; a `const` would throw while the module loads.
 */
function WeatherTab(props: TabScreenProps) {
  const { ref, onScroll, contentContainerStyle, ...page } = props
  const { metadata } = useContext(HomeTabContext)
  // The first league is the one shown, and any others are left out. The list must not be empty:
  // useData and loadWeather both read `lid` from this league without a check.
  const [league] = metadata.leagues
  // An entry without a default type uses market id 0, in the request as well as in `toMarketId`.
  const mtid = metadata.defaultType?.mtid ?? 0
  const { navigate } = useNavigate()
  const dispatch = useDispatch<AppDispatch>()
  const scrollToTop = useOwnScroll(WEATHER_TAB, page.scrollToTop)
  const onClean = () => void dispatch(clearWeather)
  const { args, setDate, setSeason } = useListArgs({ metadata, scrollToTop, onClean, toOwn: toNothing })
  const { from, to, timezone, leagueDate } = args
  const loader = useListLoad({
    args,
    scrollToTop,
    onClean,
    // A first load and a reload do the same work: both fetch the games and then their forecasts,
    // with the token of their own run. The first argument isn't needed.
    load: (_, token) => loadWeather({ args, league, mtid }, dispatch, token),
    reload: (_, token) => loadWeather({ args, league, mtid }, dispatch, token),
  })
  // The state of the load matters to the rows: while something is missing, the lack of forecasts
  // isn't taken for an empty list.
  const rows = useData(args, league, loader.isIncomplete)
  useFavorites({ from, to })

  // Passes on the fields that identify the game, not the whole record, and has the event screen
  // open on its weather tab.
  const onPressEvent = ({ dt, eid, lid, spid, seid }: EventRecord) =>
    navigate(EVENT_SCREEN, { dt, eid, lid, spid, seid, initialTabProp: eventTabIds.WeatherTab })

  return (
    <LeagueList
      ref={ref}
      onScroll={onScroll}
      contentContainerStyle={contentContainerStyle}
      slice={SLICE}
      leagues={[league]}
      rows={rows}
      loader={loader}
      date={leagueDate}
      isSingleLeague
      toMarketId={() => mtid}
      renderGame={(row) =>
        row.kind === 'placeholder' ? (
          <ForecastPlaceholder />
        ) : (
          <Forecast eid={row.eid} lid={row.lid} timezone={timezone} onPress={onPressEvent} />
        )
      }
      header={
        <WeatherHeader
          args={args}
          setDate={setDate}
          setSeason={setSeason}
          predominantLID={metadata.predominantLID}
          getEnabledDays={getLeagueDays({ leagues: [league], isSingleSport: true, timezone })}
        />
      }
      empty={<NoForecasts />}
    />
  )
}
