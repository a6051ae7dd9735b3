import { groupByPath } from '../../core/collections'
import { readLines, type WithLines } from '../../core/entityLines'
import { ID_KEY_BY_ENTITY_TYPE } from '../../core/markets'
import { validateArguments } from '../../core/validation'
import { list, record, recordArguments } from '../../core/schema'
import type { LineRecord, Maybe } from '../../wire'
import { findReplacedLine, isSameBookLine } from './updateLines'

/** An entity of a props or futures market (a player, a team, the event itself) with its lines. */
export interface EntityLines extends WithLines {
  [field: string]: unknown
}

/** Event id to line group ("bestLines", "currentLines") to the entities that have lines. */
export type LinesByEvent = Readonly<Record<string, Readonly<Record<string, readonly EntityLines[]>>>>

type UpdatesByGroup = Readonly<Record<string, readonly LineRecord[]>>

interface UpdaterArguments {
  /** Sportsbook accounts whose lines count; an empty list takes all. */
  paids: readonly Maybe<number>[]
  linesByEid: LinesByEvent
  updates?: UpdatesByGroup
}

const validate = validateArguments(
  recordArguments({
    paids: list().required(),
    linesByEid: record().required(),
    updates: record().default({}),
  }),
)

/** The field of an entity row that holds its id. */
export const getEntityKey = (marketGroup: Maybe<string>): string =>
  ID_KEY_BY_ENTITY_TYPE[marketGroup ?? ''] ?? ID_KEY_BY_ENTITY_TYPE.default

const isSameEntityLine = (held: LineRecord, update: LineRecord): boolean =>
  held.entrid === update.entrid && isSameBookLine(held, update)

/** Updates come as the service sends them; the tables compare and sort these two as numbers. */
const toHeldLine = (update: LineRecord): LineRecord => ({
  ...update,
  pri: Number(update.pri) || 0,
  adj: Number(update.adj) || 0,
  lastUpdate: update.tim,
})

/** Gives back the row itself when the update came too late. */
function foldIntoRow(row: EntityLines, update: LineRecord, isMerged = false): EntityLines {
  const line = toHeldLine(update)
  const lines = readLines(row)
  const place = findReplacedLine(lines, line, isSameEntityLine)
  if (place === undefined) return row
  const others = lines.filter((_, index) => index !== place)
  return { ...row, lines: [...others, isMerged ? { ...lines[place], ...line } : line] }
}

type RowsFolder = (
  rows: readonly EntityLines[] | undefined,
  updates: readonly LineRecord[],
) => readonly EntityLines[] | undefined

/**
 * Folds a batch into one line group. Events that stay as they are keep their identity, and so does the whole map when
 * all do: the screens draw only what is new.
 */
function foldIntoGroup(
  linesByEid: LinesByEvent,
  group: string,
  updates: readonly LineRecord[],
  foldIntoRows: RowsFolder,
): LinesByEvent {
  let result: Record<string, LinesByEvent[string]> | undefined
  const updatesByEid = groupByPath(updates, ['eid'])
  for (const eid of Object.keys(updatesByEid)) {
    if (!Object.hasOwn(linesByEid, eid)) continue
    const held = linesByEid[eid]?.[group]
    const rows = foldIntoRows(Array.isArray(held) ? held : undefined, updatesByEid[eid])
    if (!rows || rows === held) continue
    result ??= { ...linesByEid }
    result[eid] = { ...linesByEid[eid], [group]: rows }
  }
  return result ?? linesByEid
}

const isEmpty = (map: Maybe<object>): boolean => !map || Object.keys(map).length === 0

function pickBooks(lines: Maybe<readonly LineRecord[]>, paids: UpdaterArguments['paids']): readonly LineRecord[] {
  if (!lines || paids.length === 0) return lines ?? []
  const accounts = new Set(paids)
  return lines.filter(({ paid }) => accounts.has(paid))
}

/** Rows whose lines change go to the end. A busy market has thousands of rows, so each batch indexes them once. */
const foldByEntity =
  (entityKey: string): RowsFolder =>
  (rows, updates) => {
    if (!rows) return undefined
    const heldRows = new Map<unknown, EntityLines>()
    for (const row of rows) if (!heldRows.has(row[entityKey])) heldRows.set(row[entityKey], row)

    const changedRows = new Map<number, EntityLines>()
    for (const update of updates) {
      const id = update.entrid
      const row = typeof id === 'number' && (changedRows.get(id) ?? heldRows.get(id))
      if (!row) continue
      const changed = foldIntoRow(row, update)
      if (changed === row) continue
      changedRows.delete(id)
      changedRows.set(id, changed)
    }
    if (changedRows.size === 0) return rows

    const replaced = new Set([...changedRows.keys()].map((id) => heldRows.get(id)))
    return [...rows.filter((row) => !replaced.has(row)), ...changedRows.values()]
  }

export interface OptionsTableUpdate extends UpdaterArguments {
  marketGroupType?: Maybe<string>
}

/** Folds live lines into the options tables of one market group. Without a change it gives back the map it was given. */
export const optionsTableLinesUpdater = validate(
  ({ paids, linesByEid, updates = {}, marketGroupType }: OptionsTableUpdate): LinesByEvent => {
    if (isEmpty(linesByEid)) return linesByEid
    const foldIntoRows = foldByEntity(getEntityKey(marketGroupType))
    return Object.keys(updates).reduce(
      (lines, group) => foldIntoGroup(lines, group, pickBooks(updates[group], paids), foldIntoRows),
      linesByEid,
    )
  },
)

/** Here ids may be texts, a line keeps fields that only its earlier version has, and touched rows always go last. */
const foldByNumericId =
  (entityKey: string): RowsFolder =>
  (rows = [], updates) =>
    updates.reduce((current, update) => {
      const id = Number(update.entrid ?? NaN)
      const isUpdated = (row: EntityLines) => Number(row[entityKey] ?? NaN) === id
      const updated = current.filter(isUpdated)
      if (updated.length === 0) return current
      return [...current.filter((row) => !isUpdated(row)), ...updated.map((row) => foldIntoRow(row, update, true))]
    }, rows)

export interface OptionsTableMarketsUpdate extends UpdaterArguments {
  markets?: Maybe<readonly { mtid?: Maybe<number>; marketGroup?: Maybe<string> }[]>
}

/** Like `optionsTableLinesUpdater`, for tables that mix markets of several groups. */
export const optionsTableLinesUpdaterV2 = validate(
  ({ paids, linesByEid, updates = {}, markets }: OptionsTableMarketsUpdate): LinesByEvent => {
    if (isEmpty(linesByEid)) return linesByEid
    let lines = linesByEid
    for (const group of Object.keys(updates)) {
      const linesByMtid = groupByPath(pickBooks(updates[group], paids), ['mtid'])
      for (const { mtid, marketGroup } of markets ?? []) {
        const marketLines = linesByMtid[String(mtid)]
        if (marketLines) lines = foldIntoGroup(lines, group, marketLines, foldByNumericId(getEntityKey(marketGroup)))
      }
    }
    return lines
  },
)
