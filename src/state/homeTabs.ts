// Tab keys of the home screen; they also name its routes.
export const TODAY = 'today'
export const PICKS_TAB = 'picks'
export const WEATHER_TAB = 'weather'
export const RANKINGS_TAB = 'rankings'
export const INJURIES_TAB = 'injuries'
export const STANDINGS_TAB = 'standings'
export const FUTURES_TAB = 'futures'
export const GAME_ODDS_TAB = 'gameOdds'
export const GAME_PROPS_TAB = 'gameProps'
export const TEAM_FUTURES_TAB = 'teamFuture'
export const PLAYER_PROPS_TAB = 'playerProps'
export const PLAYER_FUTURES_TAB = 'playerFuture'
export const FUTURES_TABS = [TEAM_FUTURES_TAB, PLAYER_FUTURES_TAB] as const

export type SubTabName =
  typeof GAME_PROPS_TAB | typeof PLAYER_PROPS_TAB | typeof TEAM_FUTURES_TAB | typeof PLAYER_FUTURES_TAB

/** Key of a league's `marketPages` that feeds a sub-tab. */
export const MARKET_PAGES_BY_SUB_TAB = {
  [GAME_PROPS_TAB]: 'gameProps',
  [PLAYER_PROPS_TAB]: 'playerProps',
  [TEAM_FUTURES_TAB]: 'teamFutures',
  [PLAYER_FUTURES_TAB]: 'playerFutures',
} as const satisfies Record<SubTabName, string>
