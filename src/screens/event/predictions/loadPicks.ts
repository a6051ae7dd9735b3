/*
 * Requests the picks of one event and returns the rows of the first entry in the answer, or an
 * empty array when there is none.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { getPicks } from '@/services/eventData'
import { getRankIdty, toHomeFirst } from '@/state/picksQuery'

type PicksQuery = { event: EventRecord; marketTypes: string[]; timezone: string }

export async function loadPicks({ event, marketTypes, timezone }: PicksQuery, cancelToken: CancelToken) {
  const { eid, lid, seid } = event
  // The participants go in the order that toHomeFirst gives, and flatMap drops a side without an
  // id, since an empty array adds nothing.
  const { picksPage } = await getPicks(
    {
      lid: lid ?? undefined,
      seid: seid ?? undefined,
      mtid: marketTypes,
      rankIdty: getRankIdty(event, Date.now(), timezone),
      events: [{ eid, partids: toHomeFirst(event).flatMap(({ partid }) => partid ?? []) }],
    },
    1,
    cancelToken,
  )
  return picksPage[0]?.stats ?? []
}
