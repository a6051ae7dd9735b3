import { sentry } from '@/platform/crashReporter'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { isWrite, type Write } from './write'

export interface Owner {
  uid: string
  isAnonymous: boolean
}

/** Writes that an earlier run of the app left. */
interface LeftWrites {
  writes: Write[]
  /** They go when `sent` settles: a refused write would be refused again. */
  handedOver(sent: Promise<unknown>): void
}

/**
 * Keeps writes on the phone until the cloud store has confirmed them: there the vendor's library holds unsent ones in
 * memory only, and the app may be closed before a connection is back.
 */
export interface Outbox {
  /** What earlier runs left of this user's writes, in their order; each is given out once in a run. */
  takeLeft(owner: Owner): Promise<LeftWrites[]>
  /** Resolves when the writes are safe here. They go when `sent` settles. */
  keep(owner: Owner, writes: Write[], sent: Promise<void>): Promise<void>
  /** For a user whose account is deleted. */
  forget(uid: string): Promise<void>
}

const PREFIX = 'cloudOutbox/'
const ANONYMOUS = 'anonymous:'

const folderOf = ({ uid, isAnonymous }: Owner) => `${PREFIX}${isAnonymous ? ANONYMOUS : ''}${uid}/`
const positionOf = (key: string) => Number(key.slice(key.lastIndexOf('/') + 1)) || 0

const FIRST_PAUSE = 1000
const LAST_PAUSE = 600_000

/** Nothing when the text holds anything else. */
function readWrites(text: string): Write[] | undefined {
  try {
    const writes: unknown = JSON.parse(text)
    return Array.isArray(writes) && writes.every(isWrite) ? writes : undefined
  } catch {
    return undefined
  }
}

// Without the cause: its message may quote what the user has stored.
const report = (message: string) => void sentry.captureException(new Error(message))

export function createOutbox(store: KeyValueStore): Outbox {
  /** Keys whose writes this run has in hand. */
  const taken = new Set<string>()
  let lastPosition = 0

  async function listKeys(): Promise<string[]> {
    const keys = (await store.getAllKeys()).filter((key) => key.startsWith(PREFIX))
    // Positions rise from run to run as well, also when the phone's clock is set back.
    for (const key of keys) lastPosition = Math.max(lastPosition, positionOf(key))
    return keys
  }

  let opening: Promise<unknown> | undefined
  const opened = () => (opening ??= listKeys().catch(() => {}))

  /** What stays would be sent again by the next run, so a removal that fails is tried again. */
  async function remove(key: string): Promise<void> {
    for (let pause = FIRST_PAUSE; pause < LAST_PAUSE; pause *= 2) {
      try {
        return await store.removeItem(key)
      } catch {
        await new Promise((resolve) => setTimeout(resolve, pause))
      }
    }
  }

  function removeWhenSettled(key: string, sent: Promise<unknown>): void {
    const removeIt = () => void remove(key)
    sent.then(removeIt, removeIt)
  }

  async function take(key: string): Promise<LeftWrites[]> {
    const text = await store.getItem(key).catch(() => report('A kept write could not be read'))
    if (!text) return []
    const writes = readWrites(text)
    if (!writes) {
      report('A kept write was damaged')
      void remove(key)
      return []
    }
    return [{ writes, handedOver: (sent) => removeWhenSettled(key, sent) }]
  }

  return {
    async takeLeft(owner) {
      const keys = await listKeys()
      const folder = folderOf(owner)
      const left = keys.filter((key) => key.startsWith(folder) && !taken.has(key))
      left.sort((a, b) => positionOf(a) - positionOf(b))
      left.forEach((key) => taken.add(key))
      // Nobody can be an anonymous user again who was here before.
      keys
        .filter((key) => key.startsWith(PREFIX + ANONYMOUS) && !key.startsWith(folder))
        .forEach((key) => void remove(key))
      return (await Promise.all(left.map(take))).flat()
    },

    async keep(owner, writes, sent) {
      await opened()
      const key = `${folderOf(owner)}${(lastPosition = Math.max(Date.now(), lastPosition + 1))}`
      taken.add(key)
      const kept = store.setItem(key, JSON.stringify(writes))
      removeWhenSettled(
        key,
        kept.then(
          () => sent,
          () => sent,
        ),
      )
      await kept
    },

    async forget(uid) {
      const keys = (await listKeys()).filter((key) => key.startsWith(folderOf({ uid, isAnonymous: false })))
      await Promise.all(keys.map(remove))
    },
  }
}
