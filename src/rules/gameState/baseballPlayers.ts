/*
 * Builds the hitting, pitching and fielding tables of one side in a baseball game. The rows are
 * cut to the side and grouped by identity, then each table reads a player's figures from several
 * groups and merges them into one row. The overall group decides which players a table starts
 * from; the other groups only add figures to them. One inner function guards all three tables: it
 * skips those that are not asked for or lack a needed group, and passes the finished rows through
 * a last filter.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { groupStatisticsByIdty, type StatisticRows } from '../statRows'
import { BASEBALL_KEYS, FIELDING_HEADER, HITTING_HEADER, PITCHING_HEADER, type StatKey } from './playerColumns'
import {
  buildGenericStats,
  calculateGroup,
  type GenericStatsSpec,
  getEntityIds,
  type KeysByTable,
  noZeroValues,
  type PlayerStatsRow,
  readStats,
  type RowsByEntity,
} from './playerStats'

/** The groups of a baseball box score, each entity id to rows. Any of them may be missing. */
interface BaseballStatGroups {
  overall?: Maybe<RowsByEntity>
  outs?: Maybe<RowsByEntity>
  onbase?: Maybe<RowsByEntity>
  runs?: Maybe<RowsByEntity>
  outcome?: Maybe<RowsByEntity>
  steal?: Maybe<RowsByEntity>
}

interface BaseballTableInput extends BaseballStatGroups {
  genericStatsByEntrid?: GenericStatsSpec
  /**
   * A key may itself be a list of keys, which is why the list is flattened before the last filter.
   */
  stringFormat: readonly StatKey[]
}

const PITCHING_GROUP = 'player-game-boxscore-pitching'
const HITTING_GROUP = 'player-game-boxscore-hitting'
const FIELDING_GROUP = 'player-game-boxscore-fielding'

/** Averages are written without the zero before the point: .250. */
const formatAverage = (average: number): string =>
  Number.isFinite(average) ? average.toFixed(3).replace(/^0\./, '.') : ''

/**
 * Later spreads win, so a position or jersey from the generic statistics replaces a figure of the
 * same name from readPlayer.
 */
const buildRows = (
  { overall, stringFormat, genericStatsByEntrid = {} }: BaseballTableInput,
  header: readonly string[],
  readPlayer: (erid: string) => Record<string, Maybe<string>>,
): PlayerStatsRow[] =>
  getEntityIds(overall).map((erid) => ({
    erid,
    header,
    stringFormat,
    ...readPlayer(erid),
    ...buildGenericStats(genericStatsByEntrid, erid),
  }))

export function buildPitchingStats(input: BaseballTableInput): PlayerStatsRow[] {
  const { overall, outs, onbase, runs } = input
  const readPlayer = (erid: string) => {
    // Innings come under two spellings. 'ip_2' is preferred, and a player with only 'ip-2' of 6.0
    // still gets ip 6.0.
    const main = readStats(
      overall?.[erid],
      { era: 'era', whip: 'whip', innings: 'ip_2', inningsAlias: 'ip-2' },
      PITCHING_GROUP,
    )
    // Kept in a variable because bb is written again after the spread: missing walks become '0',
    // and the other order would undo that.
    const reached = readStats(onbase?.[erid], { bb: 'bb', h: 'h', hr: 'hr' }, PITCHING_GROUP)
    return {
      era: main.era,
      whip: main.whip,
      ip: main.innings || main.inningsAlias,
      ...readStats(outs?.[erid], { ktotal: 'ktotal' }, PITCHING_GROUP),
      ...reached,
      bb: reached.bb || '0',
      ...readStats(runs?.[erid], { total: 'total', earned: 'earned' }, PITCHING_GROUP),
    }
  }
  // The overall group holds the side's other players too, so innings are what tells a pitcher; a
  // row without them is dropped.
  return buildRows(input, PITCHING_HEADER, readPlayer).filter((player) => player.ip)
}

