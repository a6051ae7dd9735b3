export type CloudFields = Record<string, unknown>

export interface DocumentSnapshot {
  readonly id: string
  readonly ref: DocumentRef
  readonly exists: boolean
  /** Absent when the document does not exist. */
  data<T extends object = CloudFields>(): T | undefined
}

export interface QueryDocument extends DocumentSnapshot {
  data<T extends object = CloudFields>(): T
}

interface DocumentChange {
  type: 'added' | 'modified' | 'removed'
  doc: QueryDocument
}

export interface QuerySnapshot {
  readonly docs: QueryDocument[]
  readonly size: number
  readonly empty: boolean
  forEach(each: (doc: QueryDocument) => void): void
  /** Against the listener's previous snapshot; every document is "added" in the first. */
  docChanges(): DocumentChange[]
}

export type Comparison = '==' | '>' | '<' | '>=' | '<='

export interface ReadOptions {
  /**
   * Without a connection a query answers from what this device holds, be it nothing. Where an empty answer would do
   * harm, take "server": the read then fails instead.
   */
  from?: 'server'
}

export interface Query {
  where(field: string, comparison: Comparison, value: string | number | boolean): Query
  orderBy(field: string, direction?: 'asc' | 'desc'): Query
  get(options?: ReadOptions): Promise<QuerySnapshot>
  /** Gives the function that stops it. */
  onSnapshot(next: (snapshot: QuerySnapshot) => void, failed?: (error: Error) => void): () => void
  /**
   * As `onSnapshot`, which begins with whatever this device holds; here the first snapshot is the store's full answer.
   * Without a connection what this device holds takes its place, unless that is nothing.
   */
  onFullSnapshot: Query['onSnapshot']
}

export interface CollectionRef extends Query {
  readonly path: string
  doc(id: string): DocumentRef
}

/**
 * Told as soon as a write is safe on this device, which is long before its promise resolves when there is no connection.
 * `confirmed` is the store's own word, which may come much later, and rejects when the store refuses.
 */
export type OnKept = (confirmed: Promise<void>) => void

/**
 * Writes show in reads and listeners at once. Their promise rejects when the store refuses, and resolves when it has
 * confirmed; without a connection it resolves after a few seconds, when the write is safe on this device and goes out
 * later.
 *
 * Where a document holds the time of its last change as `lastUpdated`, a write that goes out in a later run of the app
 * gives way to a newer one, and to the mark `isDeleted`; of a batch all such writes do.
 */
export interface DocumentRef {
  readonly id: string
  readonly path: string
  collection(name: string): CollectionRef
  get(): Promise<DocumentSnapshot>
  onSnapshot(next: (snapshot: DocumentSnapshot) => void, failed?: (error: Error) => void): () => void
  /** Makes the document hold exactly these fields. */
  set(fields: object): Promise<void>
  /** Creates a missing document; otherwise replaces these top-level fields, each as one value, and keeps the others. */
  replaceFields(fields: object, onKept?: OnKept): Promise<void>
  /** As `replaceFields`, for the entries of one field that holds a record. */
  replaceEntries(field: string, entries: object, onKept?: OnKept): Promise<void>
  /** As `replaceFields`, but fails when the document is missing. */
  update(fields: object): Promise<void>
  delete(): Promise<void>
}

/** All of its writes apply, or none. At most 500. */
export interface WriteBatch {
  set(ref: DocumentRef, fields: object): WriteBatch
  update(ref: DocumentRef, fields: object): WriteBatch
  delete(ref: DocumentRef): WriteBatch
  commit(onKept?: OnKept): Promise<void>
}
