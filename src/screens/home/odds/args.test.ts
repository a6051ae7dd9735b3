import { NBA, NFL, NHL, TODAY } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import { formatInZone } from '@/platform/zonedDates'
import type { LeagueMetadata } from '../types'
import { reduceArgs, toInitialArgs, type ArgsAction, type OddsSource } from './args'

const EAST = 'US/Eastern'

const type = (name: string, mtid: number, format = 'DEFAULT', isDefault = false) => ({ name, mtid, format, isDefault })
const line = { name: 'Line Type', mtid: 0, isLineType: true }
const toGroup = (name: string, mtgid: number, ...types: ReturnType<typeof type>[]) => ({
  name,
  mtgid,
  marketTypes: Object.fromEntries(types.map((one) => [one.name, one])),
})

const spread = type('Spread', 401, 'HANDICAP', true)
const basketball = {
  game: toGroup('Game', 1, spread, type('Total', 402, 'TOTALS')),
  second: toGroup('2Q', 5, type('Total', 412, 'TOTALS'), type('Spread', 411, 'HANDICAP')),
}
const hockey = {
  game: toGroup('Regulation', 1, type('Puck Line', 501, 'HANDICAP', true)),
  second: toGroup('2P', 7, type('Puck Line', 511, 'HANDICAP')),
}
const types: Record<string, LeagueConfig> = {
  [NBA]: { lid: NBA, spid: 5, marketGroups: basketball },
  [NHL]: { lid: NHL, spid: 6, marketGroups: hockey },
  [NFL]: { lid: NFL, spid: 4 },
}

const withLine = (group: ReturnType<typeof toGroup>) => ({ ...group, marketTypes: { line, ...group.marketTypes } })

const today: OddsSource = {
  types,
  timezone: EAST,
  region: 'New Jersey',
  metadata: {
    id: TODAY,
    predominantLID: NBA,
    leagues: [NBA, NHL, NFL].map((lid) => ({ lid, spid: types[lid].spid, divisions: {} })),
    marketGroups: { game: withLine(basketball.game), second: withLine(basketball.second) },
    defaultGroup: withLine(basketball.game),
    defaultType: spread,
  } as unknown as LeagueMetadata,
}

const run = (source: OddsSource, ...actions: ArgsAction[]) =>
  actions.reduce((args, action) => reduceArgs(args, action, source), toInitialArgs(source))

const toMarkets = ({ marketTypeByLeague }: ReturnType<typeof toInitialArgs>) =>
  Object.fromEntries(Object.entries(marketTypeByLeague).map(([lid, { mtid }]) => [lid, mtid]))

test('on the Today page each league shows its own default market', () => {
  const args = toInitialArgs(today)
  expect(args).toMatchObject({ isSingleSport: false, isSingleLeague: false, marketType: line })
  expect(toMarkets(args)).toEqual({ [NBA]: 401, [NHL]: 501 })
})

test('a period keeps the kind of market, and hockey has its periods for quarters', () => {
  const args = run(today, { type: 'SET_MARKET_GROUP', marketGroup: today.metadata.marketGroups.second })
  expect(args.marketType.name).toBe('Spread')
  expect(toMarkets(args)).toEqual({ [NBA]: 411, [NHL]: 511 })

  const back = reduceArgs(args, { type: 'SET_MARKET_TYPE', marketType: line }, today)
  expect(back.marketGroup.name).toBe('Game')
  expect(toMarkets(back)).toEqual({ [NBA]: 401, [NHL]: 501 })
})

test('another time zone shows the same day', () => {
  const held = toInitialArgs(today)
  const west = { ...today, timezone: 'US/Pacific' }
  const moved = reduceArgs(held, { type: 'SET_REGION' }, west)
  expect(formatInZone(moved.date, 'MM/DD HH:mm', west.timezone)).toBe(formatInZone(held.date, 'MM/DD HH:mm', EAST))
  expect(moved.lastArgsUpdate).toBeGreaterThan(held.lastMetadataUpdate)
})

test('every change is a change, however quickly the next one follows', () => {
  const choice: ArgsAction = { type: 'SET_DATE', date: 1, isFastForwarded: false }
  const [first, second] = [run(today, choice), run(today, choice, choice)]
  expect(second.lastPeriodUpdate).toBeGreaterThan(first.lastPeriodUpdate)
})
