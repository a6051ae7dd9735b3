import { useEffect, useEffectEvent, useState } from 'react'
import type { CancelToken } from '@/platform/http'
import { useLatestLoad } from './useLatestLoad'

/**
 * A tab's own data. It is asked for when the tab is first shown; a newer run or closing cancels the older, and a failure
 * keeps what is held. For other data than before, mount anew with a `key`.
 */
export function useLoad<Data>(name: string, initial: Data, load: (cancelToken: CancelToken) => Promise<Data>) {
  const loads = useLatestLoad()
  const [state, setState] = useState({ data: initial, loading: true })

  const run = () =>
    loads
      .run(async (cancelToken) => ({ data: await load(cancelToken), loading: false }))
      .then((loaded) => loaded && setState(loaded))
      .catch((error: unknown) => {
        console.log(`🚀 ~ ${name} ~ error:`, error)
        setState((held) => ({ ...held, loading: false }))
      })
  const runFirst = useEffectEvent(() => void run())
  useEffect(() => runFirst(), [])

  const reload = () => {
    setState((held) => ({ ...held, loading: true }))
    return run()
  }
  /** For live rows and further pages. Data that is given back as it was draws nothing. */
  const change = (toNext: (data: Data) => Data) =>
    setState((held) => {
      const data = toNext(held.data)
      return data === held.data ? held : { ...held, data }
    })
  return { ...state, reload, change }
}
