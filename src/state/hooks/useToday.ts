import { useSyncExternalStore } from 'react'
import { onAppActive } from '@/platform/appState'
import { startOfDayInZone } from '@/platform/zonedDates'

const MINUTE = 60_000

// A timer set for midnight would come late where the phone has slept.
function subscribe(look: () => void): () => void {
  const timer = setInterval(look, MINUTE)
  const stopListening = onAppActive(look)
  return () => {
    clearInterval(timer)
    stopListening()
  }
}

/** The start of today in a time zone, or in the phone's own, also when the app is left open overnight. */
export function useToday(timezone?: string): number {
  const read = () => startOfDayInZone(Date.now(), timezone)
  return useSyncExternalStore(subscribe, read, read)
}
