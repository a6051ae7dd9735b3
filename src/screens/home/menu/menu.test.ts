/*
 * Runs the real menu through validation, lookups and metadata, with small league configurations
 * made on the spot. Only the configurations are invented, so a change to the entries or their
 * order in the menu can break these tests.
 */
import { FIFA_LIDS, NBA, NCAAB, NFL, TODAY, WORLD_CUP } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import type { LeagueEntry } from '../types'
import { getOptionsFromTabs, MENU } from './homeMenu'
import { getLeagueFromID, getLeagueFromOptions, getValidatedMenu } from './menuLookups'
import { getMetadata } from './metadata'

const type = (name: string, mtid: number, isDefault?: boolean) => ({ name, mtid, format: 'DEFAULT', isDefault })

/**
 * Keys each configuration by its league number, as the validation looks it up. The second argument
 * overrides fields for all the leagues given.
 */
const toTypes = (lids: readonly number[], league: Partial<LeagueConfig> = {}): Record<string, LeagueConfig> =>
  Object.fromEntries(lids.map((lid) => [lid, { lid, spid: 5, nam: `League ${lid}`, shortName: `L${lid}`, ...league }]))

const labels = (lids: readonly number[]) => getValidatedMenu(MENU, toTypes(lids)).map(({ label }) => label)

test('the menu offers what is configured', () => {
  const soccer = MENU.find(({ id }) => id === 'soccer')!
  const count = soccer.options.length
  expect(labels([NFL, NBA])).toEqual(['Today', 'NFL', 'NBA'])
  expect(labels([])).toEqual([])

  // Today has none of its leagues left and is dropped, so the soccer group comes first, cut down
  // to one entry with one league.
  const [shown] = getValidatedMenu(MENU, toTypes([WORLD_CUP]))
  expect(shown.options).toMatchObject([{ id: 'fifa', leagues: [WORLD_CUP] }])
  // The menu itself stays whole, for the next configuration.
  expect(soccer.options).toHaveLength(count)
})

test('strips keep the order of the tabs', () => {
  expect(getOptionsFromTabs(['futures', 'gameOdds', 'unknown']).map(({ label }) => label)).toEqual(['ODDS', 'FUTURES'])
})

test('a league is found inside its group, and never as the Today page', () => {
  expect(getLeagueFromOptions(FIFA_LIDS[1], MENU)?.id).toBe('fifa')
  // Today, the first entry, lists the NFL as well and would be found in place of the league's own
  // entry.
  expect(getLeagueFromOptions(NFL, MENU.slice(1))?.id).toBe(NFL)
  expect(getLeagueFromID(TODAY, MENU)?.label).toBe('Today')
  expect(getLeagueFromOptions(1, MENU)).toBeUndefined()
})

test('the Today page takes the markets of one league and lets every league keep its default one', () => {
  const marketGroups = {
    game: { name: 'Game', mtgid: 1, marketTypes: { spread: type('Spread', 401, true) } },
    futures: { name: 'Futures', marketTypes: {} },
  }
  const types = { ...toTypes([NFL, NCAAB]), ...toTypes([NBA], { marketGroups }) }
  const [entry] = getValidatedMenu(MENU, types) as unknown as LeagueEntry[]
  // The NBA is not the first league of the entry, so its choice shows that the page configuration
  // goes before the order of leagues.
  const metadata = getMetadata(entry, types, { marketGroupLeague: NBA })

  expect(metadata).toMatchObject({ predominantLID: NBA, marketPages: {}, defaultType: { mtid: 401 } })
  expect(Object.keys(metadata.marketGroups)).toEqual(['game'])
  expect(metadata.marketGroups.game.name).toBe('Full Game')
  // The line type is put ahead of the configured spread, yet the default type above is still the
  // spread, since only that one is marked.
  expect(Object.values(metadata.marketGroups.game.marketTypes ?? {})[0]).toMatchObject({ mtid: 0, isLineType: true })
  // The league's own configuration serves the other tabs too.
  expect(marketGroups.game).toMatchObject({ name: 'Game', marketTypes: { spread: { mtid: 401 } } })

  // Without a page configuration the first league left in the entry decides.
  expect(getMetadata(entry, types, {}).predominantLID).toBe(NFL)
})
