import type { MarketCardModel } from 'corvane-data-formatter'
import type { LineRecord } from 'corvane-data-formatter/wire'

/** The favourite's price, by which the market's screen finds the market. Where nobody prices the favourite, any other. */
export function findPressedLine(
  card: Pick<MarketCardModel, 'favoriteLineid' | 'bettingOptions'>,
): LineRecord | undefined {
  const lines = card.bettingOptions.map(({ bettingOptionLine }) => bettingOptionLine).filter(({ lineid }) => lineid)
  return lines.find(({ lineid }) => lineid === card.favoriteLineid) ?? lines[0]
}
