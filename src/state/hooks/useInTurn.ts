import { startTransition, useEffect, useState } from 'react'

/**
 * How many of a page's parts to draw by now: one more after each, so that a finger is answered between them. The first
 * is drawn at once.
 */
export function useInTurn(count: number): number {
  const [drawn, setDrawn] = useState(1)
  useEffect(() => {
    if (drawn >= count) return undefined
    const timer = setTimeout(() => startTransition(() => setDrawn(drawn + 1)), 0)
    return () => clearTimeout(timer)
  }, [drawn, count])
  return drawn
}
