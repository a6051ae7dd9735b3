import type { MarketType } from '../types'
import type { FutureChoice } from './sections'

export const FUTURE_ODDS_SCREEN = 'FutureOdds'

/** Parameters of the route "FutureOdds", which finds the event in the futures slice. */
export type FutureOddsRouteParams = { event: FutureChoice; marketType: MarketType }
