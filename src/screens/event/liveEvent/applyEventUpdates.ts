/*
 * Carries live rows into the one event on screen: it wraps the record in a map under its `eid`,
 * runs the shared updaters over that map in turn, and rebuilds the formatted row from the result.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { EventGridRow } from '@/rules'
import type { LiveUpdateBatch, UpdateName } from '@/services/live/subscriptionTypes'
import { liveUpdaters, type EventsMap } from '@/state/live/liveUpdaters'
import { toEventRow, type RowSettings } from './toEventRow'

type HeldEvent = { rawEvent: EventRecord | null; formattedEvent: EventGridRow | null }

const APPLIED: readonly UpdateName[] = ['events', 'scores', 'statisticsV2']

/** Folds a batch of live rows into the held event. What changes nothing gives back what was held. */
export function applyEventUpdates<Held extends HeldEvent>(
  held: Held,
  batch: LiveUpdateBatch,
  settings: RowSettings,
): Held {
  const { rawEvent, formattedEvent } = held
  // Rows that come before the first load are dropped, as there is no record to fold them into.
  if (!rawEvent) return held
  const { eid } = rawEvent
  let events: EventsMap = { [eid]: rawEvent }
  for (const name of APPLIED)
    events = liveUpdaters[name](events, (batch[name] ?? []) as Parameters<typeof liveUpdaters.events>[1])
  const updated = events[eid]
  // The test is by identity, so a batch that leaves the record alone keeps the state object and
  // React has nothing to draw.
  if (updated === rawEvent) return held
  return { ...held, rawEvent: updated, formattedEvent: toEventRow(updated, settings, formattedEvent) }
}
