import { createContext, useContext, type ComponentType } from 'react'
import type { LayoutChangeEvent } from 'react-native'

type EventHeaderProps = Record<string, unknown> & {
  /** To attach to the header's outermost view, for the page to start under a header that lies over it. */
  onLayout?: (event: LayoutChangeEvent) => void
}

/** Parts that screens own and frames draw. The root hands them in, so that frames need to know no screen. */
export type ScreenParts = { EventHeader: ComponentType<EventHeaderProps> }

export const ScreenPartsContext = createContext<ScreenParts>({ EventHeader: () => null })

export function EventHeader(props: EventHeaderProps) {
  const parts = useContext(ScreenPartsContext)
  return <parts.EventHeader {...props} />
}
