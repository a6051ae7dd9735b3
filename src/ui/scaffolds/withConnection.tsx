import type { RouteProp } from '@react-navigation/native'
import { useContext, type ComponentType, type Context } from 'react'

import type { TabScrollRef } from './types'

type PageContext = Partial<{
  refByKey: Record<string, TabScrollRef['ref']>
  scrollByKey: Record<string, TabScrollRef['scroll']>
}>

type PageRoute = RouteProp<Record<string, undefined>>

/** Draws a page with its own scroll record; `toProps` picks what else it takes from the scaffold. */
export function withConnection<Value extends PageContext>(
  Page: ComponentType<Record<string, unknown>>,
  context: Context<Value>,
  toProps: (value: Value) => Record<string, unknown>,
) {
  return function ConnectedPage({ route }: { route: PageRoute }) {
    const value = useContext(context)
    const { name } = route
    return <Page {...toProps(value)} ref={value.refByKey?.[name]} onScroll={value.scrollByKey?.[name]} route={route} />
  }
}
