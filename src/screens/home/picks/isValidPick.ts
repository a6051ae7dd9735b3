import type { StatisticRow } from 'corvane-data-formatter/wire'
import type { MarketGroup } from '../types'

type MarketTypes = NonNullable<MarketGroup['marketTypes']>

const PUSH = 'modalline-push'
const LINE = 'modalline'

/** Whether there is a pick for each of the three main markets, of which a card tells. */
export function isValidPick(stats: readonly StatisticRow[] = [], marketTypes: MarketTypes = {}): boolean {
  const { money, total, spread, runline, puckline } = marketTypes as Partial<MarketTypes>
  const find = (market: MarketTypes[string] | undefined, stat?: string) =>
    market && stats.find(({ idty, stat: kind }) => idty === String(market.mtid) && (!stat || kind === stat))?.val
  const findLine = (market: MarketTypes[string] | undefined) => find(market, PUSH) || find(market, LINE)
  return Boolean(findLine(spread ?? runline ?? puckline) && findLine(money) && find(total))
}
