import { getInjuryDetail, type InjuryDetail } from 'corvane-data-formatter'
import type { CancelToken } from '@/platform/http'
import { getInjuriesDetail } from '@/services/eventData'
import { sendQueryFailure } from '@/services/queryFailure'

type NewsQuery = { pids: number[]; seid?: number; timezone: string }

/** The news of injured players; none when they can't be had. */
export async function getDetails({ timezone, ...query }: NewsQuery, cancelToken: CancelToken): Promise<InjuryDetail[]> {
  try {
    const news = await getInjuriesDetail(query, cancelToken)
    return news.map((item) => getInjuryDetail(timezone, item))
  } catch (error) {
    sendQueryFailure(query, error, 'getInjuriesDetail', 'SDK Injuries Detail')
    return []
  }
}
