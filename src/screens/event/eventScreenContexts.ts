import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { createContext, useContext } from 'react'
import type { EventGridRow } from '@/rules'
import type { EventRouteParams } from '@/state/routes'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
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
  loadingEvent: boolean
  loadingSeasons: boolean
}

export const EventDetail = createContext({} as EventDetailValue)

/** The game as it was when the page was last seen: ten pages stay mounted, and a game changes ten times a second. */
export const useEventDetail = (): EventDetailValue => useWhileShown(useContext(EventDetail))
