import type { MarketGroupConfig, MarketPageConfig, MarketTypeConfig } from './types'

export type PageRow = [slug: string, name: string, mtid: number, differences?: Partial<MarketTypeConfig>]

/** A props or futures page: what its rows share, and each row with what is its own. */
export function toMarketPage(name: string, shared: Omit<MarketTypeConfig, 'mtid'>, rows: PageRow[]): MarketPageConfig {
  const marketTypes: MarketPageConfig['marketTypes'] = {}
  for (const [slug, rowName, mtid, differences] of rows) {
    marketTypes[slug] = { name: rowName, mtid, ...shared, ...differences }
  }
  return { name, marketTypes }
}

// The ids of a period's spread, money line and total are the same in most leagues.
const PERIODS = {
  game: { name: 'Game', mtgid: 1, mtids: [401, 83, 402] },
  'first-half': { name: '1H', mtgid: 2, mtids: [397, 91, 398] },
  'second-half': { name: '2H', mtgid: 3, mtids: [399, 168, 400] },
  'first-quarter': { name: '1Q', mtgid: 4, mtids: [403, 93, 407] },
  'second-quarter': { name: '2Q', mtgid: 5, mtids: [404, 97, 408] },
  'third-quarter': { name: '3Q', mtgid: 6, mtids: [405, 101, 409] },
  'fourth-quarter': { name: '4Q', mtgid: 7, mtids: [406, 105, 410] },
} as const

export type Period = keyof typeof PERIODS

export const HALVES: Period[] = ['game', 'first-half', 'second-half']
export const QUARTERS: Period[] = [...HALVES, 'first-quarter', 'second-quarter', 'third-quarter', 'fourth-quarter']

interface PeriodOptions {
  spread?: { slug: string; name: string }
  defaultType?: 'spread' | 'money'
  /** Where a sport has a market of its own in place of the usual one. */
  gameMtids?: { spread?: number; money?: number; total?: number }
}

export function toPeriodGroups(
  periods: Period[],
  { spread = { slug: 'spread', name: 'Spread' }, defaultType = 'spread', gameMtids = {} }: PeriodOptions = {},
): Record<string, MarketGroupConfig> {
  const groups: Record<string, MarketGroupConfig> = {}
  for (const period of periods) {
    const { name, mtgid, mtids } = PERIODS[period]
    const own = period === 'game' ? gameMtids : {}
    const mark = (type: 'spread' | 'money') => (period === 'game' && type === defaultType ? { isDefault: true } : {})
    groups[period] = {
      name,
      mtgid,
      marketTypes: {
        [spread.slug]: { name: spread.name, mtid: own.spread ?? mtids[0], format: 'HANDICAP', ...mark('spread') },
        money: { name: 'Money', mtid: own.money ?? mtids[1], format: 'DEFAULT', ...mark('money') },
        total: { name: 'Total', mtid: own.total ?? mtids[2], format: 'TOTALS' },
      },
    }
  }
  return groups
}

const FUTURES = {
  'to-win-outright': [311, 'To Win Outright', 'Who will win the championship'],
  'to-win-conference': [338, 'To Win Conference', 'Who will win the conference'],
  'to-win-league': [646, 'To Win League', ''],
  'to-win-division': [337, 'To Win Division', 'Who will win the division'],
} as const

export function toFuturesGroup(spid: number, slugs: (keyof typeof FUTURES)[]): MarketGroupConfig {
  const marketTypes: MarketGroupConfig['marketTypes'] = {}
  for (const slug of slugs) {
    const [mtid, nam, des] = FUTURES[slug]
    marketTypes[slug] = { mtid, spid, nam, des, layout: 'PARTICIPANTS', format: 'DEFAULT' }
  }
  return { name: 'Futures', marketTypes }
}
