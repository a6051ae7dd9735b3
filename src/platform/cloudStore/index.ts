import { client } from './references'
import type { DocumentRef, WriteBatch } from './types'
import type { Write } from './write'

export { collection } from './references'
export * from './types'

/** The most writes that the store takes in one batch. */
const BATCH_LIMIT = 500

export function writeBatch(): WriteBatch {
  const writes: Write[] = []
  const adding = (write: Write): WriteBatch => {
    writes.push(write)
    return batch
  }
  const batch: WriteBatch = {
    set: (ref, fields) => adding({ kind: 'set', path: ref.path, fields }),
    update: (ref, fields) => adding({ kind: 'update', path: ref.path, fields }),
    delete: (ref) => adding({ kind: 'delete', path: ref.path }),
    commit: async (onKept) => (await client()).write(writes, onKept),
  }
  return batch
}

/**
 * Any number of documents, in batches that follow one another; resolves when the store has confirmed them all. Without
 * a connection it rejects, and nothing is left to go out later.
 */
export async function deleteDocuments(refs: readonly DocumentRef[]): Promise<void> {
  const { deleteNow } = await client()
  for (let start = 0; start < refs.length; start += BATCH_LIMIT) {
    await deleteNow(refs.slice(start, start + BATCH_LIMIT).map(({ path }) => path))
  }
}
