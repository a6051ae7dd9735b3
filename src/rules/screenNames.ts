/** Routes of the root stack. */
export const HOME_SCREEN = 'home'
export const LOGIN_SCREEN = 'logIn'
export const EVENT_SCREEN = 'event'
export const BET_CARD = 'betCard'
export const SETTINGS = 'settings'
export const DELETE_SCREEN = 'delete'
export const DMCA_SCREEN = 'dmca'
export const TERMS_SCREEN = 'termsOfUse'
export const PRIVACY_POLICY_SCREEN = 'privacyPolicy'
export const LEADERBOARD_SCREEN = 'leaderboard'

/** Places where an event card is drawn, beside the event screen; they are no routes. */
export const LEAGUE_SCREEN = 'leagues'
export const EVENT_SUMMARY_SCREEN = 'eventSummary'
export const FUTURES_SCREEN = 'futures'
