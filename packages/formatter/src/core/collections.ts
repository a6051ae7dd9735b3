import get from 'lodash/get'

/**
 * A record keyed by values of the data. It has no prototype, so that a value such as "constructor" is a key like any
 * other. Plain records walk whole-number keys first, ascending, and several builders rely on that order.
 */
export type Keyed<Value> = Record<string, Value>

export const emptyKeyed = <Value>(): Keyed<Value> => Object.create(null) as Keyed<Value>

/** One record level for each key of the path; an unknown path length gives levels that the caller must narrow. */
export type NestedRecord<Path extends readonly unknown[], Leaf> = number extends Path['length']
  ? Keyed<unknown>
  : Path extends readonly [unknown, ...infer Rest]
    ? Keyed<Rest extends readonly [] ? Leaf : NestedRecord<Rest, Leaf>>
    : Keyed<Leaf>

export type KeyReader<Item> = string | ((item: Item) => unknown)

type MaybeList<Item> = readonly Item[] | null | undefined

const MISSING_KEY = 'null'

const readField = (item: unknown, path: string): unknown =>
  path.includes('.') ? get(item, path) : (item as Keyed<unknown> | null | undefined)?.[path]

/** Walks down to the record that holds the leaf of the item, making the levels that are missing. */
function findLeafLevel<Item>(root: Keyed<unknown>, item: Item, keys: readonly KeyReader<Item>[]): Keyed<unknown> {
  let level = root
  for (let depth = 0; depth < keys.length - 1; depth++) {
    const key = readKey(item, keys[depth])
    level = (level[key] ??= emptyKeyed()) as Keyed<unknown>
  }
  return level
}

const readKey = <Item>(item: Item, key: KeyReader<Item>): string =>
  String(typeof key === 'function' ? key(item) : readField(item, key))

function nestLists<Item>(list: MaybeList<Item>, keys: readonly KeyReader<Item>[]): Keyed<unknown> {
  const root = emptyKeyed<unknown>()
  if (!list || keys.length === 0) return root
  const lastKey = keys[keys.length - 1]
  for (const item of list) {
    const level = findLeafLevel(root, item, keys) as Keyed<Item[]>
    const key = readKey(item, lastKey)
    const group = level[key]
    if (group) group.push(item)
    else level[key] = [item]
  }
  return root
}

function nestSingles<Item>(list: MaybeList<Item>, keys: readonly string[], keeps: 'first' | 'last'): Keyed<unknown> {
  const root = emptyKeyed<unknown>()
  if (!list || keys.length === 0) return root
  const lastKey = keys[keys.length - 1]
  for (const item of list) {
    const level = findLeafLevel(root, item, keys)
    const key = readKey(item, lastKey)
    if (keeps === 'last' || !(key in level)) level[key] = item
  }
  return root
}

/** The index counts as in a splice: past the end appends, a negative one counts from the end. */
export function insertAt<Item>(list: readonly Item[], index: number, item: Item): Item[] {
  const copy = list.slice()
  copy.splice(index, 0, item)
  return copy
}

/** Nested groups along the path. With `firstOnly` each leaf is the first item of its group. */
export function groupByPath<Item, const Path extends readonly string[]>(
  list: MaybeList<Item>,
  path: Path,
  firstOnly: true,
): NestedRecord<Path, Item>
export function groupByPath<Item, const Path extends readonly string[]>(
  list: MaybeList<Item>,
  path: Path,
  firstOnly?: false,
): NestedRecord<Path, Item[]>
export function groupByPath(list: MaybeList<unknown>, path: readonly string[], firstOnly = false): Keyed<unknown> {
  return firstOnly ? nestSingles(list, path, 'first') : nestLists(list, path)
}

/** Like `groupByPath`, but each leaf is the last item of its group, or the whole group with `keepLists`. */
export function indexByPath<Item, const Path extends readonly string[]>(
  list: MaybeList<Item>,
  path: Path,
  keepLists: true,
): NestedRecord<Path, Item[]>
export function indexByPath<Item, const Path extends readonly string[]>(
  list: MaybeList<Item>,
  path: Path,
  keepLists?: false,
): NestedRecord<Path, Item>
export function indexByPath(list: MaybeList<unknown>, path: readonly string[], keepLists = false): Keyed<unknown> {
  return keepLists ? nestLists(list, path) : nestSingles(list, path, 'last')
}

export const indexByKey = <Item>(list: MaybeList<Item>, key: string): Keyed<Item> =>
  nestSingles(list, [key], 'last') as Keyed<Item>

/** Nested lists along keys that may also be functions of the item. */
export const groupByKeys = <Item, const Keys extends readonly KeyReader<Item>[]>(
  list?: MaybeList<Item>,
  keys?: Keys,
): NestedRecord<Keys, Item[]> => nestLists(list, keys ?? []) as NestedRecord<Keys, Item[]>

/** A key that occurs once maps to its item, a repeated one to the list of its items. */
export function collectByKey<Item extends object>(list: MaybeList<Item>, keyField: string): Keyed<Item | Item[]> {
  const collected = emptyKeyed<Item | Item[]>()
  if (!Array.isArray(list)) return collected
  for (const item of list as readonly Item[]) {
    const key = String(readField(item, keyField) || MISSING_KEY)
    const held = collected[key]
    if (!held) collected[key] = item
    else if (Array.isArray(held)) held.push(item)
    else collected[key] = [held, item]
  }
  return collected
}

/** Without a list the answer is that absent value itself. */
export const hasAnyTruthy = <List extends MaybeList<unknown>>(list: List): boolean | Extract<List, null | undefined> =>
  list ? list.some(Boolean) : (list as Extract<List, null | undefined>)

const joinFields = (fields: readonly string[], item: unknown, separator: string): string => {
  let key = ''
  for (const field of fields) key += String(readField(item, field) ?? MISSING_KEY) + separator
  return key
}

export const buildCompositeKey =
  (fields: readonly string[]) =>
  (item: unknown): string =>
    joinFields(fields, item, '')

/** Keeps the first item of those that agree on all fields. */
export function uniqueByFields<Item>(list: MaybeList<Item>, fields: readonly string[]): Item[] {
  const seen = new Set<string>()
  const unique: Item[] = []
  for (const item of list ?? []) {
    // Keys joined without a separator would take identity "1" of entity 23 for identity "12" of entity 3.
    const key = joinFields(fields, item, '\u0000')
    if (seen.has(key)) continue
    seen.add(key)
    unique.push(item)
  }
  return unique
}

/** Keyed by the last segment of each path; empty values, 0 included, give way to the default at the same position. */
export function pickPaths(
  source: unknown,
  paths: readonly string[],
  defaults: readonly unknown[] = [],
): Keyed<unknown> {
  const picked = emptyKeyed<unknown>()
  paths.forEach((path, position) => {
    picked[path.slice(path.lastIndexOf('.') + 1)] = get(source, path) || defaults[position]
  })
  return picked
}
