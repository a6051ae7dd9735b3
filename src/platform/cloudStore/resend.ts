import type { LeftWrites } from './outbox'
import type { CloudFields } from './types'
import type { Write } from './write'

/**
 * Whether the stored document is newer than a write that an earlier run left: another phone may have changed it since.
 * Only documents that carry the time of their last change can tell. A deletion always goes.
 */
export function isOutdated(write: Write, stored: CloudFields | undefined): boolean {
  if (!isDated(write) || !stored) return false
  return stored.isDeleted === true || (stored.lastUpdated as number) >= write.fields.lastUpdated
}

type Dated = Write & { fields: { lastUpdated: number } }

function isDated(write: Write): write is Dated {
  if (!('fields' in write)) return false
  const { lastUpdated, isDeleted } = write.fields as CloudFields
  return typeof lastUpdated === 'number' && isDeleted !== true
}

export interface Store {
  send(writes: Write[]): Promise<void>
  /** The document as the server has it; waits for a connection. */
  readStored(path: string): Promise<CloudFields | undefined>
  isUserHere(): Promise<boolean>
}

export interface Resent {
  /** Documents whose writes wait for a look at the server. */
  waiting: ReadonlySet<string>
  /** When they are on their way as well. */
  done: Promise<void>
}

/** Hands over what earlier runs left of the user's writes; for each document in their order. */
export async function resend(left: readonly LeftWrites[], store: Store): Promise<Resent> {
  const waiting = new Set<string>()
  const later: LeftWrites[] = []
  if (!(await store.isUserHere())) {
    left.forEach((entry) => entry.putBack())
    return { waiting, done: Promise.resolve() }
  }
  for (const entry of left) {
    if (entry.writes.some((write) => isDated(write) || waiting.has(write.path))) {
      entry.writes.forEach(({ path }) => waiting.add(path))
      later.push(entry)
    } else entry.handedOver(store.send(entry.writes))
  }

  async function sendLater(): Promise<void> {
    if (later.length === 0) return
    const paths = [...waiting]
    // A look is refused while somebody else is here. Where it is refused again, the write will be as well.
    const look = (path: string) => store.readStored(path).catch(() => store.readStored(path))
    const documents = await Promise.all(paths.map((path) => look(path).catch(() => undefined)))
    const stored = new Map(paths.map((path, index) => [path, documents[index]]))
    const isUserHere = await store.isUserHere()
    waiting.clear()
    for (const entry of later) {
      if (!isUserHere) entry.putBack()
      else entry.handedOver(store.send(entry.writes.filter((write) => !isOutdated(write, stored.get(write.path)))))
    }
  }
  return { waiting, done: sendLater() }
}
