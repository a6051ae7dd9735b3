// How results are written and read wherever past results are shown.
export const WIN = 'W'
export const LOSE = 'L'
export const PUSH = 'P'
export const OVER = 'O'
export const UNDER = 'U'

/** The service's result codes. */
export const WLP_MAPPED_VALUES: Readonly<Record<string, string | undefined>> = { '1': WIN, '-1': LOSE, '0': PUSH }
export const OVER_UNDER_MAPPED_VALUES: Readonly<Record<string, string | undefined>> = {
  '1': OVER,
  '-1': UNDER,
  '0': PUSH,
}

// What to read from result rows, by the name under which the value is wanted.
export const TEAM_SCORE_STAT = { teamscore: { stat: 'teamscore' } }
export const WLP_STAT = { wlp: { stat: 'wlp' } }
export const ATS_PARTICIPANT_STATS = {
  adjust: { stat: 'adjust' },
  matchscore: { stat: 'matchscore' },
  ...TEAM_SCORE_STAT,
  ...WLP_STAT,
}
export const ATS_EVENT_STATS = {
  overWpl: { stat: 'over_wlp' },
  adjust: { stat: 'over_adjust' },
  underWpl: { stat: 'under_wlp' },
}
