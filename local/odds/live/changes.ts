import type { World } from '../world'

export type UpdateName = 'events' | 'scores' | 'statisticsV2' | 'eventRoster'

export interface Sequenced {
  sequence?: number | null
}

type ChangeListener = (update: UpdateName, eid: number, group: string, rows: Sequenced[]) => void

interface Tracked {
  signature: string
  sequence: number
}

/**
 * Gives rows their sequence: that of the server's start until they change, then a new one for each change. Whoever
 * reads an event first after a change finds it, so that answers and pushed rows always agree.
 */
export class Changes {
  private readonly groups = new Map<string, Map<string, Tracked>>()
  private readonly listeners = new Set<ChangeListener>()

  constructor(private readonly world: World) {}

  onChange(listener: ChangeListener): void {
    this.listeners.add(listener)
  }

  track<Row extends Sequenced>(
    update: UpdateName,
    eid: number,
    group: string,
    rows: Row[],
    keyOf: (row: Row) => string,
    signatureOf: (row: Row) => string,
  ): Row[] {
    const key = `${update}-${eid}-${group}`
    const held = this.groups.get(key)
    const tracked = held ?? new Map<string, Tracked>()
    if (!held) this.groups.set(key, tracked)
    const changed: Row[] = []
    for (const row of rows) {
      const rowKey = keyOf(row)
      const signature = signatureOf(row)
      let before = tracked.get(rowKey)
      if (before?.signature !== signature) {
        before = { signature, sequence: held ? this.world.nextSequence() : this.world.firstSequence }
        tracked.set(rowKey, before)
        if (held) changed.push(row)
      }
      row.sequence = before.sequence
    }
    if (changed.length) for (const listener of this.listeners) listener(update, eid, group, changed)
    return rows
  }
}
