import { useRef } from 'react'
import { hasAnswer, hasFailed, noteQuiet, type CancelToken } from '@/platform/http'
import { isSameDayInZone } from '@/platform/zonedDates'
import { useLatestCall, useLatestLoads, withAllRequests } from '@/state/hooks'
import type { LeagueListItem } from '../types'
import { isSameWeek } from './period'
import { useTabLoad } from './useTabLoad'
import type { ListArgs } from './listArgs'

/** Why a load runs. */
type LoadReason = {
  /** The menu entry has just been opened, or the user, or the list itself, went to another day or week. */
  isNewPeriod: boolean
  /** The list may move to the first day with games. */
  fastForward: boolean
}

type ListLoad = {
  args: ListArgs
  /** False while the arguments are not known yet. */
  isReady?: boolean
  scrollToTop: () => Promise<void>
  onClean: () => void
  /** Fills the tab's slice. May give the day on which it found games. */
  load: (reason: LoadReason, cancelToken: CancelToken) => Promise<number | void>
  moveToDate?: (date: number) => void
  /** Loads one league again, after its socket missed too much. */
  reload?: (league: LeagueListItem, cancelToken: CancelToken) => Promise<unknown>
}

const doNothing = async () => {}

/**
 * Loads what a list tab shows, once for each change of its arguments; of first load, change and refresh only the newest
 * counts.
 */
export function useListLoad({ args, isReady, scrollToTop, onClean, load, moveToDate, reload = doNothing }: ListLoad) {
  const { update, lastMetadataUpdate, lastPeriodUpdate, date, timezone, isDayChosen, isLeagueBySeason, season } = args
  /** The number of the menu entry whose first load has ended. */
  const openedMetadata = useRef(0)
  /** A league's current week passes by itself. */
  const loadedWeek = useRef(season)

  const run = async (token: CancelToken, failures: number) => {
    const isFirst = openedMetadata.current !== lastMetadataUpdate
    const isNewWeek = !isFirst && !isSameWeek(season, loadedWeek.current)
    // Until something has come each load is the first, also that of a choice which the user has made by then.
    const isJustOpened = isFirst && update === lastMetadataUpdate
    const isNewPeriod = isJustOpened || isNewWeek || update === lastPeriodUpdate
    const fastForward = isFirst && !isDayChosen
    if (failures && !isFirst) noteQuiet(token)
    // What the slice holds belongs to another menu entry or week, and a league without events would keep it.
    if (isFirst || isNewWeek) onClean()
    loadedWeek.current = season
    const found = await load({ isNewPeriod, fastForward }, token)
    // Without any answer the next try is the first load still.
    if (token.reason || (hasFailed(token) && !hasAnswer(token))) return
    openedMetadata.current = lastMetadataUpdate
    if (fastForward && typeof found === 'number' && !isSameDayInZone(found, date, timezone)) moveToDate?.(found)
  }

  const reloadLatest = useLatestCall(reload)
  // A reload goes on while its league's rows are away, but not under another day or menu entry.
  const reloads = useLatestLoads<number>(update)

  return {
    ...useTabLoad({
      update: `${update} ${season.seid} ${season.egid}`,
      isReady: isReady ?? (!isLeagueBySeason || season.egid !== undefined),
      load: run,
      scrollToTop,
    }),
    onReconnect: (league: LeagueListItem) => {
      // Nothing joins the league's channels again before it has loaded.
      const load = withAllRequests((token, failures) => {
        if (failures) noteQuiet(token)
        return reloadLatest(league, token)
      })
      void reloads(league.lid).runUntilLoaded(load)
    },
  }
}
