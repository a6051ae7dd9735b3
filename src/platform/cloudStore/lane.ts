import type { CloudFields } from './types'
import type { Write } from './write'

type Dated = Write & { fields: { lastUpdated: number } }

/** Deletions are not: they always go. */
function isDated(write: Write): write is Dated {
  if (!('fields' in write)) return false
  const { lastUpdated, isDeleted } = write.fields as CloudFields
  return typeof lastUpdated === 'number' && isDeleted !== true
}

/** Whether another phone has changed the document since the write was made. Only dated documents can tell. */
function isOutdated(write: Write, stored: CloudFields | undefined): boolean {
  if (!isDated(write) || !stored) return false
  return stored.isDeleted === true || (stored.lastUpdated as number) >= write.fields.lastUpdated
}

export interface Store {
  /** Goes out as the user who is here at the call; settles with the store's word. */
  send(writes: readonly Write[]): Promise<void>
  /** The document as the server has it; waits for a connection. */
  readStored(path: string): Promise<CloudFields | undefined>
}

interface Turn {
  writes: readonly Write[]
  /** It was made in an earlier run, or its user was away since: the documents may have changed. */
  isOld: boolean
  isLooking?: boolean
  stored?: ReadonlyMap<string, CloudFields | undefined>
  sent: Promise<void>
  handOver(sent: Promise<void>): void
}

/** One user's writes on their way to the store: for each document in their order, and only while the user is here. */
export interface Lane {
  /** Settles with the store's word. `isOld` for what an earlier run left. */
  add(writes: readonly Write[], isOld?: boolean): Promise<void>
  /** Whether a write of the document still waits here. */
  holds(path: string): boolean
  /** When the store has answered to all that wait here now. */
  settled(): Promise<unknown>
  userCame(): void
  userLeft(): void
}

export function createLane({ send, readStored }: Store): Lane {
  let turns: Turn[] = []
  let isUserHere = false
  let visit = 0

  async function look(turn: Turn): Promise<void> {
    const startedIn = visit
    turn.isLooking = true
    const paths = turn.writes.filter(isDated).map(({ path }) => path)
    // Where the look is refused, the write will be as well.
    const documents = await Promise.all(paths.map((path) => readStored(path).catch(() => undefined)))
    turn.isLooking = false
    // Otherwise the refusal was meant for somebody else, and it looks again.
    if (startedIn === visit) turn.stored = new Map(paths.map((path, index) => [path, documents[index]]))
    goOn()
  }

  function goOn(): void {
    if (!isUserHere) return
    const held = new Set<string>()
    turns = turns.filter((turn) => {
      const { writes, isOld, isLooking, stored, handOver } = turn
      const needsLook = isOld && !stored && writes.some(isDated)
      if (needsLook && !isLooking) void look(turn)
      if (needsLook || writes.some(({ path }) => held.has(path))) {
        writes.forEach(({ path }) => held.add(path))
        return true
      }
      // The legs of a bet change together: with some left out they would contradict each other.
      const isAnyOutdated = writes.some((write) => isOutdated(write, stored?.get(write.path)))
      handOver(send(isAnyOutdated ? writes.filter((write) => !isDated(write)) : writes))
      return false
    })
  }

  return {
    add(writes, isOld = false) {
      let handOver: Turn['handOver'] = () => {}
      const sent = new Promise<void>((resolve) => (handOver = resolve))
      turns.push({ writes, isOld, sent, handOver })
      goOn()
      return sent
    },
    holds: (path) => turns.some(({ writes }) => writes.some((write) => write.path === path)),
    settled: () => Promise.allSettled(turns.map(({ sent }) => sent)),
    userCame() {
      visit++
      isUserHere = true
      goOn()
    },
    userLeft() {
      visit++
      isUserHere = false
      turns.forEach((turn) => Object.assign(turn, { isOld: true, stored: undefined }))
    },
  }
}
