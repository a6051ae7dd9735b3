import type { Maybe, StatisticRow } from '../wire'
import { emptyKeyed, type Keyed } from './collections'

export const STAT_ROW_MATCH_FIELDS = ['stat', 'idty', 'grp', 'entrid', 'partid'] as const

type MatchField = (typeof STAT_ROW_MATCH_FIELDS)[number]

/** A statistic's name, or the fields a row must have: an empty field accepts any value, a list any of its members. */
export type StatSelector = string | { readonly [Field in MatchField]?: unknown }

/** Result names with the exact fields of the rows that answer them. */
export type NamedStatSelectors<Name extends string = string> = Readonly<
  Record<Name, { readonly [field: string]: unknown }>
>

export type StatRows = readonly StatisticRow[] | false | null | undefined
export type StatValue = StatisticRow['val']

export interface WinLosePushRecord {
  label?: string
  win?: string | number
  lose?: string | number
  push?: string | number
}

type RecordPart = StatisticRow | string | number | false | null | undefined

export interface RecordParts {
  win?: RecordPart
  lose?: RecordPart
  push?: RecordPart
}

function makeRowTest(selector: StatSelector): (row: StatisticRow) => boolean {
  if (typeof selector === 'string') return (row) => row.stat === selector
  if (!selector || typeof selector !== 'object' || Array.isArray(selector)) return () => false

  const fields = STAT_ROW_MATCH_FIELDS.filter((field) => selector[field])
  const wanted = fields.map((field) => selector[field])
  return (row) => {
    for (let i = 0; i < fields.length; i++) {
      const accepted = wanted[i]
      const value = row[fields[i]]
      if (Array.isArray(accepted) ? !accepted.includes(value) : accepted !== value) return false
    }
    return true
  }
}

/** Readers answer false for rows that are no list, which is not the same as an absent row. */
export function findStatRow(selector: StatSelector): (rows: StatRows) => StatisticRow | undefined | false {
  const matches = makeRowTest(selector)
  return (rows) => Array.isArray(rows) && (rows as readonly StatisticRow[]).find(matches)
}

export function getStatRowValue(selector: StatSelector): (rows: StatRows) => StatValue | false {
  const find = findStatRow(selector)
  return (rows) => {
    const row = find(rows)
    return row ? row.val : row
  }
}

export function filterStatRows(selector: StatSelector): (rows: StatRows) => StatisticRow[] | false {
  const matches = makeRowTest(selector)
  return (rows) => Array.isArray(rows) && (rows as readonly StatisticRow[]).filter(matches)
}

/** Whether the selected value names the side ("home" or "away") on which the participant plays. */
export function isParticipantSide(selector: StatSelector): (isHome: Maybe<boolean>, rows: StatRows) => boolean {
  const getSide = getStatRowValue(selector)
  return (isHome, rows) => {
    const side = getSide(rows)
    return (side === 'home' && !!isHome) || (side === 'away' && !isHome)
  }
}

/** The value under each key; of rows with one key the last counts. */
export function getStatValuesByKey(rows?: StatRows, keyFields: readonly string[] = ['stat']): Keyed<StatValue> {
  const values = emptyKeyed<StatValue>()
  if (!rows) return values
  for (const row of rows) {
    let key = String(row[keyFields[0]] ?? '')
    for (let i = 1; i < keyFields.length; i++) key += `-${row[keyFields[i]] ?? ''}`
    values[key] = row.val
  }
  return values
}

export const getKeyedStatValue =
  (rowsByKey: Maybe<Readonly<Record<string, StatisticRow | StatisticRow[] | undefined>>>) =>
  (key: string | number): string => {
    const row = rowsByKey?.[key]
    return (row && !Array.isArray(row) && row.val) || ''
  }

/** "5-3", or "5-3-2" with pushes; none without wins or losses. */
export function formatRecordLabel(
  win: Maybe<string | number>,
  lose: Maybe<string | number>,
  push: Maybe<string | number>,
): string | undefined {
  if (win == null || lose == null) return undefined
  const hasPushes = push != null && Number(push) !== 0
  return hasPushes ? `${win}-${lose}-${push}` : `${win}-${lose}`
}

const readRecordPart = (part: RecordPart): string | number | undefined =>
  (part && typeof part === 'object' ? part.val : part) || undefined

export function getRecord({ win, lose, push }: RecordParts = {}): WinLosePushRecord {
  const parts = { win: readRecordPart(win), lose: readRecordPart(lose), push: readRecordPart(push) }
  return { label: formatRecordLabel(parts.win, parts.lose, parts.push), ...parts }
}

export function sumRecords(first?: RecordParts, second?: RecordParts): WinLosePushRecord {
  const a = getRecord(first)
  const b = getRecord(second)
  const add = (part: 'win' | 'lose' | 'push') => String(Number(a[part] ?? 0) + Number(b[part] ?? 0))
  const sums = { win: add('win'), lose: add('lose'), push: add('push') }
  return { label: formatRecordLabel(sums.win, sums.lose, sums.push), ...sums }
}

/** Each row answers the first name whose fields it has; a later row replaces an earlier one. */
export function getStatValuesBySelector<Name extends string>(
  selectors: NamedStatSelectors<Name>,
  rows: StatRows,
): Partial<Record<Name, StatValue>> {
  const values: Partial<Record<Name, StatValue>> = {}
  if (!rows) return values

  const names = Object.keys(selectors) as Name[]
  const fieldsByName = names.map((name) => Object.entries(selectors[name]))
  for (const row of rows) {
    const position = fieldsByName.findIndex((fields) => fields.every(([field, value]) => row[field] === value))
    if (position >= 0) values[names[position]] = row.val
  }
  return values
}

const isDecided = (code: string): boolean => code === '1' || code === '-1'

/** The over's result of a total from the codes of both bets: "1" won, "-1" lost, "0" push. */
export function getOverUnderResult(over: Maybe<string>, under: Maybe<string>): string | undefined {
  if (!over || !under) return undefined
  if (isDecided(over) && isDecided(under)) return over
  if (under === '1') return '-1'
  if (under !== '0') return '1'
  return over !== '0' ? '1' : '0'
}
