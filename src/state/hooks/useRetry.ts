import { useCallback } from 'react'

/** Calls the action again, with the same arguments, until it succeeds or `attempts` calls have failed. */
export function useRetry<Args extends unknown[], Value>(
  action: (...args: Args) => Promise<Value>,
  attempts = 3,
): (...args: Args) => Promise<Value> {
  return useCallback(
    async (...args) => {
      for (let left = attempts - 1; left > 0; left--) {
        try {
          return await action(...args)
        } catch {
          // The last call's error is the one that counts.
        }
      }
      return action(...args)
    },
    [action, attempts],
  )
}
