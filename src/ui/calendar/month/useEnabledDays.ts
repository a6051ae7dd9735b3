import { useEffect, useEffectEvent, useState } from 'react'

import { createCancelSource, type CancelToken } from '@/platform/http'
import { dayKeyInZone } from '@/platform/zonedDates'

import type { GetEnabledDays } from '../types'

type EnabledDays = { month: number; isFocused: boolean; getEnabledDays?: GetEnabledDays }

/** Asks once, when the month is first seen, for its days that can be chosen. A failure leaves none. */
export function useEnabledDays({ month, isFocused, getEnabledDays }: EnabledDays): Record<string, boolean> {
  const [enabledDays, setEnabledDays] = useState<Record<string, boolean>>({})

  const load = useEffectEvent(async (token: CancelToken) => {
    const instants = await getEnabledDays?.(month, token).catch(() => [])
    if (token.reason || !instants) return
    setEnabledDays(Object.fromEntries(instants.map((instant) => [dayKeyInZone(instant), true])))
  })

  useEffect(() => {
    if (!isFocused) return
    const source = createCancelSource()
    void load(source.token)
    return () => source.cancel()
  }, [isFocused])

  return enabledDays
}
