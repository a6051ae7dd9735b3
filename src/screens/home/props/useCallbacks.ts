import { useStore } from 'react-redux'
import { EVENT_SCREEN } from '@/rules'
import { eventTabIds, type EventRouteParams } from '@/screens/event/eventTabIds'
import { useNavigate } from '@/state/hooks'
import { PLAYER_PROPS_TAB, type SubTabName } from '@/state/homeTabs'
import type { RootState } from '@/state/store'
import type { MarketType } from '../types'
import { readSlice } from './readSlice'
import {
  GENERIC_FUTURE_ODDS_SCREEN,
  PLAYER_SCREEN,
  type GenericFutureOddsRouteParams,
  type PlayerRouteParams,
} from './routeParams'
import type { OptionGroup } from './rows'

export type PropsCallbacks = {
  onPressEvent: (eid: number) => void
  onPressPlayer: (eid: number, pid: number) => void
  onPressFutureOption: (eid: number, id: string, group: OptionGroup) => void
}

/** What a press on a row opens. */
export function useCallbacks(marketType: MarketType | undefined, subTab: SubTabName): PropsCallbacks {
  const { navigate } = useNavigate()
  const store = useStore<RootState>()
  // Read at the press, so that a live game doesn't draw the rows anew for it.
  const findEvent = (eid: number) => readSlice(store.getState(), subTab).events[eid]

  return {
    onPressEvent: (eid) => {
      const { dt, lid, spid, seid } = findEvent(eid) ?? {}
      const initialTabProp = subTab === PLAYER_PROPS_TAB ? eventTabIds.PlayerPropsTab : eventTabIds.GamePropsTab
      const params: EventRouteParams = { dt, eid, lid, spid, seid, initialTabProp }
      navigate(EVENT_SCREEN, params)
    },
    onPressPlayer: (eid, pid) => {
      const event = findEvent(eid)
      if (!event) return
      const participants = (event.participants ?? []).map(({ source }) => ({
        tmid: source?.tmid,
        participant: source?.nam ?? '',
      }))
      const params: PlayerRouteParams = {
        pid,
        seid: event.seid,
        initialTab: 'props',
        event: { ...event, participants },
      }
      navigate(PLAYER_SCREEN, params)
    },
    onPressFutureOption: (eid, id, { title, options }) => {
      const event = findEvent(eid)
      if (!event || !marketType) return
      const params: GenericFutureOddsRouteParams = {
        marketType,
        eventHeaderTitle: title,
        currentOptions: options,
        subTab,
        event,
        id,
      }
      navigate(GENERIC_FUTURE_ODDS_SCREEN, params)
    },
  }
}
