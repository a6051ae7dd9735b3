import type { MarketTypeConfig } from '@/services/routing/types'

/** A league's market as the screens choose it and hand it on. */
export type MarketType = Omit<MarketTypeConfig, 'format'> & {
  format?: string
  /** The Today page's own entry: every league shows its default market. */
  isLineType?: boolean
}

/** Any but "Merged". */
export type SingleMarketType = MarketType & { mtid: number }
