/*
 * Turns the stored seasons of one league into plain entries for the calendar, with dates already
 * formatted as text. The league's seasons are sorted and, when future weeks are hidden, cut down
 * to the screen's one; each season's weeks are then filtered, sorted and mapped. The stored
 * records are not changed.
 */
import orderBy from 'lodash/orderBy'

import { formatInZone, startOfDayInZone } from '@/platform/zonedDates'
import { getCurrentEventGroup } from '@/rules'
import type { EventGroup, Season, SeasonsState } from '@/state/slices/seasonsReducer'

/** Dates are texts such as "Sep 05", empty when the week has none. */
export type WeekEntry = { egid: number; nam: string; startDate: string; endDate: string }
export type SeasonEntry = { seid: number; year: string; eventGroups: WeekEntry[] }

type SeasonList = {
  seasonsByLeague?: SeasonsState['seasonsByLeague']
  predominantLID?: number | string
  /** The screen's season. */
  seid?: number
  timezone?: string
  /** Only the screen's season, and of that only the numbered weeks that have begun. */
  hideFutureWeeks?: boolean
}

/**
 * An idty of "3" passes; "" and "0" become 0 and other text NaN, so all of these drop out.
 */
const isNumbered = ({ idty }: EventGroup) => Boolean(Number(idty))

function hideFuture(weeks: EventGroup[], today: number): EventGroup[] {
  const numbered = weeks.filter(isNumbered)
  const current = getCurrentEventGroup(numbered)
  // The current week stays whatever its start date. It is matched by identity, so the rule has to
  // return one of the objects it was given.
  return numbered.filter((week) => week === current || startOfDayInZone(week.startDate) < today)
}

/** Seasons and their weeks, the latest first. */
export function getSeasonEntries(list: SeasonList, now = Date.now()): SeasonEntry[] {
  const { seasonsByLeague, predominantLID, seid, timezone, hideFutureWeeks = false } = list
  const today = startOfDayInZone(now, timezone)
  // A missing date, and also 0, becomes an empty text, which makes the row leave out its range.
  const toDay = (date?: number | null) => (date ? formatInZone(date, 'MMM DD', timezone) : '')

  const toEntry = (season: Season): SeasonEntry => {
    // The rule for the current week gets the weeks by rising egid; the order for display, by
    // falling ord, is made afterwards.
    const weeks = orderBy(Object.values(season.eventGroups ?? {}), 'egid')
    const shown = hideFutureWeeks ? hideFuture(weeks, today) : weeks
    return {
      seid: season.seid,
      year: season.senam,
      eventGroups: orderBy(shown, 'ord', 'desc').map(({ egid, egnam, startDate, endDate }) => ({
        egid,
        nam: egnam,
        startDate: toDay(startDate),
        endDate: toDay(endDate),
      })),
    }
  }

  // The league may come as "16" or 16. Without one, Number gives NaN, no league is found and the
  // result is empty.
  const seasons = orderBy(Object.values(seasonsByLeague?.[Number(predominantLID)] ?? {}), 'ord', 'desc')
  return seasons.filter((season) => !hideFutureWeeks || season.seid === seid).map(toEntry)
}
