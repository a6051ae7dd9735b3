// For tests: what reaches a phone of the rows that the live service sends.
import type { LiveUpdateBatch, UpdateName } from '@/services/live/subscriptionTypes'

/** Set LIVE_SEED to the number in a failed test's name to see the same run again. */
export const SEED = Number(process.env.LIVE_SEED ?? Date.now() % 1_000_000)

export function makeRandom(seed: number) {
  let state = seed + 1
  const next = () => {
    state = (state * 48_271) % 2_147_483_647
    return state / 2_147_483_647
  }
  next()
  return {
    below: (limit: number) => Math.floor(next() * limit),
    chance: (share: number) => next() < share,
    pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)],
  }
}
export type Random = ReturnType<typeof makeRandom>

export type Row = { sequence: number } & Record<string, unknown>
export type Message = [name: UpdateName, row: Row]

/** Pushed rows come in batches of any length; what a reconnection answers is one. */
export function toBatches(random: Random, messages: readonly Message[], isAnswer: boolean): LiveUpdateBatch[] {
  const batches: Record<string, Row[]>[] = [{}]
  for (const [name, row] of messages) {
    if (!isAnswer && random.chance(0.2)) batches.push({})
    ;(batches.at(-1)![name] ??= []).push(row)
  }
  return batches as LiveUpdateBatch[]
}

/** Loses, repeats and swaps messages, then answers a reconnection with the newest row of everything. */
export function disturb(random: Random, stream: readonly Message[], toKey: (message: Message) => string): Message[][] {
  const received = stream.flatMap((message) =>
    random.chance(0.2) ? [] : random.chance(0.2) ? [message, message] : [message],
  )
  for (let i = 1; i < received.length; i++)
    if (random.chance(0.3)) [received[i - 1], received[i]] = [received[i], received[i - 1]]
  const newest = new Map(stream.map((message) => [toKey(message), message]))
  return [received, [...newest.values()]]
}
