import type { EventRecord } from 'corvane-data-formatter/wire'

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

/** Parameters of the route "event". */
export type EventRouteParams = Pick<EventRecord, 'eid' | 'lid' | 'dt' | 'seid'> & {
  /** Chooses the statistics that are asked for with the event; without it the default ones are. */
  spid?: EventRecord['spid']
  originScreen?: 'GameOdds' | 'PlayerDetail'
  /** The tab to show first, where the event has it. */
  initialTabProp?: EventTabId | false
  /** Added by every navigation. */
  shouldReset?: true
  marketFormat?: string
}
