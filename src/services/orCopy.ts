import { askAgain } from '@/platform/retryLater'

interface Copy<Value> {
  /** What the app carries. */
  copy: Value
  /** Milliseconds that the caller waits for the service. */
  patience: number
  /** Takes the service's answer after the caller has gone on with the copy. */
  onLate: (value: Value) => void
  onFailed: (error: unknown) => void
}

/**
 * What the service answers in time, else the copy. A late answer still counts, and one that failed is asked for again:
 * a session isn't to live with the copy because of its first seconds.
 */
export function orCopy<Value>(
  ask: () => Promise<Value>,
  { copy, patience, onLate, onFailed }: Copy<Value>,
): Promise<Value> {
  return new Promise((resolve) => {
    let isLate = false
    const goOn = () => {
      isLate = true
      resolve(copy)
    }
    const timer = setTimeout(goOn, patience)
    ask()
      .then(
        (value) => (isLate ? onLate(value) : resolve(value)),
        (error: unknown) => {
          onFailed(error)
          goOn()
          askAgain(async () => onLate(await ask()))
        },
      )
      .finally(() => clearTimeout(timer))
  })
}
