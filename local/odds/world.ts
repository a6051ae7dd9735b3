import { Clock } from './clock'
import { Random, type RandomKey } from './random'

const EPOCH_OF_SEQUENCES = Date.UTC(2020, 0, 1)

/** What every part of the services shares: the seed, the time and the count of changes. */
export class World {
  readonly clock: Clock
  readonly startedAt: number
  /** The sequence of everything that hasn't changed since the start. */
  readonly firstSequence: number
  private lastSequence: number
  /** Where this server is reached, as the last phone that asked knows it. */
  address = ''

  constructor(
    readonly seed: number,
    readonly busySaturday: boolean,
    realNow: () => number,
  ) {
    this.clock = new Clock(realNow)
    this.startedAt = this.clock.now()
    // Made from the time, so that sequences go on growing over a restart and a phone that was away still catches up.
    this.firstSequence = this.startedAt - EPOCH_OF_SEQUENCES
    this.lastSequence = this.firstSequence
  }

  now(): number {
    return this.clock.now()
  }

  picture(kind: 'teams' | 'players' | 'books' | 'areas' | 'posts', name: number | string): string {
    return `${this.address}/images/${kind}/${name}.svg`
  }

  random(...keys: RandomKey[]): Random {
    return new Random(this.seed, ...keys)
  }

  nextSequence(): number {
    return ++this.lastSequence
  }

  get currentSequence(): number {
    return this.lastSequence
  }
}
