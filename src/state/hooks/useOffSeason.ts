/*
 * Decides from which season an event's statistics are taken: its own, or the league's current one
 * while the event's season is still to come. `findOffSeason` holds the rule as a plain function of
 * its arguments and the clock; the hook feeds it from the store and works it out anew only when
 * one of those inputs changes.
 */
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { startOfDayInZone } from '@/platform/zonedDates'
import { getSeasonFromEventGroup, TOP_EVENT_LEAGUES } from '@/rules'
import { getCurrentSeason, type Seasons } from '../standings/seasons'
import type { RootState } from '../store'

type EventOfSeason = Pick<EventRecord, 'lid' | 'seid' | 'dt' | 'eventGroup'>

interface OffSeason {
  /** The season whose statistics are shown. */
  offSeason: Maybe<number>
  usePreviousSeason: boolean
}

export function findOffSeason(event: Maybe<EventOfSeason>, seasons: Seasons, timezone: string): OffSeason {
  if (!event) return { offSeason: null, usePreviousSeason: false }
  const { lid, dt, eventGroup } = event
  // Other leagues keep the event's own season, whatever the dates say.
  if (!TOP_EVENT_LEAGUES.includes(lid!)) return { offSeason: event.seid, usePreviousSeason: false }

  const { seid } = getCurrentSeason(seasons)
  const isPast = Number(dt) <= startOfDayInZone(Date.now(), timezone)
  // With current season 7, an event of season 8 tomorrow gives 7; once its day is over it gives 8,
  // unless it is a preseason event. Without a known current season this is false.
  const isOfLaterSeason = seid !== undefined && seid < Number(event.seid) && !isPast
  const usePreviousSeason = getSeasonFromEventGroup(eventGroup) === 'PRE' || isOfLaterSeason
  return { offSeason: usePreviousSeason ? seid : event.seid, usePreviousSeason }
}

/** Before a season has begun its statistics are empty, so those of the season before are shown. */
export function useOffSeason({ event }: { event: Maybe<EventOfSeason> }): OffSeason {
  const seasons = useSelector((state: RootState) => state.seasons.seasonsByLeague[event?.lid ?? ''])
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  return useMemo(() => findOffSeason(event, seasons, timezone), [event, seasons, timezone])
}