export function buildHittingStats(input: BaseballTableInput): PlayerStatsRow[] {
  const { overall, onbase, runs, outcome } = input
  return buildRows(input, HITTING_HEADER, (erid) => {
    // The avg read here is replaced below by its formatted text: 0.25 becomes .250, while 1 stays
    // 1.000.
    const main = readStats(overall?.[erid], { ab: 'ab', rbi: 'rbi', avg: 'avg' }, HITTING_GROUP)
    const reached = readStats(onbase?.[erid], { h: 'h', bb: 'bb', hr: 'hr' }, HITTING_GROUP)
    // The average of the hits and at-bats at hand: 2 of 4 gives 0.500, with its leading zero kept,
    // unlike avg. Zero at-bats give NaN or Infinity, which is written as an empty text.
    const battingAverage = Number(reached.h) / Number(main.ab)
    return {
      ...main,
      avg: main.avg ? formatAverage(Number(main.avg)) : '',
      ...readStats(runs?.[erid], { total: 'total' }, HITTING_GROUP),
      ...readStats(outcome?.[erid], { ktotal: 'ktotal' }, HITTING_GROUP),
      ...reached,
      ba: Number.isFinite(battingAverage) ? battingAverage.toFixed(3) : '',
    }
  })
}

export function buildFieldingStats(input: BaseballTableInput): PlayerStatsRow[] {
  const { overall, steal } = input
  return buildRows(input, FIELDING_HEADER, (erid) => ({
    ...readStats(overall?.[erid], { error: 'error', dp: 'dp', pb: 'pb', wp: 'c_wp' }, FIELDING_GROUP),
    ...readStats(steal?.[erid], { pickoff: 'pickoff' }, FIELDING_GROUP),
  }))
}

const POSITION_GROUP = 'position_'

/** Players' positions stand in groups named after them; of several, the group that comes last in the list counts. */
function getPositionRows(rows: Maybe<StatisticRows>, partid: Maybe<number>): RowsByEntity {
  // Setting a key again replaces its row, so each player ends with a list of one row, the same
  // shape as the other groups.
  const positions = new Map<string, StatisticRow[]>()
  for (const row of rows ?? []) {
    // A row without an identity yields undefined here and is passed over.
    const isPosition = row.partid === partid && row.stat === 'position' && row.idty?.startsWith(POSITION_GROUP)
    if (isPosition) positions.set(String(row.entrid), [row])
  }
  return Object.fromEntries(positions)
}

interface BaseballPlayerStats {
  hittingStats: PlayerStatsRow[]
  pitchingStats: PlayerStatsRow[]
  fieldingStats: PlayerStatsRow[]
}

export function buildBaseballStatistics(
  rows: Maybe<StatisticRows>,
  partid: Maybe<number>,
  tables?: Maybe<readonly string[]>,
  keysByTable: KeysByTable = {},
): BaseballPlayerStats {
  // Only the side is filtered here, so a group mixes hitters, pitchers and fielders; the group
  // names given to readStats tell their figures apart.
  const byIdentity = groupStatisticsByIdty(rows, (row) => row.partid === partid)
  const groups: BaseballStatGroups = {
    overall: byIdentity.overall,
    outs: byIdentity['overall-outs'],
    onbase: byIdentity['overall-onbase'],
    runs: byIdentity['overall-runs'],
    outcome: byIdentity['overall-outcome'],
    steal: byIdentity['overall-steal'],
  }
  // These two are added to the rows of all three tables. Jersey numbers stand under the identity
  // '0', outside the box score groups.
  const genericStatsByEntrid = {
    position: { stats: getPositionRows(rows, partid), stat: 'position' },
    jersey: { stats: byIdentity['0'], stat: 'jersey_number' },
  }
  const build = (
    table: keyof typeof BASEBALL_KEYS,
    needed: (keyof BaseballStatGroups)[],
    buildTable: (input: BaseballTableInput) => PlayerStatsRow[],
  ) => {
    // A missing needed group empties the whole table: without steal rows there is no fielding
    // table. The runs group is in none of the lists, so its absence only leaves figures out.
    if (!calculateGroup(tables, table) || needed.some((group) => !groups[group])) return []
    const stringFormat = keysByTable[table] ?? BASEBALL_KEYS[table]
    return noZeroValues(buildTable({ ...groups, genericStatsByEntrid, stringFormat }), stringFormat.flat() as string[])
  }
  return {
    hittingStats: build('hitting', ['overall', 'outs', 'onbase', 'outcome'], buildHittingStats),
    pitchingStats: build('pitching', ['overall', 'outs'], buildPitchingStats),
    fieldingStats: build('fielding', ['overall', 'steal'], buildFieldingStats),
  }
}
