import { useState } from 'react'
import { keepEqualParts } from '@/rules'

/** The value, with the parts that say the same as before still the same objects. For what live rows build anew. */
export function useEqualParts<Value extends object>(value: Value): Value {
  const [held, setHeld] = useState(value)
  const kept = keepEqualParts(held, value)
  if (kept !== held) setHeld(kept)
  return kept
}
