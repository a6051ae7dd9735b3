/*
 * Works out the default markets of an entry's leagues and hands them to the shared list arguments
 * as the part that belongs to picks. The league configs come from the store, and the period and
 * its setters from useListArgs.
 */
import omit from 'lodash/omit'
import uniq from 'lodash/uniq'
import { useSelector } from 'react-redux'
import { TODAY } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import type { RootState } from '@/state/store'
import type { ListArgs } from '../leagueTabKit/listArgs'
import { useListArgs } from '../leagueTabKit/useListArgs'
import { getDefaultMarkets } from '../menu/metadata'
import type { LeagueMetadata, MarketGroup, MarketType } from '../types'

type PicksMarkets = {
  /** Without the market that only pairs two others. */
  marketGroupByLeague: Readonly<Record<string, MarketGroup | undefined>>
  /**
   * Undefined for a league whose config has no default type, so readers need a fallback.
   */
  marketTypeByLeague: Readonly<Record<string, MarketType | undefined>>
  isSingleLeague: boolean
  /**
   * True for one spid and one default market over all leagues. The mtids are compared as strings:
   * two arrays [1, 2] are different objects, but both become "1,2" and count as one.
   */
  isSingleSport: boolean
}

export type PicksArgs = ListArgs<PicksMarkets>

/** The markets that each league of an entry is bet on by default. */
function getPicksMarkets({ id, leagues }: LeagueMetadata, types: Readonly<Record<string, LeagueConfig>>): PicksMarkets {
  const markets = leagues.map(({ lid }) => ({ lid, ...getDefaultMarkets(types[lid]?.marketGroups ?? {}) }))
  // The TODAY entry is never single, even on a day when it holds one league.
  const isLeague = id !== TODAY
  return {
    marketGroupByLeague: Object.fromEntries(
      markets.map(({ lid, defaultGroup }) => [
        lid,
        defaultGroup && { ...defaultGroup, marketTypes: omit(defaultGroup.marketTypes, 'merged') },
      ]),
    ),
    marketTypeByLeague: Object.fromEntries(markets.map(({ lid, defaultType }) => [lid, defaultType])),
    isSingleLeague: isLeague && leagues.length === 1,
    isSingleSport:
      isLeague &&
      uniq(leagues.map(({ spid }) => spid)).length === 1 &&
      uniq(markets.map(({ defaultType }) => String(defaultType?.mtid))).length === 1,
  }
}

type ArgsInput = { metadata: LeagueMetadata; scrollToTop: () => Promise<void>; onCleanPicks: () => void }

export function useArgs({ metadata, scrollToTop, onCleanPicks }: ArgsInput) {
  const types = useSelector((state: RootState) => state.types.data)
  return useListArgs<PicksMarkets>({
    metadata,
    scrollToTop,
    onClean: onCleanPicks,
    toOwn: () => getPicksMarkets(metadata, types),
  })
}
