import { useReducer } from 'react'
import { useSelector } from 'react-redux'
import { startOfDayInZone } from '@/platform/zonedDates'
import { LEAGUES_WITH_SEASON_CALENDAR } from '@/rules'
import { useEffectWithoutMount } from '@/state/hooks'
import type { SubTabName } from '@/state/homeTabs'
import type { RootState } from '@/state/store'
import {
  getDayPeriod,
  getInitialWeek,
  getWeekPeriod,
  moveDayToZone,
  type ChosenWeek,
  type Period,
  type Seasons,
} from '../period'
import type { LeagueMetadata, MarketType } from '../types'
import { getMarketTypes } from './marketTypes'

type ArgsSource = { subTab: SubTabName; metadata: LeagueMetadata; timezone: string; region: string }

type HeldArgs = {
  /** The menu entry that the arguments were made for. */
  id: number | string
  /** The settings that they were made for. */
  region: string
  timezone: string
  /** The start of the day that the tab was opened on, in milliseconds. */
  date: number
  marketTypes: readonly MarketType[]
  /** Absent where the league has no markets of this kind. */
  marketType?: MarketType
  /** Numbers of changes, counted together: each change starts a load. */
  lastMetadataUpdate: number
  lastArgsUpdate: number
}

export type PropsArgs = HeldArgs &
  Period & {
    /** Empty for leagues played by day, and while the seasons of others are not there. */
    season: ChosenWeek
    seasons: Seasons
    isLeagueBySeason: boolean
  }

type ArgsAction =
  { type: 'SET_METADATA' } | { type: 'SET_REGION' } | { type: 'SET_MARKET_TYPE'; marketType: MarketType }

const NO_SEASONS: Seasons = {}

function toInitialArgs({ subTab, metadata, timezone, region }: ArgsSource): HeldArgs {
  const marketTypes = getMarketTypes(subTab, metadata.marketPages)
  return {
    id: metadata.id,
    region,
    timezone,
    date: startOfDayInZone(Date.now(), timezone),
    marketTypes,
    marketType: marketTypes[0],
    lastMetadataUpdate: 1,
    lastArgsUpdate: 0,
  }
}

function reduceArgs(args: HeldArgs, action: ArgsAction, source: ArgsSource): HeldArgs {
  const { lastArgsUpdate, lastMetadataUpdate } = args
  const stamp = Math.max(lastArgsUpdate, lastMetadataUpdate) + 1
  switch (action.type) {
    case 'SET_METADATA':
      return { ...toInitialArgs(source), lastArgsUpdate, lastMetadataUpdate: stamp }
    case 'SET_REGION': {
      const { region, timezone } = source
      return {
        ...args,
        region,
        timezone,
        date: moveDayToZone(args.date, args.timezone, timezone),
        lastArgsUpdate: stamp,
      }
    }
    case 'SET_MARKET_TYPE':
      return { ...args, marketType: action.marketType, lastArgsUpdate: stamp }
  }
}

function toArgs(held: HeldArgs, seasons: Seasons, isLeagueBySeason: boolean): PropsArgs {
  const season = isLeagueBySeason ? getInitialWeek(seasons) : {}
  const period = isLeagueBySeason ? getWeekPeriod(seasons, season) : getDayPeriod(held.date, held.timezone)
  return { ...held, ...period, season, seasons, isLeagueBySeason }
}

type ArgsInput = {
  subTab: SubTabName
  metadata: LeagueMetadata
  scrollToTop: () => Promise<void>
  /** Empties the list before the user's choice loads. */
  onCleanEvents: () => void
}

/** What a props or futures tab shows: the day or week of the menu entry, and the market. */
export function useArgs({ subTab, metadata, scrollToTop, onCleanEvents }: ArgsInput) {
  const { predominantLID } = metadata
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const region = useSelector(({ settings }: RootState) => settings.region)
  const seasons = useSelector((state: RootState) => state.seasons.seasonsByLeague[predominantLID]) ?? NO_SEASONS

  const source: ArgsSource = { subTab, metadata, timezone, region }
  const [held, dispatch] = useReducer(
    (args: HeldArgs, action: ArgsAction) => reduceArgs(args, action, source),
    source,
    toInitialArgs,
  )
  // While drawing, so that no frame shows one league in another's market or a day of another zone.
  if (held.id !== metadata.id) dispatch({ type: 'SET_METADATA' })
  else if (held.region !== region || held.timezone !== timezone) dispatch({ type: 'SET_REGION' })

  useEffectWithoutMount(() => void scrollToTop(), [held.lastArgsUpdate])

  return {
    args: toArgs(held, seasons, LEAGUES_WITH_SEASON_CALENDAR.includes(predominantLID)),
    setMarketType: (marketType: MarketType) => {
      onCleanEvents()
      dispatch({ type: 'SET_MARKET_TYPE', marketType })
    },
  }
}
