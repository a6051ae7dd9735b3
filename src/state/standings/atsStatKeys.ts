/** Teams kept in the lists of college leagues. */
export const MAX_TEAMS_COLLEGE = 50
/** Event groups of the first week of a season, which keep their ids from year to year. */
export const NFL_WEEK_1_ID = 10
export const NCAAF_WEEK_1_ID = 33

const REG = 'wlp-result-reg'
const PST = 'wlp-result-pst'

export const ATS_RANK_STAT = { grp: REG, stat: 'rank' }
export const ATS_OVER_STAT = { grp: 'wlp-result-over-reg', stat: 'count' }
export const ATS_UNDER_STAT = { grp: 'wlp-result-under-reg', stat: 'count' }

/** `side` restricts a record to home or away games. */
const toRecord = (side = '') => ({
  winReg: { grp: REG + side, stat: 'win' },
  loseReg: { grp: REG + side, stat: 'lose' },
  pushReg: { grp: REG + side, stat: 'push' },
  winPst: { grp: PST + side, stat: 'win' },
  losePst: { grp: PST + side, stat: 'lose' },
  pushPst: { grp: PST + side, stat: 'push' },
})

const toSideTotals = (side: string) => ({
  countOverReg: { grp: `wlp-result-over-reg${side}`, stat: 'count' },
  countUnderReg: { grp: `wlp-result-under-reg${side}`, stat: 'count' },
  countOverPst: { grp: `wlp-result-over-pst${side}`, stat: 'count' },
  countUnderPst: { grp: `wlp-result-under-pst${side}`, stat: 'count' },
})

export const ATS_STATS = toRecord()
export const HOME_STATS = toRecord('-home')
export const AWAY_STATS = toRecord('-away')

export const ATS_TOTAL_STATS = {
  countOverReg: ATS_OVER_STAT,
  countUnderReg: ATS_UNDER_STAT,
  countPushReg: { grp: 'wlp-result-push-reg', stat: 'count' },
  countOverPst: { grp: 'wlp-result-over-pst', stat: 'count' },
  countUnderPst: { grp: 'wlp-result-under-pst', stat: 'count' },
  countPushPst: { grp: 'wlp-result-push-pst', stat: 'count' },
}
/** Pushes are not counted by side. */
export const HOME_TOTAL_STATS = toSideTotals('-home')
export const AWAY_TOTAL_STATS = toSideTotals('-away')

export const POINTS_STATS = {
  units: { grp: REG, stat: 'units' },
  diff: { grp: REG, stat: 'actionpoints' },
  actionPointsOver: { grp: 'wlp-result-over-reg', stat: 'actionpoints' },
  actionPointsUnder: { grp: 'wlp-result-under-reg', stat: 'actionpoints' },
}
