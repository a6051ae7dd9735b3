/*
 * Holds the market type ids of the game periods and of the main markets by league and by sport,
 * together with the small lookups and checks that use them. Both lookups fall back to one shared
 * default set, so a caller gets spread, money and total ids even for an unknown or missing id. The
 * checks accept a missing market and answer false for it.
 */
import type { Maybe } from '../wire'
import { NHL } from './constants/leagueIds'
import { DEFAULT, HANDICAP, TOTALS } from './constants/oddsFormats'
import { FOOTBALL, HOCKEY, TENNIS } from './constants/sportIds'

export const MONEY_MARKET_KEY = 'money'
export const TOTAL_MARKET_KEY = 'total'
export const MERGED_MARKET_KEY = 'merged'
export const DEFAULT_MARKET_KEY = 'default'

/**
 * Used by the league table and the sport table alike through the shared hockey set.
 */
export const HOCKEY_MONEY_MTID = 125
export const TENNIS_SPREAD_MTID = 395

export interface PeriodMarketType {
  mtid: number
  name: string
  format: string
  isDefault: boolean
}

export interface MarketTypeGroup {
  mtgid: number
  name: string
  marketTypes: PeriodMarketType[]
}

/**
 * The name decides the default: only the group called "Game" marks its spread as default, so
 * renaming that period would leave no default market type at all.
 */
const periodGroup = (mtgid: number, name: string, spread: number, money: number, total: number): MarketTypeGroup => ({
  mtgid,
  name,
  marketTypes: [
    { mtid: spread, name: 'Spread', format: HANDICAP, isDefault: name === 'Game' },
    { mtid: money, name: 'Money', format: DEFAULT, isDefault: false },
    { mtid: total, name: 'Total', format: TOTALS, isDefault: false },
  ],
})

/** The standard periods of a game with their market types. */
export const MARKET_TYPE_GROUPS: readonly MarketTypeGroup[] = [
  periodGroup(1, 'Game', 401, 83, 402),
  periodGroup(2, '1H', 397, 91, 398),
  periodGroup(3, '2H', 399, 168, 400),
  periodGroup(4, '1Q', 403, 93, 407),
  periodGroup(5, '2Q', 404, 97, 408),
  periodGroup(6, '3Q', 405, 101, 409),
  periodGroup(7, '4Q', 406, 105, 410),
]

export interface MainMarkets {
  spread: number
  money: number
  total: number
}

/**
 * The "default" entry is required by the type, which lets the lookups end in a value without a
 * further check.
 */
type MainMarketsById = Readonly<Record<number, MainMarkets> & { default: MainMarkets }>

const HOCKEY_MARKETS: MainMarkets = { spread: 411, money: HOCKEY_MONEY_MTID, total: 412 }
/**
 * The same three ids as the "Game" period above; a change to one has to be made in the other.
 */
const DEFAULT_MARKETS: MainMarkets = { spread: 401, money: 83, total: 402 }

/**
 * Only one league has its own set here. The sport table below tells more cases apart, so the two
 * lookups can give different ids for the same event.
 */
export const MAIN_MARKETS_BY_LID: MainMarketsById = { [NHL]: HOCKEY_MARKETS, [DEFAULT_MARKET_KEY]: DEFAULT_MARKETS }

export const MAIN_MARKETS_BY_SPID: MainMarketsById = {
  [FOOTBALL]: { spread: 395, money: 1, total: 396 },
  [HOCKEY]: HOCKEY_MARKETS,
  [TENNIS]: { spread: TENNIS_SPREAD_MTID, money: 126, total: 396 },
  [DEFAULT_MARKET_KEY]: DEFAULT_MARKETS,
}

/**
 * A missing id becomes NaN, which is the key "NaN" in no table, so the default set is returned.
 */
export const mainMarketsByLeague = (lid?: Maybe<number>): MainMarkets =>
  MAIN_MARKETS_BY_LID[lid ?? NaN] ?? MAIN_MARKETS_BY_LID.default

export const mainMarketsBySport = (spid?: Maybe<number>): MainMarkets =>
  MAIN_MARKETS_BY_SPID[spid ?? NaN] ?? MAIN_MARKETS_BY_SPID.default

/** The field that identifies what a market group is about; a type without an entry takes "default". */
export const ID_KEY_BY_ENTITY_TYPE: Readonly<Record<string, string>> = {
  event: 'eid',
  leaguePlayer: 'eid',
  leagueTeam: 'eid',
  default: 'eid',
  player: 'pid',
  playerTeam: 'pid',
  team: 'tmid',
  leagueConference: 'lid',
  leagueDivision: 'lid',
  divisionTeam: 'id',
  conferenceTeam: 'id',
  conferenceDivision: 'id',
  conferencePlayer: 'id',
}

/**
 * Compares the exact lower-case key, so the name "Money" does not match, unlike the check for
 * merged markets below.
 */
export const isMoneyMarket = (key?: Maybe<string>): boolean => key === MONEY_MARKET_KEY
export const isTotalMarket = (key?: Maybe<string>): boolean => key === TOTAL_MARKET_KEY
/** Takes a market's key or its name, such as "Merged". */
export const isMergedMarket = (name?: Maybe<string>): boolean => name?.toLowerCase() === MERGED_MARKET_KEY

/** What the formatter reads of a market type, whether it comes from an event, a league's configuration or a caller. */
export interface MarketTypeLike {
  mtid?: Maybe<number>
  url?: unknown
  format?: unknown
  settings?: Maybe<{ format?: Maybe<string> }>
}

/**
 * Id 1 is also the money market of the FOOTBALL entry above.
 */
const DRAW_MTIDS = [1, 23, 33]
const DRAW_MARKET_URL = 'money-line'

/**
 * Either the id or the url is enough. A missing id turns into NaN, which the list does not
 * contain.
 */
export const isDrawMarket = (marketType?: Maybe<MarketTypeLike>): boolean =>
  marketType != null && (DRAW_MTIDS.includes(marketType.mtid ?? NaN) || marketType.url === DRAW_MARKET_URL)

/**
 * Accepts the format in either place, even when the two differ, whereas `getMarketFormat` lets the
 * outer one win. The comparison is case-sensitive.
 */
export const isTotalsMarket = (marketType?: Maybe<MarketTypeLike>): boolean =>
  marketType?.format === TOTALS || marketType?.settings?.format === TOTALS

/** Market types of an event carry their format inside `settings`, those of a league's configuration beside it. */
export const getMarketFormat = (marketType?: Maybe<MarketTypeLike>): Maybe<string> =>
  (marketType?.format as Maybe<string>) || marketType?.settings?.format
