/*
 * Holds which market group and market type of a league are selected, and offers the setters that
 * change them. The groups come from the store without the futures; the first selection is worked
 * out from the caller's wishes, with fallbacks down to an empty record. After that only the
 * setters change it, and they keep group, list of types and type in step by replacing them
 * together.
 */
import { useMemo, useState } from 'react'
import { useSelector } from 'react-redux'
import type { MarketGroupConfig, MarketTypeConfig } from '@/services/routing/types'
import type { RootState } from '../store'

interface MarketChoice {
  lid: number
  mtid?: number | null | false
  mtgid?: number | null
  /** A period as markets name it, such as "1Q". */
  mtName?: string | null
}

const FUTURES = 'Futures'
const MERGED = 'Merged'
/** Quarters stand in the groups of periods. */
const GROUP_BY_PERIOD: Readonly<Record<string, string | undefined>> = { '1Q': '1P', '2Q': '2P', '3Q': '3P' }

/**
 * Empty records in place of undefined: readers can look up a field without a check and find
 * nothing there.
 */
const NO_GROUP = {} as MarketGroupConfig
const NO_TYPE = {} as MarketTypeConfig

const listTypes = (group: MarketGroupConfig): MarketTypeConfig[] => Object.values(group.marketTypes ?? {})
const withoutMerged = (types: MarketTypeConfig[]) => types.filter(({ name }) => name !== MERGED)
const findDefault = (types: readonly MarketTypeConfig[]) => types.find(({ isDefault }) => isDefault)

/** The default type of the last group that has one, else the first type there is. */
function findDefaultMarket(groups: readonly MarketGroupConfig[]): MarketTypeConfig | undefined {
  let market: MarketTypeConfig | undefined
  for (const group of groups) {
    const types = listTypes(group)
    // A default replaces what was found before, a first type only fills a gap. With defaults in
    // groups 1 and 3 the one of group 3 wins; with one in group 1 only, later groups leave it
    // alone.
    market = findDefault(types) ?? market ?? types[0]
  }
  return market
}

function chooseFirst(
  groups: readonly MarketGroupConfig[],
  defaultMarket: MarketTypeConfig | undefined,
  { mtid, mtgid, mtName }: MarketChoice,
) {
  const period = GROUP_BY_PERIOD[mtName ?? '']
  // The period goes before the id: "1Q" selects the group named "1P" even if `mtgid` is that of
  // another group. A wish that matches nothing falls through to the next.
  const marketGroup =
    (period && groups.find(({ name }) => name === period)) ||
    (mtgid && groups.find((group) => group.mtgid === mtgid)) ||
    groups[0] ||
    NO_GROUP
  const marketTypes = withoutMerged(listTypes(marketGroup))
  // The wished type counts only if it is in the chosen group. Failing that and a default, a type
  // in the format of the league's default market is preferred to the first in the list.
  const marketType =
    (mtid && marketTypes.find((type) => type.mtid === mtid)) ||
    findDefault(marketTypes) ||
    marketTypes.find(({ format }) => format === defaultMarket?.format) ||
    marketTypes[0] ||
    NO_TYPE
  return { marketGroup, marketTypes, marketType }
}

/** The choice of a market group of a league and of a market type in it; `choice` counts for the first one only. */
export function useMarkets(choice: MarketChoice, onChange?: (marketType: MarketTypeConfig) => void) {
  const groupsBySlug = useSelector(({ types }: RootState) => types.data[choice.lid]?.marketGroups)
  const marketGroups = useMemo(
    () => Object.values(groupsBySlug ?? {}).filter(({ name }) => name !== FUTURES),
    [groupsBySlug],
  )
  const defaultMarket = useMemo(() => findDefaultMarket(marketGroups), [marketGroups])
  // Chosen once, from the groups that the store holds at the first draw; another league needs a
  // new mount.
  const [held, setHeld] = useState(() => chooseFirst(marketGroups, defaultMarket, choice))

  return {
    ...held,
    marketGroups,
    defaultMarket,
    setMarketType(marketType: MarketTypeConfig) {
      // Pressing the selected type again must not call `onChange`.
      if (marketType.mtid === held.marketType.mtid) return
      onChange?.(marketType)
      setHeld({ ...held, marketType })
    },
    setMarketGroup(marketGroup: MarketGroupConfig) {
      if (marketGroup.mtgid === held.marketGroup.mtgid) return
      const types = listTypes(marketGroup)
      // The type is matched by name, as the reader stays with the same kind of market when he goes
      // from one period to another.
      const marketType =
        types.find(({ name }) => name === held.marketType.name) ?? findDefault(types) ?? types[0] ?? NO_TYPE
      onChange?.(marketType)
      setHeld({ marketGroup, marketTypes: withoutMerged(types), marketType })
    },
  }
}
