/*
 * Finds, for a chosen period and market type, the matching type in each league's own
 * configuration. It picks the league's group first and then a type within that group, and a league
 * where either is lacking gets no entry.
 */
import type { LeagueConfig, MarketGroupConfig } from '@/services/routing/types'
import { getSameMarket } from '../leagueTabKit/getSameMarket'
import type { LeagueListItem, MarketGroup, MarketType } from '../types'

type LeagueTypes = Readonly<Record<string, LeagueConfig>>

const FULL_GAME = 1

/** Hockey counts periods where other sports have quarters. */
const QUARTER_BY_PERIOD: Readonly<Record<string, string | undefined>> = { '1P': '1Q', '2P': '2Q', '3P': '3Q' }

/**
 * The full game matches by id, other periods by name. The alias works one way: a chosen 1Q finds a
 * league's 1P, but a chosen 1P finds no 1Q.
 */
const isSameGroup = (own: MarketGroupConfig, { mtgid, name }: MarketGroup): boolean =>
  mtgid === FULL_GAME ? own.mtgid === mtgid : own.name === name || QUARTER_BY_PERIOD[own.name] === name

export function getMarketTypeByLeague(
  leagueTypes: LeagueTypes,
  leagues: readonly LeagueListItem[],
  group: MarketGroup,
  marketType: MarketType,
): Record<string, MarketType> {
  const byLeague: Record<string, MarketType> = {}
  for (const { lid } of leagues) {
    const groups = Object.values(leagueTypes[lid]?.marketGroups ?? {})
    const types = Object.values(groups.find((own) => isSameGroup(own, group))?.marketTypes ?? {})
    // For a line type each league gives its own default, which may be another market than the
    // chosen one.
    const match = marketType.isLineType ? types.find(({ isDefault }) => isDefault) : getSameMarket(types, marketType)
    if (match) byLeague[lid] = match
  }
  return byLeague
}
