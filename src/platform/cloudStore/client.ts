import * as library from 'firebase/firestore'
import { getCurrentUser } from '@/platform/auth'
import { localBase, usesLocalServices } from '@/platform/config'
import { firebaseApp } from '@/platform/firebase/app'
import { inTime } from '@/platform/inTime'
import { keptWrites } from './keptWrites'
import type { Owner } from './outbox'
import { documentAt, type QueryPlan } from './references'
import { startStore } from './start'
import type { CloudFields, DocumentSnapshot, OnKept, QueryDocument, QuerySnapshot, ReadOptions } from './types'
import { createUserLanes } from './userLanes'
import type { Write } from './write'

const store = startStore(firebaseApp())
if (usesLocalServices) {
  const { hostname, port } = new URL(localBase)
  library.connectFirestoreEmulator(store, hostname, Number(port || 80))
}

/** How long a caller waits for the store's word: on a write that is safe on this device, or on writes before a read. */
const CONFIRMATION_PATIENCE = 5000
const DELETION_PATIENCE = 30_000

const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time))

/**
 * Documents of which this device may hold the written fields alone: confirmed changes of a document that it never read
 * stand in the library's cache like the whole document.
 */
const partlyHeld = new Set<string>()

async function send(writes: readonly Write[]): Promise<void> {
  const batch = library.writeBatch(store)
  for (const write of writes) {
    const ref = library.doc(store, write.path)
    if (write.kind === 'delete') batch.delete(ref)
    else if (write.kind === 'set') batch.set(ref, write.fields)
    else if (write.kind === 'update') batch.update(ref, write.fields)
    else if (write.kind === 'replaceEntries') {
      partlyHeld.add(write.path)
      const mergeFields = Object.keys(write.entries).map((name) => new library.FieldPath(write.field, name))
      batch.set(ref, { [write.field]: write.entries }, { mergeFields })
    } else {
      partlyHeld.add(write.path)
      // By path objects: a field's name may hold a dot.
      const mergeFields = Object.keys(write.fields).map((name) => new library.FieldPath(name))
      batch.set(ref, write.fields, { mergeFields })
    }
  }
  await batch.commit()
}

/** Waits for a connection. */
function readStored(path: string): Promise<CloudFields | undefined> {
  return new Promise((resolve, reject) => {
    const next = (snapshot: library.DocumentSnapshot) => {
      if (snapshot.metadata.fromCache) return
      stop()
      resolve(snapshot.data())
    }
    const stop = library.onSnapshot(library.doc(store, path), { includeMetadataChanges: true }, next, reject)
  })
}

const { laneOf, ready } = createUserLanes({ send, readStored }, CONFIRMATION_PATIENCE)
export { ready }

async function sendInTurn(user: Owner, writes: Write[]): Promise<void> {
  const lane = laneOf(user)
  await lane.opened
  await lane.add(writes)
}

export async function write(writes: Write[], onKept?: OnKept): Promise<void> {
  const user = await getCurrentUser()
  if (!user) return send(writes)
  const sent = sendInTurn(user, writes)
  const patience = keptWrites.keep(user, writes, sent).then(() => {
    onKept?.(sent)
    return pause(CONFIRMATION_PATIENCE)
  })
  // Where it could not be kept, only the store's own word counts.
  await Promise.race([sent, patience.catch(() => sent)])
}

/** Deletes at once or fails: what is left undone never goes out later. */
export async function deleteNow(paths: readonly string[]): Promise<void> {
  const deleteAll = async (transaction: library.Transaction) => {
    for (const path of paths) transaction.delete(library.doc(store, path))
  }
  await inTime(library.runTransaction(store, deleteAll, { maxAttempts: 1 }), DELETION_PATIENCE)
}

/** Rejects when the store doesn't answer soon. */
async function everythingSent(): Promise<void> {
  const lane = await ready()
  const sent = Promise.resolve(lane?.settled()).then(() => library.waitForPendingWrites(store))
  await inTime(sent, CONFIRMATION_PATIENCE)
}

