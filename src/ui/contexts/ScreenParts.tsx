import { createContext, useContext, type ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

type PartProps = { style?: StyleProp<ViewStyle> } & Record<string, unknown>

/** Parts that screens own and frames draw. The root hands them in, so that frames need to know no screen. */
export type ScreenParts = { Footer: ComponentType<PartProps>; EventHeader: ComponentType<PartProps> }

const Nothing = () => null

export const ScreenPartsContext = createContext<ScreenParts>({ Footer: Nothing, EventHeader: Nothing })

export function Footer(props: PartProps) {
  const parts = useContext(ScreenPartsContext)
  return <parts.Footer {...props} />
}

export function EventHeader(props: PartProps) {
  const parts = useContext(ScreenPartsContext)
  return <parts.EventHeader {...props} />
}
