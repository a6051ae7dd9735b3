import type { BetCardItem, CustomBet } from 'corvane-data-formatter'
import type { EventRecord, LineRecord } from 'corvane-data-formatter/wire'
import type { SubTabName } from './homeTabs'
import type { MarketType, SingleMarketType } from './marketType'

/** The event screen's tabs: route names of its navigator, and what an opener asks for. */
export const eventTabIds = {
  PlaysTab: 'playsTab',
  BetCastTab: 'betCastTab',
  MatchupTab: 'matchupTab',
  WeatherTab: 'weatherTab',
  InjuriesTab: 'injuriesTab',
  GameOddsTab: 'gameOddsTab',
  GamePropsTab: 'gamePropsTab',
  PredictionTab: 'predictionTab',
  StatisticsTab: 'statisticsTab',
  PlayerPropsTab: 'playerPropsTab',
} as const

export type EventTabId = (typeof eventTabIds)[keyof typeof eventTabIds]

export type EventRouteParams = Pick<EventRecord, 'eid' | 'lid'> & {
  dt?: EventRecord['dt']
  seid?: EventRecord['seid']
  /** Chooses the statistics that are asked for with the event; without it the default ones are. */
  spid?: EventRecord['spid']
  originScreen?: 'GameOdds' | 'PlayerDetail'
  /** The tab to show first, where the event has it. */
  initialTabProp?: EventTabId | false
  marketFormat?: string
}

export type LineRouteParams = {
  lid: EventRecord['lid']
  /** The pressed price. Its screen loads the line anew by `lineid`. */
  line: LineRecord
  market: MarketType
  isProps: boolean
  isFutures: boolean
}

export type MarketRouteParams = {
  lid: EventRecord['lid']
  lineid: number
  market: SingleMarketType
  isProps: boolean
  isPlayerProps?: boolean
  /** The player whom the analysis is about. */
  pid?: number
  /** The betting option to show first. */
  bettingOptionId?: number
  initialTab?: 'oddsTab' | 'analysisTab'
  showDropdown: boolean
}

export type PlayerRouteParams = {
  pid: number
  seid: EventRecord['seid']
  initialTab?: 'props' | 'injuries' | 'gameLog'
  /** The game in which the player was picked. Without it the player's league is unknown. */
  event?: Pick<EventRecord, 'eid' | 'lid' | 'spid' | 'seid' | 'dt' | 'es'> & {
    participants: { tmid?: number | null; participant: string }[]
  }
}

/** The event is found in the futures slice. */
export type FutureOddsRouteParams = {
  event: { eid: number; des: EventRecord['des']; marketName: string; selectedPartid: number }
  marketType: MarketType
}

export type GenericFutureOddsRouteParams = {
  marketType: MarketType
  eventHeaderTitle: string
  /** The options to choose from, in the order of the list. */
  currentOptions: { id: string; name: string }[]
  /** Names the slice that holds the event. */
  subTab: SubTabName
  event: EventRecord
  /** Of the pressed option, or without a "-" of the whole market. */
  id: string
}

/** How a save or a report of a bet ended. */
export type BetCardMessage = { type: string; success: boolean }

export type EditBetRouteParams = {
  /** A parlay, or a straight bet as its one leg with the bet's fields. */
  data: CustomBet | BetCardItem
  setMessage: (message: BetCardMessage) => void
}

export type LogInRouteParams = {
  /** "Skip" in place of the way back. */
  showSkip?: boolean
  /** Sign in only: no way to the sign-up form. */
  onlySignIn?: boolean
  /** Begin with the sign-in form. */
  showSignIn?: boolean
  /** Runs after a successful sign-in in place of the return to the first screen. */
  onAuthentication?: () => void
}

export type ValidationCodeRouteParams = { email: string; onAuthentication?: () => void }

/** Every route of the root stack with what an opener must give. */
export type RouteParams = {
  splash: undefined
  home: { lastReset?: number } | undefined
  dmca: undefined
  logIn: LogInRouteParams | undefined
  event: EventRouteParams
  logOut: { showSignIn?: boolean } | undefined
  delete: undefined
  line: LineRouteParams
  editBet: EditBetRouteParams
  betCard: undefined
  settings: undefined
  market: MarketRouteParams
  player: PlayerRouteParams
  termsOfUse: undefined
  FutureOdds: FutureOddsRouteParams
  leaderboard: undefined
  privacyPolicy: undefined
  booksOrganizer: undefined
  validationCode: ValidationCodeRouteParams
  GenericFutureOdds: GenericFutureOddsRouteParams
}

export type RouteName = keyof RouteParams

/** The arguments after the route's name: none are needed where all parameters may be absent. */
export type RouteArguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]]

export type Navigate = <Name extends RouteName>(name: Name, ...params: RouteArguments<Name>) => void

/** What a screen gets of its route. Every navigation adds `shouldReset`. */
export type ScreenRoute<Name extends RouteName> = {
  key: string
  name: Name
  params: RouteParams[Name] & { shouldReset?: true }
}