function toDocument(snapshot: library.DocumentSnapshot): DocumentSnapshot {
  return {
    id: snapshot.id,
    ref: documentAt(snapshot.ref.path),
    exists: snapshot.exists(),
    data: <T extends object = CloudFields>() => snapshot.data() as T | undefined,
  }
}

const toQueryDocument = (snapshot: library.QueryDocumentSnapshot) => toDocument(snapshot) as QueryDocument

function toQuerySnapshot(snapshot: library.QuerySnapshot): QuerySnapshot {
  return {
    // Thousands may be held, and a listener often wants only what changed.
    get docs() {
      return snapshot.docs.map(toQueryDocument)
    },
    size: snapshot.size,
    empty: snapshot.empty,
    forEach: (each) => snapshot.forEach((doc) => each(toQueryDocument(doc))),
    docChanges: () => snapshot.docChanges().map(({ type, doc }) => ({ type, doc: toQueryDocument(doc) })),
  }
}

function toLibraryQuery({ path, filters, orders }: QueryPlan): library.Query {
  return library.query(
    library.collection(store, path),
    ...filters.map(({ field, comparison, value }) => library.where(field, comparison, value)),
    ...orders.map(({ field, direction }) => library.orderBy(field, direction)),
  )
}

export async function readDocument(path: string): Promise<DocumentSnapshot> {
  const lane = await ready()
  const ref = library.doc(store, path)
  // While a write is on its way, the library may answer with the written fields alone.
  const held = await library.getDocFromCache(ref).catch(() => undefined)
  let found = held?.metadata.hasPendingWrites ? held : await library.getDoc(ref)
  const isWhole = ({ metadata }: library.DocumentSnapshot) =>
    !metadata.hasPendingWrites && !(metadata.fromCache && partlyHeld.has(path)) && !lane?.holds(path)
  while (!isWhole(found)) {
    await everythingSent()
    found = await library.getDocFromServer(ref)
  }
  return toDocument(found)
}

export async function readQuery(plan: QueryPlan, options?: ReadOptions): Promise<QuerySnapshot> {
  if (options?.from !== 'server') {
    await ready()
    return toQuerySnapshot(await library.getDocs(toLibraryQuery(plan)))
  }
  await everythingSent()
  return toQuerySnapshot(await library.getDocsFromServer(toLibraryQuery(plan)))
}

// A listener ends when its user signs out; that is no news to anybody who gave no handler.
const ignore = () => {}

export function listenToDocument(
  path: string,
  next: (snapshot: DocumentSnapshot) => void,
  failed: (error: Error) => void = ignore,
): () => void {
  return library.onSnapshot(library.doc(store, path), (snapshot) => next(toDocument(snapshot)), failed)
}

export function listenToQuery(
  plan: QueryPlan,
  next: (snapshot: QuerySnapshot) => void,
  failed: (error: Error) => void = ignore,
): () => void {
  return library.onSnapshot(toLibraryQuery(plan), (snapshot) => next(toQuerySnapshot(snapshot)), failed)
}

export function listenInFull(
  plan: QueryPlan,
  next: (snapshot: QuerySnapshot) => void,
  failed: (error: Error) => void = ignore,
): () => void {
  const query = toLibraryQuery(plan)
  let isWaiting = true
  const start = () => {
    if (!isWaiting) return
    isWaiting = false
    const stopWaiting = stop
    // Before the other one ends: without any listener a phone forgets the documents.
    stop = listenToQuery(plan, next, failed)
    stopWaiting()
  }
  const wait = ({ metadata, empty }: library.QuerySnapshot) => {
    if (!metadata.fromCache) start()
    // This waits for the same answer, and gives up where there is no connection.
    else if (!empty) library.getDocs(query).then(start, ignore)
  }
  // When the answer says that the device holds everything, no document changes.
  let stop = library.onSnapshot(query, { includeMetadataChanges: true }, wait, failed)
  return () => {
    isWaiting = false
    stop()
  }
}
