import { useState } from 'react'

/** What the value was before it last changed; undefined until then. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const [held, setHeld] = useState<{ value: Value; previous?: Value }>({ value })
  if (!Object.is(held.value, value)) setHeld({ value, previous: held.value })
  return held.previous
}
