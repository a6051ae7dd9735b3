import { getCurrentUser, onAuthStateChanged } from '@/platform/auth'
import { keptWrites } from './keptWrites'
import { createLane, type Lane, type Store } from './lane'
import type { Owner } from './outbox'

interface UserLane extends Lane {
  /** When what an earlier run left of the user's writes has taken its place. */
  opened: Promise<void>
}

const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time))

async function takeLeftWrites(user: Owner, lane: Lane): Promise<void> {
  try {
    const left = await keptWrites.takeLeft(user)
    left.forEach((entry) => entry.handedOver(lane.add(entry.writes, true)))
  } catch (error) {
    // Unreadable storage must not keep the user from the data in the cloud.
    console.warn('Kept writes were not read', error)
  }
}

/** A lane for each user of this run. `patience`: how long `ready` waits for a user whom the library doesn't know yet. */
export function createUserLanes(store: Store, patience: number) {
  const lanes = new Map<string, UserLane>()

  /** Who the library takes for the user: it is told just before us, and a while after the sign-in has named the user. */
  let present: string | undefined
  let tellArrival = () => {}
  let arrival = new Promise<void>((resolve) => (tellArrival = resolve))

  onAuthStateChanged((user) => {
    if (present) lanes.get(present)?.userLeft()
    present = user?.uid
    if (present) lanes.get(present)?.userCame()
    tellArrival()
    arrival = new Promise((resolve) => (tellArrival = resolve))
  })

  function laneOf(user: Owner): UserLane {
    const known = lanes.get(user.uid)
    if (known) return known
    const lane = createLane(store)
    const opened = { ...lane, opened: takeLeftWrites(user, lane) }
    lanes.set(user.uid, opened)
    if (present === user.uid) lane.userCame()
    return opened
  }

  /** The present user's lane, when what an earlier run left is on its way, or held for a look at the server. */
  async function ready(): Promise<Lane | undefined> {
    const user = await getCurrentUser()
    if (!user) return undefined
    const lane = laneOf(user)
    await lane.opened
    const isStillHere = async () => (await getCurrentUser())?.uid === user.uid
    if (present !== user.uid && (await isStillHere())) await Promise.race([arrival, pause(patience)])
    return lane
  }

  return { laneOf, ready }
}
