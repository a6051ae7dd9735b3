import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'

type EventsById = Record<string, EventRecord>

/** When an event comes twice, the later record counts. */
export function keyByLast(events: Maybe<readonly EventRecord[]>): EventsById {
  const byId: EventsById = {}
  for (const event of events ?? []) if (event) byId[event.eid] = event
  return byId
}

/** When an event comes twice, the first record counts. */
export function keyByFirst(events: Maybe<readonly EventRecord[]>): EventsById {
  const byId: EventsById = {}
  for (const event of events ?? []) if (event) byId[event.eid] ??= event
  return byId
}

export const keyLeagues = (
  events: Record<string, EventRecord[]>,
  keyEvents: (events: EventRecord[]) => EventsById,
): Record<string, EventsById> =>
  Object.fromEntries(Object.entries(events).map(([lid, leagueEvents]) => [lid, keyEvents(leagueEvents)]))
