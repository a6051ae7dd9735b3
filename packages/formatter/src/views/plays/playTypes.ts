import type { EventRecord, Maybe, StatisticRow } from '../../wire'

export interface PlayScore {
  title: string
  score: string | number
}

export interface PlaysArguments {
  event: EventRecord
  rawStatistics?: Maybe<readonly StatisticRow[]>
  /** Basketball, where most plays score, ignores it. */
  onlyScoring?: boolean
  /** Baseball only. */
  withoutGrouping?: boolean
}
