import { io } from 'socket.io-client'
import { reportConnection } from '../connection'
import { retryLater } from '../retryLater'

export interface LiveSocket {
  /** Opens the connection; what is emitted from here on waits until it is up. */
  open(): void
  /** Ends the connection; what is emitted from here on is dropped. */
  close(): void
  /**
   * Besides the server's messages: "disconnect" when the connection was lost or can't be made, and "reconnect" when it
   * came back by itself. What is emitted between the two is dropped: the listener decides anew what to join.
   */
  on(name: string, listener: (message: unknown) => void): void
  removeAllListeners(): void
  emit(name: string, ...args: unknown[]): void
}

export interface SocketOptions {
  /** Connects at once, without `open`. */
  autoConnect?: boolean
}

/** A connection that lasted so long ended for a reason of its own, not for that of the one before. */
const STEADY = 60_000

export function createSocket(address: string, options: SocketOptions = {}): LiveSocket {
  // Sockets to one address would otherwise share a connection, and closing one would leave the others in doubt.
  const socket = io(address, {
    ...options,
    forceNew: true,
    transports: ['websocket', 'polling'],
    tryAllTransports: true,
  })
  let isOpen = options.autoConnect !== false
  let isLost = false
  let refusals = 0
  let connectedAt = 0
  let callOffRetry = () => {}
  let listeners: [name: string, listener: (message: unknown) => void][] = []

  const tell = (name: string) => {
    for (const [heard, listener] of [...listeners]) if (heard === name) listener(undefined)
  }
  const forgetUnsent = () => {
    socket.sendBuffer = []
  }

  const onLost = () => {
    if (!isOpen) return
    forgetUnsent()
    // After a server's own "no" the library leaves it at that.
    if (!socket.active) {
      if (connectedAt && Date.now() - connectedAt > STEADY) refusals = 0
      connectedAt = 0
      callOffRetry()
      callOffRetry = retryLater(++refusals, () => socket.connect())
    }
    if (isLost) return
    isLost = true
    tell('disconnect')
  }
  socket.on('disconnect', onLost)
  socket.on('connect_error', onLost)
  socket.on('connect', () => {
    connectedAt = Date.now()
    reportConnection(true)
    if (!isLost) return
    isLost = false
    tell('reconnect')
  })

  return {
    open() {
      isOpen = true
      socket.connect()
    },
    close() {
      isOpen = false
      isLost = false
      callOffRetry()
      socket.disconnect()
      forgetUnsent()
    },
    on(name, listener) {
      listeners.push([name, listener])
      if (name !== 'disconnect' && name !== 'reconnect') socket.on(name, listener)
    },
    removeAllListeners() {
      for (const [name, listener] of listeners) socket.off(name, listener)
      listeners = []
    },
    emit(name, ...args) {
      if (isOpen && !isLost) socket.emit(name, ...args)
    },
  }
}
