/*
 * Joins each tab id to the component that draws it and to the label from its rule, as definitions
 * for the tab scaffold. Since bodies is a Record over the ids, a new id without a component
 * doesn't compile.
 */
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

/** What each tab draws. */
const bodies: Record<EventTabId, ComponentType<TabScreenProps>> = {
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

/**
 * Holds the tabs of all ids, also those that a given game hides: visibility and order are settled
 * per game by getOrderedTabs, not here.
 */
export const eventTabs: TabDefinition[] = Object.values(eventTabIds).map((id) => ({
  key: id,
  name: id,
  label: eventTabRules[id].label,
  component: bodies[id],
}))
