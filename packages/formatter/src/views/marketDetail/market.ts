import type { HeaderMarket } from '../../core/marketGrid/sectionHeader'
import type { MarketTypeLike } from '../../core/markets'
import type { Maybe } from '../../wire'

export interface DetailMarket extends MarketTypeLike, HeaderMarket {
  nam?: Maybe<string>
}

/** More options than this are chosen from a list instead of being shown side by side. */
const MAX_OPTIONS_SIDE_BY_SIDE = 3

export const hasSeveralOptions = (market: DetailMarket, options: readonly unknown[]): boolean =>
  (market.marketGroup?.includes('eventPlayer') ?? false) || options.length > MAX_OPTIONS_SIDE_BY_SIDE

const GROUP_ENTITY_TYPES = ['conference', 'division', 'league']

/** Whether the market is about a group of teams. */
export const isGroupEntity = (entityType: Maybe<string>): boolean =>
  GROUP_ENTITY_TYPES.includes(entityType?.toLowerCase() ?? '')
