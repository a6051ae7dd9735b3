import type { MarketType } from '../types'

/** The type of that name, else of that format, else the first. */
export const getSameMarket = (types: readonly MarketType[], { name, format }: MarketType): MarketType | undefined =>
  types.find((type) => type.name === name) ?? types.find((type) => type.format === format) ?? types[0]
