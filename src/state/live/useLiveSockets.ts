import { useCallback, useContext, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { AppStateContext } from '@/platform/appState'
import { isProduction } from '@/platform/build'
import { appConfig } from '@/platform/config'
import { createSocket, type SocketOptions } from '@/platform/socket'
import { pushLiveUpdateLog, type LiveUpdateLog } from './liveUpdateLog'
import type { MaxSequences } from '@/services/maxSequences'
import { toJoin, type LogStep } from '@/services/live/liveChannels'
import { LiveConnection, type LiveCallbacks, type Subscription } from '@/services/live/LiveConnection'
import type { SubscriptionRequest } from '@/services/live/subscriptionTypes'

const FLUSH_INTERVAL = 100
const SERVICE = appConfig.endpoints?.liveOddsService ?? ''
const LONGEST_GAP = appConfig.maxTimeForExecuteReconnect
const OPTIONS: SocketOptions = { autoConnect: false }

function useSocketLogger(): LogStep {
  const store = useStore<{ logger: { liveUpdateLog: LiveUpdateLog } }>()
  return useCallback(
    (key, step, ...extra) => {
      if (isProduction) pushLiveUpdateLog(`${key} => ${step}`, extra)(store.dispatch, store.getState)
    },
    [store],
  )
}

interface SocketAddress {
  uri: string
  args: SocketOptions
}

/** Holds a socket for as long as the component is shown, and joins anew whenever one of the inputs is another one. */
export function useWebSocket(
  { uri, args }: SocketAddress,
  { key, rooms, channels, maxSequences }: Subscription,
  { onUpdate, onReconnect }: LiveCallbacks,
) {
  const log = useSocketLogger()
  // Made while drawing, but not opened: a draw that is thrown away leaves no connection behind.
  const [connection] = useState(() => new LiveConnection(createSocket(uri, args), LONGEST_GAP, log))
  const subscription = useMemo(() => ({ key, rooms, channels, maxSequences }), [key, rooms, channels, maxSequences])
  const callbacks = useMemo(() => ({ onUpdate, onReconnect }), [onUpdate, onReconnect])

  // The order of these effects is that of opening and joining, and at the end of closing and leaving.
  const open = useEffectEvent(() => connection.open(key))
  const end = useEffectEvent(() => connection.end(key))
  useEffect(() => {
    open()
    return () => end()
  }, [connection])

  useEffect(() => {
    connection.subscribe(subscription, callbacks)
    return () => connection.unSubscribe(subscription)
  }, [connection, subscription, callbacks])

  const flush = useEffectEvent(() => connection.flush(key, onUpdate))
  useEffect(() => {
    const timer = setInterval(() => flush(), FLUSH_INTERVAL)
    return () => clearInterval(timer)
  }, [onUpdate])

  return {
    connect: () => connection.connect(subscription, callbacks),
    subscribe: () => connection.subscribe(subscription, callbacks),
    disconnect: () => connection.disconnect(key),
    unSubscribe: () => connection.unSubscribe(subscription),
  }
}

interface LiveSubscriber extends LiveCallbacks {
  /** Names the subscriber in the log. */
  key: string
  subscriptionRequest: SubscriptionRequest
  maxSequences?: MaxSequences | null
}

/**
 * Keeps a screen's rows live. Another request, max sequences record or callback means leaving and joining again, so
 * callers hold them between renders.
 */
export function useLiveSockets({
  key,
  subscriptionRequest,
  maxSequences,
  onUpdate,
  onReconnect,
}: LiveSubscriber): void {
  const { rooms, channels } = useMemo(() => toJoin(subscriptionRequest), [subscriptionRequest])
  const { connect, disconnect } = useWebSocket(
    { uri: SERVICE, args: OPTIONS },
    { key, rooms, channels, maxSequences },
    { onUpdate, onReconnect },
  )

  const appState = useContext(AppStateContext)
  const seenState = useRef(appState)
  const followAppState = useEffectEvent((state: string) => {
    if (state === 'active') connect()
    if (state === 'background') disconnect()
  })
  useEffect(() => {
    if (seenState.current === appState) return
    seenState.current = appState
    followAppState(appState)
  }, [appState])
}
