import type { EventRecord } from 'corvane-data-formatter/wire'
import type { SubTabName } from '@/state/homeTabs'
import type { MarketType } from '../types'
import type { OptionGroup } from './rows'

export const PLAYER_SCREEN = 'player'
export const GENERIC_FUTURE_ODDS_SCREEN = 'GenericFutureOdds'

/** Parameters of the route "GenericFutureOdds". */
export type GenericFutureOddsRouteParams = {
  marketType: MarketType
  eventHeaderTitle: string
  /** The options to choose from, in the order of the list. */
  currentOptions: OptionGroup['options']
  /** Names the slice that holds the event. */
  subTab: SubTabName
  event: EventRecord
  /** Of the pressed option, or without a "-" of the whole market. */
  id: string
}

/** Parameters of the route "player", as the props tab passes them. */
export type PlayerRouteParams = {
  pid: number
  seid: EventRecord['seid']
  initialTab: 'props'
  event: Omit<EventRecord, 'participants'> & { participants: { tmid?: number | null; participant: string }[] }
}
