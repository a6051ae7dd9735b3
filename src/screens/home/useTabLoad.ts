import { useEffect, useEffectEvent, useState } from 'react'
import type { CancelToken } from '@/platform/http'
import { retryNow } from '@/platform/retryLater'
import { useLatestLoad, withAllRequests } from '@/state/hooks'

type TabLoad = {
  /** Numbers the tab's arguments from 1 on: each new number starts a load. */
  update: number
  /** False while the arguments are not known yet. */
  isReady?: boolean
  /** `failures`: how often this load has failed so far. */
  load: (cancelToken: CancelToken, failures: number) => Promise<unknown>
  scrollToTop: () => Promise<void>
}

/**
 * Loads what a tab lists, anew for each change of its arguments. The latest load is the only one that counts. It has
 * failed when any of its requests has, and is tried again while the tab is shown.
 */
export function useTabLoad({ update, isReady = true, load, scrollToTop }: TabLoad) {
  const loads = useLatestLoad()
  const [refreshing, setRefreshing] = useState(false)
  const [settled, setSettled] = useState<{ update: number; isIncomplete: boolean }>()

  const run = () =>
    loads.runUntilLoaded(withAllRequests(load), {
      onLoaded: () => setSettled({ update, isIncomplete: false }),
      onFailed: () => setSettled({ update, isIncomplete: true }),
    })

  const runLatest = useEffectEvent(() => void run())
  useEffect(() => {
    if (isReady) runLatest()
  }, [isReady, update])

  const isSettled = settled?.update === update
  return {
    isLoading: !isSettled,
    /** Something is missing still: an empty list doesn't mean that there is nothing. */
    isIncomplete: !isSettled || settled.isIncomplete,
    refreshing,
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
