import isEqual from 'lodash/isEqual'
import { startOfDayInZone } from '@/platform/zonedDates'
import { LEAGUES_WITH_CONFERENCE_DIVISION, LEAGUES_WITH_SEASON_CALENDAR, TODAY } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import type { SeasonWeek } from '@/ui/calendar'
import { moveDayToZone } from '../period'
import type { LeagueMetadata, MarketGroup, MarketType } from '../types'
import { getMarketTypeByLeague, getSameMarket } from './marketTypes'
import type { ChosenConference, ChosenDivision, HeldArgs } from './types'

type LeagueTypes = Readonly<Record<string, LeagueConfig>>

export type OddsSource = { metadata: LeagueMetadata; types: LeagueTypes; timezone: string; region: string }

const FUTURES = 'futures'

const toTypes = (group: MarketGroup): MarketType[] => Object.values(group.marketTypes ?? {})

const areAllSame = (values: readonly unknown[]) => values.every((value) => isEqual(value, values[0]))

/** Where the tab starts for a menu entry: today, in the league's default market. */
export function toInitialArgs({ metadata, types, timezone, region }: OddsSource): HeldArgs {
  const { id, leagues, predominantLID, defaultGroup } = metadata
  const isSingleLeague = id !== TODAY && leagues.length === 1
  const marketGroups = Object.entries(metadata.marketGroups).flatMap(([key, group]) => (key === FUTURES ? [] : group))
  // A league may mark no market as its default.
  const marketGroup = defaultGroup ?? marketGroups[0] ?? { name: '' }
  const marketTypes = toTypes(marketGroup)
  const marketType = (id === TODAY ? undefined : metadata.defaultType) ?? marketTypes[0] ?? { mtid: 0 }
  const marketTypeByLeague = getMarketTypeByLeague(types, leagues, marketGroup, marketType)
  const date = startOfDayInZone(Date.now(), timezone)
  return {
    id,
    region,
    timezone,
    date,
    initialDate: date,
    isFastForwarded: false,
    season: {},
    division: {},
    conference: {},
    marketType,
    marketGroup,
    marketTypes,
    marketGroups,
    marketTypeByLeague,
    isSingleSport:
      id !== TODAY &&
      areAllSame(leagues.map(({ spid }) => spid)) &&
      areAllSame(Object.values(marketTypeByLeague).map(({ mtid }) => mtid)),
    isSingleLeague,
    isCollageLeague: isSingleLeague && LEAGUES_WITH_CONFERENCE_DIVISION.includes(predominantLID),
    isLeagueBySeason: isSingleLeague && LEAGUES_WITH_SEASON_CALENDAR.includes(predominantLID),
    lastMetadataUpdate: 1,
    lastArgsUpdate: 0,
    lastPeriodUpdate: 0,
  }
}

export type ArgsAction =
  | { type: 'SET_METADATA' }
  | { type: 'SET_REGION' }
  | { type: 'SET_DATE'; date: number; isFastForwarded: boolean }
  | { type: 'SET_SEASON'; season: SeasonWeek }
  | { type: 'SET_DIVISION'; division: ChosenDivision; conference?: ChosenConference; isLoaded?: boolean }
  | { type: 'SET_MARKET_GROUP'; marketGroup: MarketGroup }
  | { type: 'SET_MARKET_TYPE'; marketType: MarketType }

export const toLatestUpdate = ({ lastMetadataUpdate, lastArgsUpdate, lastPeriodUpdate }: HeldArgs): number =>
  Math.max(lastMetadataUpdate, lastArgsUpdate, lastPeriodUpdate)

function chooseMarket(args: HeldArgs, { metadata, types }: OddsSource, chosen: Partial<HeldArgs>): Partial<HeldArgs> {
  const { marketGroup, marketType } = { ...args, ...chosen }
  const marketTypeByLeague = getMarketTypeByLeague(types, metadata.leagues, marketGroup, marketType)
  return { ...chosen, marketTypeByLeague }
}

export function reduceArgs(args: HeldArgs, action: ArgsAction, source: OddsSource): HeldArgs {
  const stamp = toLatestUpdate(args) + 1
  switch (action.type) {
    case 'SET_METADATA': {
      const { lastArgsUpdate, lastPeriodUpdate } = args
      return { ...toInitialArgs(source), lastMetadataUpdate: stamp, lastArgsUpdate, lastPeriodUpdate }
    }
    case 'SET_REGION': {
      const { region, timezone } = source
      const move = (date: number) => moveDayToZone(date, args.timezone, timezone)
      const [date, initialDate] = [move(args.date), move(args.initialDate)]
      return { ...args, region, timezone, date, initialDate, lastArgsUpdate: stamp }
    }
    case 'SET_DATE': {
      const { date, isFastForwarded } = action
      const initialDate = isFastForwarded ? date : args.initialDate
      return { ...args, date, initialDate, isFastForwarded, lastPeriodUpdate: stamp }
    }
    case 'SET_SEASON':
      return { ...args, season: action.season, lastPeriodUpdate: stamp }
    case 'SET_DIVISION': {
      const { division, conference = {}, isLoaded } = action
      return { ...args, division, conference, lastArgsUpdate: isLoaded ? args.lastArgsUpdate : stamp }
    }
    case 'SET_MARKET_GROUP': {
      const { marketGroup } = action
      const marketTypes = toTypes(marketGroup)
      const { defaultType } = source.metadata
      const sought = args.marketType.isLineType && defaultType ? defaultType : args.marketType
      const marketType = getSameMarket(marketTypes, sought) ?? args.marketType
      return {
        ...args,
        ...chooseMarket(args, source, { marketGroup, marketTypes, marketType }),
        lastArgsUpdate: stamp,
      }
    }
    case 'SET_MARKET_TYPE': {
      const { marketType } = action
      const marketGroup = marketType.isLineType ? (args.marketGroups[0] ?? args.marketGroup) : args.marketGroup
      return { ...args, ...chooseMarket(args, source, { marketType, marketGroup }), lastArgsUpdate: stamp }
    }
  }
}
