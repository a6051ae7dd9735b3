/*
 * Holds documents in a map by path and applies batches of writes to it, whole or not at all.
 * `commit` works through the writes on a separate map of changes, checking access rules and
 * preconditions for each, and touches the documents only when none has thrown. Watchers are then
 * told the paths and read the new state back through `get` or `all`. One clock per store gives the
 * times, which preconditions and listeners compare to see whether a document has changed.
 */
import {
  readField,
  areEqual,
  toNumber,
  toValue,
  writeField,
  type Fields,
  type StoredDocument,
  type Value,
} from './values'
import { mayWrite } from './rules'

interface Transform {
  fieldPath: string
  setToServerValue?: 'REQUEST_TIME'
  increment?: Value
  appendMissingElements?: { values?: Value[] }
  removeAllFromArray?: { values?: Value[] }
}

/** One of `update`, `delete` and `verify`. */
export interface WireWrite {
  update?: { name: string; fields?: Fields }
  /**
   * Without a mask the given fields replace the whole document. With one only the named paths
   * change, and a named path that has no given value is written as undefined.
   */
  updateMask?: { fieldPaths?: string[] }
  updateTransforms?: Transform[]
  delete?: string
  verify?: string
  currentDocument?: { exists?: boolean; updateTime?: string }
}

interface CommitResult {
  writeResults: { updateTime: string; transformResults: Value[] }[]
  commitTime: string
}

/** A refusal as the wire tells it. */
export class StoreError extends Error {
  constructor(
    readonly status:
      | 'NOT_FOUND'
      | 'ALREADY_EXISTS'
      | 'PERMISSION_DENIED'
      | 'UNAUTHENTICATED'
      | 'FAILED_PRECONDITION'
      | 'INVALID_ARGUMENT',
    message: string,
  ) {
    super(message)
  }
}

const BATCH_LIMIT = 500

/**
 * The slash after "documents" is optional, so that the name of the root itself gives "", the
 * parent of top-level collections.
 */
export const pathOf = (name: string) => name.replace(/^.*?\/documents\/?/, '')

/** Times of the wire have nine decimals; here they also never repeat, since clients compare them. */
function createClock() {
  let last = 0
  return () => {
    // Counts microseconds. Two calls within one millisecond give n and n + 1, and if the system
    // clock goes back, counting goes on from the last time.
    last = Math.max(last + 1, Date.now() * 1000)
    const seconds = new Date(Math.floor(last / 1e6) * 1000).toISOString().slice(0, -5)
    // The padding keeps all times equally long, so they can be compared as text: 42 microseconds
    // become ".000042000Z".
    return `${seconds}.${String(last % 1e6).padStart(6, '0')}000Z`
  }
}

function transformed(stored: Value | undefined, transform: Transform, time: string): Value {
  if (transform.setToServerValue) return { timestampValue: time }
  if (transform.increment) return toValue(toNumber(stored) + toNumber(transform.increment))
  const values = stored?.arrayValue?.values ?? []
  const { appendMissingElements, removeAllFromArray } = transform
  const isIn = (list: Value[], value: Value) => list.some((other) => areEqual(other, value))
  if (appendMissingElements) {
    // Appending 2 and 3 to a stored 1 and 2 gives 1, 2, 3: what is there keeps its place, and only
    // new values go to the end.
    const missing = (appendMissingElements.values ?? []).filter((value) => !isIn(values, value))
    return { arrayValue: { values: [...values, ...missing] } }
  }
  if (removeAllFromArray) {
    return { arrayValue: { values: values.filter((value) => !isIn(removeAllFromArray.values ?? [], value)) } }
  }
  throw new StoreError('INVALID_ARGUMENT', 'The local document store does not know this transform')
}

