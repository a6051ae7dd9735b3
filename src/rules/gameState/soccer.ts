/*
 * Reads soccer's match state and builds its single player table. buildFootballStatistics hands one
 * team's general rows to the shared buildPlayerStats, with sumGoals as the step that adds own
 * goals before the rows are filtered and sorted.
 */
import type { Maybe, ScoreRecord } from 'corvane-data-formatter/wire'
import { FOOTBALL } from '../sports'
import { findStatisticValue, groupStatisticsByIdty, type StatisticRows } from '../statRows'
import { FOOTBALL_KEYS } from './playerColumns'
import { buildPlayerStats, calculateGroup, type KeysByTable, type PlayerStatsRow } from './playerStats'
import { SOCCER_PERIOD_PENALTIES } from './soccerConstants'
import type { EventStatistic } from './types'

/**
 * Empty and null values both become undefined, so readers have one kind of missing value.
 */
export const buildSoccerStatistic = (rows: Maybe<StatisticRows>): EventStatistic => ({
  matchClock: findStatisticValue('event_clock')(rows) || undefined,
  period: findStatisticValue('period')(rows) || undefined,
  matchStatus: findStatisticValue('match_status')(rows) || undefined,
})

/**
 * The strict comparison needs the number 5; a missing list gives false.
 */
export const hasSoccerPenalties = (scores: Maybe<readonly ScoreRecord[]>): boolean =>
  Boolean(scores?.some((score) => score.pn === SOCCER_PERIOD_PENALTIES))

/** Own goals count among the goals; the table marks such players. */
const sumGoals = (players: PlayerStatsRow[]): PlayerStatsRow[] =>
  players.map((player) => ({
    ...player,
    goals_scored: String((Number(player.goals_scored) || 0) + (Number(player.own_goals) || 0)),
  }))

export function buildFootballStatistics(
  rows: Maybe<StatisticRows>,
  partid: Maybe<number>,
  tables?: Maybe<readonly string[]>,
  keysByTable: KeysByTable = {},
): { footballStats: PlayerStatsRow[] | false } {
  // 'own_goals' is added to the keys because only named statistics are read, and sumGoals needs
  // it. One goal and one own goal give '2'; a player with neither gets '0', which counts as a
  // value and keeps the line.
  const footballStats =
    calculateGroup(tables, 'stats') &&
    buildPlayerStats({
      statisticGroup: 'stats',
      statistics: groupStatisticsByIdty(rows, (row) => row.partid === partid)['0'],
      keys: keysByTable.stats ?? [...FOOTBALL_KEYS.stats, 'own_goals'],
      spid: FOOTBALL,
      customFunction: sumGoals,
    })
  return { footballStats }
}
