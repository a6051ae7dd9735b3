import type { Score, Side } from '../season/course'
import type { Player } from '../season/players'

/** One play of basketball or hockey. */
export interface TimedPlay {
  period: number
  /** Place in the period. */
  at: number
  /** The code by which the service names its kind. */
  type: string
  text: string
  /** Nobody's, where a period ends or the clock is stopped. */
  side?: Side
  player?: Player
  score?: Score
  /** Of a hockey goal, where one side had fewer skaters. */
  strength?: 'powerplay' | 'shorthanded'
  /** What else the service tells of it. */
  more?: readonly [stat: string, val: string | number][]
}

export const nameOf = ({ fn, lnam }: Player): string => `${fn} ${lnam}`

export const byTime = (a: TimedPlay, b: TimedPlay): number => a.period - b.period || a.at - b.at
