import { ALL_PROPS } from '@/rules'
import {
  FUTURES_TABS,
  GAME_PROPS_TAB,
  MARKET_PAGES_BY_SUB_TAB,
  PLAYER_PROPS_TAB,
  type SubTabName,
} from '@/state/homeTabs'
import type { MarketGroups, MarketType } from '../types'

const COMPETITION = 'competition'
const EVENT_PLAYER = 'eventPlayer'

export const isFuturesTab = (subTab: SubTabName): boolean => (FUTURES_TABS as readonly string[]).includes(subTab)

/** The entry under which games or players are listed with the number of their markets, in place of one market. */
export const isAllProps = (marketType?: MarketType): boolean => marketType?.name === ALL_PROPS

/** Markets of a whole league, such as its championship. */
export const isFutureCompetition = (marketType?: MarketType): boolean => marketType?.eventType === COMPETITION

const readPage = (pages: MarketGroups, subTab: SubTabName): MarketType[] =>
  Object.values(pages[MARKET_PAGES_BY_SUB_TAB[subTab]]?.marketTypes ?? {})

const toIds = (types: readonly MarketType[]): number[] => types.flatMap(({ mtid }) => mtid)

/** What a sub-tab offers to choose from; none where the league has no such markets. */
export function getMarketTypes(subTab: SubTabName, pages: MarketGroups): MarketType[] {
  const types = readPage(pages, subTab)
  if (isFuturesTab(subTab) || !types.length) return types
  const ofPlayers = readPage(pages, GAME_PROPS_TAB).filter(({ marketGroup }) => marketGroup === EVENT_PLAYER)
  const counted = subTab === PLAYER_PROPS_TAB ? [...types, ...ofPlayers] : types
  return [{ name: ALL_PROPS, mtid: [0, ...toIds(counted)] }, ...types]
}
