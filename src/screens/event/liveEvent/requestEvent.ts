import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { isCancel, type CancelToken } from '@/platform/http'
import { EVENT_SCHEMA_STATS_GROUP, MONEY_MTID_FOR_WLP, type EventGridRow } from '@/rules'
import { askOdds } from '@/services/askOdds'
import { formatMaxSequencesQuery, type MaxSequences, type MaxSequencesResponse } from '@/services/maxSequences'
import { getEventQuery } from '@/services/queries/events'
import { readEvents } from '@/services/readEvents'
import type { EventRouteParams } from '@/state/routes'
import { toEventRow, type RowSettings } from './toEventRow'

export type LoadedEvent = { rawEvent: EventRecord; formattedEvent: EventGridRow; maxSequences: MaxSequences }

type Answer = { eventsV2: Maybe<{ events?: Maybe<Maybe<EventRecord>[]>; maxSequences?: MaxSequencesResponse }> }

const identities = [MONEY_MTID_FOR_WLP]
const MOST_TRIES = 6
// A phone that comes out of a tunnel may wait for ever for an answer to what it asked inside.
const PATIENCE = 15_000

export async function requestEvent(
  { eid, spid }: Pick<EventRouteParams, 'eid' | 'spid'>,
  settings: RowSettings,
  cancelToken: CancelToken,
): Promise<LoadedEvent> {
  const schemaStatsGroup = EVENT_SCHEMA_STATS_GROUP[spid ?? 'default'] ?? EVENT_SCHEMA_STATS_GROUP.default
  const { eventsV2 } = await askOdds<Answer>(
    getEventQuery,
    { eid, schemaStatsGroup, identities },
    cancelToken,
    PATIENCE,
  )
  const [rawEvent] = readEvents(eventsV2?.events)
  if (!rawEvent?.participants) throw new Error(`The answer holds no event ${eid}`)
  return {
    rawEvent,
    formattedEvent: toEventRow(rawEvent, settings),
    maxSequences: formatMaxSequencesQuery(eventsV2?.maxSequences),
  }
}

/** Null when every try failed, or when nobody waits any more. */
export async function requestEventWithRetries(
  ...request: Parameters<typeof requestEvent>
): Promise<LoadedEvent | null> {
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    try {
      return await requestEvent(...request)
    } catch (error) {
      if (isCancel(error)) return null
      console.log('🚀 ~ onRequestEvent ~ error:', error)
    }
  }
  return null
}
