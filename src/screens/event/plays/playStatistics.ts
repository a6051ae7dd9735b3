import type { StatisticRow } from 'corvane-data-formatter/wire'

/** The value of a statistic of one play; "" when it is missing or told twice. */
export type ReadStatistic = (name: string) => string

export interface PlayStatistics {
  idty: string
  read: ReadStatistic
  row: (name: string) => StatisticRow | undefined
}

type Renames = Readonly<Record<string, string>>

/** One entry for each identity, in the order in which they first appear. Plays that were withdrawn are left out. */
export function groupByPlay(rows: readonly StatisticRow[], renames: Renames = {}): PlayStatistics[] {
  const plays = new Map<string, Map<string, StatisticRow | undefined>>()
  const withdrawn = new Set<string>()
  for (const row of rows) {
    const { idty } = row
    if (!idty) continue
    const stat = row.stat ?? ''
    if (row.act === false) withdrawn.add(idty)
    let statistics = plays.get(idty)
    if (!statistics) plays.set(idty, (statistics = new Map()))
    const name = Object.hasOwn(renames, stat) ? renames[stat] : stat
    statistics.set(name, statistics.has(name) ? undefined : row)
  }
  for (const idty of withdrawn) plays.delete(idty)
  return [...plays].map(([idty, statistics]) => ({
    idty,
    read: (name) => statistics.get(name)?.val ?? '',
    row: (name) => statistics.get(name),
  }))
}