export function createDocumentStore(stored: StoredDocument[] = []) {
  const documents = new Map(stored.map((document) => [document.path, document]))
  const watchers = new Set<(paths: string[]) => void>()
  const now = createClock()

  /** All writes apply, or none; `uid` is the caller's, checked against the access rules. */
  function commit(writes: WireWrite[], uid: string | undefined): CommitResult {
    if (writes.length > BATCH_LIMIT) {
      throw new StoreError('INVALID_ARGUMENT', `A batch holds at most ${BATCH_LIMIT} writes`)
    }
    // One time for the whole batch, so all its documents and server timestamps agree.
    const time = now()
    // What the batch will do, by path; undefined stands for a deletion.
    const changes = new Map<string, StoredDocument | undefined>()

    const writeResults = writes.map((write) => {
      const path = pathOf(write.update?.name ?? write.delete ?? write.verify ?? '')
      // A write sees what earlier ones in its batch did. `has` is needed because a document
      // deleted in this batch gives undefined, which must not fall back to the stored one.
      const old = changes.has(path) ? changes.get(path) : documents.get(path)
      const transformResults: Value[] = []

      let fields: Fields | undefined
      if (write.update) {
        const given = write.update.fields ?? {}
        // Cloned, since the lines below write into it. Otherwise a batch refused later would
        // already have altered the stored document.
        fields = structuredClone(write.updateMask ? (old?.fields ?? {}) : given)
        for (const fieldPath of write.updateMask?.fieldPaths ?? []) {
          writeField(fields, fieldPath, readField(given, fieldPath))
        }
        // Transforms come after the mask and work on the new fields. Their results go back to the
        // client in the order of the transforms.
        for (const transform of write.updateTransforms ?? []) {
          const value = transformed(readField(fields, transform.fieldPath), transform, time)
          writeField(fields, transform.fieldPath, value)
          transformResults.push(value)
        }
      }
      if (!write.verify && !mayWrite(uid, path, old?.fields, fields)) {
        throw new StoreError('PERMISSION_DENIED', 'Missing or insufficient permissions.')
      }
      // Checked after the access rules, so a write that fails both is told `PERMISSION_DENIED`.
      checkPrecondition(write, path, old)
      // The creation time survives an update, but starts anew after a deletion. A `verify` enters
      // nothing, so watchers don't hear of its path.
      if (fields) changes.set(path, { path, fields, createTime: old?.createTime ?? time, updateTime: time })
      else if (write.delete) changes.set(path, undefined)
      return { updateTime: time, transformResults }
    })

    for (const [path, document] of changes) {
      if (document) documents.set(path, document)
      else documents.delete(path)
    }
    // Called only when the whole batch is in place, so a watcher can't read half of it.
    watchers.forEach((tell) => tell([...changes.keys()]))
    return { writeResults, commitTime: time }
  }

  return {
    commit,
    now,
    get: (path: string) => documents.get(path),
    // An iterator over the live map, good for one pass; each reader calls again.
    all: () => documents.values(),
    /** Tells the paths that a commit has touched; gives the function that stops it. */
    watch(tell: (paths: string[]) => void) {
      watchers.add(tell)
      return () => void watchers.delete(tell)
    },
    /** For data that comes from outside the app, past the access rules. */
    put(path: string, fields: Fields) {
      const time = now()
      // The fields replace the old ones whole, with no merging.
      documents.set(path, { path, fields, createTime: documents.get(path)?.createTime ?? time, updateTime: time })
      watchers.forEach((tell) => tell([path]))
    },
  }
}

export type DocumentStore = ReturnType<typeof createDocumentStore>

/**
 * `exists` has three states: true, false, or left out for no condition. An expected update time
 * also fails when there is no document.
 */
function checkPrecondition({ currentDocument }: WireWrite, path: string, old: StoredDocument | undefined) {
  if (currentDocument?.exists === true && !old) throw new StoreError('NOT_FOUND', `No document to update: ${path}`)
  if (currentDocument?.exists === false && old) throw new StoreError('ALREADY_EXISTS', `Document exists: ${path}`)
  if (currentDocument?.updateTime && currentDocument.updateTime !== old?.updateTime) {
    throw new StoreError('FAILED_PRECONDITION', `The document has changed: ${path}`)
  }
}
