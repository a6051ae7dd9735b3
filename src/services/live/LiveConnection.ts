import type { LiveSocket } from '@/platform/socket'
import type { MaxSequences } from '../maxSequences'
import { areValidChannels, type ChannelRecord, type LogStep } from './liveChannels'
import type { LiveUpdateBatch, SubscriptionConfig, UpdateName } from './subscriptionTypes'

export interface Subscription {
  /** Names the subscriber in the log. */
  key: string
  rooms: SubscriptionConfig[]
  channels: ChannelRecord
  maxSequences?: MaxSequences | null
}

export interface LiveCallbacks {
  onUpdate: (batch: LiveUpdateBatch) => void
  /** True: too much was missed to catch up, and the screen has to load again. */
  onReconnect: (isGapTooLong: boolean) => void
}

/** The answer to a join: the rows that the sent max sequences lack, by update name. */
type JoinEventAck = { error?: unknown } & Partial<Record<string, { data?: Record<string, unknown> }>>

type Rows = Record<string, unknown[]>

const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value.filter(Boolean) : [])
const readDeep = (message: unknown, name: string): unknown[] => toList((message as Rows | null)?.[name])

function areValidMaxSequences(maxSequences?: MaxSequences | null): boolean {
  const entries = Object.values(maxSequences ?? {})
  return entries.length > 0 && entries.every((entry) => entry?.maxSequence != null)
}

/** One subscriber's socket: joins, catches up, gathers pushed rows and keeps count of the time without a connection. */
export class LiveConnection {
  private isClosed = false
  /** Since when rows may be missing: from a loss of the connection to the next join that is answered. */
  private behindSince: number | undefined
  private names: UpdateName[] = []
  private deepNames = new Set<UpdateName>()
  private queue: Rows = {}
  private joins = 0

  constructor(
    private readonly socket: LiveSocket,
    private readonly longestGap: number | undefined,
    private readonly log: LogStep,
  ) {}

  open(key: string): void {
    this.socket.open()
    this.log(key, '🟩 First open')
  }

  end(key: string): void {
    this.socket.close()
    this.log(key, '🟥 Last close')
  }

  /** Does nothing while the socket is open: an app that was covered for a moment has missed nothing. */
  connect(subscription: Subscription, callbacks: LiveCallbacks): void {
    if (!this.isClosed) return
    this.isClosed = false
    this.socket.open()
    this.log(subscription.key, '🟩 Open')
    this.comeBack(subscription, callbacks)
  }

  disconnect(key: string): void {
    this.isClosed = true
    this.behindSince ??= Date.now()
    this.socket.close()
    this.log(key, '🟧 Close')
  }

  subscribe(subscription: Subscription, callbacks: LiveCallbacks): void {
    if (!this.isValid(subscription)) return
    const { key, rooms, channels, maxSequences } = subscription
    const request = { rooms, channels, maxSequences }
    this.names = [...new Set(rooms.flatMap((room) => room.subscriptions))]
    this.deepNames = new Set(rooms.flatMap((room) => room.deepSubscriptions ?? []))
    this.queue = this.toEmptyQueue()

    this.socket.removeAllListeners()
    this.socket.on('reconnect', () => {
      this.log(key, '🔶 Reconnect', request)
      this.comeBack(subscription, callbacks)
    })
    this.socket.on('disconnect', () => {
      this.log(key, '🔻 Disconnect', request)
      this.behindSince ??= Date.now()
    })
    for (const name of this.names) {
      this.socket.on(name, (message) => {
        if (!message) return
        this.queue[name].push(...(this.deepNames.has(name) ? readDeep(message, name) : [message]))
      })
    }

    const join = ++this.joins
    this.log(key, '✅ Join', request)
    this.socket.emit('join-event', channels, rooms, maxSequences, (ack: JoinEventAck | null) => {
      this.log(key, ack?.error ? '🔴 Callback FAILED' : '🔵 Callback SUCCESS', request, ack)
      // The rows of a join that another one has replaced are of the former subscription.
      if (join !== this.joins) return
      this.behindSince = undefined
      callbacks.onUpdate(this.readMissedRows(ack))
    })
  }

  unSubscribe(subscription: Subscription): void {
    if (!this.isValid(subscription)) return
    const { key, rooms, channels, maxSequences } = subscription
    this.log(key, '⚠️ Leave', { rooms, channels, maxSequences })
    this.socket.emit('leave-events', channels, rooms)
  }

  /** Hands over what was pushed since the last time, if anything was. */
  flush(key: string, onUpdate: LiveCallbacks['onUpdate']): void {
    const batch = this.queue
    if (this.names.every((name) => !batch[name].length)) return
    this.queue = this.toEmptyQueue()
    this.log(key, '🔹 Update', batch)
    onUpdate(batch as LiveUpdateBatch)
  }

  private comeBack(subscription: Subscription, callbacks: LiveCallbacks): void {
    const gap = Date.now() - (this.behindSince ?? Date.now())
    const isGapTooLong = this.longestGap !== undefined && gap > this.longestGap
    callbacks.onReconnect(isGapTooLong)
    if (!isGapTooLong) this.subscribe(subscription, callbacks)
  }

  private isValid({ key, channels, maxSequences }: Subscription): boolean {
    if (areValidMaxSequences(maxSequences)) return areValidChannels(key, channels, this.log)
    this.log(key, '❌ INVALID MAX SEQUENCE SKIPPED', maxSequences)
    return false
  }

  private toEmptyQueue(): Rows {
    return Object.fromEntries(this.names.map((name) => [name, []]))
  }

  private readMissedRows(ack: JoinEventAck | null): LiveUpdateBatch {
    const read = (name: UpdateName) => {
      const rows = toList(ack?.[name]?.data?.[name])
      return this.deepNames.has(name) ? rows.flatMap((entry) => readDeep(entry, name)) : rows
    }
    return Object.fromEntries(this.names.map((name) => [name, read(name)]))
  }
}
