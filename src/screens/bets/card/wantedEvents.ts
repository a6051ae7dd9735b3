import type { CustomBet, CustomBetLeg, GroupedCustomBetItems } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import { isFinal } from '@/rules'
import type { BetCardState } from '@/state/slices/betCardReducer'

type OpenMonths = Readonly<Record<string, boolean>>

function listLegs({ pending = {}, settled = {} }: Partial<GroupedCustomBetItems>, openMonths: OpenMonths) {
  const months = Object.keys(settled).filter((month) => openMonths[month])
  const days = [...Object.values(pending), ...months.flatMap((month) => Object.values(settled[month].bets))]
  return days.flat().flatMap(({ betItems }: CustomBet) => betItems)
}

export interface Wanted {
  eid: number
  isCompetition: boolean
  /** Tells an event that was asked for before its end from the same one after it. */
  key: string
}

/**
 * The events that the shown bets need and the store lacks. An event held from before its end is wanted once more when
 * its bet has been settled: the row then shows the score. One without markets came with the price that was tracked, and
 * lacks more.
 */
export function listWantedEvents(
  { groupedCustomBetItems, betsEvents }: Pick<BetCardState, 'groupedCustomBetItems' | 'betsEvents'>,
  openMonths: OpenMonths,
  answered: ReadonlySet<string>,
): Wanted[] {
  const wanted = new Map<string, Wanted>()
  for (const { eid, grade, eventType, event: tracked } of listLegs(groupedCustomBetItems, openMonths) as StoredLeg[]) {
    const event = betsEvents[eid]
    if (event?.marketTypes && (!grade || event.ic || isFinal(event.es))) continue
    const key = `${eid} ${grade ? 'settled' : 'open'}`
    // Some leagues' futures markets don't name the type.
    const isCompetition = eventType === 'competition' || Boolean(tracked?.ic)
    if (!answered.has(key)) wanted.set(key, { eid, key, isCompetition })
  }
  return [...wanted.values()]
}

type StoredLeg = CustomBetLeg & { eventType?: string; event?: Partial<EventRecord> }
