/**
 * Matchers that pick the period and clock out of basketball rows, and the full names behind
 * position codes.
 */
export const BASKETBALL_STATISTICS = {
  half: { stat: 'half' },
  period: { stat: 'period' },
  quarter: { stat: 'quarter' },
  minutes: { stat: 'minutes' },
  seconds: { stat: 'seconds' },
}

export const BASKETBALL_POSITIONS: Readonly<Record<string, string>> = {
  C: 'Center',
  PF: 'Power Forward ',
  SF: 'Small Forward',
  PG: 'Point Guard',
  SG: 'Shooting Guard',
}
