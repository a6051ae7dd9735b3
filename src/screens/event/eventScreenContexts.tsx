import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { createContext, useContext, type ReactNode } from 'react'
import type { CancelToken } from '@/platform/http'
import { keepEqualParts, type EventGridRow } from '@/rules'
import type { EventRouteParams } from '@/state/routes'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import { useEffectWithoutMount, useLoad } from '@/state/hooks'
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

const DetailContext = createContext({} as EventDetailValue)
/** Another one whenever what no live rows bring has to come anew. Apart, since the game changes with each live row. */
const ReloadContext = createContext('')

export const EventDetail = ({ value, children }: { value: EventDetailValue; children: ReactNode }) => (
  <DetailContext value={value}>
    <ReloadContext value={`${value.longGaps} ${value.formattedEvent?.dt}`}>{children}</ReloadContext>
  </DetailContext>
)

/** The game as it was when the page was last seen: ten pages stay mounted, and a game changes ten times a second. */
export const useEventDetail = (): EventDetailValue => useWhileShown(useContext(DetailContext))

/** Calls after each long gap, and when the game begins at another time, once the page is seen. */
export function useRefreshAfterGap(refresh: () => void): void {
  useEffectWithoutMount(refresh, [useWhileShown(useContext(ReloadContext))])
}

/**
 * `useLoad` for what no live rows bring: it comes again after a long gap or for another start of the game, behind what is
 * shown, and only what has changed draws.
 */
export function useGameLoad<Data>(name: string, initial: Data, load: (cancelToken: CancelToken) => Promise<Data>) {
  const loaded = useLoad(name, initial, async (cancelToken) => {
    const next = await load(cancelToken)
    return (held: Data) => keepEqualParts(held, next)
  })
  useRefreshAfterGap(() => void loaded.refresh())
  return loaded
}
