/*
 * Builds the offensive and defensive tables of one hockey team's players. buildHockeyStatistics
 * keeps the team's rows, grouped by identity, and takes the general, power-play and shorthanded
 * groups from them. The offensive table merges all three groups for each player, while the
 * defensive one goes through the shared buildPlayerStats with the general group alone. Both drop
 * empty rows by the same validator and put the longest time on ice first.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { HOCKEY } from '../sports'
import { groupStatisticsByIdty, type StatisticRows } from '../statRows'
import { getClockValue } from './clock'
import { HOCKEY_HEADER, HOCKEY_KEYS, type StatKey } from './playerColumns'
import {
  buildGenericStats,
  buildPlayerStats,
  calculateGroup,
  type GenericStatsSpec,
  getEntityIds,
  type KeysByTable,
  noZeroValues,
  type PlayerStatsRow,
  readStats,
  type RowsByEntity,
  type ZeroValidator,
} from './playerStats'

/** Time on ice alone keeps a skater in a table, but not a goaltender. */
const timeOnIceValidator: ZeroValidator = {
  keys: ['total'],
  // True means empty. A time such as '12:34' is not a number, so the plain zero test would count
  // it as nothing; this test accepts it by its colon. A goaltender needs a goal, an assist or
  // another counted value to stay.
  validator: ({ position, total }) => position === 'G' || typeof total !== 'string' || !total.includes(':'),
}

const SITUATION_STATS = { shots: 'shots', goals: 'goals', assists: 'assists' }
const GENERAL_STATS = { ...SITUATION_STATS, total: 'total', points: 'points', plusMinus: 'plus_minus' }

interface OffensiveStatsInput {
  powerplay?: Maybe<RowsByEntity>
  shorthanded?: Maybe<RowsByEntity>
  /** The players' general rows. */
  stats: Maybe<RowsByEntity>
  genericStatsByEntrid?: GenericStatsSpec
  stringFormat: readonly StatKey[]
}

export const buildOffensiveStats = ({
  powerplay,
  shorthanded,
  stats,
  genericStatsByEntrid = {},
  stringFormat,
}: OffensiveStatsInput): PlayerStatsRow[] =>
  getEntityIds(stats)
    .map((erid): PlayerStatsRow => {
      // The ids come from the general rows, so a player with power-play rows alone gets no line.
      // Missing rows read as an empty object, and the '0' fallbacks below fill the gaps.
      const general = readStats(stats?.[erid], GENERAL_STATS)
      const onPowerplay = readStats(powerplay?.[erid], SITUATION_STATS)
      const shortHanded = readStats(shorthanded?.[erid], SITUATION_STATS)
      return {
        ...buildGenericStats(genericStatsByEntrid, erid),
        erid,
        header: HOCKEY_HEADER.offensive,
        stringFormat,
        goals: general.goals || '0',
        assists: general.assists || '0',
        shots: general.shots || '0',
        points: general.points || '0',
        plusMinus: general.plusMinus || '0',
        total: general.total || '0',
        powerplayShots: onPowerplay.shots || '0',
        powerplayGoals: onPowerplay.goals || '0',
        powerplayAssists: onPowerplay.assists || '0',
        shorthandedShots: shortHanded.shots || '0',
        shorthandedGoals: shortHanded.goals || '0',
        shorthandedAssists: shortHanded.assists || '0',
      }
    })
    .sort((a, b) => getClockValue(b.total) - getClockValue(a.total))

interface HockeyPlayerStats {
  offensiveStats: PlayerStatsRow[]
  /**
   * False when the table wasn't asked for; the offensive list is empty in that case.
   */
  defensiveStats: PlayerStatsRow[] | false
}

export function buildHockeyStatistics(
  rows: Maybe<StatisticRows>,
  partid: Maybe<number>,
  tables?: Maybe<readonly string[]>,
  keysByTable: KeysByTable = {},
): HockeyPlayerStats {
  // Identity '0' holds the general rows; the other two groups are named after their situation.
  const { '0': stats, powerplay, shorthanded } = groupStatisticsByIdty(rows, (row) => row.partid === partid)
  // The validator reads the position from the finished row, so it has to be among these fields for
  // goaltenders to be told apart.
  const genericStatsByEntrid = {
    position: { stats, stat: 'position' },
    jersey: { stats, stat: 'jersey_number' },
  }
  // The same keys serve as the row's format and, flattened, as the columns tested for zero. With
  // goals, assists and shots at 0, a skater with a total of '12:34' stays.
  const stringFormat = keysByTable.offensive ?? HOCKEY_KEYS.offensive
  return {
    offensiveStats: calculateGroup(tables, 'offensive')
      ? noZeroValues(
          buildOffensiveStats({ powerplay, shorthanded, stats, genericStatsByEntrid, stringFormat }),
          stringFormat.flat() as string[],
          timeOnIceValidator,
        )
      : [],
    defensiveStats:
      calculateGroup(tables, 'defensive') &&
      buildPlayerStats({
        statisticGroup: 'defensive',
        statistics: stats,
        keys: keysByTable.defensive ?? HOCKEY_KEYS.defensive,
        spid: HOCKEY,
        genericStatsByEntrid,
        customFunction: noZeroValues,
        customValidator: timeOnIceValidator,
        sortCriteria: 'total',
        criteriaFormatter: getClockValue,
      }),
  }
}
