import { useEffect, useRef } from 'react'

/** Calls what the last drawing gave: a later try goes by what is shown then. */
export function useLatestCall<Args extends unknown[], Value>(call: (...args: Args) => Value): (...args: Args) => Value {
  const latest = useRef(call)
  useEffect(() => {
    latest.current = call
  })
  return (...args) => latest.current(...args)
}
