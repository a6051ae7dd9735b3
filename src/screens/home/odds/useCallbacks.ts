/*
 * Gives the odds list its handler for a pressed game and its getEnabledDays. Both are built on
 * each render from the current arguments, and the app tour's step decides whether a press also
 * names the tab to open.
 */
import { useContext } from 'react'
import { EVENT_SCREEN, type EventGridRow } from '@/rules'
import { useNavigate } from '@/state/hooks'
import { eventTabIds } from '@/state/routes'
import { AppTourContext } from '@/ui/contexts/AppTourContext'
import { getLeagueDays } from '../leagueTabKit/getLeagueDays'
import type { LeagueMetadata } from '../types'
import type { ListTabArgs } from './types'

export type PressedEvent = Pick<EventGridRow, 'dt' | 'lid' | 'spid' | 'seid'> & { eid: number }

const FIRST_STEP = 1

export function useCallbacks({ isSingleSport, timezone }: ListTabArgs, { leagues }: LeagueMetadata) {
  const { navigate } = useNavigate()
  const { stepMark } = useContext(AppTourContext)

  const onPressEvent = ({ dt, eid, lid, spid, seid }: PressedEvent) => {
    // This is false, not undefined, at other steps of the tour: a stepMark of 0 or 2 gives no tab
    // id.
    const initialTabProp = stepMark === FIRST_STEP && eventTabIds.GameOddsTab
    navigate(EVENT_SCREEN, { dt, eid, lid, spid, seid, originScreen: 'GameOdds', initialTabProp })
  }

  return { onPressEvent, getEnabledDays: getLeagueDays({ leagues, isSingleSport, timezone }) }
}
