import { useEffect, useEffectEvent } from 'react'
import type { QuerySnapshot } from '@/platform/cloudStore'
import { retryLater } from '@/platform/retryLater'
import { getCustomBetsSettings } from '@/state/actions'
import type { BetCardStoreProps } from './betCardContextConnect'

type ListenerProps = Omit<BetCardStoreProps, 'defaultRisk'> & {
  /** Whether the app has shown its first screen. */
  isDataLoaded: boolean
}

/** Tells of each change of the user's bets until the result is called. */
function listenToBets(userId: string, tell: (snapshot: QuerySnapshot) => void): () => void {
  const bets = getCustomBetsSettings().where('userId', '==', userId)
  let failures = 0
  let stop = () => {}
  const listen = () => {
    stop = bets.onFullSnapshot(
      (snapshot) => {
        failures = 0
        tell(snapshot)
      },
      () => {
        // A listener that failed stays silent.
        stop = retryLater(++failures, listen)
      },
    )
  }
  listen()
  return () => stop()
}

/** Keeps the store's bet card in step with the user's bets in the cloud. */
export function BetCardItemsListener(props: ListenerProps) {
  const { userId, isDataLoaded, timezone, sportsbooks } = props
  const take = useEffectEvent(props.getCustomBets)
  const regroup = useEffectEvent(props.regroupCustomBets)

  useEffect(() => {
    if (!userId || !isDataLoaded) return
    return listenToBets(userId, (snapshot) => void take(snapshot))
  }, [userId, isDataLoaded])

  useEffect(() => {
    void regroup()
  }, [timezone, sportsbooks])

  return null
}
