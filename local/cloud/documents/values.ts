// A field's value as the Cloud Firestore wire carries it: one member that names the type.
export interface Value {
  nullValue?: null
  booleanValue?: boolean
  /** Digits, as numbers of the wire's JSON are not exact enough. */
  integerValue?: string | number
  doubleValue?: number | 'NaN' | 'Infinity' | '-Infinity'
  timestampValue?: string
  stringValue?: string
  bytesValue?: string
  referenceValue?: string
  geoPointValue?: { latitude?: number; longitude?: number }
  arrayValue?: { values?: Value[] }
  mapValue?: { fields?: Fields }
}

export type Fields = Record<string, Value>

export interface StoredDocument {
  /** Names joined by "/", from the top of the store. */
  path: string
  fields: Fields
  createTime: string
  updateTime: string
}

/** Values of different types sort in this order; those of one rank compare with each other. */
const RANKS: Record<keyof Value, number> = {
  nullValue: 0,
  booleanValue: 1,
  integerValue: 2,
  doubleValue: 2,
  timestampValue: 3,
  stringValue: 4,
  bytesValue: 5,
  referenceValue: 6,
  geoPointValue: 7,
  arrayValue: 8,
  mapValue: 9,
}

const typeOf = (value: Value) => Object.keys(value)[0] as keyof Value
export const rankOf = (value: Value) => RANKS[typeOf(value)]

const order = <T>(a: T, b: T) => (a < b ? -1 : a > b ? 1 : 0)

export function toNumber(value: Value | undefined): number {
  return Number(value?.integerValue ?? value?.doubleValue ?? 0)
}

function compareLists<T>(a: T[], b: T[], compare: (a: T, b: T) => number): number {
  for (let i = 0; i < Math.min(a.length, b.length); i++) {
    const result = compare(a[i], b[i])
    if (result !== 0) return result
  }
  return a.length - b.length
}

export function compareValues(a: Value, b: Value): number {
  const rank = rankOf(a)
  if (rank !== rankOf(b)) return rank - rankOf(b)
  switch (rank) {
    case RANKS.nullValue:
      return 0
    case RANKS.integerValue:
      return order(toNumber(a), toNumber(b))
    case RANKS.geoPointValue: {
      const [left, right] = [a, b].map(({ geoPointValue: at }) => [at?.latitude ?? 0, at?.longitude ?? 0])
      return compareLists(left, right, order)
    }
    case RANKS.arrayValue:
      return compareLists(a.arrayValue?.values ?? [], b.arrayValue?.values ?? [], compareValues)
    case RANKS.mapValue: {
      const [left, right] = [a, b].map((map) =>
        Object.entries(map.mapValue?.fields ?? {}).sort(([x], [y]) => order(x, y)),
      )
      return compareLists(left, right, ([x, p], [y, q]) => order(x, y) || compareValues(p, q))
    }
    default: {
      const [left, right] = [a, b].map((value) => value[typeOf(value)] as string | boolean)
      return order(left, right)
    }
  }
}

export const areEqual = (a: Value, b: Value) => compareValues(a, b) === 0

/** "a.b" as names; names with other signs than letters, digits and "_" stand in backticks. */
function splitFieldPath(path: string): string[] {
  return Array.from(path.matchAll(/`((?:[^`\\]|\\.)*)`|([^.]+)/g), ([, quoted, plain]) =>
    quoted === undefined ? plain : quoted.replace(/\\(.)/g, '$1'),
  )
}

export function readField(fields: Fields, path: string): Value | undefined {
  const names = splitFieldPath(path)
  let at: Fields | undefined = fields
  for (const name of names.slice(0, -1)) at = at && Object.hasOwn(at, name) ? at[name].mapValue?.fields : undefined
  const last = names[names.length - 1]
  return at && Object.hasOwn(at, last) ? at[last] : undefined
}

/** Without a value the field goes. */
export function writeField(fields: Fields, path: string, value: Value | undefined): void {
  const names = splitFieldPath(path)
  let at = fields
  for (const name of names.slice(0, -1)) {
    const inner: Fields = (Object.hasOwn(at, name) && at[name].mapValue?.fields) || {}
    Object.defineProperty(at, name, { value: { mapValue: { fields: inner } }, ...OPEN })
    at = inner
  }
  const last = names[names.length - 1]
  if (value) Object.defineProperty(at, last, { value, ...OPEN })
  else delete at[last]
}

/** Defined rather than assigned: a field may bear any name, "__proto__" too. */
const OPEN = { writable: true, enumerable: true, configurable: true }

export function toValue(plain: unknown): Value {
  if (plain === null) return { nullValue: null }
  if (typeof plain === 'string') return { stringValue: plain }
  if (typeof plain === 'boolean') return { booleanValue: plain }
  if (typeof plain === 'number')
    return Number.isSafeInteger(plain) ? { integerValue: String(plain) } : { doubleValue: plain }
  if (Array.isArray(plain)) return { arrayValue: { values: plain.map(toValue) } }
  if (typeof plain === 'object') return { mapValue: { fields: toFields(plain) } }
  throw new TypeError(`A ${typeof plain} can't be stored`)
}

export function toFields(plain: object): Fields {
  return Object.fromEntries(Object.entries(plain).map(([name, value]) => [name, toValue(value)]))
}
