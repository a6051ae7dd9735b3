import type { Player } from '../../season/players'

export type Counts = Record<string, number>

/** Counts what each player did. */
export class Tally {
  private readonly byPlayer = new Map<Player, Counts>()

  add(player: Player, stat: string, by = 1): void {
    let counts = this.byPlayer.get(player)
    if (!counts) this.byPlayer.set(player, (counts = {}))
    counts[stat] = (counts[stat] ?? 0) + by
  }

  has = (player: Player): boolean => this.byPlayer.has(player)

  of = (player: Player): Readonly<Counts> => this.byPlayer.get(player) ?? {}
}

export const sumUp = (all: readonly Counts[]): Counts => {
  const sums: Counts = {}
  for (const counts of all) for (const stat in counts) sums[stat] = (sums[stat] ?? 0) + counts[stat]
  return sums
}

export const percentage = (part: number, whole: number): number => (whole ? Math.round((part / whole) * 1000) / 10 : 0)
