/*
 * Decides what the weather list shows, from the weather slice and the state of the load. The
 * outcome is the league with its games, no rows at all, or the league marked as not loaded.
 */
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { getOneSection, useEventSections } from '../leagueTabKit/eventSections'
import { NO_SECTIONS, toLeagueRows, type LeagueRow } from '../leagueTabKit/leagueRows'
import type { ListArgs } from '../leagueTabKit/listArgs'
import type { LeagueListItem } from '../types'

/**
 * One shared array, so that an empty result is the same object on each render.
 */
const NO_ROWS: LeagueRow[] = []

const isLeagueLoaded = ({ weatherScreen }: RootState, lid: number): boolean =>
  Boolean(weatherScreen.loadedEventsByLeague[lid] && weatherScreen.loadedWeatherByLeague[lid])

/**
 * Goes by the games in the slice: with games 7 and 8, a forecast for 8 is enough, while one for a
 * game that isn't listed doesn't count. Without games the loop has nothing to visit and the answer
 * is false.
 */
function hasForecast({ weatherScreen }: RootState, lid: number): boolean {
  const forecasts = weatherScreen.weatherByLeague[lid]
  for (const eid in weatherScreen.eventsByLeague[lid]) if (forecasts?.[eid]) return true
  return false
}

/** The league with all its games as soon as one of them has a forecast; placeholders until they have come. */
export function useData(
  { isLeagueBySeason, season }: ListArgs,
  league: LeagueListItem,
  isIncomplete: boolean,
): LeagueRow[] {
  const { lid } = league
  const sections = useEventSections([lid], ({ weatherScreen }) => weatherScreen.eventsByLeague[lid], getOneSection)[0]
  const isLoaded = useShownSelector((state: RootState) => isLeagueLoaded(state, lid))
  const hasWeather = useShownSelector((state: RootState) => hasForecast(state, lid))
  // A league that goes by season also waits until its season has an `egid`, even if games and
  // forecasts are there.
  const isWaiting = !isLoaded || (isLeagueBySeason && season.egid === undefined)

  if (!isWaiting && hasWeather) return toLeagueRows({ league, sections, isLoaded: true, hasReport: false })
  // Everything has come and no game has a forecast, so the list is truly empty.
  if (!isWaiting && !isIncomplete) return NO_ROWS
  // Two cases end here. While waiting, the sections known so far are passed on; after an
  // incomplete load without a forecast they are withheld.
  return toLeagueRows({ league, sections: isWaiting ? sections : NO_SECTIONS, isLoaded: false, hasReport: false })
}
