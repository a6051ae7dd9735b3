import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { createContext, useContext } from 'react'
import type { EventGridRow } from '@/rules'
import type { EventRouteParams } from '@/state/routes'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import { useEffectWithoutMount } from '@/state/hooks'
import { useWhileShown } from '@/ui/scaffolds'

/** The one game of an event screen. Pages are drawn only while it is held, and only read it. */
export type EventDetailValue = {
  navProps: EventRouteParams
  /** As the service delivered it, with the live rows applied since. */
  rawEvent: EventRecord | null
  formattedEvent: EventGridRow | null
  /** The season whose statistics the tabs ask for. */
  offSeason: Maybe<number>
  usePreviousSeason: boolean
  sportsbooks: Sportsbook[]
  loadingCore: boolean
  /** How often the connection was away for too long to catch up. */
  longGaps: number
}

export const EventDetail = createContext({} as EventDetailValue)

/** The game as it was when the page was last seen: ten pages stay mounted, and a game changes ten times a second. */
export const useEventDetail = (): EventDetailValue => useWhileShown(useContext(EventDetail))

/** For what no live rows bring: asks for it again after a long gap, behind what is shown. */
export function useRefreshAfterGap(refresh: () => void): void {
  const { longGaps } = useEventDetail()
  useEffectWithoutMount(refresh, [longGaps])
}
