import isEqual from 'lodash/isEqual'
import { LEAGUES_WITH_CONFERENCE_DIVISION, TODAY } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import { getSameMarket } from '../leagueTabKit/getSameMarket'
import type { LeagueMetadata, MarketGroup, MarketType } from '../types'
import { getMarketTypeByLeague } from './marketTypes'
import type { OddsArgs } from './types'

type LeagueTypes = Readonly<Record<string, LeagueConfig>>

export type OddsSource = { metadata: LeagueMetadata; types: LeagueTypes }

const FUTURES = 'futures'

const toTypes = (group: MarketGroup): MarketType[] => Object.values(group.marketTypes ?? {})

const areAllSame = (values: readonly unknown[]) => values.every((value) => isEqual(value, values[0]))

/** The league's default market. */
export function toOddsArgs({ metadata, types }: OddsSource): OddsArgs {
  const { id, leagues, predominantLID, defaultGroup } = metadata
  const isSingleLeague = id !== TODAY && leagues.length === 1
  const marketGroups = Object.entries(metadata.marketGroups).flatMap(([key, group]) => (key === FUTURES ? [] : group))
  // A league may mark no market as its default.
  const marketGroup = defaultGroup ?? marketGroups[0] ?? { name: '' }
  const marketTypes = toTypes(marketGroup)
  const marketType = (id === TODAY ? undefined : metadata.defaultType) ?? marketTypes[0] ?? { mtid: 0 }
  const marketTypeByLeague = getMarketTypeByLeague(types, leagues, marketGroup, marketType)
  return {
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
  }
}

/** Another period keeps the kind of market. */
export function chooseMarketGroup(args: OddsArgs, marketGroup: MarketGroup, { metadata, types }: OddsSource) {
  const marketTypes = toTypes(marketGroup)
  const { marketType: held } = args
  const sought = held.isLineType && metadata.defaultType ? metadata.defaultType : held
  const marketType = getSameMarket(marketTypes, sought) ?? held
  const marketTypeByLeague = getMarketTypeByLeague(types, metadata.leagues, marketGroup, marketType)
  return { marketGroup, marketTypes, marketType, marketTypeByLeague }
}

export function chooseMarketType(args: OddsArgs, marketType: MarketType, { metadata, types }: OddsSource) {
  const marketGroup = marketType.isLineType ? (args.marketGroups[0] ?? args.marketGroup) : args.marketGroup
  const marketTypeByLeague = getMarketTypeByLeague(types, metadata.leagues, marketGroup, marketType)
  return { marketGroup, marketType, marketTypeByLeague }
}
