import { NBA, NFL, NHL, TODAY } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import type { LeagueMetadata } from '../types'
import { chooseMarketGroup, chooseMarketType, toOddsArgs, type OddsSource } from './args'
import type { OddsArgs } from './types'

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
  metadata: {
    id: TODAY,
    predominantLID: NBA,
    leagues: [NBA, NHL, NFL].map((lid) => ({ lid, spid: types[lid].spid, divisions: {} })),
    marketGroups: { game: withLine(basketball.game), second: withLine(basketball.second) },
    defaultGroup: withLine(basketball.game),
    defaultType: spread,
  } as unknown as LeagueMetadata,
}

const toMarkets = ({ marketTypeByLeague }: Pick<OddsArgs, 'marketTypeByLeague'>) =>
  Object.fromEntries(Object.entries(marketTypeByLeague).map(([lid, { mtid }]) => [lid, mtid]))

test('on the Today page each league shows its own default market', () => {
  const args = toOddsArgs(today)
  expect(args).toMatchObject({ isSingleSport: false, isSingleLeague: false, marketType: line })
  expect(toMarkets(args)).toEqual({ [NBA]: 401, [NHL]: 501 })
})

test('a period keeps the kind of market, and hockey has its periods for quarters', () => {
  const first = toOddsArgs(today)
  const args = { ...first, ...chooseMarketGroup(first, today.metadata.marketGroups.second, today) }
  expect(args.marketType.name).toBe('Spread')
  expect(toMarkets(args)).toEqual({ [NBA]: 411, [NHL]: 511 })

  const back = chooseMarketType(args, line, today)
  expect(back.marketGroup.name).toBe('Game')
  expect(toMarkets(back)).toEqual({ [NBA]: 401, [NHL]: 501 })
})
