import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { mergeOldAndNewStats } from '@/rules'
import { dropStaleStatistics } from './dropStaleStatistics'

/** Rows are the same statistic when these agree; on the event screen the participant counts too. */
export const EVENT_STATISTIC_KEYS = ['grp', 'stat', 'idty', 'entrid', 'partid']

/** Folds received rows into held ones, whatever order they arrive in. */
export const mergeEventStatistics = (held: Maybe<StatisticRow[]>, received: readonly StatisticRow[]): StatisticRow[] =>
  mergeOldAndNewStats(held ?? [], dropStaleStatistics(held, received, EVENT_STATISTIC_KEYS), EVENT_STATISTIC_KEYS)
