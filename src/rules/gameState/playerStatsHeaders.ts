/*
 * Lists box-score titles by table name for four sports and finds them by sport id. The first entry
 * of a header is the table's title, and the rest are its columns from left to right.
 */
import { AM_FOOTBALL, BASKETBALL, FOOTBALL, HOCKEY } from '../sports'

/** The table's title, then its column titles. */
export type TableHeader = readonly string[]
/**
 * Table names are open strings here, so a misspelt name passes the type check and gives undefined.
 */
type HeaderTable = Readonly<Record<string, TableHeader>>

/**
 * Kept apart because two table names share this one array; changing it in place would change both.
 */
const PUNTING = ['Punting', 'PUNTS', 'AVG', 'I20', 'LONG']
const KICK_RETURNS = ['Kickoff Returns', 'RET', 'AVG', 'TD', 'LONG']
const PUNT_RETURNS = ['Punt Returns', 'RET', 'AVG', 'TD', 'LONG']

export const AMERICAN_FOOTBALL_HEADER: HeaderTable = {
  passing: ['Passing', 'CP/ATT', 'YDS', 'TD', 'INT'],
  rushing: ['Rushing', 'CAR', 'YDS', 'TD', 'LONG'],
  receiving: ['Receiving', 'REC', 'YDS', 'TD', 'LONG'],
  fumbles: ['Fumbles', 'FUM', 'LOST', 'FF', 'REC'],
  defense: ['Defense', 'T-A', 'SACK', 'TFL', 'TD'],
  // The professional and the college feed name these groups differently.
  punting: PUNTING,
  punts: PUNTING,
  kickReturn: KICK_RETURNS,
  kickReturns: KICK_RETURNS,
  puntReturn: PUNT_RETURNS,
  puntReturns: PUNT_RETURNS,
  interceptions: ['Interceptions', 'INT', 'YDS', 'PD'],
}

export const BASKETBALL_HEADER: HeaderTable = {
  scorers: ['Scoring', 'PTS', 'FG%', '3P%', 'MIN'],
  defenders: ['Defense', 'DREB', 'STL', 'BLK', 'PF'],
}

export const HOCKEY_HEADER: HeaderTable = {
  offensive: ['Offensive', 'G', 'A', 'SOG', 'TOI'],
  defensive: ['Defensive', 'HITS', 'BLKS', 'GVA', 'TOI'],
}

/** Soccer. */
export const FOOTBALL_HEADER: HeaderTable = { stats: ['', 'GLS', 'ASSTS'] }

/**
 * The titles equal those that playerColumns.ts derives together with its keys, so a column added
 * or moved there has to be changed here too for the two to agree.
 */
export const PLAYER_STATS_HEADERS_BY_SPID: Readonly<Record<number, HeaderTable>> = {
  [AM_FOOTBALL]: AMERICAN_FOOTBALL_HEADER,
  [FOOTBALL]: FOOTBALL_HEADER,
  [HOCKEY]: HOCKEY_HEADER,
  [BASKETBALL]: BASKETBALL_HEADER,
}
