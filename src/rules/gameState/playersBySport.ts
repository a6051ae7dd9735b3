/*
 * Connects each sport id with the function that builds its player tables and with its position
 * names. A caller looks up the sport first, then calls the builder with one team's rows; a sport
 * without an entry gives undefined.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FOOTBALL, HOCKEY } from '../sports'
import type { StatisticRows } from '../statRows'
import { AMERICAN_FOOTBALL_POSITIONS } from './americanFootballConstants'
import { buildAmericanFootballStatistics } from './americanFootballPlayers'
import { BASEBALL_POSITIONS } from './baseballConstants'
import { buildBaseballStatistics } from './baseballPlayers'
import { buildBasketballPlayerStatistic } from './basketball'
import { BASKETBALL_POSITIONS } from './basketballConstants'
import { HOCKEY_POSITIONS } from './hockeyConstants'
import { buildHockeyStatistics } from './hockeyPlayers'
import type { KeysByTable, PlayerStatsRow } from './playerStats'
import { buildFootballStatistics } from './soccer'
import { FOOTBALL_POSITIONS } from './soccerConstants'

/** Tables by name, in the order in which they are shown. One that wasn't asked for is false. */
export type PlayerTables = Readonly<Record<string, PlayerStatsRow[] | false>>

/**
 * The common signature of the builders. Without a list of tables, each one is built, and
 * keysByTable can replace a table's columns.
 */
type BuildPlayerTables = (
  rows: Maybe<StatisticRows>,
  partid: Maybe<number>,
  tables?: Maybe<readonly string[]>,
  keysByTable?: KeysByTable,
) => PlayerTables

/** One team's players in the tables of their sport. */
export const PLAYER_STATISTICS_BUILDER_BY_SPID: Readonly<Record<number, BuildPlayerTables | undefined>> = {
  // The spread turns the builder's result into a plain object type, which fits the record of
  // tables; a result declared as an interface has no index signature and would be refused.
  [FOOTBALL]: (...input) => ({ ...buildFootballStatistics(...input) }),
  [AM_FOOTBALL]: (...input) => ({ ...buildAmericanFootballStatistics(...input) }),
  [BASEBALL]: (...input) => ({ ...buildBaseballStatistics(...input) }),
  // The copy keeps the order of the fields, so offensiveStats comes before defensiveStats.
  [HOCKEY]: (...input) => ({ ...buildHockeyStatistics(...input) }),
  [BASKETBALL]: (...input) => ({ ...buildBasketballPlayerStatistic(...input) }),
}

/** Positions' names by their codes. */
export const POSITIONS_BY_SPID: Readonly<Record<number, Readonly<Record<string, string | undefined>> | undefined>> = {
  [FOOTBALL]: FOOTBALL_POSITIONS,
  [AM_FOOTBALL]: AMERICAN_FOOTBALL_POSITIONS,
  [BASEBALL]: BASEBALL_POSITIONS,
  [HOCKEY]: HOCKEY_POSITIONS,
  [BASKETBALL]: BASKETBALL_POSITIONS,
}
