const listeners = new Set<() => void>()
let isLost = false

/** For those who talk to our servers: an answer of any kind is a connection, silence is none. */
export function reportConnection(isUp: boolean): void {
  const isBack = isUp && isLost
  isLost = !isUp
  if (isBack) for (const listener of [...listeners]) listener()
}

/** Calls each time that a lost connection is back; the result ends that. */
export function onConnectionBack(listener: () => void): () => void {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
