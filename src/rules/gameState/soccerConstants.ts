/** Label by match status; a status without one takes the default. */
export const soccerEndPeriods: Readonly<Record<string, string>> = {
  halftime: 'Halftime',
  extra_time_halftime: 'Extra Time HT',
  awaiting_penalties: 'Penalties',
  penalties: 'Penalties',
  default: '',
}

export const SOCCER_PERIOD_PENALTIES = 5
export const SOCCER_HEADER_PENALTIES = 'P'

/** Minutes by period. */
export const soccerTimeFormat: Readonly<Record<string, number>> = { H1: 45, H2: 45, E1: 15, E2: 15, Penalties: 1 }

/** Soccer positions are shown as delivered. */
export const FOOTBALL_POSITIONS: Readonly<Record<string, string>> = {}
