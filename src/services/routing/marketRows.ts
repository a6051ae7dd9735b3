/*
 * Turns short tables into the nested market objects of a league's routing entry. Pages come from
 * rows of slug, name and market id, period groups from a list of periods and the sport's main
 * markets, and the futures group from slugs looked up in a fixed table. Each builder returns a
 * fresh object keyed by slug and keeps no state between calls.
 */
import { MARKET_TYPE_GROUPS, mainMarketsBySport } from 'corvane-data-formatter/markets'
import type { MarketGroupConfig, MarketPageConfig, MarketTypeConfig } from './types'

export type PageRow = [slug: string, name: string, mtid: number, differences?: Partial<MarketTypeConfig>]

/** A props or futures page: what its rows share, and each row with what is its own. */
export function toMarketPage(name: string, shared: Omit<MarketTypeConfig, 'mtid'>, rows: PageRow[]): MarketPageConfig {
  const marketTypes: MarketPageConfig['marketTypes'] = {}
  for (const [slug, rowName, mtid, differences] of rows) {
    // Later spreads win: a row's differences override the shared fields, and could even replace
    // its name or mtid. A slug that occurs twice keeps its first position but takes the last row's
    // values.
    marketTypes[slug] = { name: rowName, mtid, ...shared, ...differences }
  }
  return { name, marketTypes }
}

const GROUP_IDS = {
  game: 1,
  'first-half': 2,
  'second-half': 3,
  'first-quarter': 4,
  'second-quarter': 5,
  'third-quarter': 6,
  'fourth-quarter': 7,
} as const

export type Period = keyof typeof GROUP_IDS

export const HALVES: Period[] = ['game', 'first-half', 'second-half']
export const QUARTERS: Period[] = [...HALVES, 'first-quarter', 'second-quarter', 'third-quarter', 'fourth-quarter']

interface PeriodOptions {
  spread?: { slug: string; name: string }
  defaultType?: 'spread' | 'money'
}

export function toPeriodGroups(
  spid: number,
  periods: Period[],
  { spread = { slug: 'spread', name: 'Spread' }, defaultType = 'spread' }: PeriodOptions = {},
): Record<string, MarketGroupConfig> {
  const main = mainMarketsBySport(spid)
  const groups: Record<string, MarketGroupConfig> = {}
  for (const period of periods) {
    const mtgid = GROUP_IDS[period]
    // A period whose mtgid is absent from the formatter's groups throws here. Its market types
    // must also stand in the order spread, money, total, because the ids are picked by position
    // below.
    const { name, marketTypes } = MARKET_TYPE_GROUPS.find((group) => group.mtgid === mtgid)!
    // Sports differ in the markets of the whole game only; those of a period are the same in all.
    const mtids = period === 'game' ? [main.spread, main.money, main.total] : marketTypes.map(({ mtid }) => mtid)
    // At most one market gets the mark, and only in the whole game: with defaultType 'money',
    // game.money has isDefault and game.spread lacks the key altogether.
    const mark = (type: 'spread' | 'money') => (period === 'game' && type === defaultType ? { isDefault: true } : {})
    groups[period] = {
      name,
      mtgid,
      marketTypes: {
        [spread.slug]: { name: spread.name, mtid: mtids[0], format: 'HANDICAP', ...mark('spread') },
        money: { name: 'Money', mtid: mtids[1], format: 'DEFAULT', ...mark('money') },
        total: { name: 'Total', mtid: mtids[2], format: 'TOTALS' },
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
