import { useEffect, useEffectEvent } from 'react'
import type { QuerySnapshot } from '@/platform/cloudStore'
import { askAgain, retryLater } from '@/platform/retryLater'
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
  /** Nobody has been told of any bets, and somebody still wants to know. */
  let isWaiting = true

  const confirmNone = async () => {
    const found = isWaiting && (await bets.get({ from: 'server' }))
    if (found && found.empty && isWaiting) tell(found)
  }
  const listen = () => {
    stop = bets.onSnapshot(
      (snapshot) => {
        failures = 0
        // Without a connection a phone holds no bets at first, which isn't to say that there are none.
        if (snapshot.empty && isWaiting) return void confirmNone().catch(() => askAgain(confirmNone))
        isWaiting = false
        tell(snapshot)
      },
      () => {
        // A listener that failed stays silent.
        stop = retryLater(++failures, listen)
      },
    )
  }
  listen()
  return () => {
    isWaiting = false
    stop()
  }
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
