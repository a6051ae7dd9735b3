import orderBy from 'lodash/orderBy'
import { uniqueByFields } from '../core/collections'
import type { Maybe, StatisticRow } from '../wire'

/** Without a list the answer is that absent value itself. */
export const getParticipantScore = <Score extends { partid?: Maybe<number> }>(
  scores: Maybe<readonly Score[]>,
  partid: Maybe<number>,
): Maybe<Score> => (scores ? scores.find((score) => score.partid === partid) : (scores as null | undefined))

const STATISTIC_KEY_FIELDS = ['grp', 'stat', 'idty', 'entrid']

/** Puts the newest update of each statistic before the held rows that no update names. */
export const updateStatistics = (
  updates: Maybe<readonly StatisticRow[]>,
  statistics: Maybe<readonly StatisticRow[]>,
): StatisticRow[] => {
  const newestFirst = orderBy(updates, ({ sequence }) => sequence ?? -Infinity, 'desc')
  return uniqueByFields([...newestFirst, ...(statistics ?? [])], STATISTIC_KEY_FIELDS)
}
