/*
 * Loads one event over the network and turns it into what the screen holds: the raw record, its
 * formatted row and the sequence numbers from which live rows go on. `requestEvent` makes a single
 * try and throws when the answer is of no use; `requestEventWithRetries` wraps it and decides
 * whether that error leads to another try.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { isCancel, type CancelToken } from '@/platform/http'
import { getScoreboardStatsGroup, MONEY_MTID_FOR_WLP, type EventGridRow } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { formatMaxSequencesQuery, FROM_FIRST_STATISTIC, type MaxSequences } from '@/services/maxSequences'
import { getEventQuery } from '@/services/queries/events'
import { readEvents, type EventsAnswer } from '@/services/readEvents'
import type { EventRouteParams } from '@/state/routes'
import { toEventRow, type RowSettings } from './toEventRow'

type LoadedEvent = { rawEvent: EventRecord; formattedEvent: EventGridRow; maxSequences: MaxSequences }

const identities = [MONEY_MTID_FOR_WLP]
const MOST_TRIES = 6

export async function requestEvent(
  { eid, spid }: Pick<EventRouteParams, 'eid' | 'spid'>,
  settings: RowSettings,
  cancelToken: CancelToken,
): Promise<LoadedEvent> {
  const schemaStatsGroup = getScoreboardStatsGroup(spid)
  type Answer = { eventsV2: EventsAnswer }
  const { eventsV2 } = await askOdds<Answer>(getEventQuery, { eid, schemaStatsGroup, identities }, cancelToken)
  const [rawEvent] = readEvents(eventsV2?.events)
  // An answer without the event counts as a failure like a broken connection, so it is retried
  // too.
  if (!rawEvent?.participants) throw new Error(`The answer holds no event ${eid}`)
  return {
    rawEvent,
    formattedEvent: toEventRow(rawEvent, settings),
    maxSequences: { ...FROM_FIRST_STATISTIC, ...formatMaxSequencesQuery(eventsV2?.maxSequences) },
  }
}

/** Asks again at once, at first several times. */
export async function requestEventWithRetries(
  event: Parameters<typeof requestEvent>[0],
  settings: RowSettings,
  cancelToken: CancelToken,
  failedBefore: number,
): Promise<LoadedEvent> {
  // The first round has `left` run from 5 down to 0, which makes six tries. After earlier failures
  // it starts at 0, and one try is all.
  for (let left = failedBefore ? 0 : MOST_TRIES - 1; ; left--) {
    try {
      return await requestEvent(event, settings, cancelToken)
    } catch (error) {
      // A cancelled request must not be asked again, since its caller has given it up.
      if (isCancel(error)) throw error
      console.log('🚀 ~ onRequestEvent ~ error:', error)
      if (left <= 0) throw error
    }
  }
}
