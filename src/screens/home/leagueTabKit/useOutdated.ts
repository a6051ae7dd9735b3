import { useEffect, useState } from 'react'

/** Milliseconds for which a list may stand as it was left, so that a good connection keeps the reader's place. */
const PATIENCE = 3_000

/**
 * For a list that keeps its rows while it loads again. Once it is `behind`, having missed too much of what is live, these
 * may stand for a moment only, unless a load succeeds by then.
 */
export function useOutdated() {
  const [isBehind, setBehind] = useState(false)
  const [isOutdated, setOutdated] = useState(false)
  useEffect(() => {
    if (!isBehind) return
    const timer = setTimeout(() => setOutdated(true), PATIENCE)
    return () => {
      clearTimeout(timer)
      setOutdated(false)
    }
  }, [isBehind])
  return { isOutdated, setBehind }
}
