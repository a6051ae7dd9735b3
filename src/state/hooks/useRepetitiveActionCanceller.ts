/*
 * Lets overlapping calls of an async action report just the latest one's outcome. Each call
 * cancels the pending ones, then adds its own cancel function to a set in a ref, which outlives
 * renders and changed callbacks. A cancelled action still runs to its end, but its result, failure
 * and end callbacks stay silent.
 */
import { useCallback, useRef } from 'react'

const doNothing = () => {}

/** A run that can be cancelled: its promise then never settles. */
function toCancellable<Value>(run: () => Promise<Value>) {
  let isCancelled = false
  return {
    cancel: () => {
      isCancelled = true
    },
    start: () =>
      new Promise<Value>((resolve, reject) => {
        run().then(
          (value) => !isCancelled && resolve(value),
          (error) => !isCancelled && reject(error),
        )
      }),
  }
}

/** Each call of the action cancels those before it that have not ended. */
export function useRepetitiveActionCanceller<Args extends unknown[], Value>(
  action: (...args: Args) => Promise<Value>,
  onResult: (value: Value) => void = doNothing,
  onFailure: (error: unknown) => void = doNothing,
  onEnd: () => void = doNothing,
): (...args: Args) => void {
  const pending = useRef(new Set<() => void>())
  return useCallback(
    (...args) => {
      const earlier = [...pending.current]
      pending.current.clear()
      for (const cancel of earlier) cancel()

      const { cancel, start } = toCancellable(() => action(...args))
      pending.current.add(cancel)
      // As the catch follows the then, an error thrown by onResult reaches onFailure too.
      start()
        .then(onResult)
        .catch(onFailure)
        .finally(() => {
          pending.current.delete(cancel)
          onEnd()
        })
    },
    [action, onResult, onFailure, onEnd],
  )
}
