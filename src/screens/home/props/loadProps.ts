import { hasFailed, type CancelToken } from '@/platform/http'
import { dayLengthHoursInZone } from '@/platform/zonedDates'
import { PROPS_EVENT_STATUS } from '@/rules'
import {
  getGenericEventsByDate,
  getGenericEventsByEventGroup,
  getGenericLines,
  getNewFutureEvents,
} from '@/state/actions'
import { PLAYER_PROPS_TAB, type SubTabName } from '@/state/homeTabs'
import type { AppDispatch } from '@/state/store'
import type { LeagueMetadata, MarketType } from '../types'
import { isAllProps, isFutureCompetition, isFuturesTab } from './marketTypes'
import type { PropsArgs } from './useArgs'

type PropsLoad = {
  args: PropsArgs
  marketType: MarketType
  metadata: LeagueMetadata
  subTab: SubTabName
  /** The accounts of the user's sportsbooks. */
  paid: readonly number[]
}

function toEventsAction({ args, marketType, metadata, subTab, paid }: PropsLoad, token: CancelToken) {
  const { season, timezone, date } = args
  const events = {
    lid: metadata.predominantLID,
    spid: metadata.predominantSPID ?? 0,
    mtid: marketType.mtid,
    subTab,
    startDate: date,
  }
  if (isFutureCompetition(marketType)) return getNewFutureEvents(events, token)

  const games = { ...events, paid, es: PROPS_EVENT_STATUS, getRosterMarketCounter: subTab === PLAYER_PROPS_TAB }
  if (args.isLeagueBySeason) {
    const { egid = 0, seid = 0 } = season
    return getGenericEventsByEventGroup({ ...games, egid, seid }, token)
  }
  const hoursRange = dayLengthHoursInZone(date, timezone)
  return getGenericEventsByDate(
    { ...games, timezone, hoursRange, fastForward: true, writeInGame: false, showEmptyEvents: false },
    token,
  )
}

/** Fills a sub-tab's slice: the events, and for a single market their lines. A failed request leaves what is held. */
export async function loadProps(load: PropsLoad, dispatch: AppDispatch, token: CancelToken): Promise<void> {
  const { marketType, metadata, subTab, paid } = load
  const { eids } = await dispatch(toEventsAction(load, token))
  const isUnanswered = !eids.length && (token.reason || hasFailed(token))
  if (isAllProps(marketType) || isUnanswered) return
  const lines = {
    lid: metadata.predominantLID,
    mtid: marketType.mtid,
    eid: eids,
    paid,
    groupByEntity: true,
    marketTypeLayout: 'PARTICIPANTS',
    isMobile: !isFuturesTab(subTab),
  }
  await dispatch(getGenericLines([lines], subTab, token))
}
