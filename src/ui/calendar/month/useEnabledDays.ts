import { useEffect, useEffectEvent, useState } from 'react'

import type { CancelToken } from '@/platform/http'
import { dayKeyInZone } from '@/platform/zonedDates'
import { useLatestLoad, withAllRequests } from '@/state/hooks'

import type { GetEnabledDays } from '../types'

type EnabledDays = { month: number; isFocused: boolean; getEnabledDays?: GetEnabledDays }

/** Asks, from when the month is first seen, for its days that can be chosen. There are none until they have come. */
export function useEnabledDays({ month, isFocused, getEnabledDays }: EnabledDays): Record<string, boolean> {
  const [enabledDays, setEnabledDays] = useState<Record<string, boolean>>({})
  const loads = useLatestLoad()

  const ask = useEffectEvent(async (token: CancelToken) => getEnabledDays?.(month, token))

  useEffect(() => {
    if (!isFocused) return
    const onLoaded = (instants: number[] = []) =>
      setEnabledDays(Object.fromEntries(instants.map((instant) => [dayKeyInZone(instant), true])))
    void loads.runUntilLoaded(withAllRequests(ask), { onLoaded })
  }, [isFocused, loads])

  return enabledDays
}
