import uniq from 'lodash/uniq'
import { useContext } from 'react'
import { daysInRange, endOfDayInZone, zonedMoment } from '@/platform/zonedDates'
import { EVENT_SCREEN, type EventGridRow } from '@/rules'
import { getEventsDatesCount } from '@/state/actions'
import { useNavigate } from '@/state/hooks'
import { eventTabIds } from '@/state/routes'
import type { GetEnabledDays } from '@/ui/calendar'
import { AppTourContext } from '@/ui/contexts/AppTourContext'
import type { LeagueMetadata } from '../types'
import type { ListTabArgs } from './types'

export type PressedEvent = Pick<EventGridRow, 'dt' | 'lid' | 'spid' | 'seid'> & { eid: number }

const FIRST_STEP = 1

export function useCallbacks({ isSingleSport, timezone }: ListTabArgs, { leagues }: LeagueMetadata) {
  const { navigate } = useNavigate()
  const { stepMark } = useContext(AppTourContext)

  const onPressEvent = ({ dt, eid, lid, spid, seid }: PressedEvent) => {
    const initialTabProp = stepMark === FIRST_STEP && eventTabIds.GameOddsTab
    navigate(EVENT_SCREEN, { dt, eid, lid, spid, seid, originScreen: 'GameOdds', initialTabProp })
  }

  /** The days of a month with games. Where many sports are listed there are games every day. */
  const getEnabledDays: GetEnabledDays = async (month, cancelToken) => {
    if (!isSingleSport) {
      const lastDay = zonedMoment(month, timezone).endOf('month').valueOf()
      return daysInRange(month, endOfDayInZone(lastDay, timezone), timezone)
    }
    const lid = uniq(leagues.map((league) => league.lid))
    return getEventsDatesCount({ lid, spid: leagues[0].spid ?? 0, date: month }, cancelToken)
  }

  return { onPressEvent, getEnabledDays }
}
