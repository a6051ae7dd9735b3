// What a user of the local services may open: an entry of the home screen, a game, a price, and screens of his own.
import { type Random } from '@local/odds/random'
import { MLB, NBA, NCAAB, NCAAF, NFL, NHL } from '@/rules'
import { MENU } from '@/screens/home/menu/homeMenu'
import { getValidatedMenu, isLeagueEntry } from '@/screens/home/menu/menuLookups'
import type { HomeMenuEntry, LeagueEntry } from '@/screens/home/types'
import { getLineByLineId, getPropLinesByEntry } from '@/services/eventData/lines'
import type { LeagueConfig, SingleMarketConfig } from '@/services/routing/types'
import type { RouteName, RouteParams } from '@/state/routes'

export interface Game {
  eid: number
  lid: number
  spid: number
  es: string
  dt: number
}

export interface World {
  leagues: Record<string, LeagueConfig>
  games: Game[]
}

/**
 * The lookup at the end turns the map into a union with one member for each route, so a check of
 * `route` also settles the type of `params`. Only `pickHome` fills `entry`.
 */
export type Place = {
  [Name in RouteName]: { name: string; route: Name; params: RouteParams[Name]; entry?: LeagueEntry }
}[RouteName]

/** They have nearly all of the tabs. */
const BIG = [NFL, NBA, MLB, NHL, NCAAF, NCAAB]
const CATID = 1

/**
 * What is not a league entry counts as a group, and its options are searched in the same way,
 * however deep they lie.
 */
const listEntries = (menu: readonly HomeMenuEntry[]): LeagueEntry[] =>
  menu.flatMap((entry) => (isLeagueEntry(entry) ? entry : listEntries(entry.options as HomeMenuEntry[])))

function pickHome(random: Random, { leagues }: World): Place {
  const entries = listEntries(getValidatedMenu(MENU, leagues))
  // As often as it has tabs.
  const entry = random.pick(entries.flatMap((each) => each.options.map(() => each)))
  return { name: entry.label, route: 'home', params: undefined, entry }
}

function pickGame(random: Random, { games }: World, lids: readonly number[]): Game {
  // Leagues without a game today drop out first, so that the choice falls on one that has
  // something to open.
  const lid = random.pick(lids.filter((id) => games.some((game) => game.lid === id)))
  const ofLeague = games.filter((game) => game.lid === lid)
  const withStatus = (status: string) => ofLeague.filter(({ es }) => es === status)
  const running = withStatus('in-progress')
  // These show most, and go on.
  if (running.length && random.chance(0.7)) return random.pick(running)
  // The status is drawn before the game, so a rare one is not drowned: with nine finished games
  // and one to come, an even draw gives the latter one chance in two, not one in ten.
  return random.pick(withStatus(random.pick([...new Set(ofLeague.map(({ es }) => es))])))
}

function pickEvent(random: Random, world: World): Place {
  // The keys of an object are texts, while `pickGame` compares ids strictly with numbers.
  const lids = random.chance(0.7) ? BIG : Object.keys(world.leagues).map(Number)
  const { eid, lid, spid, dt, es } = pickGame(random, world, lids)
  return { name: `${world.leagues[lid].shortName} ${es}`, route: 'event', params: { eid, lid, spid, dt } }
}

/** Some price of a game of today. */
export async function pickLine(random: Random, world: World) {
  // Tries again with a new game until a price is found, since a market may have none for the game
  // drawn.
  for (;;) {
    const game = pickGame(random, world, [NFL, NBA, MLB, NCAAF])
    const { marketGroups, marketPages } = world.leagues[game.lid]
    const group = random.pick([marketGroups?.game, marketPages?.gameProps, marketPages?.playerProps])
    const markets = Object.values(group?.marketTypes ?? {})
    // Only markets with a single numeric `mtid` fit the query below, and the cast relies on this
    // filter.
    const market = random.pick(markets.filter(({ mtid }) => typeof mtid === 'number')) as SingleMarketConfig
    const query = { eid: game.eid, catid: CATID, mtid: [market.mtid], sbid: [] }
    const { propLinesByEntry } = await getPropLinesByEntry(query)
    // Searching the text finds the ids at any depth of the answer: `"lineid":42` gives 42, while a
    // null is passed over.
    const lineids = [...JSON.stringify(propLinesByEntry).matchAll(/"lineid":(\d+)/g)].map(([, id]) => Number(id))
    // Without ids this is 0, which sends the loop round again and spares a draw from an empty
    // list.
    const line = lineids.length && (await getLineByLineId({ catid: CATID, lineId: random.pick(lineids) }))
    if (line) return { line, market, isProps: group !== marketGroups?.game }
  }
}

async function pickDetail(random: Random, world: World): Promise<Place> {
  const { line, market, isProps } = await pickLine(random, world)
  const { event } = line
  const { lid, es, seid } = event
  const name = `${world.leagues[lid ?? ''].shortName} ${es} ${market.name}`
  const pid = (line.player as { pid?: number } | null)?.pid
  // The player screen stands twice, so it has half of the draws when the price belongs to a
  // player, and none otherwise.
  const route = random.pick(pid ? (['line', 'market', 'player', 'player'] as const) : (['line', 'market'] as const))
  if (route === 'line') return { name, route, params: { lid, line, market, isProps, isFutures: false } }
  if (route === 'market') {
    const { lineid } = line as { lineid: number }
    const showDropdown = random.chance(0.5)
    return { name, route, params: { lid, lineid, market, isProps, isPlayerProps: Boolean(pid), pid, showDropdown } }
  }
  const sides = (event.participants ?? []).map(({ source }) => ({ tmid: source?.tmid, participant: source?.nam ?? '' }))
  // This route is drawn only with a `pid`, so the 0 merely satisfies the type.
  return { name, route, params: { pid: pid ?? 0, seid, event: { ...event, participants: sides } } }
}

function pickAccount(random: Random): Place {
  const route = random.pick(['betCard', 'settings', 'booksOrganizer'] as const)
  return { name: '', route, params: undefined }
}

/**
 * Repeats are weights: of eight draws, two go to home, three to a game, two to a price and one to
 * the user's own screens.
 */
const PICKS = [pickHome, pickHome, pickEvent, pickEvent, pickEvent, pickDetail, pickDetail, pickAccount]

export const pickPlace = async (random: Random, world: World): Promise<Place> => random.pick(PICKS)(random, world)
