/*
 * Builds the formatted row of an event from its ordered participants and the reader's settings,
 * and reuses the parts of an earlier row that are still equal, so that components comparing by
 * reference can skip their work.
 */
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import isEqual from 'lodash/isEqual'
import { EVENT_SCREEN, getEventGridFormat, getOrderedParticipants, type EventGridRow } from '@/rules'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'

export type RowSettings = {
  timezone: string
  oddsFormat: string
  sportsbooks: readonly Sportsbook[]
  marketFormat?: string
}

/** The event's row for its screen. Fields that say the same as those of `held` stay the same objects. */
export function toEventRow(event: EventRecord, settings: RowSettings, held?: Maybe<EventGridRow>): EventGridRow {
  const participants = getOrderedParticipants({ spid: event.spid, participants: event.participants })
  const row = getEventGridFormat({
    ...settings,
    mtid: 0,
    currentScreen: EVENT_SCREEN,
    event: { ...event, participants },
  })
  if (!held) return row
  // The comparison is deep, and the older value wins where both are equal. The row itself is still
  // the new object, and `held` is not written to.
  const same = Object.entries(held).filter(([field, value]) => isEqual(value, row[field as keyof EventGridRow]))
  return Object.assign(row, Object.fromEntries(same))
}
