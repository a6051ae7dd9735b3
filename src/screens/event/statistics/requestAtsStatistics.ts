/*
 * Asks for the teams' records of one season and returns them as one flat list. The market ids that
 * getMarketIds takes from a league's market group go into the query as identities, next to the
 * money market that is asked for in any case.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { MONEY_MTID_FOR_WLP } from '@/rules'
import { atsStatistics } from '@/services/queries'
import { readRows } from '@/services/readEvents'
import { askOdds } from '@/services/requests/askOdds'
import type { MarketGroupConfig } from '@/services/routing/types'

/**
 * A market type of this name gives no id: of 'Merged' with mtid 1 and another with mtid 2,
 * getMarketIds returns ['2'].
 */
const MERGED = 'Merged'

/** By these the records of a group of markets are told apart. */
export const getMarketIds = (group: Maybe<Pick<MarketGroupConfig, 'marketTypes'>>): string[] =>
  Object.values(group?.marketTypes ?? {})
    .filter(({ name }) => name !== MERGED)
    .map(({ mtid }) => String(mtid))

type AtsQuery = { eid: number; seid: Maybe<number>; tmid: readonly number[]; marketIds: readonly string[] }

type Team = Maybe<{ statisticsByGroups?: Maybe<Maybe<StatisticRow>[]> }>

/** The teams' records against the bookmakers in one season. */
export async function requestAtsStatistics(
  { eid, seid, tmid, marketIds }: AtsQuery,
  cancelToken?: CancelToken,
): Promise<StatisticRow[]> {
  const variables = {
    eid,
    seid,
    tmid,
    statisticGroup: ['atsStatistic'],
    identities: [...marketIds, MONEY_MTID_FOR_WLP],
  }
  const { teams } = await askOdds<{ teams: Team[] }>(atsStatistics, variables, cancelToken)
  // A team without statistics adds nothing, and the grouping by team ends here.
  return readRows(readRows(teams).flatMap(({ statisticsByGroups }) => statisticsByGroups ?? []))
}
