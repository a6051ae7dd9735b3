import {
  FUTURES_TAB,
  GAME_ODDS_TAB,
  GAME_PROPS_TAB,
  INJURIES_TAB,
  PICKS_TAB,
  PLAYER_FUTURES_TAB,
  PLAYER_PROPS_TAB,
  RANKINGS_TAB,
  STANDINGS_TAB,
  TEAM_FUTURES_TAB,
  WEATHER_TAB,
} from '@/state/homeTabs'

/** Every home tab by key, in the order of the strips. No menu entry has both kinds of futures. */
export const TAB_LABELS = {
  [GAME_ODDS_TAB]: 'ODDS',
  [PICKS_TAB]: 'PICKS',
  [GAME_PROPS_TAB]: 'PROPS',
  [PLAYER_PROPS_TAB]: 'PLAYER PROPS',
  [TEAM_FUTURES_TAB]: 'FUTURES',
  [FUTURES_TAB]: 'FUTURES',
  [PLAYER_FUTURES_TAB]: 'PLAYER FUTURES',
  [INJURIES_TAB]: 'INJURIES',
  [WEATHER_TAB]: 'WEATHER',
  [RANKINGS_TAB]: 'RANKINGS',
  [STANDINGS_TAB]: 'STANDINGS',
} as const

export type HomeTabKey = keyof typeof TAB_LABELS
