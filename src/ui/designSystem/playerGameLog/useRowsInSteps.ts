import { startTransition, useEffect, useState } from 'react'

/** About a screen full. */
const STEP = 12
const PAUSE = 50

/** The rows in sight first and the others soon after: a whole season at once would hold up the screen. */
export function useRowsInSteps<Row>(rows: readonly Row[]): readonly Row[] {
  const [count, setCount] = useState(STEP)
  const isComplete = count >= rows.length
  useEffect(() => {
    if (isComplete) return
    const timer = setTimeout(() => startTransition(() => setCount(count + STEP)), PAUSE)
    return () => clearTimeout(timer)
  }, [count, isComplete])
  return isComplete ? rows : rows.slice(0, count)
}
