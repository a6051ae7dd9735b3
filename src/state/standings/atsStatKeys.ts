export {
  ATS_OVER_STAT,
  ATS_RANK_STAT,
  ATS_STATS,
  ATS_TOTAL_STATS,
  ATS_UNDER_STAT,
  AWAY_STATS,
  HOME_STATS,
  POINTS_STATS,
} from 'corvane-data-formatter/constants'

/** Teams kept in the lists of college leagues. */
export const MAX_TEAMS_COLLEGE = 50
/** Event groups of the first week of a season, which keep their ids from year to year. */
export const NFL_WEEK_1_ID = 10
export const NCAAF_WEEK_1_ID = 33

const toSideTotals = (side: string) => ({
  countOverReg: { grp: `wlp-result-over-reg${side}`, stat: 'count' },
  countUnderReg: { grp: `wlp-result-under-reg${side}`, stat: 'count' },
  countOverPst: { grp: `wlp-result-over-pst${side}`, stat: 'count' },
  countUnderPst: { grp: `wlp-result-under-pst${side}`, stat: 'count' },
})

/** Pushes are not counted by side. */
export const HOME_TOTAL_STATS = toSideTotals('-home')
export const AWAY_TOTAL_STATS = toSideTotals('-away')
