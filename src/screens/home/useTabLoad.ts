import { useEffect, useEffectEvent, useState } from 'react'
import type { CancelToken } from '@/platform/http'
import { useLatestLoad } from '@/state/hooks'

type TabLoad = {
  /** Numbers the tab's arguments from 1 on: each new number starts a load. */
  update: number
  /** False while the arguments are not known yet. */
  isReady?: boolean
  load: (cancelToken: CancelToken) => Promise<unknown>
  scrollToTop: () => Promise<void>
}

/** Loads what a tab lists, anew for each change of its arguments. The latest load is the only one that counts. */
export function useTabLoad({ update, isReady = true, load, scrollToTop }: TabLoad) {
  const loads = useLatestLoad()
  const [refreshing, setRefreshing] = useState(false)
  const [settledUpdate, setSettledUpdate] = useState<number>()

  const run = () =>
    loads
      .run((cancelToken) => load(cancelToken).then(() => update))
      .then((settled) => {
        if (settled) setSettledUpdate(settled)
      })

  const runLatest = useEffectEvent(() => void run())
  useEffect(() => {
    if (isReady) runLatest()
  }, [isReady, update])

  return {
    isLoading: settledUpdate !== update,
    refreshing,
    onRefresh: async () => {
      setRefreshing(true)
      await run()
      setRefreshing(false)
      await scrollToTop()
    },
  }
}
