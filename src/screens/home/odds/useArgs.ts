import { useReducer } from 'react'
import { useSelector } from 'react-redux'
import { isCollegeFootball } from '@/rules'
import { useEffectWithoutMount } from '@/state/hooks'
import type { RootState } from '@/state/store'
import type { SeasonWeek } from '@/ui/calendar'
import { getDayPeriod, getInitialWeek, getWeekPeriod, type Seasons } from '../period'
import type { LeagueMetadata, MarketGroup, MarketType } from '../types'
import { reduceArgs, toInitialArgs, type ArgsAction, type OddsSource } from './args'
import type { ConferenceSelectorEntry, HeldArgs, ListTabArgs } from './types'

const NO_SEASONS: Seasons = {}
const NO_WEEK = {}

function toArgs(held: HeldArgs, seasons: Seasons, timezone: string): ListTabArgs {
  const initialSeason = held.isLeagueBySeason ? getInitialWeek(seasons) : NO_WEEK
  const season = held.season.egid ? held.season : initialSeason
  const period = held.isLeagueBySeason ? getWeekPeriod(seasons, season) : getDayPeriod(held.date, timezone)
  return { ...held, ...period, season, initialSeason, seasons }
}

type ArgsInput = {
  metadata: LeagueMetadata
  scrollToTop: () => Promise<void>
  /** Empties the list before the user's choice loads. */
  onCleanEvents: () => void
}

/** What the odds tab shows: the day or week, the market, the conference. */
export function useArgs({ metadata, scrollToTop, onCleanEvents }: ArgsInput) {
  const types = useSelector((state: RootState) => state.types.data)
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const region = useSelector(({ settings }: RootState) => settings.region)
  const seasonsByLeague = useSelector(({ seasons }: RootState) => seasons.seasonsByLeague)

  const source: OddsSource = { metadata, types, timezone, region }
  const [held, dispatch] = useReducer(
    (args: HeldArgs, action: ArgsAction) => reduceArgs(args, action, source),
    source,
    toInitialArgs,
  )
  // While drawing, so that no frame shows one league in another's market or a day of another zone.
  if (held.id !== metadata.id) dispatch({ type: 'SET_METADATA' })
  else if (held.region !== region || held.timezone !== timezone) dispatch({ type: 'SET_REGION' })

  const { lastArgsUpdate, lastPeriodUpdate } = held
  useEffectWithoutMount(() => void scrollToTop(), [lastArgsUpdate, lastPeriodUpdate])

  const choose = (action: ArgsAction) => {
    onCleanEvents()
    dispatch(action)
  }

  return {
    args: toArgs(held, seasonsByLeague[metadata.predominantLID] ?? NO_SEASONS, timezone),
    setDate: (date: number) => choose({ type: 'SET_DATE', date, isFastForwarded: false }),
    moveToDate: (date: number) => choose({ type: 'SET_DATE', date, isFastForwarded: true }),
    setSeason: (season: SeasonWeek) => choose({ type: 'SET_SEASON', season }),
    setMarketGroup: (marketGroup: MarketGroup) => choose({ type: 'SET_MARKET_GROUP', marketGroup }),
    setMarketType: (marketType: MarketType) => choose({ type: 'SET_MARKET_TYPE', marketType }),
    /** The division that a load went for by itself. */
    keepDivision: (division: HeldArgs['division']) => dispatch({ type: 'SET_DIVISION', division, isLoaded: true }),
    onSelectDivision: (entry: ConferenceSelectorEntry) => {
      const { divisionID, divisionShortName, divisionName, conferenceID, conferenceName } = entry
      const { isConference, favoriteShortName, conferenceShortName } = entry
      const shortName = (isCollegeFootball(metadata.predominantLID) && favoriteShortName) || conferenceShortName
      choose({
        type: 'SET_DIVISION',
        division: { id: divisionID, name: divisionShortName || divisionName },
        conference: isConference ? { id: conferenceID, name: conferenceName, shortName } : {},
      })
    },
  }
}
