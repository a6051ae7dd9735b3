import type { EventRecord } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import type { EventGridRow } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { askProduct } from '@/services/requests/askProduct'
import { bettingResultsEvent, twitterQuery } from '@/services/queries'
import { readEvents, type EventsAnswer } from '@/services/readEvents'
import { buildBettingResultsTable } from '@/state/results/buildBettingResultsTable'
import type { SocialFeed } from '@/state/slices/twitterReducer'
import type { ResultsStatistics } from '@/ui/event/bettingResults/resultRows'
import { toFeedAccounts } from './socialAccounts'

export async function requestRecentResults(eid: number, cancelToken: CancelToken): Promise<ResultsStatistics> {
  const { eventsV2 } = await askOdds<{ eventsV2: EventsAnswer }>(bettingResultsEvent, { eid }, cancelToken)
  if (!eventsV2?.events) throw new Error(`The answer holds no results of event ${eid}`)
  return buildBettingResultsTable(readEvents(eventsV2.events)[0])
}

export async function requestTwitterNews(
  { eid, lid, spid, dt }: EventRecord,
  { participants }: Pick<EventGridRow, 'participants'>,
  cancelToken: CancelToken,
): Promise<SocialFeed> {
  const variables = { eid, eventDate: Number(dt) / 1000, ...toFeedAccounts({ lid, spid, participants }) }
  return (await askProduct<SocialFeed>('getTwitterFeed', twitterQuery, variables, { cancelToken })) ?? {}
}
