/*
 * Turns presses on list rows into navigation. Rows hand over ids, and the event record is looked
 * up in the sub-tab's slice at that moment, so the opened screen gets the state as it is when
 * pressed.
 */
import { useStore } from 'react-redux'
import { EVENT_SCREEN } from '@/rules'
import { useNavigate } from '@/state/hooks'
import { PLAYER_PROPS_TAB, type SubTabName } from '@/state/homeTabs'
import { eventTabIds } from '@/state/routes'
import type { RootState } from '@/state/store'
import type { MarketType } from '../types'
import { readSlice } from './readSlice'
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
      // An event that is no longer held still opens, with eid and initialTabProp set and dt, lid,
      // spid and seid undefined.
      const { dt, lid, spid, seid } = findEvent(eid) ?? {}
      const initialTabProp = subTab === PLAYER_PROPS_TAB ? eventTabIds.PlayerPropsTab : eventTabIds.GamePropsTab
      navigate(EVENT_SCREEN, { dt, eid, lid, spid, seid, initialTabProp })
    },
    onPressPlayer: (eid, pid) => {
      const event = findEvent(eid)
      if (!event) return
      // The player route takes flat sides; one without a source gets an empty name and an
      // undefined tmid.
      const participants = (event.participants ?? []).map(({ source }) => ({
        tmid: source?.tmid,
        participant: source?.nam ?? '',
      }))
      navigate('player', { pid, seid: event.seid, initialTab: 'props', event: { ...event, participants } })
    },
    onPressFutureOption: (eid, id, { title, options }) => {
      const event = findEvent(eid)
      // Unlike a game, the odds screen needs the whole event and a market, so nothing opens
      // without both.
      if (!event || !marketType) return
      const choice = { eventHeaderTitle: title, currentOptions: options, id }
      navigate('GenericFutureOdds', { marketType, subTab, event, ...choice })
    },
  }
}
