import type { Changes } from '../live/changes'
import type { GameRows } from '../live/gameRows'
import type { Market } from '../markets/catalogue'
import type { Consensus } from '../markets/consensus'
import type { Sample } from '../sample'
import type { World } from '../world'

interface PinnedPrice {
  eid: number
  mtid: number
  partid: number
  /** Absent: every book's. */
  paid?: number
  ap?: number
  adj?: number
}

/** What every resolver works with. */
export interface Service {
  world: World
  sample: Sample
  changes: Changes
  rows: GameRows
  consensusOf(eid: number, market: Market): Consensus[]
  /** Gives the changed rows. */
  shiftConsensus(eid: number, market: Market): Consensus[]
  pinPrice(price: PinnedPrice): void
}

export const toSet = <T>(list: readonly T[] | null | undefined): Set<T> | undefined =>
  list?.length ? new Set(list) : undefined

/** What the fields of one answer tell each other. */
export interface Noted {
  /** The number of the newest statistic row among those of games. */
  statistics?: number
}

export function noteStatistics<Row extends { sequence?: number | null }>(noted: Noted, rows: Row[]): Row[] {
  noted.statistics ??= 0
  for (const { sequence } of rows) noted.statistics = Math.max(noted.statistics, sequence ?? 0)
  return rows
}

/** Of an answer about a game: until its first statistic there is none to count from. */
export const gameSequences = (service: Service) => ({
  ...maxSequences(service),
  statisticsByGroupsMaxSequence: (_: object, { statistics = service.world.currentSequence }: Noted) => statistics,
})

/** Absent numbers mean that nothing changed yet, so every count is that of the last change anywhere. */
export function maxSequences({ world }: Service) {
  const sequence = world.currentSequence
  return {
    linesMaxSequence: sequence,
    eventsMaxSequence: sequence,
    scoresMaxSequence: sequence,
    consensusMaxSequence: sequence,
    statisticsByGroupsMaxSequence: sequence,
  }
}
