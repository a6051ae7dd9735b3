/*
 * Holds the shown date as a calendar day key and, when the zone changes, turns that key into a
 * moment of the new zone.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { dayKeyInZone, parseInZone } from '@/platform/zonedDates'
import { QUERY_DATE_FORMAT } from '@/rules'
import { useEffectWithoutMount } from './useEffectWithoutMount'

interface ShownDay {
  /** Milliseconds. */
  date: number
  timezone: string
  setDate: (change: { date: number; updateTabs: true }) => void
}

/** Keeps a screen on the same calendar day when the user's time zone changes. */
export function useTimezoneUpdater({ date, timezone, setDate }: ShownDay): void {
  const day = useRef('')
  const holdDay = useEffectEvent(() => {
    day.current = dayKeyInZone(date, timezone)
  })
  // Leaving the zone out keeps the old day: midnight of 5 January in New York is still 4 January
  // in Los Angeles.
  useEffect(() => holdDay(), [date])
  useEffectWithoutMount(
    () => setDate({ date: parseInZone(day.current, QUERY_DATE_FORMAT, timezone), updateTabs: true }),
    [timezone],
  )
}
