import * as library from 'firebase/firestore'
import { getCurrentUser } from '@/platform/auth'
import { localBase, usesLocalServices } from '@/platform/config'
import { firebaseApp } from '@/platform/firebase/app'
import { keptWrites } from './keptWrites'
import { documentAt, type QueryPlan } from './references'
import { startStore } from './start'
import type { CloudFields, DocumentSnapshot, QueryDocument, QuerySnapshot, ReadOptions } from './types'
import type { Write } from './write'

const store = startStore(firebaseApp())
if (usesLocalServices) {
  const { hostname, port } = new URL(localBase)
  library.connectFirestoreEmulator(store, hostname, Number(port || 80))
}

/** How long a caller waits for the store's word on a write that is safe on this device. */
const CONFIRMATION_PATIENCE = 5000

function send(writes: Write[]): Promise<void> {
  const batch = library.writeBatch(store)
  for (const write of writes) {
    const ref = library.doc(store, write.path)
    if (write.kind === 'delete') batch.delete(ref)
    else if (write.kind === 'set') batch.set(ref, write.fields)
    else if (write.kind === 'update') batch.update(ref, write.fields)
    else if (write.kind === 'replaceEntries') {
      const mergeFields = Object.keys(write.entries).map((name) => new library.FieldPath(write.field, name))
      batch.set(ref, { [write.field]: write.entries }, { mergeFields })
    } else {
      // By path objects: a field's name may hold a dot.
      const mergeFields = Object.keys(write.fields).map((name) => new library.FieldPath(name))
      batch.set(ref, write.fields, { mergeFields })
    }
  }
  return batch.commit()
}

/** The user's id, once what an earlier run left unsent is on its way: reads and new writes come after it. */
export async function ready(): Promise<string | undefined> {
  const uid = (await getCurrentUser())?.uid
  if (uid) await keptWrites.resume(uid, send)
  return uid
}

export async function writeConfirmed(writes: Write[]): Promise<void> {
  const uid = await ready()
  const sent = send(writes)
  if (uid) keptWrites.keep(uid, writes, sent).catch(() => {})
  await sent
}

export async function write(writes: Write[]): Promise<void> {
  const uid = await ready()
  const sent = send(writes)
  if (!uid) return sent
  const kept = keptWrites.keep(uid, writes, sent)
  const patience = kept.then(() => new Promise<void>((resolve) => setTimeout(resolve, CONFIRMATION_PATIENCE)))
  // Where it could not be kept, only the store's own word counts.
  await Promise.race([sent, patience.catch(() => sent)])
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
  const docs = snapshot.docs.map(toQueryDocument)
  return {
    docs,
    empty: snapshot.empty,
    forEach: (each) => docs.forEach((doc) => each(doc)),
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
  await ready()
  return toDocument(await library.getDoc(library.doc(store, path)))
}

export async function readQuery(plan: QueryPlan, options?: ReadOptions): Promise<QuerySnapshot> {
  await ready()
  const read = options?.from === 'server' ? library.getDocsFromServer : library.getDocs
  return toQuerySnapshot(await read(toLibraryQuery(plan)))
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
