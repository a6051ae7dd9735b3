import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { createCancelSource, type CancelToken } from '@/platform/http'
import { retryLater } from '@/platform/retryLater'
import { getBetsEvents } from '@/state/actions'
import type { AppDispatch, RootState } from '@/state/store'
import { UNFOLDING } from './sizes'
import { listWantedEvents, type Wanted } from './wantedEvents'

const listIds = (wanted: readonly Wanted[], isCompetition: boolean) => [
  ...new Set(wanted.filter((each) => each.isCompetition === isCompetition).map(({ eid }) => eid)),
]

/** Loads the events of the bets that show. Tells whether the last load failed; it is then tried again. */
export function useLoader(customOpenMonths: Readonly<Record<string, boolean>>): boolean {
  const dispatch = useDispatch<AppDispatch>()
  const store = useStore<RootState>()
  const card = useSelector(({ betCard }: RootState) => betCard.groupedCustomBetItems)
  const answered = useRef(new Set<string>())
  const lastMonths = useRef(customOpenMonths)
  const [hasFailed, setFailed] = useState(false)

  useEffect(() => {
    const source = createCancelSource()
    let callOff = () => {}

    const ask = async (eid: number[], token: CancelToken, options?: { ipc: true }) =>
      eid.length === 0 || (await dispatch(getBetsEvents({ eid, ...options }, token))) === ''

    const load = async (failures: number) => {
      const { token } = source
      const wanted = listWantedEvents(store.getState().betCard, customOpenMonths, answered.current)
      const answers = [ask(listIds(wanted, false), token), ask(listIds(wanted, true), token, { ipc: true })]
      const haveSucceeded = (await Promise.all(answers)).every(Boolean)
      if (token.reason) return
      setFailed(!haveSucceeded)
      if (haveSucceeded) wanted.forEach(({ key }) => answered.current.add(key))
      else callOff = retryLater(failures + 1, () => void load(failures + 1))
    }
    // Hundreds of events that arrive while a month unfolds would make it stumble.
    const isUnfolding = customOpenMonths !== lastMonths.current && Object.keys(lastMonths.current).length > 0
    lastMonths.current = customOpenMonths
    const timer = setTimeout(() => void load(0), isUnfolding ? UNFOLDING : 0)
    return () => {
      clearTimeout(timer)
      source.cancel()
      callOff()
    }
  }, [dispatch, store, card, customOpenMonths])

  return hasFailed
}
