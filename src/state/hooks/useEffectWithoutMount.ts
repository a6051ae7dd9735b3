import { useEffect, useEffectEvent, useRef, type DependencyList } from 'react'

/** An effect that waits for the first change of its values. */
export function useEffectWithoutMount(effect: () => void, values: DependencyList): void {
  const seen = useRef(values)
  const run = useEffectEvent(effect)
  useEffect(() => {
    // Compared and not counted: development mode runs the first effect twice.
    if (values.every((value, index) => Object.is(value, seen.current[index]))) return
    seen.current = values
    run()
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, values)
}
