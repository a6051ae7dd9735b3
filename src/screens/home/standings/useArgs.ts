import omit from 'lodash/omit'
import { getSameMarket } from '../leagueTabKit/getSameMarket'
import { useListArgs } from '../leagueTabKit/useListArgs'
import type { LeagueMetadata, MarketGroup, MarketType } from '../types'

type StandingsMarkets = {
  marketType: MarketType
  marketTypes: readonly MarketType[]
  marketGroup: MarketGroup
  marketGroups: readonly MarketGroup[]
}

/** Records are kept of single markets, and not of the one that pairs two of them. */
const toTypes = ({ marketTypes }: MarketGroup): MarketType[] => Object.values(omit(marketTypes, 'merged'))

function getStandingsMarkets({ marketGroups, defaultGroup, defaultType }: LeagueMetadata): StandingsMarkets {
  const groups = Object.values(omit(marketGroups, 'futures'))
  // A league may mark no market as its default.
  const marketGroup = defaultGroup ?? groups[0] ?? { name: '' }
  const marketTypes = toTypes(marketGroup)
  const marketType = defaultType ?? marketTypes[0] ?? { mtid: 0 }
  return { marketType, marketTypes, marketGroup, marketGroups: groups }
}

/** Another period keeps the kind of market. */
function chooseGroup(marketGroup: MarketGroup, held: MarketType) {
  const marketTypes = toTypes(marketGroup)
  return { marketGroup, marketTypes, marketType: getSameMarket(marketTypes, held) ?? held }
}

type ArgsInput = { metadata: LeagueMetadata; scrollToTop: () => Promise<void>; onClean: () => void }

export function useArgs(input: ArgsInput) {
  const { args, setOwn } = useListArgs({ ...input, toOwn: () => getStandingsMarkets(input.metadata) })
  return {
    args,
    setMarketType: (marketType: MarketType) => setOwn({ marketType }),
    setMarketGroup: (marketGroup: MarketGroup) => setOwn(chooseGroup(marketGroup, args.marketType)),
  }
}
