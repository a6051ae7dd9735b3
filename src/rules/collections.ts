import type { Maybe } from 'corvane-data-formatter/wire'
import get from 'lodash/get'

type Rec = Record<string, unknown>

/** Group keys and paths come from service data; these would reach into every record of the app. */
const FORBIDDEN_KEYS = new Set(['__proto__', 'constructor', 'prototype'])
const isSafeKey = (key: unknown): boolean => !FORBIDDEN_KEYS.has(String(key))

export const isObject = (value: unknown): value is Rec =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** The values at dotted paths, keyed by each path's last segment; a falsy value gives way to the default. */
export function multipleGet<Result extends object = Rec>(
  record: unknown,
  paths: readonly string[],
  defaults: readonly unknown[] = [],
): Result {
  const result: Rec = {}
  paths.forEach((path, i) => {
    result[path.slice(path.lastIndexOf('.') + 1)] = get(record, path) || defaults[i]
  })
  return result as Result
}

export function deepCopy<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return value.map(deepCopy) as T
  if (value instanceof Date) return new Date(value) as T
  if (value instanceof RegExp) return new RegExp(value) as T
  const copy = Object.create(Object.getPrototypeOf(value)) as Rec
  for (const key of Object.keys(value)) if (isSafeKey(key)) copy[key] = deepCopy((value as Rec)[key])
  return copy as T
}

interface MergeOptions {
  /** Puts the source's elements behind the target's instead of replacing the list. */
  mergeArrays?: boolean
  /** For callers that change the result in place: it then shares nothing with either argument. */
  preventModifySourceRef?: boolean
}

/** Merges records level by level into a new one. Records that only one side has are shared, not copied. */
export function mergeDeep<Target, Source>(
  target: Target,
  source: Source,
  { mergeArrays = false, preventModifySourceRef = false }: MergeOptions = {},
): Target & Source {
  if (preventModifySourceRef) return mergeDeep(deepCopy(target), deepCopy(source), { mergeArrays })
  if (!isObject(target) || !isObject(source)) return source as Target & Source
  const result: Rec = { ...target }
  for (const key of Object.keys(source)) {
    if (!isSafeKey(key)) continue
    const held = result[key]
    const next = source[key]
    if (Array.isArray(held) && Array.isArray(next)) result[key] = mergeArrays ? [...held, ...next] : [...next]
    else if (isObject(held) && isObject(next)) result[key] = mergeDeep(held, next, { mergeArrays })
    else result[key] = next
  }
  return result as Target & Source
}

/** A field's name, or what to compute from the element. */
type GroupKey<Item> = string | ((item: Item) => unknown)

const readKey = <Item>(item: Item, key: GroupKey<Item>): string =>
  String(typeof key === 'function' ? key(item) : (item as Maybe<Rec>)?.[key])

function addToGroup<Item>(groups: Record<string, Item[]>, key: string, item: Item) {
  if (Object.hasOwn(groups, key)) groups[key].push(item)
  else if (isSafeKey(key)) groups[key] = [item]
}

/** A nested record along the keys, with lists at its leaves. */
export function iterativeGroupBy<Result extends object = Rec, Item = unknown>(
  list?: Maybe<readonly Item[]>,
  keys: readonly GroupKey<Item>[] = [],
): Result {
  const result: Rec = {}
  if (!Array.isArray(list) || keys.length === 0) return result as Result
  for (const item of list as readonly Item[]) {
    const path = keys.map((key) => readKey(item, key))
    if (!path.every(isSafeKey)) continue
    let level = result
    for (const key of path.slice(0, -1)) {
      if (!Object.hasOwn(level, key)) level[key] = {}
      level = level[key] as Rec
    }
    addToGroup(level as Record<string, Item[]>, path[path.length - 1], item)
  }
  return result as Result
}

/** Like `iterativeGroupBy`; with the flag each leaf is its first element alone. */
export function multipleGroupBy<Result extends object = Rec, Item = unknown>(
  list?: Maybe<readonly Item[]>,
  keys: readonly GroupKey<Item>[] = [],
  firstOnly = false,
): Result {
  const groups = iterativeGroupBy<Rec, Item>(list, keys)
  if (!firstOnly) return groups as Result
  const takeFirst = (level: Rec, depth: number): Rec =>
    Object.fromEntries(
      Object.entries(level).map(([key, value]) => [
        key,
        depth === 1 ? (value as Item[])[0] : takeFirst(value as Rec, depth - 1),
      ]),
    )
  return takeFirst(groups, keys.length) as Result
}

/** One text of the fields' values, with nothing between them: no proof that two rows are the same. */
export const getComposedUniqValue =
  (fields: readonly string[]) =>
  (row?: unknown): string =>
    fields.map((field) => String((row as Maybe<Rec>)?.[field] ?? undefined)).join('')

/** A key that two rows share only when all the fields are equal: no value holds the separator. */
export const getRowKey =
  (fields: readonly string[]) =>
  (row?: unknown): string => {
    let key = ''
    for (const field of fields) key += `${(row as Maybe<Rec>)?.[field] ?? '\u0001'}\u0000`
    return key
  }

type KeyLevel = Map<string | undefined, KeyLevel>

/** Nothing is ever put below the last field, so its values can share one level. */
const LAST_LEVEL: KeyLevel = new Map()

const toKeyPart = (value: unknown): string | undefined =>
  typeof value === 'string' || value === undefined ? value : value === null ? undefined : String(value)

/**
 * Remembers rows by the fields' values and tells whether a row is new. A level for each field costs a third of writing
 * one long key for each row, which counts where thousands of rows pass several times a second.
 */
function rememberRows(fields: readonly string[]): (row: unknown) => boolean {
  const root: KeyLevel = new Map()
  const lastField = fields[fields.length - 1]
  return (row) => {
    let level = root
    let isNew = false
    for (const field of fields) {
      const part = toKeyPart((row as Maybe<Rec>)?.[field])
      let next = level.get(part)
      if (!next) {
        level.set(part, (next = field === lastField ? LAST_LEVEL : new Map()))
        isNew = true
      }
      level = next
    }
    return isNew
  }
}

/** The list without later rows that equal an earlier one in all the fields. */
export const uniqByKeys = <Row>(list: Maybe<readonly Row[]>, fields: readonly string[]): Row[] =>
  Array.isArray(list) ? (list as readonly Row[]).filter(rememberRows(fields)) : []

export function insert<Item>(list: Maybe<readonly Item[]>, index: number, item: Item): Item[] {
  const result = [...(list ?? [])]
  result.splice(index, 0, item)
  return result
}

export const notNillArray = (list?: Maybe<readonly unknown[]>): boolean =>
  (list ?? []).every((value) => value !== null && value !== undefined)

/** One object under a key stands bare; from the second on the entry is a list. */
export function groupArrayOfObjectsByKey<Item extends object>(
  list: Maybe<readonly Item[]>,
  field: string,
): Record<string, Item | Item[]> {
  const groups: Record<string, Item[]> = {}
  if (Array.isArray(list)) {
    for (const item of list as readonly Item[]) addToGroup(groups, String((item as Maybe<Rec>)?.[field] || null), item)
  }
  return Object.fromEntries(Object.entries(groups).map(([key, items]) => [key, items.length > 1 ? items : items[0]]))
}
