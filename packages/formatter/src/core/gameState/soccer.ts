/*
 * Copies five soccer statistics out of the map, with "" for an absent value, so that the clock
 * texts can be split without a null check.
 */
import type { StatMap } from '../football/live'

export interface SoccerGameState {
  periodStart: string
  period: string
  matchStatus: string
  matchClock: string
  eventClock: string
}

export const getSoccerGameState = (stats: StatMap): SoccerGameState => ({
  periodStart: stats.period_start || '',
  period: stats.period || '',
  matchStatus: stats.match_status || '',
  matchClock: stats.match_clock || '',
  eventClock: stats.event_clock || '',
})
