import { MLB, NBA, NCAAB, NHL } from './leagueIds'
import type { StatGroupSelector } from './statGroupSelector'

/** Leagues whose power line of 0 shows `DASH` instead of `PK`. */
export const LID_WITHOUT_PK_VALUE: readonly number[] = [MLB]
export const LEAGUES_WITH_STATS_PER_DAY: readonly number[] = [NBA, NCAAB, MLB, NHL]

export const PK = 'PK'
export const DASH = '-'
export const UP = 'up'
export const DOWN = 'down'

export const DATES = { YYYYMMDD: 'YYYYMMDD', MMMDD: 'MMM DD' } as const

export const STATS_GROUPS = { BY_WEEK: 'power-ranking-week', BY_DAY: 'power-line' } as const

export const POWER_RANKINGS_STATS_KEY = {
  TEMPORAL_RANK: 'temporalRank',
  RANK: 'rank',
  CHANGE_VALUE: 'changevalue',
  AVG_LINE: 'modalline',
  EDGE: 'edge',
  POWER_LINE: 'powerline',
} as const

/** A row that the table itself adds: the team's place in the list ordered by `RANK_STAT`. */
export const TEMPORAL_RANK_STAT: StatGroupSelector = {
  grp: 'temporal-stat',
  stat: POWER_RANKINGS_STATS_KEY.TEMPORAL_RANK,
}
export const RANK_STAT: StatGroupSelector = { grp: STATS_GROUPS.BY_WEEK, stat: POWER_RANKINGS_STATS_KEY.RANK }
export const CHANGE_VALUE_STAT: StatGroupSelector = {
  grp: STATS_GROUPS.BY_WEEK,
  stat: POWER_RANKINGS_STATS_KEY.CHANGE_VALUE,
}
export const POWER_LINE_STAT_GROUP = STATS_GROUPS.BY_DAY
