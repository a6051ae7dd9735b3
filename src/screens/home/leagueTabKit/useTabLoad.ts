import { useEffect, useEffectEvent, useState } from 'react'
import type { CancelToken } from '@/platform/http'
import { retryNow } from '@/platform/retryLater'
import { IncompleteLoad, useLatestCall, useLatestLoad, withAllRequests } from '@/state/hooks'
import { useOutdated } from './useOutdated'

type TabLoad = {
  /** Names the tab's arguments: each new one starts a load. */
  update: number | string
  /** False while the arguments are not known yet. */
  isReady?: boolean
  /** `failures`: how often this load has failed so far. */
  load: (cancelToken: CancelToken, failures: number) => Promise<unknown>
  scrollToTop: () => Promise<void>
}

type Settled = { update: number | string; hasData: boolean; isIncomplete: boolean }

/**
 * Loads what a tab lists, anew for each change of its arguments. The latest load is the only one that counts. It has
 * failed when any of its requests has, and is tried again while the tab is shown.
 */
export function useTabLoad({ update, isReady = true, load, scrollToTop }: TabLoad) {
  const loads = useLatestLoad()
  const [refreshing, setRefreshing] = useState(false)
  const [settled, setSettled] = useState<Settled>()
  const { isOutdated, setBehind } = useOutdated()
  const loadLatest = withAllRequests(useLatestCall(load))

  const run = () =>
    loads.runUntilLoaded(loadLatest, {
      onLoaded: () => {
        setBehind(false)
        setSettled({ update, hasData: true, isIncomplete: false })
      },
      onFailed: (error) =>
        setSettled((held) => ({
          update,
          hasData: (held?.update === update && held.hasData) || (error instanceof IncompleteLoad && error.isPartial),
          isIncomplete: true,
        })),
    })

  const runLatest = useEffectEvent(() => void run())
  useEffect(() => {
    if (isReady) runLatest()
  }, [isReady, update])

  const isSettled = settled?.update === update
  return {
    /** Until something has come: without a connection there is nothing to tell but that it loads. */
    isLoading: !isSettled || !settled.hasData,
    /** Some of it may be missing still, so that an empty list doesn't mean that there is nothing. */
    isIncomplete: refreshing || isOutdated || !isSettled || settled.isIncomplete,
    /** What is held may no longer pass for current. */
    isOutdated,
    refreshing,
    /** Behind what is shown. `isHeldOld`: too much of what is live was missed for old prices to stand for long. */
    onReload: (isHeldOld = false) => {
      if (isHeldOld) setBehind(true)
      void run()
    },
    onRefresh: async () => {
      const ended = isReady ? run() : undefined
      // Whatever else the screen waits for, such as its seasons, is asked for as well.
      retryNow()
      if (!ended) return
      setRefreshing(true)
      await ended
      setRefreshing(false)
      await scrollToTop()
    },
  }
}
