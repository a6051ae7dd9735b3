import uniq from 'lodash/uniq'
import { getEventsDatesCount } from '@/state/actions'
import { getMonthDays, toCalendarDay } from '@/state/calendarMonth'
import type { GetEnabledDays } from '@/ui/calendar'
import type { LeagueListItem } from '../types'

type LeagueDays = { leagues: readonly LeagueListItem[]; isSingleSport: boolean; timezone: string }

/** The days of a month with games. Where many sports are listed there are games every day. */
export const getLeagueDays =
  ({ leagues, isSingleSport, timezone }: LeagueDays): GetEnabledDays =>
  async (month, cancelToken) => {
    if (!isSingleSport) return getMonthDays(month)
    const lid = uniq(leagues.map((league) => league.lid))
    const spid = leagues[0]?.spid ?? 0
    const days = await getEventsDatesCount({ lid, spid, date: month, timezone }, cancelToken)
    return days.map((day) => toCalendarDay(day, timezone))
  }
