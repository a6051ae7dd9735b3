import { useCallback, useState } from 'react'

import { dayKeyInZone } from '@/platform/zonedDates'

type Change = { changed: { item: number; isViewable: boolean }[] }

/** Remembers which months have been on the screen. */
export function useFocusedMonths() {
  const [seen, setSeen] = useState<Record<string, boolean>>({})

  // The list takes one function for its whole life.
  const onViewableItemsChanged = useCallback(({ changed }: Change) => {
    const shown = changed.filter(({ isViewable }) => isViewable).map(({ item }) => dayKeyInZone(item))
    setSeen((held) =>
      shown.every((day) => held[day]) ? held : { ...held, ...Object.fromEntries(shown.map((day) => [day, true])) },
    )
  }, [])

  const getWasFocused = (month: number, forced: boolean) => forced || Boolean(seen[dayKeyInZone(month)])
  return { getWasFocused, onViewableItemsChanged }
}
