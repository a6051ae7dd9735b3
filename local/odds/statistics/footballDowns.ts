import type { Random } from '../random'

export type DriveEnd = 'PUNT' | 'TOUCHDOWN' | 'FIELD GOAL' | 'INTERCEPTION' | 'DOWNS' | 'END OF HALF'

type PlayType = 'kick' | 'rush' | 'pass' | 'sack' | 'interception' | 'punt' | 'fieldgoal' | 'extrapoint' | 'conversion'

export interface Down {
  type: PlayType
  down: number
  toFirst: number
  /** Yards from the own goal line before the play. */
  spot: number
  yards: number
}

const GOAL_LINE = 100
/** Nobody but a scoring side comes nearer. */
const NEAREST = 92
/** From here a kicker reaches the goal. */
const KICKING_SPOT = 63
const OWN_GOAL_GUARD = 12

/** The downs of one drive, from the first one to what ends it. */
export function playDowns(random: Random, end: DriveEnd): Down[] {
  const downs: Down[] = []
  let spot = random.int(18, 40)
  let down = 1
  let toFirst = 10

  const add = (type: PlayType, yards = 0): void => {
    downs.push({ type, down, toFirst, spot, yards })
    spot += yards
    toFirst -= yards
    down++
    if (toFirst > 0) return
    down = 1
    toFirst = Math.min(10, GOAL_LINE - spot)
  }
  const run = (yards: number): void => {
    const type = yards && random.chance(yards < 5 ? 0.85 : yards < 10 ? 0.6 : 0.28) ? 'rush' : 'pass'
    add(type, Math.min(yards, (end === 'TOUCHDOWN' ? GOAL_LINE : NEAREST) - spot))
  }
  /** Some throws find nobody. */
  const gain = (most: number): number => (random.chance(0.08) ? 0 : random.int(0, most))
  /** Up to three downs that bring a new first one. */
  const advance = (): void => {
    const tries = random.int(1, 3)
    for (let left = tries; left > 1; left--) run(gain(Math.max(0, toFirst - 1)))
    run(toFirst + random.int(0, 14))
  }
  /** Plays on until the fourth down. */
  const stall = (): void => {
    while (down < 4) {
      if (spot > OWN_GOAL_GUARD && random.chance(0.12)) add('sack', -random.int(2, 9))
      else run(gain(Math.max(0, Math.floor((toFirst - 1) / (5 - down)))))
    }
  }

  if (end === 'TOUCHDOWN') {
    while (spot < GOAL_LINE) advance()
    return downs
  }
  if (end === 'FIELD GOAL') {
    while (spot < KICKING_SPOT) advance()
    stall()
    add('fieldgoal')
    return downs
  }
  for (let left = random.int(end === 'PUNT' ? 0 : 1, 2); left > 0 && spot < KICKING_SPOT; left--) advance()
  if (end === 'INTERCEPTION') add('interception')
  if (end === 'PUNT' || end === 'DOWNS') stall()
  if (end === 'PUNT') add('punt')
  if (end === 'DOWNS') add('pass')
  return downs
}
