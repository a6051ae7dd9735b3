import uniq from 'lodash/uniq'
import { daysInRange, endOfDayInZone, zonedMoment } from '@/platform/zonedDates'
import { getEventsDatesCount } from '@/state/actions'
import type { GetEnabledDays } from '@/ui/calendar'
import type { LeagueListItem } from '../types'

type LeagueDays = { leagues: readonly LeagueListItem[]; isSingleSport: boolean; timezone: string }

/** The days of a month with games. Where many sports are listed there are games every day. */
export const getLeagueDays =
  ({ leagues, isSingleSport, timezone }: LeagueDays): GetEnabledDays =>
  async (month, cancelToken) => {
    if (!isSingleSport) {
      const lastDay = zonedMoment(month, timezone).endOf('month').valueOf()
      return daysInRange(month, endOfDayInZone(lastDay, timezone), timezone)
    }
    const lid = uniq(leagues.map((league) => league.lid))
    return getEventsDatesCount({ lid, spid: leagues[0]?.spid ?? 0, date: month }, cancelToken)
  }
