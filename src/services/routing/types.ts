// The league routing document as the product's site publishes it. No imports: the site's stand-in reads it too.

export interface MarketTypeConfig {
  name?: string
  /** A pair in the type "Merged": the market of the default type and the total. */
  mtid: number | number[]
  format: string
  isDefault?: boolean
  /** "merged" in the added type, absent elsewhere. */
  key?: string
  /** Futures have `nam` in place of `name`. */
  nam?: string
  des?: string
  spid?: number
  layout?: string
  bettingOptionType?: string
  marketGroup?: string
  eventType?: string
  marketGroupHeader?: string
  isCompetition?: boolean
  leagueIndicatorSubtitle?: string
  isMarketByTeams?: boolean
  isMarketByPlayers?: boolean
}

/** Any market but "Merged". */
export type SingleMarketConfig = MarketTypeConfig & { mtid: number }

export interface MarketGroupConfig {
  name: string
  /** Absent in the futures group. */
  mtgid?: number
  marketTypes: Record<string, MarketTypeConfig>
}

export interface MarketPageConfig {
  name: string
  marketTypes: Record<string, MarketTypeConfig>
}

export interface PageText {
  title: string
  metaContent: string
}

/**
 * The web site alone reads `title`, `metaContent`, `pages`, `imageURL`, `eventTabs` and `teamTabs`. They are part of the
 * document, so they stay.
 */
export interface LeagueConfig extends Partial<PageText> {
  /** A text in a pseudo league, which the app drops. */
  lid: number | string
  spid?: number
  nam?: string
  shortName?: string
  imageURL?: string
  marketGroups?: Record<string, MarketGroupConfig>
  marketPages?: Record<string, MarketPageConfig>
  pages?: Record<string, PageText>
  eventTabs?: string[]
  teamTabs?: string[]
  /** College divisions with the conferences of each. */
  divisions?: Record<string, number[]>
  isLeaguesGroup?: boolean
  lids?: number[]
}

/** Leagues by slug. */
export type RoutingConfig = Record<string, LeagueConfig>

/** What the product's editors set for the Today page. */
export interface PageConfig {
  title?: string
  lids?: number[]
  showCalendar?: boolean
  marketGroupLeague?: number
}
