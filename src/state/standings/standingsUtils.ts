/*
 * Turns the statistic rows of teams into named values and sorts the standings by them. A key
 * chooses the set of statistics to look up, and `findStatisticList` returns the values under the
 * names of that set. Both sorts go through `sortTeams`, which reads each team's value once, leaves
 * out teams without one and compares the rest. Values arrive as text and are made numbers before
 * any arithmetic.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { findStatisticList, type StatisticRows } from '@/rules'
import {
  ATS_OVER_STAT,
  ATS_RANK_STAT,
  ATS_STATS,
  ATS_TOTAL_STATS,
  ATS_UNDER_STAT,
  AWAY_STATS,
  AWAY_TOTAL_STATS,
  HOME_STATS,
  HOME_TOTAL_STATS,
  POINTS_STATS,
} from './atsStatKeys'

/** A team as the standings query answers it. */
export interface TeamWithSeason {
  tmid: number
  partid?: Maybe<number>
  nam?: Maybe<string>
  imageurl?: Maybe<string>
  statisticsBySeason?: Maybe<StatisticRow[]>
}

const statsByKey = { ats: ATS_STATS, points: POINTS_STATS, home: HOME_STATS, away: AWAY_STATS }
const totalStatsByKey = { ats: ATS_TOTAL_STATS, points: POINTS_STATS, home: HOME_TOTAL_STATS, away: AWAY_TOTAL_STATS }

type StatName = keyof typeof ATS_STATS | keyof typeof ATS_TOTAL_STATS | keyof typeof POINTS_STATS
/**
 * A statistic may be missing or null, so whoever reads one has to supply a default.
 */
type SeasonStats = Partial<Record<StatName, Maybe<string>>>
type Matchers = Record<string, Partial<StatisticRow>>

export const getATSStats = (rows: Maybe<StatisticRows>, key: keyof typeof statsByKey): SeasonStats =>
  findStatisticList<string>(statsByKey[key] as Matchers, rows)

export const getATSTotalStats = (rows: Maybe<StatisticRows>, key: keyof typeof totalStatsByKey): SeasonStats =>
  findStatisticList<string>(totalStatsByKey[key] as Matchers, rows)

/**
 * Converts before adding, since '10' + '0' as text would give '100' and not 10. A missing count is
 * zero.
 */
const add = (a: Maybe<string>, b: Maybe<string>): number => Number(a ?? 0) + Number(b ?? 0)

/**
 * Adds regular season and postseason. Sides have no push counts, so for home and away `countPush`
 * comes out as 0, which doesn't mean that pushes were counted.
 */
export const sumRegAndPstTotalStats = (counts: SeasonStats) => ({
  countOver: add(counts.countOverReg, counts.countOverPst),
  countUnder: add(counts.countUnderReg, counts.countUnderPst),
  countPush: add(counts.countPushReg, counts.countPushPst),
})

interface TotalsRecord {
  ats: { countOver: number; countUnder: number }
  points: { actionPointsOver?: Maybe<string | number>; actionPointsUnder?: Maybe<string | number> }
}

/** Most overs, or fewest unders, first; equal counts by action points, ascending. */
export function sortTotalByOverUnder(a: TotalsRecord, b: TotalsRecord, byUnder = false): number {
  // The part after `||` is reached only when the counts are equal and their difference is 0. With
  // 10 overs each and action points of -2 and 5.5, the result is -7.5, so the team with -2 comes
  // first.
  return byUnder
    ? a.ats.countUnder - b.ats.countUnder ||
        Number(a.points.actionPointsUnder ?? 0) - Number(b.points.actionPointsUnder ?? 0)
    : b.ats.countOver - a.ats.countOver ||
        Number(a.points.actionPointsOver ?? 0) - Number(b.points.actionPointsOver ?? 0)
}

/** Sorts the teams for which `read` finds something. */
function sortTeams<Value>(
  teams: Maybe<readonly TeamWithSeason[]>,
  read: (rows: Maybe<StatisticRows>) => Value | undefined,
  compare: (a: Value, b: Value) => number,
): TeamWithSeason[] {
  // `flatMap` builds a new list, so sorting never reorders the caller's array, which may be part
  // of the store's state. Without teams the result is an empty list, and teams that compare as
  // equal keep their given order.
  return (teams ?? [])
    .flatMap((team) => {
      const value = read(team?.statisticsBySeason)
      return value === undefined ? [] : [{ team, value }]
    })
    .sort((a, b) => compare(a.value, b.value))
    .map(({ team }) => team)
}

/** The order of the totals standings. Teams without an over or under count are left out. */
export const sortTeamsByTotal = (teams: Maybe<readonly TeamWithSeason[]>): TeamWithSeason[] =>
  sortTeams(
    teams,
    (rows) => {
      // One of the two counts is enough to stay in. The values are text, so '0' counts as present,
      // while an empty string doesn't.
      const { over, under } = findStatisticList({ over: ATS_OVER_STAT, under: ATS_UNDER_STAT }, rows)
      if (!over && !under) return undefined
      return { ats: sumRegAndPstTotalStats(getATSTotalStats(rows, 'ats')), points: getATSTotalStats(rows, 'points') }
    },
    (a, b) => sortTotalByOverUnder(a, b),
  )

/**
 * An empty rank becomes undefined, the sign by which `sortTeams` drops a team. Left as it is, it
 * would turn into 0 as a number and stand ahead of rank 1.
 */
export const getRank = (rows: Maybe<StatisticRows>): string | undefined =>
  findStatisticList({ rank: ATS_RANK_STAT }, rows).rank || undefined

/** The order of the other standings. Teams without a rank are left out. */
export const sortTeamsByRank = (teams: Maybe<readonly TeamWithSeason[]>): TeamWithSeason[] =>
  sortTeams(teams, getRank, (a, b) => Number(a) - Number(b))

/** How far a team's next opponent stands above it (+7) or below it; false when either has no rank. */
export function getNextEventRankDiff(
  teams: Maybe<readonly { tmid?: Maybe<number>; ranking?: Maybe<string | number | false> }[]>,
  ranking: Maybe<string | number | false>,
  opponentId: Maybe<number>,
): string | number | false {
  const opponent = teams?.find(({ tmid }) => tmid === opponentId)?.ranking
  // Catches missing, false and empty rankings on both sides, and an opponent that isn't in the
  // list. Callers must tell this false from the number 0, which means equal ranks.
  if (!ranking || !opponent) return false
  // A smaller rank is the better one, so a positive result means that the opponent stands higher.
  // Only that case becomes text, because a number can't carry a plus sign; negative numbers show
  // their own.
  const difference = Number(ranking) - Number(opponent)
  return difference > 0 ? `+${difference}` : difference
}
