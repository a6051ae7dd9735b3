/*
 * Describes documents and queries of the cloud store by their paths, and loads the client only
 * when something is read, written or listened to. Building a reference is therefore synchronous
 * and costs no loading. Reads and writes wait for the client and hand it the path, the plan or a
 * list of writes; listeners go through `listen`, which gives its stop function at once.
 */
import { lazily } from '@/platform/firebase/lazily'
import type { CollectionRef, Comparison, DocumentRef, Query } from './types'

/** A query as plain data; the library joins when it is asked. */
export interface QueryPlan {
  path: string
  filters: { field: string; comparison: Comparison; value: string | number | boolean }[]
  orders: { field: string; direction: 'asc' | 'desc' }[]
}

export const client = lazily(() => import('./client'))

type Client = Awaited<ReturnType<typeof client>>

/**
 * The caller can stop before the client is ready: `stopped` then keeps `start` from running at
 * all. Later, the same function calls the one that `start` returned. Errors from loading, from
 * `ready()` and from `start` itself reach `failed`, if there is one.
 */
function listen(start: (loaded: Client) => () => void, failed: ((error: Error) => void) | undefined): () => void {
  let stopped = false
  let stop = () => {}
  client()
    .then(async (loaded) => {
      await loaded.ready()
      if (!stopped) stop = start(loaded)
    })
    .catch((error: Error) => failed?.(error))
  return () => {
    stopped = true
    stop()
  }
}

/**
 * A "/" in a name would move the path to another level, and `undefined` would become the text
 * "undefined" in it. Throws at once, before there is a promise.
 */
function checkName(name: string): string {
  if (typeof name !== 'string' || name === '' || name.includes('/')) throw new Error('A document needs an id')
  return name
}

export function documentAt(path: string): DocumentRef {
  return {
    path,
    id: path.slice(path.lastIndexOf('/') + 1),
    collection: (name) => collection(`${path}/${checkName(name)}`),
    get: async () => (await client()).readDocument(path),
    onSnapshot: (next, failed) => listen((loaded) => loaded.listenToDocument(path, next, failed), failed),
    set: async (fields) => (await client()).write([{ kind: 'set', path, fields }]),
    replaceFields: async (fields, onKept) => (await client()).write([{ kind: 'replaceFields', path, fields }], onKept),
    replaceEntries: async (field, entries, onKept) =>
      (await client()).write([{ kind: 'replaceEntries', path, field, entries }], onKept),
    update: async (fields) => (await client()).write([{ kind: 'update', path, fields }]),
    delete: async () => (await client()).write([{ kind: 'delete', path }]),
  }
}

function queryOf(plan: QueryPlan): Query {
  return {
    // Copies the plan instead of changing it, so one query can be narrowed in several ways.
    where: (field, comparison, value) => queryOf({ ...plan, filters: [...plan.filters, { field, comparison, value }] }),
    orderBy: (field, direction = 'asc') => queryOf({ ...plan, orders: [...plan.orders, { field, direction }] }),
    get: async (options) => (await client()).readQuery(plan, options),
    onSnapshot: (next, failed) => listen((loaded) => loaded.listenToQuery(plan, next, failed), failed),
    onFullSnapshot: (next, failed) => listen((loaded) => loaded.listenInFull(plan, next, failed), failed),
  }
}

/** Names joined by "/". Only builds the reference; nothing is read. */
export function collection(path: string): CollectionRef {
  return {
    ...queryOf({ path, filters: [], orders: [] }),
    path,
    doc: (id) => documentAt(`${path}/${checkName(id)}`),
  }
}
