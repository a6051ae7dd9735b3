import { useState } from 'react'

const toKey = (ids: readonly number[]): string => [...ids].sort((a, b) => a - b).join()

/** The list held before, as long as the new one names the same ids in whatever order: channels made of it stay joined. */
export function useStableIds(ids: readonly number[]): readonly number[] {
  const [held, setHeld] = useState(ids)
  if (held === ids || toKey(held) === toKey(ids)) return held
  setHeld(ids)
  return ids
}
