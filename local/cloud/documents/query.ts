/*
 * Answers structured queries of the Firestore wire from documents in memory, keeping nothing
 * between calls. `runQuery` takes the direct children of one collection, filters and sorts them,
 * and then applies cursors, offset and limit, in that order. Filters, sorting and cursors all read
 * a document through `fieldOf`, so its name can be used like a field. The collection prefix from
 * `collectionOf` also serves the listen stream, for access checks and for matching changed paths.
 * What isn't supported throws instead of giving a wrong result.
 */
import { areEqual, compareValues, rankOf, readField, type StoredDocument, type Value } from './values'

type Operator =
  | 'EQUAL'
  | 'NOT_EQUAL'
  | 'LESS_THAN'
  | 'LESS_THAN_OR_EQUAL'
  | 'GREATER_THAN'
  | 'GREATER_THAN_OR_EQUAL'
  | 'ARRAY_CONTAINS'
  | 'IN'

export interface Filter {
  compositeFilter?: { op: 'AND' | 'OR'; filters: Filter[] }
  fieldFilter?: { field: { fieldPath: string }; op: Operator; value: Value }
  unaryFilter?: { field: { fieldPath: string }; op: string }
}

/**
 * Values match the sort orders by position, and there may be fewer of them than orders. `before`
 * puts the cursor just ahead of the documents equal to it, otherwise it stands just behind them.
 */
interface Cursor {
  values: Value[]
  before?: boolean
}

export interface StructuredQuery {
  from: { collectionId: string; allDescendants?: boolean }[]
  where?: Filter
  orderBy?: { field: { fieldPath: string }; direction?: 'ASCENDING' | 'DESCENDING' }[]
  startAt?: Cursor
  endAt?: Cursor
  offset?: number
  limit?: number | { value: number }
}

const NAME = '__name__'

/** The document's own path stands in for its name, so cursors on the name are cut to it too. */
function fieldOf(document: StoredDocument, path: string): Value | undefined {
  return path === NAME ? { referenceValue: document.path } : readField(document.fields, path)
}

/**
 * Cuts a full name such as "projects/p/databases/d/documents/a/b" to "a/b", the form in which
 * stored paths are compared.
 */
const withoutRoot = (value: Value): Value =>
  value.referenceValue ? { referenceValue: value.referenceValue.replace(/^.*?\/documents\//, '') } : value

const comparisons: Record<Operator, (stored: Value, given: Value) => boolean> = {
  EQUAL: areEqual,
  NOT_EQUAL: (stored, given) => !areEqual(stored, given),
  // Ranges hold only between values of the same rank: `date <= 50` passes over a document whose
  // date is of another type, however the two would sort.
  LESS_THAN: (stored, given) => isSameType(stored, given) && compareValues(stored, given) < 0,
  LESS_THAN_OR_EQUAL: (stored, given) => isSameType(stored, given) && compareValues(stored, given) <= 0,
  GREATER_THAN: (stored, given) => isSameType(stored, given) && compareValues(stored, given) > 0,
  GREATER_THAN_OR_EQUAL: (stored, given) => isSameType(stored, given) && compareValues(stored, given) >= 0,
  ARRAY_CONTAINS: (stored, given) => Boolean(stored.arrayValue?.values?.some((value) => areEqual(value, given))),
  IN: (stored, given) => Boolean(given.arrayValue?.values?.some((value) => areEqual(stored, value))),
}

function isSameType(a: Value, b: Value): boolean {
  return rankOf(a) === rankOf(b)
}

function passes(document: StoredDocument, filter: Filter | undefined): boolean {
  if (!filter) return true
  if (filter.compositeFilter) {
    const { op, filters } = filter.compositeFilter
    return op === 'OR'
      ? filters.some((part) => passes(document, part))
      : filters.every((part) => passes(document, part))
  }
  // Undefined for a unary filter and for an operator outside the table; both end in the error
  // below.
  const compare = filter.fieldFilter && comparisons[filter.fieldFilter.op]
  if (!filter.fieldFilter || !compare) throw new Error('The local document store does not know this filter')
  const stored = fieldOf(document, filter.fieldFilter.field.fieldPath)
  // A document without the field fails every operator, also `NOT_EQUAL`.
  return stored !== undefined && compare(stored, withoutRoot(filter.fieldFilter.value))
}

type Order = NonNullable<StructuredQuery['orderBy']>[number]

const signOf = (order: Order) => (order.direction === 'DESCENDING' ? -1 : 1)

/**
 * Negative when the document comes before the cursor in the order of the query, and the first
 * unequal value decides. With dates descending and a cursor at 20, a document with 30 gives a
 * negative result.
 */
function compareWithCursor(document: StoredDocument, cursor: Cursor, orders: Order[]): number {
  for (const [index, value] of cursor.values.entries()) {
    const order = orders[index]
    // The cast holds because `runQuery` has already dropped documents that lack a field it sorts
    // by.
    const stored = fieldOf(document, order.field.fieldPath) as Value
    const result = compareValues(stored, withoutRoot(value)) * signOf(order)
    if (result !== 0) return result
  }
  return 0
}

/** `parent` is the path of the document that holds the collection, "" at the top. */
export function runQuery(
  documents: Iterable<StoredDocument>,
  parent: string,
  query: StructuredQuery,
): StoredDocument[] {
  const collection = collectionOf(parent, query)
  const asked = query.orderBy ?? []
  const isByName = asked.some((order) => order.field.fieldPath === NAME)
  // Equal documents stay in the order of their names, in the last direction asked for.
  const orders = isByName ? asked : [...asked, { field: { fieldPath: NAME }, direction: asked.at(-1)?.direction }]

  let found: StoredDocument[] = []
  for (const document of documents) {
    // With "a/" as the collection, "a/1" belongs to it, but "a/1/b/2" has another slash and lies
    // deeper.
    const isThere = document.path.startsWith(collection) && !document.path.includes('/', collection.length)
    const isOrdered = asked.every((order) => fieldOf(document, order.field.fieldPath))
    if (isThere && isOrdered && passes(document, query.where)) found.push(document)
  }
  found.sort((a, b) => {
    for (const order of orders) {
      const { fieldPath } = order.field
      const result = compareValues(fieldOf(a, fieldPath) as Value, fieldOf(b, fieldPath) as Value) * signOf(order)
      if (result !== 0) return result
    }
    return 0
  })

  const { startAt, endAt, offset = 0 } = query
  if (startAt) {
    found = found.filter((document) => {
      const position = compareWithCursor(document, startAt, orders)
      // For ranks 20, 21 and 22 with the cursor at 21, `before` keeps 21 and 22, otherwise only 22
      // stays.
      return startAt.before ? position >= 0 : position > 0
    })
  }
  if (endAt) {
    found = found.filter((document) => {
      const position = compareWithCursor(document, endAt, orders)
      // The mirror image: with the same ranks, `before` keeps only 20, otherwise 20 and 21 stay.
      return endAt.before ? position < 0 : position <= 0
    })
  }
  // The limit comes as a bare number or wrapped in an object. An offset of 5 with a limit of 10
  // takes positions 5 to 14.
  const limit = typeof query.limit === 'object' ? query.limit.value : query.limit
  return found.slice(offset, limit ? offset + limit : undefined)
}

/** With a slash at its end. */
export function collectionOf(parent: string, query: StructuredQuery): string {
  const [{ collectionId, allDescendants }] = query.from
  if (allDescendants) throw new Error('The local document store does not know queries over collection groups')
  return `${parent ? `${parent}/` : ''}${collectionId}/`
}
