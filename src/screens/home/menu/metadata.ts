/*
 * Turns a menu entry and the league configurations into the metadata of its page: names, leagues,
 * market groups and the default market. One league, the predominant one, supplies the markets.
 * Today takes it from the page configuration and reshapes its groups, while other entries use
 * their first league; both then go through the same assembly, which picks the default from the
 * finished groups.
 */
import omit from 'lodash/omit'
import { CUSTOM_LEAGUE_TITLES, GAME, TENNIS, TODAY } from '@/rules'
import type { LeagueConfig, PageConfig } from '@/services/routing/types'
import type { LeagueEntry, LeagueListItem, LeagueMetadata, MarketGroup, MarketGroups, MarketType } from '../types'

type LeagueTypes = Readonly<Record<string, LeagueConfig>>

/**
 * Carries no `isDefault`, so getDefaultMarkets passes over it even though it stands first in its
 * group.
 */
const LINE_TYPE: MarketType = { mtid: 0, name: 'Line Type', isLineType: true }

/** Market types that lead their group, by sport and group. */
const LEADING_TYPES: Readonly<Record<number, Record<string, readonly string[]> | undefined>> = {
  [TENNIS]: { futures: ['french-open-winner'] },
}

/**
 * A key keeps the place where it was first set, so the later spread adds only the rest: `{a, b}`
 * with `['b']` becomes `{b, a}`. Keys that the record lacks are skipped.
 */
function putFirst<Value>(record: Record<string, Value>, keys: readonly string[]): Record<string, Value> {
  const leading = keys.filter((key) => key in record).map((key) => [key, record[key]])
  return { ...Object.fromEntries(leading), ...record }
}

/**
 * Hands back the same object when the sport has no leading types, so the result must not be
 * changed in place.
 */
export function getSortedMarkets(spid: number | undefined, groups: MarketGroups): MarketGroups {
  const leading = LEADING_TYPES[spid ?? 0]
  if (!leading) return groups
  return Object.fromEntries(
    Object.entries(groups).map(([key, group]) => [
      key,
      leading[key] ? { ...group, marketTypes: putFirst(group.marketTypes ?? {}, leading[key]) } : group,
    ]),
  )
}

/** The first group with a market type that is marked as default, and that type. */
export function getDefaultMarkets(groups: MarketGroups): Pick<LeagueMetadata, 'defaultGroup' | 'defaultType'> {
  for (const defaultGroup of Object.values(groups)) {
    const defaultType = Object.values(defaultGroup.marketTypes ?? {}).find(({ isDefault }) => isDefault)
    if (defaultType) return { defaultGroup, defaultType }
  }
  return {}
}

const toListItem = (lid: number, { spid, nam, shortName, divisions = {} }: LeagueConfig): LeagueListItem => ({
  lid,
  spid,
  name: CUSTOM_LEAGUE_TITLES[lid] ?? nam,
  shortName,
  divisions,
})

/**
 * Each league of the entry needs a configuration, as it has after getValidatedMenu, because
 * toListItem takes its fields apart without a check.
 */
const toMetadata = (
  { id, label, shortLabel, image, options, leagueSeasons, leagues }: LeagueEntry,
  types: LeagueTypes,
  markets: Pick<LeagueMetadata, 'predominantLID' | 'marketGroups' | 'marketPages'>,
): LeagueMetadata => ({
  id,
  label,
  shortLabel,
  image,
  options,
  leagueSeasons,
  leagues: leagues.map((lid) => toListItem(lid, types[lid])),
  predominantSPID: types[markets.predominantLID]?.spid,
  ...markets,
  ...getDefaultMarkets(markets.marketGroups),
})

/**
 * `line` is named first to lead the list; a type that the group itself holds under that key would
 * replace the value but keep the place.
 */
const withLineType = (group: MarketGroup): MarketGroup => ({
  ...group,
  marketTypes: { line: LINE_TYPE, ...group.marketTypes },
})

/** The Today page shows leagues of many sports, in the market groups of one of them. */
export function getToday(entry: LeagueEntry, types: LeagueTypes, today: PageConfig): LeagueMetadata {
  const predominantLID = today.marketGroupLeague || today.lids?.[0] || entry.leagues[0]
  // omit builds a new object, also from undefined, so the stored configuration keeps its futures
  // for the other tabs.
  const configured: MarketGroups = omit(types[predominantLID]?.marketGroups, 'futures')
  // The game group is there even if the league has none. An existing one keeps its place and
  // market types and changes only its name.
  const groups = { ...configured, [GAME]: { ...configured[GAME], name: 'Full Game' } }
  const marketGroups = Object.fromEntries(Object.entries(groups).map(([key, group]) => [key, withLineType(group)]))
  return toMetadata(entry, types, { predominantLID, marketGroups, marketPages: {} })
}

export function getLeague(entry: LeagueEntry, types: LeagueTypes): LeagueMetadata {
  const [predominantLID] = entry.leagues
  const { spid, marketGroups = {}, marketPages = {} } = types[predominantLID] ?? {}
  return toMetadata(entry, types, { predominantLID, marketGroups: getSortedMarkets(spid, marketGroups), marketPages })
}

export const getMetadata = (entry: LeagueEntry, types: LeagueTypes, today: PageConfig): LeagueMetadata =>
  entry.id === TODAY ? getToday(entry, types, today) : getLeague(entry, types)
