import type { ComponentType } from 'react'
import { eventTabIds, type EventTabId } from '@/state/routes'
import type { TabDefinition, TabScreenProps } from '@/ui/scaffolds'
import { BetCast } from '../betcast/BetCast'
import { DepthInjuries } from '../injuries/DepthInjuries'
import { Matchup } from '../matchup/Matchup'
import { GameOdds } from '../odds/GameOdds'
import { GameProps } from '../odds/GameProps'
import { PlayerProps } from '../odds/PlayerProps'
import { Predictions } from '../predictions/Predictions'
import { Plays } from '../plays/Plays'
import { Statistics } from '../statistics/Statistics'
import { Weather } from '../weather/Weather'
import { eventTabRules } from './eventTabRules'

/** What each tab draws. A tab without a body isn't shown. */
const bodies: Record<EventTabId, ComponentType<TabScreenProps> | undefined> = {
  [eventTabIds.BetCastTab]: BetCast,
  [eventTabIds.GameOddsTab]: GameOdds,
  [eventTabIds.GamePropsTab]: GameProps,
  [eventTabIds.PlayerPropsTab]: PlayerProps,
  [eventTabIds.PlaysTab]: Plays,
  [eventTabIds.PredictionTab]: Predictions,
  [eventTabIds.MatchupTab]: Matchup,
  [eventTabIds.StatisticsTab]: Statistics,
  [eventTabIds.WeatherTab]: Weather,
  [eventTabIds.InjuriesTab]: DepthInjuries,
}

export const hasBody = (id: EventTabId): boolean => Boolean(bodies[id])

export const eventTabs: TabDefinition[] = Object.values(eventTabIds).flatMap((id) => {
  const component = bodies[id]
  return component ? [{ key: id, name: id, label: eventTabRules[id].label, component }] : []
})
