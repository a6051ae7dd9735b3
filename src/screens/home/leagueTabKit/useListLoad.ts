import { useEffect, useRef } from 'react'
import { createCancelSource, type CancelToken } from '@/platform/http'
import { isSameDayInZone } from '@/platform/zonedDates'
import type { LeagueListItem } from '../types'
import { useTabLoad } from '../useTabLoad'
import type { ListArgs } from './listArgs'

/** Why a load runs. */
export type LoadReason = {
  /** The menu entry's first load. */
  isFirst: boolean
  /** The user, or the list itself, went to another day or week. */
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

/**
 * Loads what a list tab shows, once for each change of its arguments; of first load, change and refresh only the newest
 * counts.
 */
export function useListLoad({ args, isReady, scrollToTop, onClean, load, moveToDate, reload }: ListLoad) {
  const { update, lastMetadataUpdate, lastPeriodUpdate, date, timezone, isLeagueBySeason, season } = args
  /** The number of the menu entry whose first load has ended. */
  const openedMetadata = useRef(0)

  const run = async (token: CancelToken) => {
    const isFirst = openedMetadata.current !== lastMetadataUpdate
    const isNewPeriod = update === lastPeriodUpdate
    const fastForward = isFirst && !isNewPeriod
    // What the slice holds belongs to another menu entry, and a league without events would keep it.
    if (isFirst) onClean()
    const found = await load({ isFirst, isNewPeriod, fastForward }, token)
    if (token.reason) return
    openedMetadata.current = lastMetadataUpdate
    if (fastForward && typeof found === 'number' && !isSameDayInZone(found, date, timezone)) moveToDate?.(found)
  }

  // A reload goes on while its league's rows are away, but not under another day or menu entry.
  const cancelReloads = useRef(new Map<number, () => void>())
  useEffect(() => {
    const reloads = cancelReloads.current
    return () => {
      reloads.forEach((cancel) => cancel())
      reloads.clear()
    }
  }, [update])

  return {
    ...useTabLoad({
      update,
      isReady: isReady ?? (!isLeagueBySeason || season.egid !== undefined),
      load: run,
      scrollToTop,
    }),
    onReconnect: (league: LeagueListItem) => {
      const reloads = cancelReloads.current
      reloads.get(league.lid)?.()
      const source = createCancelSource()
      reloads.set(league.lid, () => source.cancel())
      reload?.(league, source.token).catch((error: unknown) => console.log('The league did not load again', error))
    },
  }
}
