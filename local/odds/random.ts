// Everything in the sample season is drawn from numbers that depend only on the seed and on what they are for, so a
// game looks the same whenever and in whatever order it is asked for.

export type RandomKey = number | string

function mix(hash: number, value: number): number {
  let mixed = Math.imul(hash ^ value, 0x9e3779b1)
  mixed ^= mixed >>> 15
  mixed = Math.imul(mixed, 0x85ebca77)
  return (mixed ^ (mixed >>> 13)) >>> 0
}

export function hashOf(keys: readonly RandomKey[]): number {
  let hash = 0x2545f491
  for (const key of keys) {
    if (typeof key === 'number') hash = mix(mix(hash, key | 0), (key / 4294967296) | 0)
    else for (let index = 0; index < key.length; index++) hash = mix(hash, key.charCodeAt(index))
    hash = mix(hash, 7)
  }
  return hash
}

export class Random {
  private state: number

  constructor(...keys: RandomKey[]) {
    this.state = hashOf(keys)
  }

  /** From 0 up to, but not including, 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0
    let value = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state)
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296
  }

  /** A whole number, both ends included. */
  int(from: number, to: number): number {
    return from + Math.floor(this.next() * (to - from + 1))
  }

  between(from: number, to: number): number {
    return from + this.next() * (to - from)
  }

  chance(probability: number): boolean {
    return this.next() < probability
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.next() * list.length)]
  }

  /** Roughly a bell curve. */
  normal(mean: number, deviation: number): number {
    return mean + (this.next() + this.next() + this.next() + this.next() - 2) * 1.73 * deviation
  }

  poisson(mean: number): number {
    const limit = Math.exp(-mean)
    let count = 0
    for (let product = this.next(); product > limit; product *= this.next()) count++
    return count
  }

  shuffled<T>(list: readonly T[]): T[] {
    const result = [...list]
    for (let index = result.length - 1; index > 0; index--) {
      const other = Math.floor(this.next() * (index + 1))
      ;[result[index], result[other]] = [result[other], result[index]]
    }
    return result
  }
}
