/*
 * Defines the box-score columns of each sport, with every title beside the statistic it shows.
 * readTables splits such tables into headers for display and keys for reading player rows, so the
 * two can't drift apart in order. The row builders take the keys, and buildPlayerStats finds the
 * matching header by sport id and table name.
 */
import mapValues from 'lodash/mapValues'
import { AM_FOOTBALL, BASKETBALL, FOOTBALL, HOCKEY } from '../sports'

/** A statistic's name, or several that share one column. */
export type StatKey = string | readonly string[]

/** The table's title, then its column titles. */
export type TableHeader = readonly string[]

/**
 * A table's title, then its columns: the title of each, and what stands below it. Most tables are ordered by the first
 * column, and leave out who has nothing in it.
 */
type Table = readonly [title: string, ...columns: (readonly [title: string, key: StatKey])[]]

/**
 * The table's title stays in front, so a header is one longer than its keys: the key at index 0
 * belongs to the header's index 1.
 */
const getHeader = ([title, ...columns]: Table): string[] => [title, ...columns.map(([label]) => label)]
/**
 * The leading gap skips the table's title. A shared column keeps its list of names as one entry,
 * so readers of single statistics have to flatten the keys.
 */
const getKeys = ([, ...columns]: Table): StatKey[] => columns.map(([, key]) => key)

/**
 * Both results keep the table names, also in their types, so a name such as offensive can be
 * looked up in either. Hockey's offensive header begins 'Offensive', 'G', 'A' and its keys begin
 * 'goals', 'assists'.
 */
const readTables = <Name extends string>(tables: Record<Name, Table>) => ({
  headers: mapValues(tables, getHeader),
  keys: mapValues(tables, getKeys),
})

const PUNTING: Table = [
  'Punting',
  ['PUNTS', 'attempts'],
  ['AVG', 'avg_yards'],
  ['I20', 'inside_20'],
  ['LONG', 'longest'],
]
/**
 * The fixed tuple type lets these columns be spread into a Table; as a plain array the pairs would
 * widen to lists of strings and no longer fit.
 */
const RETURN_COLUMNS = [
  ['RET', 'returns'],
  ['AVG', 'avg_yards'],
  ['TD', 'touchdowns'],
  ['LONG', 'longest'],
] as const
const KICK_RETURNS: Table = ['Kickoff Returns', ...RETURN_COLUMNS]
const PUNT_RETURNS: Table = ['Punt Returns', ...RETURN_COLUMNS]

/**
 * Order matters within a table: buildPlayerStats leaves out players without a value for the first
 * key, which for passing is 'completions', the first half of a shared column.
 */
export const { headers: AMERICAN_FOOTBALL_HEADER, keys: AMERICAN_FOOTBALL_KEYS } = readTables({
  passing: [
    'Passing',
    ['CP/ATT', ['completions', 'attempts']],
    ['YDS', 'yards'],
    ['TD', 'touchdowns'],
    ['INT', 'interceptions'],
  ],
  rushing: ['Rushing', ['CAR', 'attempts'], ['YDS', 'yards'], ['TD', 'touchdowns'], ['LONG', 'longest']],
  receiving: [
    'Receiving',
    ['REC', ['receptions', 'targets']],
    ['YDS', 'yards'],
    ['TD', 'touchdowns'],
    ['LONG', 'longest'],
  ],
  fumbles: ['Fumbles', ['FUM', 'fumbles'], ['LOST', 'lost_fumbles'], ['FF', 'forced_fumbles'], ['REC', 'own_rec']],
  defense: ['Defense', ['T-A', ['tackles', 'assists']], ['SACK', 'sacks'], ['TFL', 'tloss'], ['TD', 'touchdowns']],
  // The professional and the college feed name these groups differently.
  punting: PUNTING,
  punts: PUNTING,
  kickReturn: KICK_RETURNS,
  kickReturns: KICK_RETURNS,
  puntReturn: PUNT_RETURNS,
  puntReturns: PUNT_RETURNS,
  interceptions: ['Interceptions', ['INT', 'interceptions'], ['YDS', 'yards'], ['PD', 'passes_defended']],
})

/**
 * Stands outside the tables found by sport id, so its header and keys are exported on their own.
 * Made and attempted kicks share a column.
 */
const KICKING: Table = [
  'Kicking',
  ['FG', ['fieldGoalMade', 'fieldGoalAttempts']],
  ['LONG', 'longest'],
  ['XP', ['extraPointKickMade', 'extraPointKickAttempts']],
  ['PTS', 'points'],
]
export const KICKING_HEADER = getHeader(KICKING)
export const KICKING_KEYS = getKeys(KICKING)

export const { headers: BASKETBALL_HEADER, keys: BASKETBALL_KEYS } = readTables({
  scorers: ['Scoring', ['PTS', 'points'], ['FG%', 'field_goals_pct'], ['3P%', 'three_points_pct'], ['MIN', 'minutes']],
  defenders: [
    'Defense',
    ['DREB', 'defensive_rebounds'],
    ['STL', 'steals'],
    ['BLK', 'blocks'],
    ['PF', 'personal_fouls'],
  ],
})

/**
 * The 'total' under TOI is a clock text, which hockey sorts and tests for emptiness with rules of
 * its own.
 */
export const { headers: HOCKEY_HEADER, keys: HOCKEY_KEYS } = readTables({
  offensive: ['Offensive', ['G', 'goals'], ['A', 'assists'], ['SOG', 'shots'], ['TOI', 'total']],
  defensive: ['Defensive', ['HITS', 'hits'], ['BLKS', 'blocked_shots'], ['GVA', 'giveaways'], ['TOI', 'total']],
})

/**
 * Baseball has no entry in the lookup by sport below; its three headers are exported singly and
 * its keys together.
 */
const baseball = readTables({
  pitching: ['Pitching', ['IP', 'ip'], ['ER', 'earned'], ['BB', 'bb'], ['SO', 'ktotal'], ['ERA', 'era']],
  hitting: ['Batting', ['AB', 'ab'], ['R', 'total'], ['H', 'h'], ['RBI', 'rbi'], ['AVG', 'avg']],
  fielding: ['Fielding', ['E', 'error'], ['DP', 'dp'], ['PB', 'pb'], ['WP', 'wp'], ['P', 'pickoff']],
})
export const { pitching: PITCHING_HEADER, hitting: HITTING_HEADER, fielding: FIELDING_HEADER } = baseball.headers
export const BASEBALL_KEYS = baseball.keys

/** Soccer. */
export const { headers: FOOTBALL_HEADER, keys: FOOTBALL_KEYS } = readTables({
  stats: ['', ['GLS', 'goals_scored'], ['ASSTS', 'assists']],
})

/**
 * A sport or table that isn't listed here gets an empty header in buildPlayerStats.
 */
export const PLAYER_STATS_HEADERS_BY_SPID: Readonly<Record<number, Readonly<Record<string, TableHeader>>>> = {
  [AM_FOOTBALL]: AMERICAN_FOOTBALL_HEADER,
  [FOOTBALL]: FOOTBALL_HEADER,
  [HOCKEY]: HOCKEY_HEADER,
  [BASKETBALL]: BASKETBALL_HEADER,
}
