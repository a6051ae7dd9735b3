import { groupByPath, type Keyed } from '../core/collections'
import type { Maybe, StatisticRow } from '../wire'

export type Season = 'pre' | 'reg' | 'pst'

export interface ComparedParticipant {
  partid: number
  ih?: Maybe<boolean>
  isHome?: boolean
  shortName?: string
  [field: string]: unknown
}

/** What paths and value formatters know of the side that they work for. The league's side has no participant. */
export interface SideContext {
  seasonType?: string
  /** Takes the place of `seasonType` where a formatter reads one season after the other. */
  season?: Season
  partid?: number
  mtid?: Maybe<number>
  isHome?: boolean
  /** Whose figures American football compares: a team's own ("record") or its opponents'. */
  groupType: string
  participant?: ComparedParticipant
  useDefaultMoney?: boolean
}

/** The keys that lead to a statistic, in the order of the table's index. An absent key leads nowhere. */
export type StatisticPath = (side: SideContext) => readonly Maybe<string | number>[]

export type StatisticsMapper = Readonly<Record<string, StatisticPath>>

/** Statistic rows by key after key; of rows that agree on all keys the first counts. */
export type StatisticsIndex = Keyed<unknown>

export type StoredValue = Maybe<string | number>

export const indexStatistics = (rows: Maybe<readonly StatisticRow[]>, keys: readonly string[]): StatisticsIndex =>
  groupByPath(rows, keys, true)

function readStatistic(index: StatisticsIndex, path: ReturnType<StatisticPath>): StoredValue {
  let level: unknown = index
  for (const key of path) {
    if (key == null || level === undefined) return undefined
    level = (level as Keyed<unknown>)[key]
  }
  return (level as StatisticRow | undefined)?.val
}

export function statisticsMapper(
  side: SideContext,
  index: StatisticsIndex,
  mapper: StatisticsMapper = {},
): Record<string, StoredValue> {
  const values: Record<string, StoredValue> = {}
  for (const field of Object.keys(mapper)) values[field] = readStatistic(index, mapper[field](side))
  return values
}
