import { validateArguments } from '../../core/validation'
import { list, record, recordArguments, text } from '../../core/schema'
import type { LineRecord, Maybe } from '../../wire'
import { isNewerLine } from './updateLines'

/** Who or what a market card or a betting option stands for. */
export interface MarketParticipant {
  id?: Maybe<number>
  ih?: Maybe<boolean>
  image?: Maybe<string>
  fn?: Maybe<string>
  lnam?: Maybe<string>
  nam?: Maybe<string>
  name?: Maybe<string>
  abbr?: Maybe<string>
  /** The partners of a doubles pair. */
  participants?: Maybe<readonly MarketPartner[]>
  [field: string]: unknown
}

type Person = Pick<MarketParticipant, 'fn' | 'lnam'>

/** The name stands in the partner's own record or, as in events, in its source. */
export type MarketPartner = Person & { source?: Maybe<Person>; [field: string]: unknown }

export interface MarketBettingOption {
  option?: Maybe<MarketParticipant>
  isFavorite?: Maybe<boolean>
  bestLine?: Maybe<LineRecord>
  /** By sportsbook account, then by sportsbook. */
  currentLines?: Maybe<Readonly<Record<string, Maybe<Readonly<Record<string, Maybe<LineRecord>>>>>>>
}

export interface MarketEntity {
  entity?: Maybe<MarketParticipant>
  /** How many sportsbooks price the entity. */
  booksCounter?: Maybe<number>
  /** By participant id, or 0 for an option that has none. */
  bettingOptions?: Maybe<Readonly<Record<string, MarketBettingOption>>>
}

export interface MarketEntry {
  /** "Event", "Player", "Team", "League", "Conference" or "Division". */
  entityType?: Maybe<string>
  /** "Team", "Player", "Totals", "YesNo", "OddEven", "Division" or "Conference". */
  participantType?: Maybe<string>
  entities?: Maybe<Readonly<Record<string, MarketEntity>>>
}

/** By market type id. */
export type LinesByEntry = Readonly<Record<string, MarketEntry>>

type Key = Maybe<string | number>
type Branch = Record<string, unknown>

const BEST_LINE = 'bestLine'

/** Ids come from the service: only own fields count, so that no id reaches a prototype. */
const readOwn = (branch: unknown, key: Key): unknown =>
  typeof branch === 'object' && branch !== null && key != null && Object.hasOwn(branch, key)
    ? (branch as Branch)[key]
    : undefined

const readPath = (root: unknown, path: readonly Key[]): unknown => path.reduce(readOwn, root)

/** The keys that lead to the update's betting option; undefined unless the option is held. */
function findOptionPath(lines: LinesByEntry, update: LineRecord): Key[] | undefined {
  const entitiesPath = [update.mtid, 'entities']
  const entities = readPath(lines, entitiesPath)
  const entityKey = [update.entrid, update.partid, update.tmid, update.eid].find((id) => readOwn(entities, id))
  const path = [...entitiesPath, entityKey, 'bettingOptions', update.partid || 0]
  const option = readPath(lines, path)
  return option && Object.keys(option).length > 0 ? path : undefined
}

/** Writes into copies: each record on a written path is copied once in a batch, all others stay the same. */
function makeWriter(root: LinesByEntry) {
  const copies = new Set<unknown>()
  const copyOnce = (branch: unknown): Branch => {
    if (copies.has(branch)) return branch as Branch
    const copy = { ...(branch as Branch) }
    copies.add(copy)
    return copy
  }
  let current = root
  return {
    read: () => current,
    write(path: readonly Key[], value: unknown) {
      let branch = copyOnce(current)
      current = branch as LinesByEntry
      for (const key of path.slice(0, -1)) branch = branch[key as string] = copyOnce(branch[key as string])
      branch[path[path.length - 1] as string] = value
    },
  }
}

export interface LinesByEntryUpdate {
  oldLinesByEntry: LinesByEntry
  newLines: readonly LineRecord[]
  /** "bestLine" or "currentLines". */
  lineGroupToUpdate?: string
}

const NOT_LINES = 'newLines must be an array of line objects'

const validate = validateArguments(
  recordArguments({
    oldLinesByEntry: record().required().messages({
      'any.required': 'oldLinesByEntry is required',
      'object.base': 'oldLinesByEntry must be a non-null object',
    }),
    newLines: list([record().messages({ 'object.base': NOT_LINES })])
      .required()
      .messages({ 'any.required': 'newLines is required', 'array.base': NOT_LINES }),
    lineGroupToUpdate: text().messages({ 'string.base': 'lineGroupToUpdate must be an string' }),
  }),
)

/**
 * Folds live lines into the markets of cards and of the market detail. A best line may come from another sportsbook
 * than the held one, so it always counts; any other line must be held and older.
 */
export const getUpdatedLines = validate(
  ({ oldLinesByEntry, newLines, lineGroupToUpdate }: LinesByEntryUpdate): LinesByEntry => {
    const writer = makeWriter(oldLinesByEntry)
    const isBestLine = lineGroupToUpdate === BEST_LINE
    for (const update of newLines) {
      const optionPath = findOptionPath(writer.read(), update)
      if (!optionPath) continue
      const linePath = [...optionPath, ...(isBestLine ? [BEST_LINE] : [lineGroupToUpdate, update.paid, update.sbid])]
      const held = readPath(writer.read(), linePath) as Maybe<LineRecord>
      if (isBestLine || isNewerLine(update, held))
        writer.write(linePath, { ...held, ...update, lastUpdate: Date.now() })
    }
    return writer.read()
  },
)
