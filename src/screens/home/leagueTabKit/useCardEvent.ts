import type { EventRecord } from 'corvane-data-formatter/wire'
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'

const EVENT_FIELDS = ['eid', 'dt', 'eventGroup', 'ven', 'cit', 'sta', 'st', 'rft', 'fo'] as const
const SIDE_FIELDS = ['partid', 'ih', 'tr', 'source', 'sppil', 'startingPitcher'] as const

const hasSame = <Row extends object>(fields: readonly (keyof Row)[], held?: Row, next?: Row): boolean =>
  held === next || fields.every((field) => held?.[field] === next?.[field])

/** A side's record also holds its prices, so that each price makes a new one. */
export function isSameCard(held: EventRecord | undefined, next: EventRecord | undefined): boolean {
  if (!held || !next || held === next) return held === next
  const [sides, nextSides] = [held.participants ?? [], next.participants ?? []]
  return (
    hasSame(EVENT_FIELDS, held, next) &&
    sides.length === nextSides.length &&
    sides.every((side, place) => hasSame(SIDE_FIELDS, side, nextSides[place]))
  )
}

/** The game of a card that shows neither prices nor the score, and doesn't draw anew for them. */
export const useCardEvent = (read: (state: RootState) => EventRecord | undefined): EventRecord | undefined =>
  useShownSelector(read, isSameCard)
