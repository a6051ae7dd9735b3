import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'

const LISTS = ['participants', 'scores', 'statisticsByGroups', 'eventStatisticsByGroup', 'marketTypes'] as const

function dropGaps(event: EventRecord): EventRecord {
  const gapped = LISTS.filter((name) => (event[name] as Maybe<unknown[]>)?.includes(null))
  if (!gapped.length) return event
  return { ...event, ...Object.fromEntries(gapped.map((name) => [name, (event[name] as unknown[]).filter(Boolean)])) }
}

/** The service puts null in place of a list's entry that it couldn't read; one such gap must not cost all events. */
export const readEvents = (events: Maybe<readonly Maybe<EventRecord>[]>): EventRecord[] =>
  (events ?? []).flatMap((event) => (event ? [dropGaps(event)] : []))
