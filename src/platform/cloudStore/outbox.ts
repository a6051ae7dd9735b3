import type { KeyValueStore } from '@/platform/keyValueStore'
import type { Write } from './write'

/**
 * Keeps writes on the phone until the cloud store has confirmed them: there the vendor's library holds unsent ones in
 * memory only, and the app may be closed before a connection is back.
 */
export interface Outbox {
  /** Hands over what earlier runs of the app left of this user's writes, in their order; once in a run. */
  resume(uid: string, send: (writes: Write[]) => Promise<void>): Promise<void>
  /** Resolves when the writes are safe here. They go when `sent` settles: a refused write would be refused again. */
  keep(uid: string, writes: Write[], sent: Promise<void>): Promise<void>
  /** For a user whose account is deleted. */
  forget(uid: string): Promise<void>
}

const PREFIX = 'cloudOutbox'

export function createOutbox(store: KeyValueStore): Outbox {
  const resumed = new Map<string, Promise<void>>()
  let lastPosition = 0

  /** Rises from run to run as well, also when the phone's clock is set back. */
  const nextPosition = () => (lastPosition = Math.max(Date.now(), lastPosition + 1))
  const positionOf = (key: string) => Number(key.slice(key.lastIndexOf('/') + 1))

  const keysOf = async (uid: string) => {
    const keys = await store.getAllKeys()
    return keys.filter((key) => key.startsWith(`${PREFIX}/${uid}/`)).sort((a, b) => positionOf(a) - positionOf(b))
  }

  const removeWhenSettled = (key: string, sent: Promise<void>) => {
    const remove = () => store.removeItem(key).catch(() => {})
    sent.then(remove, remove)
  }

  async function sendKept(uid: string, send: (writes: Write[]) => Promise<void>) {
    const keys = await keysOf(uid)
    for (const key of keys) {
      lastPosition = Math.max(lastPosition, positionOf(key))
      const text = await store.getItem(key)
      if (text) removeWhenSettled(key, send(JSON.parse(text) as Write[]))
    }
  }

  return {
    resume(uid, send) {
      let resuming = resumed.get(uid)
      if (!resuming) {
        // Unreadable storage must not keep the user from the data in the cloud.
        resuming = sendKept(uid, send).catch((error: unknown) => console.warn('Kept writes were not read', error))
        resumed.set(uid, resuming)
      }
      return resuming
    },

    async keep(uid, writes, sent) {
      const key = `${PREFIX}/${uid}/${nextPosition()}`
      const kept = store.setItem(key, JSON.stringify(writes))
      const keptAndSent = kept.then(
        () => sent,
        () => sent,
      )
      removeWhenSettled(key, keptAndSent)
      await kept
    },

    async forget(uid) {
      await Promise.all((await keysOf(uid)).map((key) => store.removeItem(key)))
    },
  }
}
