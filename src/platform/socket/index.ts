import { io } from 'socket.io-client'

export interface LiveSocket {
  /** Opens the connection; what is emitted from here on waits until it is up. */
  open(): void
  /** Ends the connection; what is emitted from here on is dropped. */
  close(): void
  /** Besides the server's messages: "disconnect", and "reconnect" when a lost connection came back by itself. */
  on(name: string, listener: (message: unknown) => void): void
  removeAllListeners(): void
  emit(name: string, ...args: unknown[]): void
}

export interface SocketOptions {
  /** Connects at once, without `open`. */
  autoConnect?: boolean
}

export function createSocket(address: string, options: SocketOptions = {}): LiveSocket {
  // Sockets to one address would otherwise share a connection, and closing one would leave the others in doubt.
  const socket = io(address, {
    ...options,
    forceNew: true,
    transports: ['websocket', 'polling'],
    tryAllTransports: true,
  })
  let isOpen = options.autoConnect !== false

  const forgetUnsent = () => {
    socket.sendBuffer = []
  }

  return {
    open() {
      isOpen = true
      socket.connect()
    },
    close() {
      isOpen = false
      socket.disconnect()
      forgetUnsent()
    },
    on(name, listener) {
      if (name !== 'reconnect') return void socket.on(name, listener)
      socket.io.on('reconnect', (attempt) => {
        // The listener decides anew what to join; joins and leaves of the time without connection would contradict it.
        forgetUnsent()
        listener(attempt)
      })
    },
    removeAllListeners() {
      socket.off()
      socket.io.off('reconnect')
    },
    emit(name, ...args) {
      if (isOpen) socket.emit(name, ...args)
    },
  }
}
