import type { Maybe } from 'corvane-data-formatter/wire'
import { isSoccer, removeUnusedDecimals, type PlayerStatsRow, type StatKey } from '@/rules'
import type { PlayerRosterInfo, PlayerRosters } from './formatPlayerStatistics'

type Rows = readonly PlayerStatsRow[]

/** The column that orders the table, counted from 1; none at first. */
export type TableSort = { field?: number; reverse: boolean }

export type TablePlayer = PlayerRosterInfo & { erid: string; jersey: Maybe<string>; position: Maybe<string> }

export type TableRow = { player: TablePlayer; values: string[] }

/** The columns' labels. Above the players stands none. */
export const getTableHeader = ([first]: Rows): string[] => ['', ...first.header.slice(1)]

/** Clocks count by their digits: 12:05 is above 9:59. */
function toSortValue(value: unknown): number {
  const text = String(value ?? '')
  return Number(text.includes(':') ? text.replaceAll(':', '') : text) || 0
}

function sortRows(rows: Rows, { field, reverse }: TableSort): Rows {
  if (!field) return rows
  const [stat] = [rows[0]?.stringFormat[field - 1]].flat() as string[]
  const direction = reverse ? -1 : 1
  return [...rows].sort((a, b) => direction * (toSortValue(a[stat]) - toSortValue(b[stat])))
}

const isEmpty = (value: unknown) => !value || value === 'NaN'

const BATTING = 'batting'

function buildStat(row: PlayerStatsRow, key: StatKey, isBatting: boolean): string {
  if (typeof key !== 'string') return key.map((stat) => (isEmpty(row[stat]) ? 0 : row[stat])).join(row.separator)
  const value = row[key]
  if (isEmpty(value)) return '0'
  const text = String(value)
  return isBatting || text.includes(':') ? text : String(removeUnusedDecimals(text))
}

/** Players whom the roster doesn't know have no name to show. */
const formatRoster = (rows: Rows, rosters: PlayerRosters, isBatting: boolean, spid: Maybe<number>): TableRow[] =>
  rows.flatMap((row) => {
    const { erid, jersey, position, stringFormat } = row
    const info = rosters[erid]
    if (!info) return []
    const keys = isSoccer(spid) ? stringFormat.filter((key) => key !== 'own_goals') : stringFormat
    return { player: { ...info, erid, jersey, position }, values: keys.map((key) => buildStat(row, key, isBatting)) }
  })

type TableInput = {
  playerStatistics: Rows
  rosters: PlayerRosters
  sort: TableSort
  title: string
  spid: Maybe<number>
}

export const getTableData = ({ playerStatistics, rosters, sort, title, spid }: TableInput): TableRow[] =>
  formatRoster(sortRows(playerStatistics, sort), rosters, title.toLowerCase() === BATTING, spid)

/** The same column once more turns the order round; another one keeps it. */
export const sortBy = ({ field, reverse }: TableSort, pressed: number): TableSort => ({
  field: pressed,
  reverse: field === pressed ? !reverse : reverse,
})
