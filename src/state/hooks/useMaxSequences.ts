import { useState } from 'react'
import type { MaxSequences } from '@/services/maxSequences'

type Given = MaxSequences | null | undefined

const hasNews = (held: Given, given: MaxSequences): boolean =>
  !held || Object.keys(given).some((name) => given[name]?.maxSequence !== held[name]?.maxSequence)

const isEmpty = (given: Given): boolean => !given || Object.keys(given).length === 0

/**
 * Holds a record for as long as its numbers stay, so that a subscription isn't left and joined for nothing.
 *
 * After a gap too long to catch up, the subscription waits for a record that it doesn't know yet. Give as `reload` how
 * many such reloads have ended: each brings a new record, though in a quiet game its numbers are the same.
 */
export function useMaxSequences(maxSequences: Given, reload = 0): Given {
  const [held, setHeld] = useState({ seen: maxSequences, value: maxSequences, reload })
  if (held.reload !== reload && !isEmpty(maxSequences)) {
    const value = { ...maxSequences }
    setHeld({ seen: maxSequences, value, reload })
  } else if (held.seen !== maxSequences) {
    const value = maxSequences && hasNews(held.value, maxSequences) ? maxSequences : held.value
    setHeld({ ...held, seen: maxSequences, value })
  }
  return held.value
}
