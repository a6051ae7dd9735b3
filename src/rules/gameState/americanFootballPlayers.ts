/*
 * Builds the American football player tables of one participant from an event's statistic rows.
 * The rows are filtered and grouped first, with the college feed's names mapped to the ones that
 * the tables use. A shared builder then makes each requested table from its group, and some tables
 * are completed with values from another group, such as fumbles for rushing or return touchdowns
 * for defense. Some groups go by more than one name, so the lookups try one and then the other.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { AM_FOOTBALL } from '../sports'
import { groupStatisticsByIdty, type StatisticRows } from '../statRows'
import { AMERICAN_FOOTBALL_STAT_ALIASES } from './americanFootballConstants'
import { AMERICAN_FOOTBALL_KEYS, KICKING_HEADER, KICKING_KEYS } from './playerColumns'
import {
  buildPlayerStats,
  calculateGroup,
  getEntityIds,
  type KeysByTable,
  noZeroValues,
  type PlayerStatsOptions,
  type PlayerStatsRow,
  readStats,
  type RowsByEntity,
} from './playerStats'

/** The professional feed has a group of its own for interception returns; the college feed only their touchdowns. */
function generateIntReturns(intReturns: Maybe<RowsByEntity>, defense: Maybe<RowsByEntity>): RowsByEntity {
  if (intReturns) return intReturns
  // Copies each player's "int_td" rows under the name "touchdowns", so that later reads work the
  // same for both feeds. With no defense group either, the result is an empty object, which lets
  // readReturn index it without a check.
  const returns = Object.entries(defense ?? {}).map(([erid, rows]) => [
    erid,
    rows.filter((row) => row.stat === 'int_td').map((row) => ({ ...row, stat: 'touchdowns' })),
  ])
  return Object.fromEntries(returns)
}

const KICK_STATS = { made: 'made', attempts: 'attempts', longest: 'longest', jersey: 'jersey', position: 'position' }

const POINTS_OF_FIELD_GOAL = 3

export const buildKickingStats = (
  fieldGoals: Maybe<RowsByEntity>,
  extraPoints: Maybe<RowsByEntity>,
): PlayerStatsRow[] =>
  // Some kick field goals only, some extra points only.
  getEntityIds({ ...extraPoints, ...fieldGoals }).map((erid) => {
    // The two groups use the same statistic names, so each is read on its own and the results are
    // kept apart until the row is put together.
    const fieldGoal = readStats(fieldGoals?.[erid], KICK_STATS)
    const extraPoint = readStats(extraPoints?.[erid], KICK_STATS)
    // With 2 field goals and 3 extra points made, the points come to 3 * 2 + 3 = 9. The made
    // counts pass through Number first, because adding a text would join the digits: 6 + '3' is
    // '63'.
    return {
      erid,
      header: KICKING_HEADER,
      stringFormat: KICKING_KEYS,
      separator: '/',
      jersey: fieldGoal.jersey || extraPoint.jersey,
      position: fieldGoal.position || extraPoint.position,
      fieldGoalMade: fieldGoal.made || 0,
      fieldGoalAttempts: fieldGoal.attempts || 0,
      extraPointKickMade: extraPoint.made || 0,
      extraPointKickAttempts: extraPoint.attempts || 0,
      longest: fieldGoal.longest,
      points: POINTS_OF_FIELD_GOAL * (Number(fieldGoal.made) || 0) + (Number(extraPoint.made) || 0),
    }
  })

/** A table that wasn't asked for is false. */
type Table = PlayerStatsRow[] | false

interface AmericanFootballPlayerStats {
  passingStats: Table
  rushingStats: Table
  receivingStats: Table
  fumblesStats: Table
  interceptionsStats: Table
  defenseStats: Table
  /**
   * Unlike its neighbours this is never false: a kicking table that wasn't asked for is an empty
   * list.
   */
  kickStats: PlayerStatsRow[]
  puntsStats: Table
  kickReturnsStats: Table
  puntReturnsStats: Table
}

export function buildAmericanFootballStatistics(
  rows: Maybe<StatisticRows>,
  partid: Maybe<number>,
  tables?: Maybe<readonly string[]>,
  keysByTable: KeysByTable = {},
): AmericanFootballPlayerStats {
  const groups = groupStatisticsByIdty(rows, (row) => row.partid === partid, AMERICAN_FOOTBALL_STAT_ALIASES)
  const intReturns = generateIntReturns(groups['int-returns'], groups.defense)
  const readReturn = (player: PlayerStatsRow) =>
    readStats(intReturns[player.erid], { yards: 'yards', touchdowns: 'touchdowns' })
  const readFumbles = (player: PlayerStatsRow) =>
    readStats(groups.fumbles?.[player.erid], { fumbles: 'fumbles' }).fumbles

  // The options are spread last, so a table can replace its statistics or keys. Columns given by
  // the caller win over the default ones. For a table that isn't wanted the && gives false and the
  // builder isn't called.
  const build = (table: keyof typeof AMERICAN_FOOTBALL_KEYS, options?: Partial<PlayerStatsOptions>): Table =>
    calculateGroup(tables, table) &&
    buildPlayerStats({
      statisticGroup: table,
      statistics: groups[table],
      keys: keysByTable[table] ?? AMERICAN_FOOTBALL_KEYS[table],
      spid: AM_FOOTBALL,
      ...options,
    })

  const rushing = build('rushing')
  const defense = build('defense', { separator: '-', customFunction: noZeroValues })
  // Takes its rows from the defense group. Where the return group has yards for the player, they
  // replace the player's own further down.
  const interceptions = build('interceptions', { statistics: groups.defense, separator: '-' })
  // The second name is tried only when the first group is missing altogether; a group that is
  // present but empty is kept.
  const fieldGoals = groups['field-goals'] ?? groups['field-goal']
  const extraPoints = groups['extra-points-kicks'] ?? groups['extra-point']

  // Tables that need more work are guarded with &&, which passes false through, as there are no
  // rows to map. Kick returns are asked for as "kickReturn" but take their columns from
  // "kickReturns", so both names matter to callers.
  return {
    passingStats: build('passing', { separator: '/' }),
    rushingStats: rushing && rushing.map((player) => ({ ...player, fumbles: readFumbles(player) || '0' })),
    receivingStats: build('receiving', { separator: '/' }),
    fumblesStats: build('fumbles'),
    interceptionsStats:
      interceptions &&
      interceptions
        .filter((player) => Number(player.passes_defended))
        .map((player) => ({ ...player, yards: readReturn(player).yards || player.yards })),
    defenseStats: defense && defense.map((player) => ({ ...player, touchdowns: readReturn(player).touchdowns })),
    kickStats: calculateGroup(tables, 'kick') ? buildKickingStats(fieldGoals, extraPoints) : [],
    puntsStats: build('punts', { statistics: groups.punts ?? groups.punting }),
    kickReturnsStats: build('kickReturn', {
      statistics: groups['kick-returns'] ?? groups['kick-return'],
      keys: keysByTable.kickReturns ?? AMERICAN_FOOTBALL_KEYS.kickReturns,
    }),
    puntReturnsStats: build('puntReturns', { statistics: groups['punt-returns'] ?? groups['punt-return'] }),
  }
}
