/**
 * Sets the limits of hockey's periods: numbers above 3 are overtime, except 20, which stands for
 * the shootout.
 */
export const HOCKEY_REG_PERIODS = 3
export const HOCKEY_SHOOTOUT_PERIOD = 20
export const HOCKEY_SHOOTOUT_HEADER = 'SO'

export const HOCKEY_STATISTICS = {
  period: { stat: 'period' },
  minutes: { stat: 'minutes' },
  seconds: { stat: 'seconds' },
}

export const HOCKEY_POSITIONS: Readonly<Record<string, string>> = {
  D: 'Defense',
  C: 'Center',
  LW: 'Left Wing',
  G: 'Goaltender',
  RW: 'Right Wing',
  F: 'Forward',
}
