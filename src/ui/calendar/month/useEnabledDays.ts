import { useEffect, useEffectEvent, useState } from 'react'

import { createCancelSource, type CancelToken } from '@/platform/http'
import { dayKeyInZone } from '@/platform/zonedDates'

import type { GetEnabledDays } from '../types'

type EnabledDays = { month: number; isFocused: boolean; getEnabledDays?: GetEnabledDays }

/** Asks once, when the month is first seen, for its days that can be chosen. A failure leaves none. */
export function useEnabledDays({ month, isFocused, getEnabledDays }: EnabledDays): Record<string, boolean> {
  const [enabledDays, setEnabledDays] = useState<Record<string, boolean>>({})

  const ask = useEffectEvent((token: CancelToken) => getEnabledDays?.(month, token))

  useEffect(() => {
    if (!isFocused) return
    const source = createCancelSource()
    const keep = (instants: number[]) => {
      if (source.token.reason) return
      setEnabledDays(Object.fromEntries(instants.map((instant) => [dayKeyInZone(instant), true])))
    }
    ask(source.token)?.then(keep, () => {})
    return () => source.cancel()
  }, [isFocused])

  return enabledDays
}
