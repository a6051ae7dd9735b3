/*
 * Names where betting records lie among the statistics, and which column shows them for a market
 * type. Each selector pairs a group with a statistic. Two builders spell out the selectors for
 * all, home and away games, so the three sets share their field names and one can stand in for
 * another.
 */
import type { StatGroupSelector } from './statGroupSelector'

export const ATS_RANK_STAT: StatGroupSelector = { grp: 'wlp-result-reg', stat: 'rank' }
/**
 * The same selector as `countOverReg` in `ATS_TOTAL_STATS`; a renamed group has to change in both.
 */
export const ATS_OVER_STAT: StatGroupSelector = { grp: 'wlp-result-over-reg', stat: 'count' }
export const ATS_UNDER_STAT: StatGroupSelector = { grp: 'wlp-result-under-reg', stat: 'count' }

/** Wins, losses and pushes; the place ending is "" for all games, "-home" or "-away". */
const winLosePushStats = (place: string) => ({
  winReg: { grp: `wlp-result-reg${place}`, stat: 'win' },
  loseReg: { grp: `wlp-result-reg${place}`, stat: 'lose' },
  pushReg: { grp: `wlp-result-reg${place}`, stat: 'push' },
  winPst: { grp: `wlp-result-pst${place}`, stat: 'win' },
  losePst: { grp: `wlp-result-pst${place}`, stat: 'lose' },
  pushPst: { grp: `wlp-result-pst${place}`, stat: 'push' },
})

/**
 * Here the outcome is part of the group's name and the statistic is "count" throughout, whereas
 * wins, losses and pushes are three statistics of one group. With "-home" the first group is
 * "wlp-result-over-reg-home".
 */
const overUnderStats = (place: string) => ({
  countOverReg: { grp: `wlp-result-over-reg${place}`, stat: 'count' },
  countUnderReg: { grp: `wlp-result-under-reg${place}`, stat: 'count' },
  countPushReg: { grp: `wlp-result-push-reg${place}`, stat: 'count' },
  countOverPst: { grp: `wlp-result-over-pst${place}`, stat: 'count' },
  countUnderPst: { grp: `wlp-result-under-pst${place}`, stat: 'count' },
  countPushPst: { grp: `wlp-result-push-pst${place}`, stat: 'count' },
})

export const ATS_STATS = winLosePushStats('')
export const ATS_TOTAL_STATS = overUnderStats('')

/**
 * Regular groups without a place ending: these have no "pst", home or away counterpart here.
 */
export const POINTS_STATS = {
  units: { grp: 'wlp-result-reg', stat: 'units' },
  diff: { grp: 'wlp-result-reg', stat: 'actionpoints' },
  actionPointsOver: { grp: 'wlp-result-over-reg', stat: 'actionpoints' },
  actionPointsUnder: { grp: 'wlp-result-under-reg', stat: 'actionpoints' },
}

export const HOME_STATS = winLosePushStats('-home')
export const HOME_TOTAL_STATS = overUnderStats('-home')
export const AWAY_STATS = winLosePushStats('-away')
export const AWAY_TOTAL_STATS = overUnderStats('-away')

/**
 * These keys tie the column tables below to whatever reads a column, so both sides should use the
 * constants.
 */
export const ATS_KEY = 'ats'
export const SU_KEY = 'su'
export const OVER_UNDER_KEY = 'overUnder'
export const DIFF_KEY = 'diff'
export const UNITS_KEY = 'units'
export const AP_OVER_UNDER_KEY = 'apOverUnder'
export const HOME_KEY = 'home'
export const AWAY_KEY = 'away'

/**
 * Any text is accepted as a name, so the type doesn't reveal a missing entry; whoever looks one up
 * has to fall back to "default".
 */
type ColumnByMarketType = Readonly<Record<string, { label: string; key: string }>>

/** Record column of the standings by market type name; a name without an entry takes "default". */
export const MARKET_TYPE_LABELS: ColumnByMarketType = {
  spread: { label: 'ATS', key: ATS_KEY },
  money: { label: 'SU', key: SU_KEY },
  total: { label: 'O/U', key: OVER_UNDER_KEY },
  default: { label: 'ATS', key: ATS_KEY },
}

/** Points column, looked up like `MARKET_TYPE_LABELS`. */
export const POINTS_LABEL_BY_MARKET_TYPE: ColumnByMarketType = {
  spread: { label: 'DIFF', key: DIFF_KEY },
  money: { label: 'UNITS', key: UNITS_KEY },
  total: { label: 'AP O/U', key: AP_OVER_UNDER_KEY },
  default: { label: 'DIFF', key: DIFF_KEY },
}
