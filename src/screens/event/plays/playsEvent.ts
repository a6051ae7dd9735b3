import isEqual from 'lodash/isEqual'
import pick from 'lodash/pick'
import { useState } from 'react'
import type { EventGridRow, ParticipantGridRow } from '@/rules'

const SIDE_FIELDS = ['partid', 'nn', 'image', 'isHome', 'shortName', 'abbreviatedName', 'participant'] as const

/** What plays tell of one side of the game. */
export type PlaySide = Pick<ParticipantGridRow, (typeof SIDE_FIELDS)[number]>

export interface PlaysEvent extends Pick<EventGridRow, 'eid' | 'lid' | 'spid' | 'status'> {
  /** The away side, except where the home side is named first. */
  top: PlaySide
  bottom: PlaySide
}

const toPlaysEvent = ({ eid, lid, spid, status, top, bottom }: EventGridRow): PlaysEvent => ({
  eid,
  lid,
  spid,
  status,
  top: pick(top, SIDE_FIELDS),
  bottom: pick(bottom, SIDE_FIELDS),
})

/** The same object until something in it changes: the game's row is another one with each score. */
export function usePlaysEvent(formattedEvent: EventGridRow): PlaysEvent {
  const event = toPlaysEvent(formattedEvent)
  const [held, setHeld] = useState(event)
  if (isEqual(held, event)) return held
  setHeld(event)
  return event
}
