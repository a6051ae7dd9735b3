import { startTransition, useEffect, useEffectEvent, useState } from 'react'
import { useLatestCall } from './useLatestCall'
import { useLatestLoad, withAllRequests, type Load } from './useLatestLoad'

type Join<Data> = (held: Data) => Data
type Answer<Data> = Data | Join<Data>

/** A service that fails so often in a row doesn't only stumble. */
const MANY_FAILURES = 4

const isJoin = <Data>(answer: Answer<Data>): answer is Join<Data> => typeof answer === 'function'

type Loaded<Data> = {
  data: Data
  /** True until a load has succeeded. */
  loading: boolean
  /** True until a try has ended: a failure must not hold up a whole page. */
  waiting: boolean
  isLoaded: boolean
}

/**
 * A tab's own data. It is asked for when the tab is first shown; a newer run or closing cancels the older. A failure
 * keeps what is held and is tried again while the tab is shown. Each request that fails with the load's token counts as
 * one; where something else is missing, `load` rejects. For other data than before, mount anew with a `key`. A load that
 * joins what is held, instead of taking its place, answers with a function.
 */
export function useLoad<Data>(name: string, initial: Data, load: Load<Answer<Data>>) {
  const loads = useLatestLoad()
  const [state, setState] = useState<Loaded<Data>>({ data: initial, loading: true, waiting: true, isLoaded: false })

  const loadLatest = withAllRequests(useLatestCall(load))

  const run = (isHeldOld: boolean) => {
    return loads.runUntilLoaded(loadLatest, {
      onLoaded: (answer) => {
        isHeldOld = false
        // A whole page can take long to draw: in slices, it holds up nobody who goes elsewhere.
        startTransition(() =>
          setState(({ data }) => ({
            data: isJoin(answer) ? answer(data) : answer,
            loading: false,
            waiting: false,
            isLoaded: true,
          })),
        )
      },
      onFailed: (error, failures) => {
        console.log(`🚀 ~ ${name} ~ error:`, error)
        const gone = isHeldOld && failures >= MANY_FAILURES && { data: initial, isLoaded: false }
        setState((held) => {
          const next = { ...held, ...gone }
          // Data that never came isn't data that there is none of.
          return { ...next, loading: !next.isLoaded, waiting: false }
        })
      },
    })
  }
  const runFirst = useEffectEvent(() => void run(false))
  useEffect(() => runFirst(), [])

  /** For live rows and further pages. Data that is given back as it was draws nothing. */
  const change = (toNext: (data: Data) => Data) =>
    setState((held) => {
      const data = toNext(held.data)
      return data === held.data ? held : { ...held, data }
    })
  return {
    data: state.data,
    loading: state.loading,
    waiting: state.waiting,
    change,
    /** Loads again behind what is shown: a page that gives way would lose the reader's place. */
    refresh: () => run(false),
    /** The same after a long absence. Old prices must not look live for long, so they go when the service keeps failing. */
    renew: () => run(true),
  }
}
